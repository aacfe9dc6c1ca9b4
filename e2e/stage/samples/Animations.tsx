/*
 * Stacks Loader above NoData in a view that takes all the height its parent gives.
 */
import { View } from 'react-native';

import { Loader } from '../../../src/components/lists/Loader';
import { NoData } from '../../../src/components/lists/NoData';

export const Animations = () => (
  <View style={{ flex: 1 }}>
    <Loader animationLoader closeOpacity />
    <NoData />
  </View>
);
