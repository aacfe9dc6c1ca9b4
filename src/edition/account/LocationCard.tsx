/*
 * Shows one delivery address as a card that can be chosen, edited and deleted, depending on its
 * props. The card is built once and then put into a plain or a swipeable wrapper. Choosing and
 * editing call the parent at once, while the delete button first opens a question, whose state is
 * the only one kept here. The parent owns the addresses and which of them is checked.
 */
import { useState } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { SwipeToDelete } from '../../components/cards/SwipeToDelete';
import { CornerCheck } from '../../components/choices/CornerCheck';
import { SVG } from '../../components/icons/SVG';
import { DeleteCartItem } from '../../components/modals/DeleteCartItem';
import { Text } from '../../components/Text';
import { Touchable } from '../../components/Touchable';
import { marketBox } from '../../components/whiteBox';
import { joinParts } from '../../core/localisation/joinParts';
import { strings } from '../../core/localisation/Localization';
import { textStyles } from '../../core/theme/textStyles';
import { darvoMyColors } from '../../core/theme/Theme';

interface LocationCardProps {
  /**
   * Names the buttons too, as in "Delete, Majlis", so that a screen reader can tell the cards of a
   * list apart.
   */
  address?: string;
  addressDetails?: string;
  /** What the customer calls a place of that kind. */
  locationType?: string;
  /** Marks the chosen one. */
  checked?: boolean;
  /**
   * Makes the card a radio button. Without it the body is disabled and has no role, though
   * `checked` still draws its bar and corner.
   */
  onPress?: () => void;
  onEdite?: () => void;
  /**
   * Runs after a "Yes" to the question, or through the swipe where that is offered.
   */
  onDelete?: () => void;
  /** Another address is being changed, which comes first. */
  isWaiting?: boolean;
  /** Offers to delete it without a question, too. */
  enapleSwipe?: boolean;
  noEdit?: boolean;
  /**
   * Hides the button only. Whether the card can be swiped depends on `enapleSwipe` alone.
   */
  noDelete?: boolean;
  /**
   * For the outer wrapper, such as a margin in a list. The white box keeps its own look.
   */
  style?: StyleProp<ViewStyle>;
}

/** A delivery address in the market's lists and orders. */
export function LocationCard({
  address = '',
  addressDetails,
  locationType,
  checked = false,
  onPress,
  onEdite,
  onDelete = () => {},
  isWaiting,
  enapleSwipe = false,
  noEdit = false,
  noDelete = false,
  style,
}: LocationCardProps) {
  // The question is mounted only while this is true, and both of its answers set it back.
  const [isAsking, setIsAsking] = useState(false);

  // The body and the buttons lie side by side in the box, so a press on "Edit" or "Delete" does
  // not choose the address as well.
  const card = (
    <View style={[marketBox, styles.card]}>
      <Touchable
        disabled={!onPress}
        role={onPress ? 'radio' : undefined}
        aria-checked={onPress && checked}
        onPress={onPress}
        style={styles.body}
      >
        {checked && <View style={styles.bar} />}
        <SVG source="Location" color={blue} />
        <View style={styles.texts}>
          <Text style={textStyles.smallDetail}>{strings('Delivery to')}</Text>
          <Text numberOfLines={2} style={styles.address}>
            {!!locationType && (
              <Text style={textStyles.name}>{joinParts([`(${locationType})`])} </Text>
            )}
            {address}
          </Text>
          {!!addressDetails && <Text style={textStyles.smallDetail}>{addressDetails}</Text>}
        </View>
      </Touchable>
      <View style={styles.buttons}>
        {!noEdit && (
          <Touchable
            label={joinParts([strings('Edit'), address], ', ')}
            onPress={onEdite}
            style={styles.button}
          >
            <SVG source="Pin" color={blue} />
          </Touchable>
        )}
        {!noDelete && (
          <Touchable
            label={joinParts([strings('Delete'), address], ', ')}
            onPress={() => setIsAsking(true)}
            style={styles.button}
          >
            <SVG source="Delete" />
          </Touchable>
        )}
      </View>
      {checked && <CornerCheck />}
    </View>
  );

  // The question is a sibling of the card, not a part of it, so it works the same with and without
  // the swipe.
  return (
    <>
      {enapleSwipe ? (
        <SwipeToDelete onDelete={onDelete} style={style}>
          {card}
        </SwipeToDelete>
      ) : (
        <View style={style}>{card}</View>
      )}
      {isAsking && (
        <DeleteCartItem
          isVisible
          fulltitle={strings('Are you sure you want to delete this address?')}
          notitle={strings('Cancel')}
          onPressClose={() => setIsAsking(false)}
          yestitle={strings('Yes')}
          isWaiting={isWaiting}
          onPressYes={() => {
            // Closes the question before the parent is told, so it is gone whatever `onDelete`
            // does, even if that throws or removes the card.
            setIsAsking(false);
            onDelete();
          }}
        />
      )}
    </>
  );
}

const blue = darvoMyColors.textColorInWhiteBG;

/**
 * Two buttons of 44 take 88, which fits the least height of 90, so a short address does not
 * squeeze them.
 */
const styles = StyleSheet.create({
  card: { minHeight: 90, flexDirection: 'row' },
  body: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 12, padding: 16 },
  bar: { width: 4, alignSelf: 'stretch', borderRadius: 2, backgroundColor: blue },
  texts: { flex: 1, gap: 4 },
  address: { ...textStyles.name, color: blue },
  // Beside the card's own button: a screen reader finds none inside another.
  buttons: { justifyContent: 'center' },
  button: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
});
