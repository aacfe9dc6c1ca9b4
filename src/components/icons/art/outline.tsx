import { View, type ViewStyle } from 'react-native';

import type { Art } from '../Drawing';

/** A frame that keeps its corners and its line whatever its size. */
export const outline =
  (look: ViewStyle): Art =>
  ({ width, height, color }) => (
    <View style={[{ width, height, borderWidth: 1, borderRadius: 15, borderColor: color }, look]} />
  );
