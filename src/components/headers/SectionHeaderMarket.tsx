/*
 * Gives `SectionTitle` the look of the market: an icon or picture before the title and, if asked
 * for, an "All" link at the far end. The title, subtitle, rule and outer style pass through
 * untouched in `line`.
 */
import { StyleSheet } from 'react-native';

import { isRTL, strings } from '../../core/localisation/Localization';
import { myfonts } from '../../core/theme/myfonts';
import { w } from '../../core/theme/sizing';
import { textStyles } from '../../core/theme/textStyles';
import { useMyColors } from '../../core/theme/Theme';
import { IconOrPicture } from '../IconOrPicture';
import { SVG } from '../icons/SVG';
import { Text } from '../Text';
import { Touchable } from '../Touchable';
import { SectionTitle, type SectionTitleProps } from './SectionTitle';

interface SectionHeaderMarketProps extends Pick<
  SectionTitleProps,
  'title' | 'subTitle' | 'TopBorder' | 'style'
> {
  fontFamily?: string;
  iconSvgName?: string;
  imageUri?: string;
  /** Shows a link "All", which calls `onPress`. */
  isAll?: boolean;
  /**
   * Belongs to the link alone and is not handed to `SectionTitle`, which would make the whole line
   * a button around it.
   */
  onPress?: () => void;
}

/** The title line of the market section. */
export function SectionHeaderMarket({
  fontFamily = myfonts.SemiBold,
  iconSvgName,
  imageUri,
  isAll = false,
  onPress,
  ...line
}: SectionHeaderMarketProps) {
  const { textColorInWhiteBG } = useMyColors();
  // Empty strings count as no mark, so the title is then not set in.
  const hasMark = !!(iconSvgName || imageUri);

  // The link's label adds the title, as in "All: Fish", so that a screen reader can tell several
  // such links apart.
  return (
    <SectionTitle
      {...line}
      titleStyle={[{ fontFamily }, hasMark && styles.besideMark]}
      before={
        <IconOrPicture
          iconSvgName={iconSvgName}
          imageUri={imageUri}
          size={26}
          pictureStyle={styles.picture}
        />
      }
      end={
        isAll && (
          <Touchable small label={`${strings('All')}: ${line.title}`} onPress={onPress}>
            <Text style={styles.all}>{strings('All')}</Text>
            <SVG source="MarketArrow" color={textColorInWhiteBG} rotateDegree={isRTL ? 0 : 180} />
          </Touchable>
        )
      }
    />
  );
}

/**
 * The picture's radius of 13 is half of the `size` of 26 above, which rounds it fully.
 */
const styles = StyleSheet.create({
  besideMark: { marginStart: w(12) },
  picture: { borderRadius: 13 },
  all: { ...textStyles.text, textAlign: 'center' },
});
