import { strings } from '../../../core/localisation/Localization';
import { myfonts } from '../../../core/theme/myfonts';
import { Text } from '../../Text';
import type { ArtProps } from '../Drawing';

/** The name of the instalment service, for want of a free drawing of its mark. */
export function TamaraName({ width, height, color }: ArtProps) {
  return (
    <Text
      allowFontScaling={false}
      numberOfLines={1}
      style={{
        width,
        color,
        fontFamily: myfonts.ManBold,
        fontSize: width / 4,
        lineHeight: height,
        textAlign: 'center',
      }}
    >
      {strings('Tamara')}
    </Text>
  );
}
