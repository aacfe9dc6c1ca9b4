/*
 * Dresses VariantButton for the shop edition. The looks that need theme colours are put together
 * at each render, since useMyColors is a hook, and the others stand ready in looks below.
 */
import { myfonts } from '../../core/theme/myfonts';
import { screenWidth, w } from '../../core/theme/sizing';
import { darvoMyColors, myColors, useMyColors } from '../../core/theme/Theme';
import { ButtonIcon } from './ButtonIcon';
import { VariantButton, type VariantButtonProps } from './VariantButton';

/** The main button of the shop edition. */
export function CustomButtonDarvo({ iconSvgName, iconMargin, ...button }: VariantButtonProps) {
  const { primary, white, textColorInWhiteBG } = useMyColors();
  return (
    <VariantButton
      {...button}
      looks={{
        ...looks,
        primary: { ...box, backgroundColor: primary },
        primaryTitle: { ...title, color: white },
        primarySpinner: white,
        optionalSpinner: textColorInWhiteBG,
      }}
      icon={
        <ButtonIcon
          source={iconSvgName}
          color={myColors.black}
          style={{ marginStart: w(8), marginEnd: w(iconMargin || 8) }}
        />
      }
    />
  );
}

/**
 * Has to stay above looks, which spreads box and title while the module loads. The width is a
 * fixed one that buttoWidth or `style` replaces, as MainButton does with '100%'.
 */
const box = { width: screenWidth - 60, height: 51, borderRadius: 15 };
const title = { fontFamily: myfonts.Medium, fontSize: 18, lineHeight: 25 };

/**
 * Lacks the primary entries on purpose: VariantLooks requires them, and the component adds them.
 */
const looks = {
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
  optionalTitle: { ...title, color: myColors.activeTabNavColor },
} as const;
