/*
 * Draws a section title with an icon before it and, if there is somewhere to go, an edit link
 * after it. The label of the link joins its text with the title, so that several such links on a
 * page can be told apart when read aloud.
 */
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

import { SectionTitle } from '../../components/headers/SectionTitle';
import { SVG } from '../../components/icons/SVG';
import { Text } from '../../components/Text';
import { Touchable } from '../../components/Touchable';
import { strings } from '../../core/localisation/Localization';
import { myfonts } from '../../core/theme/myfonts';
import { textStyles } from '../../core/theme/textStyles';
import { darvoMyColors } from '../../core/theme/Theme';

interface SectionHeaderMarketCheckoutProps {
  title: string;
  iconSvgName?: string;
  /**
   * Falls back to the semi-bold font and affects the title alone, not the link.
   */
  fontFamily?: string;
  /** Shows a link that leads to where the section below was filled in. */
  onEdite?: () => void;
  style?: StyleProp<ViewStyle>;
}

/** The title of a part of the market's checkout. */
export const SectionHeaderMarketCheckout = ({
  title,
  iconSvgName,
  fontFamily = myfonts.SemiBold,
  onEdite,
  style,
}: SectionHeaderMarketCheckoutProps) => (
  <SectionTitle
    title={title}
    titleStyle={{ fontFamily }}
    before={<SVG source={iconSvgName} color={color} style={{ marginEnd: 8 }} />}
    end={
      onEdite && (
        <Touchable small label={`${strings('edite')}: ${title}`} onPress={onEdite}>
          <Text style={styles.link}>{strings('edite')}</Text>
        </Touchable>
      )
    }
    style={style}
  />
);

/**
 * Must stay above the styles, which read it as soon as the module loads. The component reads it
 * later, on rendering, and can therefore stand before it.
 */
const color = darvoMyColors.textColorInWhiteBG;

const styles = StyleSheet.create({ link: { ...textStyles.name, marginStart: 12, color } });
