import { StyleSheet, View } from 'react-native';

import { Loaded } from '../components/lists/Loaded';
import { Loader } from '../components/lists/Loader';
import type { Answer } from '../core/useAnswer';

const loader = <Loader animationLoader closeOpacity />;

/** Stands where the rows of a home will be, or says why there are none. */
export const HomeLoading = ({ answer }: { answer?: Answer<unknown> }) => (
  <View style={styles.box}>
    {answer ? <Loaded answer={answer}>{() => loader}</Loaded> : loader}
  </View>
);

const styles = StyleSheet.create({ box: { height: 400 } });
