/*
 * Puts a section's title between an icon and an optional edit link, all laid out by
 * `SectionTitle`. The icon and the link share one theme colour.
 */
import { StyleSheet } from 'react-native';

import { SectionTitle } from '../components/headers/SectionTitle';
import { SVG } from '../components/icons/SVG';
import { Text } from '../components/Text';
import { Touchable } from '../components/Touchable';
import { useIsMarket } from '../core/AppType';
import { strings } from '../core/localisation/Localization';
import { textStyles } from '../core/theme/textStyles';
import { useMyColors } from '../core/theme/Theme';

/**
 * The link is drawn when `onEdite` is given. Its label joins the title to the word shown, so that
 * a screen reader can tell the links of several sections apart.
 */
interface SectionHeaderProps {
  title: string;
  iconSvgName?: string;
  /** Shows a link that leads to where the section below was filled in. */
  onEdite?: () => void;
}

/** The title of a part of the checkout. */
export function SectionHeader({ title, iconSvgName, onEdite }: SectionHeaderProps) {
  // The same colour is set on the link after its text style, so it wins over one from
  // `textStyles.name`.
  const { textColorInWhiteBG: color } = useMyColors();
  return (
    <SectionTitle
      title={title}
      titleStyle={!useIsMarket() && textStyles.title}
      before={<SVG source={iconSvgName} color={color} style={styles.icon} />}
      end={
        onEdite && (
          <Touchable small label={`${strings('edite')}: ${title}`} onPress={onEdite}>
            <Text style={[styles.link, { color }]}>{strings('edite')}</Text>
          </Touchable>
        )
      }
    />
  );
}

const styles = StyleSheet.create({
  icon: { marginEnd: 8 },
  link: { ...textStyles.name, marginStart: 12 },
});
