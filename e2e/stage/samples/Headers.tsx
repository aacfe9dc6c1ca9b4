/*
 * Shows the header components with sample titles, then one entry for each export of HeaderTexts.
 * That last group is built from the module itself, so a header text added there appears here
 * without a change.
 */
import { View } from 'react-native';

import { CustomHeader } from '../../../src/components/headers/CustomHeader';
import * as texts from '../../../src/components/headers/HeaderTexts';
import { ProductDetailsHeaderMenu } from '../../../src/components/headers/ProductDetailsHeaderMenu';
import { SectionHeader } from '../../../src/components/headers/SectionHeader';
import { SectionHeader2 } from '../../../src/components/headers/SectionHeader2';
import { SectionHeaderMarket } from '../../../src/components/headers/SectionHeaderMarket';
import { SectionHeaderRightIcon } from '../../../src/components/headers/SectionHeaderRightIcon';
import { strings } from '../../../src/core/localisation/Localization';
import { Page } from './Page';

/**
 * Both methods do nothing, so pressing in the header menu leaves the page where it is.
 */
const navigation = { goBack: () => {}, navigate: () => {} };

/**
 * Every runtime export of HeaderTexts is rendered as a component with text and onPress, so a
 * constant or helper exported from there would break this page. The export's name is both the key
 * and the start of the text, which tells the entries apart.
 */
export const Headers = () => (
  <Page>
    <CustomHeader />
    <ProductDetailsHeaderMenu label={strings('Product')} navigation={navigation} like />
    <View style={{ paddingHorizontal: 16, gap: 16 }}>
      <SectionHeader
        title={strings('Alternative Products')}
        subTitle={strings('your previous requests')}
        isOptional
        isRequired
      />
      <SectionHeaderRightIcon
        title={strings('Gift card content')}
        iconSvgName="Location"
        TopBorder
      />
      <SectionHeaderMarket
        title={strings('Recent ads')}
        iconSvgName="AdMArket"
        subTitle={strings('your previous requests')}
        isAll
      />
    </View>
    <SectionHeader2
      title={strings('Gift card content')}
      subTitle={strings('your previous requests')}
    />
    {Object.entries(texts).map(([name, HeaderText]) => (
      <HeaderText key={name} text={`${name} ${strings('Search')}`} onPress={() => {}} />
    ))}
  </Page>
);
