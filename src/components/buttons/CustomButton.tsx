/*
 * Dresses VariantButton for the app by joining the fixed styles below with spinner colours from
 * the theme, and turns the icon's name into a ButtonIcon.
 */
import { screenWidth, w } from '../../core/theme/sizing';
import { textStyles } from '../../core/theme/textStyles';
import { myColors, useMyColors } from '../../core/theme/Theme';
import { ButtonIcon } from './ButtonIcon';
import { VariantButton, type VariantButtonProps } from './VariantButton';

/**
 * As mh defaults to 0, a marginHorizontal in `style` has no effect even where mh is left out. An
 * iconMargin of 0 counts as not given and becomes 10.
 */
interface CustomButtonProps extends VariantButtonProps {
  /** The margin at its sides, in place of any that `style` gives. */
  mh?: number;
}

/** The main button of the app. */
export function CustomButton({
  iconSvgName,
  iconMargin,
  mh = 0,
  style,
  ...button
}: CustomButtonProps) {
  const { white, primary } = useMyColors();

  return (
    <VariantButton
      {...button}
      looks={{ ...looks, primarySpinner: white, optionalSpinner: primary }}
      icon={<ButtonIcon source={iconSvgName} style={{ marginStart: w(iconMargin || 10) }} />}
      style={[style, { marginHorizontal: mh }]}
    />
  );
}

const outlined = {
  minWidth: 146,
  height: 40,
  borderWidth: 1,
  borderColor: myColors.buttonOptionalBorder,
};

/**
 * The primary box has a minimum width, so a smaller buttoWidth changes nothing unless `style`
 * lowers minWidth too, as DonateCard does.
 */
const looks = {
  primary: {
    minWidth: screenWidth - 48,
    height: 52,
    borderRadius: 8,
    backgroundColor: myColors.buttonPrimary,
  },
  optional: { ...outlined, borderRadius: 60, backgroundColor: myColors.buttonOptional },
  comment: { ...outlined, borderRadius: 15, borderStyle: 'dashed' },
  primaryTitle: { ...textStyles.button, color: myColors.buttonPrimaryText },
  optionalTitle: { ...textStyles.button, color: myColors.buttonOptionalText },
} as const;
