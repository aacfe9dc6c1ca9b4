import { StyleSheet, View } from 'react-native';

import { Loaded } from '../components/lists/Loaded';
import { Loader } from '../components/lists/Loader';
import type { Answer } from '../core/requests/useAnswer';

/** Stands where the rows of a home will be, or says why there are none. */
export const HomeLoading = ({ answer }: { answer: Answer<unknown> }) => (
  <View style={styles.box}>
    <Loaded answer={answer}>{() => <Loader animationLoader closeOpacity />}</Loaded>
  </View>
);

const styles = StyleSheet.create({ box: { height: 400 } });
