import { myfonts } from '../../core/theme/myfonts';
import { screenWidth, w } from '../../core/theme/sizing';
import { darvoMyColors, myColors } from '../../core/theme/Theme';
import { ButtonIcon } from './ButtonIcon';
import { VariantButton, type VariantButtonProps } from './VariantButton';

/** The main button of the shop edition. */
export const CustomButtonDarvo = ({ iconSvgName, iconMargin, ...button }: VariantButtonProps) => (
  <VariantButton
    {...button}
    looks={looks}
    icon={
      <ButtonIcon
        source={iconSvgName}
        color={myColors.black}
        style={{ marginStart: w(8), marginEnd: w(iconMargin || 8) }}
      />
    }
  />
);

const box = { width: screenWidth - 60, height: 51, borderRadius: 15 };
const title = { fontFamily: myfonts.Medium, fontSize: 18, lineHeight: 25 };

const looks = {
  primary: { ...box, backgroundColor: myColors.primary },
  optional: {
    ...box,
    borderWidth: 1,
    borderColor: darvoMyColors.cardBorder,
    backgroundColor: darvoMyColors.orignalWhite,
  },
  comment: {
    ...box,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: myColors.buttonOptionalBorder,
    backgroundColor: myColors.buttonOptional,
  },
  primaryTitle: { ...title, color: myColors.white },
  optionalTitle: { ...title, color: myColors.activeTabNavColor },
  primarySpinner: myColors.white,
  optionalSpinner: myColors.primary,
} as const;
