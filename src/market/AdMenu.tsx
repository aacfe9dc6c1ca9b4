/*
 * Shows the cart, the share button and the bookmark of one ad side by side. The bookmark hook
 * gives both the present mark and the function that turns it, and the login hook wraps that
 * function, so a press goes through the check for a signed-in customer first. Sharing needs no
 * such check.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';

import { useLoginPrompt } from '../auth/useLoginPrompt';
import { backBox } from '../components/buttons/backBox';
import { CartButton } from '../components/headers/CartButton';
import { SVG } from '../components/icons/SVG';
import { Touchable } from '../components/Touchable';
import { strings } from '../core/localisation/Localization';
import { sharePage } from '../core/sharePage';
import { myColors } from '../core/theme/Theme';
import { useBookmark } from '../product/useFavourite';
import type { Ad } from './records';

/** What can be done with an ad in the header of its page. */
export function AdMenu({ ad }: { ad: Ad }) {
  const navigation = useNavigation();
  // The two belong together: whenSignedIn guards the press, and loginPrompt has to be rendered in
  // the row below, or a guest who presses the bookmark would see nothing.
  const { loginPrompt, whenSignedIn } = useLoginPrompt();
  const [isMarked, turnBookmark] = useBookmark(ad);

  // The link is built from the id alone, so ad 7 is shared as market/7. The mark decides the icon
  // and aria-checked together, which keeps what is seen and what is read aloud the same.
  return (
    <View style={styles.row}>
      <CartButton navigation={navigation} style={backBox} />
      <Touchable
        small
        label={strings('Share')}
        onPress={() => sharePage(`market/${ad.id}`)}
        style={backBox}
      >
        <SVG source="Share" width={18} height={18} color={myColors.black} />
      </Touchable>
      <Touchable
        small
        role="checkbox"
        aria-checked={isMarked}
        label={strings('Favorite')}
        onPress={whenSignedIn(turnBookmark)}
        style={backBox}
      >
        <SVG
          source={isMarked ? 'BookmarkDarvoSelected' : 'BookmarkDarvo'}
          width={18}
          height={18}
          color={myColors.red}
        />
      </Touchable>
      {loginPrompt}
    </View>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', gap: 12 } });
