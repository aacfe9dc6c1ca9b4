import { SVG } from '../icons/SVG';
import { SectionTitle, type SectionTitleProps } from './SectionTitle';

interface SectionHeaderRightIconProps extends Pick<
  SectionTitleProps,
  'title' | 'titleStyle' | 'TopBorder' | 'style'
> {
  iconSvgName?: string;
  /** What the icon does, and what a screen reader says of it. */
  onPress?: () => void;
  iconLabel?: string;
}

/** A title with an icon button at its end. */
export const SectionHeaderRightIcon = ({
  iconSvgName,
  onPress = () => {},
  iconLabel,
  ...line
}: SectionHeaderRightIconProps) => (
  <SectionTitle
    {...line}
    end={
      !!iconSvgName && (
        <SVG
          source={iconSvgName}
          width={26}
          height={26}
          accessibilityLabel={iconLabel ?? line.title ?? ''}
          onPress={onPress}
        />
      )
    }
  />
);
