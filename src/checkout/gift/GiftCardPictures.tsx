/*
 * Draws the tiles of a gift card's pictures: one to add a picture while there is none, those
 * already added, and the sender's profile picture if there is one. It keeps no state. Taps become
 * partial changes of the card, which the parent merges and sends back as props.
 */
import { StyleSheet, View } from 'react-native';

import { AddPictureTile } from '../../components/cards/AddPictureTile';
import { PictureTile } from '../../components/cards/PictureTile';
import { strings } from '../../core/localisation/Localization';
import type { GiftCardState } from '../../core/store/giftCardReducer';
import { pictureAddress } from './pictureAddress';

interface GiftCardPicturesProps {
  card: Pick<GiftCardState, 'images' | 'enableProfileImg'>;
  /** The address of the sender's profile picture. */
  signature?: string;
  /**
   * Just asks for a picture. The parent opens the picker and puts the result into images.
   */
  onAdd: () => void;
  /**
   * Gets the changed fields alone. A deletion sends a new list without that picture, compared by
   * identity: [a, b] without a becomes [b], and the old list isn't altered.
   */
  onChange: (fields: Partial<GiftCardState>) => void;
}

/** The picture on the card, and whether the sender's own stands beside their name. */
export const GiftCardPictures = ({ card, signature, onAdd, onChange }: GiftCardPicturesProps) => (
  <View style={styles.tiles}>
    {card.images.length === 0 && <AddPictureTile title={strings('Add Images')} onPress={onAdd} />}
    {card.images.map((picture, index) => (
      <PictureTile
        key={index}
        uri={pictureAddress(picture)}
        onDelete={() => onChange({ images: card.images.filter((other) => other !== picture) })}
      />
    ))}
    {!!signature && (
      <PictureTile
        uri={signature}
        choice={{
          title: strings('signature image'),
          on: card.enableProfileImg,
          onChange: () => onChange({ enableProfileImg: !card.enableProfileImg }),
        }}
      />
    )}
  </View>
);

const styles = StyleSheet.create({
  tiles: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 16 },
});
