/*
 * Loads a department and lays out its contents as one scrolling list, with the shops as items and
 * everything else as the header. The header keeps the search text and the chosen category, whose
 * sub-categories appear as tiles. A press leads on to a product, a product list or a main product,
 * depending on what was pressed. A department that isn't available gets a modal over the page,
 * whose button goes back.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { SearchBar } from '../components/fields/SearchBar';
import { SectionHeader } from '../components/headers/SectionHeader';
import { CardRow } from '../components/lists/CardRow';
import { ItemList } from '../components/lists/ItemList';
import { Loaded } from '../components/lists/Loaded';
import { SuccessModal } from '../components/modals/SuccessModal';
import { strings } from '../core/localisation/Localization';
import type { ScreenProps } from '../core/routing/routes';
import { useTitle } from '../core/routing/useTitle';
import { screenWidth, w } from '../core/theme/sizing';
import { defultStyles } from '../core/theme/Theme';
import { Slider } from '../home/Slider';
import { ProductCardSuggested } from '../product/ProductCards';
import type { DepartmentContents } from './catalogueRequests';
import {
  MainProductCard,
  SecoundaryDepartmanetCard,
  SecoundaryDepartmanetCard2,
} from './CategoryCards';
import { PoultryCard } from './PoultryCard';
import type { Category, Department } from './records';
import { shopsTitle } from './shopsTitle';
import { useDepartment } from './useDepartment';

/** What one department offers: its categories, products and shops. */
export function Departments({ route, navigation }: ScreenProps<'Departments'>) {
  const { id } = route.params.department;
  // The department from the route goes in whole, and the name that comes back may be missing; the
  // title is then empty until there is one.
  const { name, contents } = useDepartment(route.params.department);
  useTitle(name ?? '');

  return (
    <View style={defultStyles.containerNew}>
      <Loaded answer={contents} onBack={navigation.goBack}>
        {(offered) => (
          <>
            <ItemList
              header={<Sections department={{ id, name }} {...offered} />}
              items={offered.shops}
              renderItem={({ item }) => <PoultryCard shop={item} style={styles.shop} />}
              showNoData={isEmpty(offered)}
            />
            <SuccessModal
              isVisible={!offered.is_available}
              title={strings('This department is not currently available')}
              rightTitle={strings('close')}
              rightAction={navigation.goBack}
            />
          </>
        )}
      </Loaded>
    </View>
  );
}

/**
 * Shops are left out because the list has them as its items; this tells whether the sections above
 * are empty as well. A slider alone does not count as content.
 */
const isEmpty = ({ sub_categories, main_products, products }: DepartmentContents) =>
  !sub_categories.length && !main_products.length && !products.length;

/** All that stands above the shops. */
function Sections({
  department,
  sub_categories,
  slider,
  slider_section_name,
  main_products,
  products,
  shops,
}: DepartmentContents & { department: Department }) {
  const { navigate } = useNavigation();
  const departmentId = department.id;
  // Lives in the header, so typing redraws the sections and not the page around them; the text is
  // handed over only when the search is opened.
  const [search, setSearch] = useState('');
  // The first category is only the starting value, and later contents don't change the choice.
  // With no categories it is undefined, which the checks on chosen below allow for.
  const [chosen, setChosen] = useState(sub_categories[0]);

  const openSearch = () => navigate('ProductList', { departmentId, search });
  // A category that stands for a single product skips the list and opens that product by
  // product_id; others open the list narrowed to their own id.
  const open = ({ id, has_one_product, product_id }: Category) => {
    if (has_one_product) navigate('ProductDetails', { productId: product_id });
    else navigate('ProductList', { departmentId, subCategoryId: id });
  };

  return (
    <View style={styles.sections}>
      <SearchBar search={search} setSearch={setSearch} onSearch={openSearch} />
      <CardRow
        data={sub_categories}
        renderItem={(category) => {
          // Decides what a press does. A category with sub-categories is chosen and shows them
          // below; one without has nothing to show here and leads on at once. For the latter
          // checked stays undefined, which makes the card a button instead of a radio.
          const hasMore = category.sub_categories.length > 0;
          return (
            <SecoundaryDepartmanetCard
              title={category.name}
              imageUri={category.image}
              checked={hasMore ? category.id === chosen?.id : undefined}
              onPress={() => (hasMore ? setChosen(category) : open(category))}
              style={styles.circle}
            />
          );
        }}
      />
      {slider.length > 0 && (
        <View>
          {!!slider_section_name && (
            <SectionHeader title={slider_section_name} style={styles.title} />
          )}
          <Slider enableIndicator data={slider} />
        </View>
      )}
      {!!chosen?.sub_categories.length && (
        <View>
          <SectionHeader title={chosen.name} style={styles.title} />
          <View style={styles.tiles}>
            {chosen.sub_categories.map((category) => (
              <SecoundaryDepartmanetCard2
                key={category.id}
                title={category.name}
                imageUri={category.image}
                onPress={() => open(category)}
                style={styles.tile}
              />
            ))}
          </View>
        </View>
      )}
      <CardRow
        data={main_products}
        renderItem={(mainProduct) => (
          <MainProductCard
            title={mainProduct.name}
            imageUri={mainProduct.image}
            onPress={() => navigate('MainProduct', { departmentId, mainProduct })}
            style={styles.circle}
          />
        )}
      />
      <CardRow
        title={strings('All Products')}
        data={products}
        renderItem={(product) => <ProductCardSuggested product={product} />}
      />
      {shops.length > 0 && <SectionHeader title={shopsTitle(department)} style={styles.title} />}
    </View>
  );
}

/**
 * Two tiles fill a row exactly: 44 is the padding of 16 on both sides plus the gap of 12. On a
 * width of 360 each tile gets 158, and 16 + 158 + 12 + 158 + 16 is 360 again. Changing the gap or
 * padding alone would break the pairs or leave a rest. The shop cards take off 32 for the same
 * margins.
 */
const styles = StyleSheet.create({
  // Four and the beginning of a fifth fill the screen, which shows that there are more.
  circle: { width: w(66) },
  sections: { gap: 16, paddingVertical: 12 },
  title: { marginHorizontal: 16, marginBottom: 8 },
  tiles: { flexDirection: 'row', flexWrap: 'wrap', gap: 12, paddingHorizontal: 16 },
  tile: { width: (screenWidth - 44) / 2 },
  shop: { width: screenWidth - 32, alignSelf: 'center', marginBottom: 16 },
});
