/*
 * Joins a map under a fixed pin with the controls that move it: place search, country list and the
 * customer's own position. They all act on the one pin object from useMapPin, which holds the
 * region and the busy flags, and the confirm button hands over to it too. The only state kept here
 * is whether the country list is open.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { PrimaryButton } from '../components/buttons/PrimaryButton';
import { Text } from '../components/Text';
import { Touchable } from '../components/Touchable';
import { strings } from '../core/localisation/Localization';
import { myfonts } from '../core/theme/myfonts';
import { myColors } from '../core/theme/Theme';
import { Coverable } from '../platform/Coverable';
import { CountryModal } from './CountryModal';
import { MyPositionButton } from './MyPositionButton';
import { PinnedMap } from './PinnedMap';
import { PlaceSearch } from './PlaceSearch';
import { pointOf } from './pointOnMap';
import type { Country } from './records';
import { useMapPin, usualPlace, type MapPinOptions } from './useMapPin';

/**
 * Whatever isn't used for drawing is passed on to useMapPin unchanged, so a new option there
 * reaches this component's callers without a change here.
 */
interface MapPickerProps extends MapPinOptions {
  searchHint: string;
  confirmTitle: string;
  /** Draws a way back where no header has one. */
  showBack?: boolean;
}

/** The screen on which customers say where they are served. */
export function MapPicker({ searchHint, confirmTitle, showBack, ...options }: MapPickerProps) {
  const pin = useMapPin(options);
  const [countriesShown, setCountriesShown] = useState(false);

  const showCountry = (country: Country) => {
    // The country's point overrides the middle of usualPlace, while the fields that pointOf
    // doesn't give stay as they are there.
    pin.moveTo({ ...usualPlace, ...pointOf(country) });
    setCountriesShown(false);
  };

  // The country list stands beside Coverable, not in it, so that covering the map and its controls
  // leaves the list itself usable.
  return (
    <View style={styles.screen}>
      <Coverable isCovered={countriesShown} style={styles.screen}>
        <SafeAreaView edges={['top']} style={[styles.controls, styles.top]}>
          {showBack && (
            <Touchable small onPress={options.navigation.goBack} style={styles.back}>
              <Text allowFontScaling={false} style={styles.backText}>
                {strings('Back')}
              </Text>
            </Touchable>
          )}
          <PlaceSearch hint={searchHint} onChoose={pin.goTo} />
          <View style={styles.row}>
            <Touchable onPress={() => setCountriesShown(true)} style={styles.country}>
              <Text style={styles.countryText}>{strings('Select Country')}</Text>
            </Touchable>
            <MyPositionButton locating={pin.locating} onPress={pin.locate} />
          </View>
        </SafeAreaView>

        <PinnedMap region={pin.region} onMove={pin.follow} />

        <SafeAreaView edges={['bottom']} style={[styles.controls, styles.bottom]}>
          <PrimaryButton title={confirmTitle} loading={pin.confirming} onPress={pin.confirm} />
        </SafeAreaView>
      </Coverable>

      {countriesShown && (
        <CountryModal onSelect={showCountry} onHide={() => setCountriesShown(false)} />
      )}
    </View>
  );
}

/**
 * With 'box-none' the control areas take no touches themselves, only their children do, so the map
 * can still be dragged between the buttons. The top controls need their zIndex because the map is
 * drawn after them; the bottom ones come after the map and lie above it anyway.
 */
const styles = StyleSheet.create({
  screen: { flex: 1 },
  controls: { position: 'absolute', start: 0, end: 0, gap: 12, pointerEvents: 'box-none' },
  top: { zIndex: 1, top: 0, margin: 24 },
  bottom: { bottom: 0, margin: 24 },
  back: {
    height: 30,
    alignSelf: 'flex-start',
    justifyContent: 'center',
    paddingHorizontal: 20,
    borderRadius: 30,
    backgroundColor: myColors.red,
  },
  backText: { fontFamily: myfonts.Regular, fontSize: 12, color: myColors.white },
  row: { flexDirection: 'row', gap: 8 },
  country: {
    flex: 1,
    minHeight: 48,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 8,
    backgroundColor: 'rgba(38, 74, 43, 0.8)',
  },
  countryText: {
    fontFamily: myfonts.Medium,
    fontSize: 14,
    textAlign: 'center',
    color: myColors.white,
  },
});
