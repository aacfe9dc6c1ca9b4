import { useState } from 'react';

import { MarketTop } from '../components/headers/MarketTop';
import { SVG } from '../components/icons/SVG';
import { strings } from '../core/localisation/Localization';
import type { ScreenProps } from '../core/routes';
import { adsBody, type AdFilter } from './adFilter';
import { AdGrid } from './AdGrid';
import { useAdsLeft } from './useAdChanges';
import { useAds } from './useAds';

/** The ads of a department or of one kind, as they are sought. */
export function CatAd({ navigation, route }: ScreenProps<'CatAd'>) {
  const { category_id, sub_category_id, search: asked } = route.params;
  const [search, setSearch] = useState(asked ?? '');
  const [filter, setFilter] = useState<AdFilter>(asked ? { search: asked } : {});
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
            <SVG source="Filter" accessibilityLabel={strings('filter')} onPress={openFilter} />
          }
        />
      }
    />
  );
}
