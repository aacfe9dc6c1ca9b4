/*
 * Draws a department as one list: the search and the parts of the department in its header, the
 * shops as its rows, and the general products in its footer. The answer is asked for by the caller
 * and handed in; the one state kept here is the text of the search. Searching, asking for all
 * shops and pressing a general product each lead to another screen.
 */
import { useNavigation } from '@react-navigation/native';
import { useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import type { DepartmentContents } from '../../catalogue/catalogueRequests';
import { AdBanner } from '../../components/cards/AdBanner';
import { MarketTop } from '../../components/headers/MarketTop';
import { SectionHeader } from '../../components/headers/SectionHeader';
import { asList } from '../../components/lists/asList';
import { CardRow } from '../../components/lists/CardRow';
import { ItemList } from '../../components/lists/ItemList';
import { strings } from '../../core/localisation/Localization';
import type { Answer } from '../../core/requests/useAnswer';
import { screenWidth } from '../../core/theme/sizing';
import { defultStyles } from '../../core/theme/Theme';
import { ProductCardMarket } from './ProductCardMarket';
import { ShopCardMarket } from './ShopCardMarket';

interface ShopsDepartmentProps {
  id: number;
  /**
   * The whole answer and not just its data, so that its other fields reach the list through asList
   * along with the shops.
   */
  contents: Answer<DepartmentContents>;
  isSearching?: boolean;
  /** Leads back. */
  bar: ReactNode;
  /** The parts of the department. */
  children: ReactNode;
}

/** A department of the market in which shops sell: its parts, its shops, and what several of them offer. */
export function ShopsDepartment({
  id: departmentId,
  contents,
  children,
  ...top
}: ShopsDepartmentProps) {
  const { navigate } = useNavigation();
  // The text does not narrow the shops below. It is handed to ProductListDarvo with the
  // department, and the search is done there.
  const [search, setSearch] = useState('');
  // Before the answer is there, the empty object and the defaults give three empty lists, so the
  // sections below need not ask whether there is data. The defaults step in for undefined but not
  // for null.
  const { shops = [], banners = [], main_products = [] } = contents.data ?? {};

  // asList gets the shops as they stand in the answer, without the default, so that no answer yet
  // differs from a department without shops. The latter shows no note of being empty, as its parts
  // and general products may still fill the page. The rest of the props, bar and isSearching, goes
  // to MarketTop in top.
  return (
    <View style={defultStyles.containerNew}>
      <ItemList
        {...asList({ ...contents, data: contents.data?.shops })}
        header={
          <View style={styles.sections}>
            <MarketTop
              {...top}
              search={search}
              setSearch={setSearch}
              onSearch={() => navigate('ProductListDarvo', { departmentId, search })}
            />
            {children}
            {banners[0] && <AdBanner imageUri={banners[0].image} style={styles.inset} />}
            {shops.length > 0 && (
              <SectionHeader
                title={strings('Featured Stores')}
                isAll
                onPress={() => navigate('GeneralShops', { shops })}
                style={styles.inset}
              />
            )}
          </View>
        }
        renderItem={({ item }) => <ShopCardMarket shop={item} style={styles.shop} />}
        footer={
          <CardRow
            title={strings('general products')}
            data={main_products}
            renderItem={(mainProduct) => (
              <ProductCardMarket
                mainProduct={mainProduct}
                onPress={() =>
                  navigate('ProductListDarvo', {
                    departmentId,
                    mainProductId: mainProduct.id,
                    title: mainProduct.name,
                  })
                }
              />
            )}
          />
        }
        // The usual animation would stand behind the tabs of a small phone.
        notAnimatedLoading
        showNoData={false}
        contentContainerStyle={styles.content}
      />
    </View>
  );
}

/**
 * The banner keeps 16 at each side by its margins, the shops by a width 32 less than the screen's.
 * Both have to change together, or their edges no longer line up.
 */
const styles = StyleSheet.create({
  content: { gap: 16, paddingBottom: 24 },
  sections: { gap: 16 },
  inset: { width: 'auto', marginHorizontal: 16 },
  shop: { width: screenWidth - 32, alignSelf: 'center' },
});
