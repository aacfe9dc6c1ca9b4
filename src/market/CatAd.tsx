/*
 * Shows the ads of a department or kind as a grid, with a search field and the way to the filter
 * above it. `search` is the text being typed and `filter` is what the request is built from. Text
 * takes effect when it is submitted or when the filter page hands back its choice.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { MarketTop } from '../components/headers/MarketTop';
import { SVG } from '../components/icons/SVG';
import { joinParts } from '../core/localisation/joinParts';
import { strings } from '../core/localisation/Localization';
import type { ScreenProps } from '../core/routing/routes';
import { myColors } from '../core/theme/Theme';
import { adsBody, isFiltering, type AdFilter } from './adFilter';
import { AdGrid } from './AdGrid';
import { useAdsLeft } from './useAdChanges';
import { useAds } from './useAds';

/** The ads of a department or of one kind, as they are sought. */
export function CatAd({ navigation, route }: ScreenProps<'CatAd'>) {
  const { category_id, sub_category_id, search: asked } = route.params;
  // Typing alone asks for nothing new. Submitting replaces the whole filter with the text, so a
  // filter of { order: 'DESC' } becomes { search: 'camel' } and the order is gone.
  const [search, setSearch] = useState(asked ?? '');
  const [filter, setFilter] = useState<AdFilter>(asked ? { search: asked } : {});
  const isFiltered = isFiltering(filter);
  const ads = useAds({
    EndPoint: 'ads',
    APIMethoud: 'POST',
    APIBody: adsBody({ category_id, sub_category_id }, filter),
    pages: true,
  });

  /** Whoever has changed an ad of their own sees all there is. */
  const beginAnew = () => {
    setFilter({});
    ads.renew();
  };
  const openFilter = () =>
    navigation.navigate('AdsFilter', {
      category_id,
      sub_category_id,
      // The filter page knows nothing of the text, so it is added here. Without that, applying a
      // filter would end the search.
      onDone: (chosen: AdFilter) => setFilter({ ...chosen, search }),
    });

  return (
    <AdGrid
      ads={{ ...ads, items: useAdsLeft(ads.items) }}
      onDoneAction={beginAnew}
      header={
        <MarketTop
          search={search}
          setSearch={setSearch}
          onSearch={() => setFilter({ search })}
          beside={
            <>
              <SVG
                source="Filter"
                accessibilityLabel={joinParts(
                  [strings('filter'), isFiltered && strings('in use')],
                  ', ',
                )}
                onPress={openFilter}
              />
              {isFiltered && <View style={styles.dot} />}
            </>
          }
        />
      }
    />
  );
}

/**
 * The dot lies on the icon's corner and lets presses through, so the icon below still opens the
 * filter.
 */
const styles = StyleSheet.create({
  dot: {
    position: 'absolute',
    top: 0,
    end: 0,
    width: 8,
    height: 8,
    borderRadius: 4,
    backgroundColor: myColors.blue2,
    pointerEvents: 'none',
  },
});
