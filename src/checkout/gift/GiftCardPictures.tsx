import { StyleSheet, View } from 'react-native';

import { Switch } from '../../components/choices/Switch';
import { SVG } from '../../components/icons/SVG';
import { Picture } from '../../components/Picture';
import { Text } from '../../components/Text';
import { Touchable } from '../../components/Touchable';
import { strings } from '../../core/localisation/Localization';
import type { GiftCardState } from '../../core/store/giftCardReducer';
import { myfonts } from '../../core/theme/myfonts';
import { screenWidth } from '../../core/theme/sizing';
import { myColors } from '../../core/theme/Theme';
import { pictureAddress } from './pictureAddress';

interface GiftCardPicturesProps {
  card: Pick<GiftCardState, 'images' | 'enableProfileImg'>;
  /** The address of the sender's profile picture. */
  signature?: string;
  onAdd: () => void;
  onChange: (fields: Partial<GiftCardState>) => void;
}

/** The picture on the card, and whether the sender's own stands beside their name. */
export const GiftCardPictures = ({ card, signature, onAdd, onChange }: GiftCardPicturesProps) => (
  <View style={styles.tiles}>
    {card.images.length === 0 && (
      <Touchable onPress={onAdd} style={[styles.tile, styles.add]}>
        <SVG source="AddImageRectangel" {...size} style={StyleSheet.absoluteFill} />
        <SVG source="AddCamera" />
        <Text style={styles.text}>{strings('Add Images')}</Text>
        <SVG source="CameraAd" />
      </Touchable>
    )}
    {card.images.map((picture, index) => (
      <View key={index} style={styles.tile}>
        <Picture uri={pictureAddress(picture)} contentFit="cover" style={styles.picture} />
        <Touchable
          small
          label={strings('delete')}
          onPress={() => onChange({ images: card.images.filter((other) => other !== picture) })}
          style={styles.delete}
        >
          <SVG source="Delete" />
        </Touchable>
      </View>
    ))}
    {!!signature && (
      <View style={styles.tile}>
        <Picture uri={signature} contentFit="cover" style={styles.picture} />
        <Switch
          label={strings('signature image')}
          on={card.enableProfileImg}
          onChange={() => onChange({ enableProfileImg: !card.enableProfileImg })}
          style={styles.signature}
        >
          <Text style={[styles.text, styles.grow]}>{strings('signature image')}</Text>
        </Switch>
      </View>
    )}
  </View>
);

const size = { width: (screenWidth - 60) / 2, height: 150 };

const styles = StyleSheet.create({
  tiles: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 16 },
  tile: { width: size.width, borderRadius: 15, overflow: 'hidden' },
  add: { height: size.height, alignItems: 'center', justifyContent: 'center', gap: 8 },
  picture: size,
  delete: {
    position: 'absolute',
    top: 8,
    end: 8,
    width: 33,
    height: 33,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 17,
    backgroundColor: myColors.white,
  },
  signature: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    padding: 10,
    backgroundColor: myColors.white,
  },
  text: { fontFamily: myfonts.Regular, fontSize: 14, color: myColors.textDarkNew },
  grow: { flex: 1 },
});
