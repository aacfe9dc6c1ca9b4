/*
 * Lists the comments that the previous page hands over in the route, and floats a button for
 * writing another one above them. The page makes no request for the list itself. Writing is left
 * to useAddComment, which gives the function for the button and the panel that is rendered last.
 */
import { StyleSheet, View } from 'react-native';

import { SVG } from '../components/icons/SVG';
import { ItemList } from '../components/lists/ItemList';
import { Text } from '../components/Text';
import { Touchable } from '../components/Touchable';
import { whiteBox } from '../components/whiteBox';
import { strings } from '../core/localisation/Localization';
import type { ScreenProps } from '../core/routing/routes';
import { useTitle } from '../core/routing/useTitle';
import { textStyles } from '../core/theme/textStyles';
import { defultStyles } from '../core/theme/Theme';
import { ReplyCard } from './ReplyCard';
import { useAddComment } from './useAddComment';

/** The comments of an ad on a page of their own. Ads have no rating yet, so it is always the same. */
export function AdReviews({ route }: ScreenProps<'AdReviews'>) {
  const { reviews, adId } = route.params;
  // Both parts of the result are needed: write is the press of the button, and panel has to stay
  // in the tree for anything to appear.
  const comment = useAddComment({ ad_id: adId });
  useTitle(strings('Reviews').trim());

  // The button comes before the list in the tree, so without its zIndex the list would be drawn
  // over it. Inside the button the drawn shape comes first for the same reason: it fills the whole
  // box and the text has to lie on it.
  return (
    <View style={defultStyles.containerNew}>
      <Touchable onPress={comment.write} style={styles.write}>
        <SVG source="CommentRectangel" style={StyleSheet.absoluteFill} />
        <Text style={styles.writeText}>{strings('add a comment')}</Text>
        <SVG source="AddReview" />
      </Touchable>
      <ItemList
        items={reviews}
        header={
          <View style={styles.rating}>
            <Text style={textStyles.heading}>{`${strings('Rate')} 4.7`}</Text>
            <SVG source="StarAd" />
          </View>
        }
        renderItem={({ item }) => (
          <View style={[whiteBox, styles.comment]}>
            <ReplyCard comment={item} />
          </View>
        )}
        contentContainerStyle={styles.comments}
      />
      {comment.panel}
    </View>
  );
}

/**
 * The padding at the foot of the button leaves 48 of its 56 for the text, which therefore sits 4
 * above the middle. Padding in percent is measured by width: a list 400 wide gets 200 of free room
 * at its end.
 */
const styles = StyleSheet.create({
  write: {
    position: 'absolute',
    top: '66%',
    end: 16,
    zIndex: 1,
    width: 200,
    height: 56,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    // Its tip.
    paddingBottom: 8,
  },
  writeText: { ...textStyles.button, color: '#FFFFFF' },
  rating: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8 },
  // The last comment can be scrolled free of the button.
  comments: { gap: 12, padding: 16, paddingBottom: '50%' },
  comment: { padding: 16 },
});
