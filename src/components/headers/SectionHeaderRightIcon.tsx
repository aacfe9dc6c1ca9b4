import { useMyColors } from '../../core/theme/Theme';
import { SVG } from '../icons/SVG';
import { SectionTitle, type SectionTitleProps } from './SectionTitle';

interface SectionHeaderRightIconProps extends Pick<
  SectionTitleProps,
  'title' | 'titleStyle' | 'TopBorder' | 'style'
> {
  iconSvgName?: string;
  onPress?: () => void;
  /** What a screen reader says of the icon, if not the title. */
  iconLabel?: string;
}

/** A title with an icon button at its end. */
export function SectionHeaderRightIcon({
  iconSvgName,
  onPress = () => {},
  iconLabel,
  ...line
}: SectionHeaderRightIconProps) {
  const { textColorInWhiteBG } = useMyColors();
  return (
    <SectionTitle
      {...line}
      end={
        !!iconSvgName && (
          <SVG
            source={iconSvgName}
            width={26}
            height={26}
            color={textColorInWhiteBG}
            accessibilityLabel={iconLabel ?? line.title ?? ''}
            onPress={onPress}
          />
        )
      }
    />
  );
}
