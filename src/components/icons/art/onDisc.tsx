import { View } from 'react-native';

import type { Art } from '../Drawing';

/** An icon on a disc of the second colour, or in white on one of the main colour. */
export const onDisc =
  (Icon: Art): Art =>
  ({ width, height, color, color2, ...look }) => (
    <View
      style={{
        width,
        height,
        borderRadius: width / 2,
        backgroundColor: color2 ?? color,
        alignItems: 'center',
        justifyContent: 'center',
      }}
    >
      <Icon
        width={width * 0.55}
        height={height * 0.55}
        color={color2 ? color : '#FFFFFF'}
        {...look}
      />
    </View>
  );
