/*
 * Works in two ways, by the readonly parameter: a plain map with one pin, or the picker, whose
 * place goes to onSave before the page closes.
 */
import { strings } from '../core/localisation/Localization';
import type { ScreenProps } from '../core/routing/routes';
import { useTitle } from '../core/routing/useTitle';
import { Map } from '../platform/Map';
import { MapPicker } from './MapPicker';
import { usualPlace } from './useMapPin';

/** Gives a place on the map back to a form, or shows one. */
export function GetLoactionFromMap({ navigation, route }: ScreenProps<'GetLoactionFromMap'>) {
  const { defaultRegion, type, readonly, onSave } = route.params ?? {};
  useTitle(strings('Map'));

  if (readonly) {
    // Fields of defaultRegion win and usualPlace fills in those it lacks, so the map gets a region
    // even without parameters.
    const region = { ...usualPlace, ...defaultRegion };
    return <Map region={region} pins={[{ point: region }]} />;
  }
  return (
    <MapPicker
      navigation={navigation}
      start={defaultRegion}
      locates={defaultRegion ? 'never' : 'once'}
      searchHint={strings('Search')}
      confirmTitle={strings('Location Selected')}
      forCheckout={type === 'Checkout'}
      onChosen={(place) => {
        // Optional: without it the page simply closes.
        onSave?.(place);
        navigation.goBack();
      }}
    />
  );
}
