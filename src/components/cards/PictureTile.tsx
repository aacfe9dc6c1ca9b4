/*
 * Shows a picture with up to two controls: a delete button over its corner and a switch below it.
 * Each control appears only when its prop is given, so the same tile also serves as a plain
 * picture. The caller holds the switch's value and does the deleting. The width comes from the
 * screen, so that two tiles fit in a row.
 */
import { StyleSheet, View } from 'react-native';

import { joinParts } from '../../core/localisation/joinParts';
import { strings } from '../../core/localisation/Localization';
import { myfonts } from '../../core/theme/myfonts';
import { screenWidth } from '../../core/theme/sizing';
import { myColors } from '../../core/theme/Theme';
import { Switch } from '../choices/Switch';
import { SVG } from '../icons/SVG';
import { Picture } from '../Picture';
import { Text } from '../Text';
import { Touchable } from '../Touchable';

/**
 * The name only goes into the labels of the two controls; the tile does not show it.
 */
interface PictureTileProps {
  uri?: string;
  /** What a screen reader calls it, where there are several. */
  name?: string;
  onDelete?: () => void;
  /** Stands below the picture, and turns something about it. */
  choice?: { title: string; on: boolean; onChange: () => void };
}

/** A picture of a form; two stand side by side. */
export const PictureTile = ({ uri, name, onDelete, choice }: PictureTileProps) => (
  <View style={styles.tile}>
    <Picture uri={uri} contentFit="cover" style={styles.picture} />
    {onDelete && (
      <Touchable
        small
        label={joinParts([strings('delete'), name], ', ')}
        onPress={onDelete}
        style={styles.delete}
      >
        <SVG source="Delete" />
      </Touchable>
    )}
    {choice && (
      <Switch
        label={joinParts([choice.title, name], ', ')}
        on={choice.on}
        onChange={choice.onChange}
        style={styles.choice}
      >
        <Text style={styles.text}>{choice.title}</Text>
      </Switch>
    )}
  </View>
);

/**
 * On a screen 390 wide a tile is (390 - 60) / 2 = 165 wide, and two of them leave 60 for margins
 * and gap. This must stand above the styles, which read it while the module loads.
 */
export const tileSize = { width: (screenWidth - 60) / 2, height: 150 };

/**
 * The hidden overflow rounds the picture and the switch row along with the tile.
 */
const styles = StyleSheet.create({
  tile: { width: tileSize.width, borderRadius: 15, overflow: 'hidden' },
  picture: tileSize,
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
  choice: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    padding: 10,
    backgroundColor: myColors.white,
  },
  text: { flex: 1, fontFamily: myfonts.Regular, fontSize: 14, color: myColors.textDarkNew },
});
