import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { SVG } from '../components/icons/SVG';
import { ItemList } from '../components/lists/ItemList';
import { useEndPoint } from '../components/lists/useEndPoint';
import { strings } from '../core/localisation/Localization';
import type { ScreenProps } from '../core/routes';
import { screenWidth } from '../core/theme/sizing';
import { defultStyles } from '../core/theme/Theme';
import { AdCard } from './AdCard';
import { adsBody, type AdFilter } from './adFilter';
import { DepartmentTop } from './DepartmentTop';
import { Ad } from './records';
import { useAdsLeft } from './useAdChanges';

/** The ads of a department or of one kind, as they are sought. */
export function CatAd({ navigation, route }: ScreenProps<'CatAd'>) {
  const { category_id, sub_category_id, search: asked } = route.params;
  const [search, setSearch] = useState(asked ?? '');
  const [filter, setFilter] = useState<AdFilter>(asked ? { search: asked } : {});
  const source = {
    EndPoint: 'ads',
    APIMethoud: 'POST',
    APIBody: adsBody({ category_id, sub_category_id }, filter),
    pages: true,
  } as const;
  const ads = useEndPoint(source, { readItem: Ad, keyOf });

  /** Whoever has changed an ad of their own sees all there is. */
  const beginAnew = () => {
    setFilter({});
    ads.reload();
  };
  const openFilter = () =>
    navigation.navigate('AdsFilter', {
      category_id,
      sub_category_id,
      onDone: (chosen: AdFilter) => setFilter({ ...chosen, search }),
    });

  return (
    <View style={defultStyles.containerNew}>
      <ItemList
        {...ads}
        items={useAdsLeft(ads.items)}
        keyOf={keyOf}
        numColumns={2}
        renderItem={({ item }) => <AdCard ad={item} onDoneAction={beginAnew} style={styles.card} />}
        header={
          <DepartmentTop
            search={search}
            setSearch={setSearch}
            onSearch={() => setFilter({ search })}
            beside={
              <SVG source="Filter" accessibilityLabel={strings('filter')} onPress={openFilter} />
            }
          />
        }
        onPull={() => ads.reload({ emptied: true })}
        columnWrapperStyle={styles.row}
        contentContainerStyle={styles.content}
        mainViewStyle={styles.list}
      />
    </View>
  );
}

const keyOf = ({ id }: Ad) => String(id);

const styles = StyleSheet.create({
  list: { flex: 1 },
  content: { gap: 16 },
  row: { gap: 16, paddingHorizontal: 16 },
  card: { width: (screenWidth - 48) / 2 },
});
