/*
 * Shows a search field with the places found below it. Typing sets the text and the trimmed search
 * term; a change of the term starts a delayed search, whose result fills the list. Choosing a
 * place or clearing the field ends the search, and only a choice is reported to the caller.
 */
import { useEffect, useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';

import { FieldBox } from '../components/fields/FieldBox';
import { SVG } from '../components/icons/SVG';
import { Text } from '../components/Text';
import { TextInput } from '../components/TextInput';
import { Touchable } from '../components/Touchable';
import { i18n, strings } from '../core/localisation/Localization';
import { myfonts } from '../core/theme/myfonts';
import { myColors } from '../core/theme/Theme';
import { findPlaces, type FoundPlace } from '../platform/mapServices';

interface PlaceSearchProps {
  hint: string;
  onChoose: (place: FoundPlace) => void;
}

/** How long the customer pauses before places are looked for. */
const PAUSE = 300;

/** Finds a place by its name. */
export function PlaceSearch({ hint, onChoose }: PlaceSearchProps) {
  // Exactly what the field shows, spaces included. The search goes by the trimmed term instead, so
  // "Dubai" followed by a space doesn't search again.
  const [text, setText] = useState('');
  const [sought, setSought] = useState('');
  const [places, setPlaces] = useState<FoundPlace[]>([]);

  const type = (typed: string) => {
    setText(typed);
    setSought(typed.trim());
    // The effect does nothing for an empty term, so the old places have to be cleared here.
    if (!typed.trim()) setPlaces([]);
  };

  // Each new term first runs the cleanup of the one before. With "Dub" and then "Dubai" 200 ms
  // later, the first timer is cancelled and only "Dubai" is looked for, 300 ms after it was typed.
  useEffect(() => {
    if (!sought) return;
    let isCurrent = true;
    const timer = setTimeout(async () => {
      // A failed search counts as one that found nothing: the list empties and no message appears.
      const found = await findPlaces(sought, i18n.language).catch(() => []);
      // Clearing the timer can't stop a request already sent. The flag drops its late answer,
      // which would otherwise replace newer places or reopen a closed list.
      if (isCurrent) setPlaces(found);
    }, PAUSE);
    return () => {
      isCurrent = false;
      clearTimeout(timer);
    };
  }, [sought]);

  // The empty term makes the effect's cleanup run, which ends a waiting or running search. Setting
  // the text alone would let its places appear after the choice.
  const leave = (remaining: string) => {
    setText(remaining);
    setSought('');
    setPlaces([]);
    Keyboard.dismiss();
  };

  const choose = (place: FoundPlace) => {
    leave(place.description);
    onChoose(place);
  };

  return (
    <View style={styles.box}>
      <FieldBox style={styles.field}>
        <SVG source="SearchIcon" width={20} height={20} />
        <TextInput
          value={text}
          onChangeText={type}
          placeholder={hint}
          placeholderTextColor={myColors.textPrimary}
          returnKeyType="search"
          style={styles.text}
        />
        {!!text && (
          <SVG
            source="CloseIcon"
            width={20}
            height={20}
            accessibilityLabel={strings('Close')}
            onPress={() => leave('')}
          />
        )}
      </FieldBox>
      {places.map((place) => (
        <Touchable key={place.place_id} onPress={() => choose(place)} style={styles.place}>
          <Text numberOfLines={2} style={styles.placeName}>
            {place.description}
          </Text>
        </Touchable>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    borderRadius: 8,
    backgroundColor: '#FFFFFF',
    boxShadow: '0 2px 6px rgba(0, 0, 0, 0.15)',
  },
  field: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderColor: 'transparent',
    borderRadius: 8,
  },
  text: {
    flex: 1,
    minWidth: 0,
    height: 48,
    fontFamily: myfonts.Regular,
    fontSize: 14,
    color: '#171717',
  },
  place: {
    minHeight: 44,
    justifyContent: 'center',
    paddingHorizontal: 12,
    paddingVertical: 8,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: myColors.borderLine,
  },
  placeName: { fontFamily: myfonts.Regular, fontSize: 14, lineHeight: 20, color: '#171717' },
});
