/*
 * Builds a framed, tilted stamp whose size is fixed by the caller. The words are looked up at each
 * render, not when the stamp is made, and do not follow the system's font scale, which could push
 * them out of the frame. Without an owner, both the mark and the second line are left out.
 */
import { StyleSheet, View } from 'react-native';

import { strings, type TextKey } from '../../../core/localisation/Localization';
import { myfonts } from '../../../core/theme/myfonts';
import { Text } from '../../Text';
import type { Art } from '../Drawing';
import { logo as Logo } from './logo';

/** Words stamped over a picture, given by their keys; the second line stands beside our mark. */
export const stamp =
  (title: TextKey, owner?: TextKey): Art =>
  ({ width, height, color }) => (
    <View style={[styles.frame, { width, height, borderColor: color }]}>
      {owner && <Logo width={28} height={28} color={color} />}
      <View>
        <Text allowFontScaling={false} style={[styles.title, { color }]}>
          {strings(title)}
        </Text>
        {owner && (
          <Text allowFontScaling={false} style={[styles.owner, { color }]}>
            {strings(owner)}
          </Text>
        )}
      </View>
    </View>
  );

/**
 * Two lines take 22 + 15 = 37 of the 40 left inside a frame of 44 with borders of 2. The rotation
 * does not change the layout box, so the corners reach a little beyond it.
 */
const styles = StyleSheet.create({
  frame: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    borderWidth: 2,
    borderRadius: 8,
    backgroundColor: 'rgba(255, 255, 255, 0.9)',
    transform: [{ rotate: '-8deg' }],
  },
  title: { fontFamily: myfonts.Bold, fontSize: 18, lineHeight: 22 },
  owner: { fontFamily: myfonts.Medium, fontSize: 12, lineHeight: 15 },
});
