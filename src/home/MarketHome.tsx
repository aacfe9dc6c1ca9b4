/*
 * Offers three sections in a circle and sends the customer on to the departments of the chosen
 * one. Above the circle stands the present address from the store, which leads to ChooseCountry
 * when tapped. The middle of the circle gets no handler, so it is a title and no way out. The
 * choice is kept outside this page, through setAppType, and the next page gets no params.
 */
import { StyleSheet, View } from 'react-native';

import { SVG } from '../components/icons/SVG';
import { PngImages } from '../components/PngImages';
import { Text } from '../components/Text';
import { Touchable } from '../components/Touchable';
import { AppType } from '../core/AppType';
import { joinParts } from '../core/localisation/joinParts';
import { strings } from '../core/localisation/Localization';
import type { ScreenProps } from '../core/routing/routes';
import { setAppType } from '../core/section';
import { useAppSelector } from '../core/store/appStore';
import { textStyles } from '../core/theme/textStyles';
import { myColors } from '../core/theme/Theme';
import { CategoriesBigCircle } from './CategoriesBigCircle';
import { StartPage } from './StartPage';

/**
 * The titles are keys of texts and are translated while drawing. "as const" keeps them as literal
 * types; as plain strings they would not fit the keys that strings() takes.
 */
const sections = [
  { appType: AppType.KALVA, title: 'Kalvat', imageSrc: PngImages.kalva },
  { appType: AppType.MARKET, title: 'market', imageSrc: PngImages.darvo },
  { appType: AppType.RIRUV, title: 'riruv', imageSrc: PngImages.virel },
] as const;

/** The choice of a section, before the first one is open. */
export function MarketHome({ navigation }: ScreenProps<'MarketHome'>) {
  const emirate = useAppSelector(({ address }) => address.currentEmirate.name);
  const region = useAppSelector(({ address }) => address.currentRegion.name);

  const choose = (appType: AppType) => {
    // The section is set before the move, so that it is in place when CategoriesOnBoard asks for
    // departments. The move leaves this page in the history, and going back allows another choice.
    setAppType(appType);
    navigation.navigate('CategoriesOnBoard');
  };

  return (
    <StartPage
      palette={myColors}
      top={
        <Touchable onPress={() => navigation.navigate('ChooseCountry')} style={styles.address}>
          <Text style={styles.label}>{strings('Delivery Address')}</Text>
          <View style={styles.row}>
            <SVG source="Location" color={myColors.white} />
            <Text style={styles.place}>{joinParts([emirate, region])}</Text>
            <SVG source="Goto" color={myColors.white} />
          </View>
        </Touchable>
      }
    >
      <CategoriesBigCircle
        data={sections.map(({ appType, title, imageSrc }) => ({
          title: strings(title),
          imageSrc,
          onPress: () => choose(appType),
        }))}
        textColor={myColors.white}
        anyThingTitle={strings('Choose the section')}
      />
    </StartPage>
  );
}

const styles = StyleSheet.create({
  address: { flex: 1, alignItems: 'center', gap: 4, paddingVertical: 12 },
  label: { ...textStyles.detail, color: myColors.white },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  place: { ...textStyles.title, flexShrink: 1, textAlign: 'center', color: myColors.white },
});
