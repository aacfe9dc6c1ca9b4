/*
 * Draws one charity above a grid of sample products. The charity's picture, name and text and the
 * department tabs are all handed to the grid as its header, while the cart bar is a sibling that
 * follows the grid. The charity arrives as a prop, the products and departments come from the
 * samples module, and the tapped tab is the one piece of state kept here.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { DepartmentTabs } from '../../catalogue/DepartmentTabs';
import type { Tab } from '../../components/choices/TabRow';
import { SVG } from '../../components/icons/SVG';
import { Picture } from '../../components/Picture';
import { Text } from '../../components/Text';
import { strings } from '../../core/localisation/Localization';
import { useTitle } from '../../core/routing/useTitle';
import { myfonts } from '../../core/theme/myfonts';
import { myColors } from '../../core/theme/Theme';
import { ProductGrid } from '../../product/ProductGrid';
import { EmptyCartBar } from './Donations';
import { sampleDepartments, sampleProducts, type Charity } from './samples';

/** A charity with the products that can be given to it, as it would be shown. */
export function DonationPage({
  donate: { title = '', describtion, imageUri } = {},
}: {
  /**
   * May be left out: the charity then becomes {} and its title '', so useTitle and the name still
   * get a string. The other two fields have no such default and can be undefined.
   */
  donate?: Charity;
}) {
  // Undefined until a tab is tapped, so the page opens with no department chosen.
  const [department, setDepartment] = useState<Tab>();
  useTitle(title);

  return (
    <View style={styles.page}>
      <ProductGrid
        items={sampleProducts}
        header={
          <View>
            <Text style={styles.verse}>
              {strings('And feed the one who is contented with the one who has had')}
            </Text>
            <View style={styles.charity}>
              <Picture uri={imageUri} contentFit="contain" style={styles.picture} />
              <Text style={styles.name}>{title}</Text>
              <SVG source="Location" />
            </View>
            <Text style={styles.description}>{describtion}</Text>
            <DepartmentTabs
              data={sampleDepartments}
              choosenCard={department}
              onChooseCard={setDepartment}
              style={styles.tabs}
            />
          </View>
        }
      />
      <EmptyCartBar />
    </View>
  );
}

/**
 * The name has flex: 1 and takes what its neighbours leave, which pushes the location icon to the
 * far end. In a row 360 wide, 32 of padding, 56 of picture and 24 of gaps leave 248 for the name
 * and the icon.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: myColors.bgcolor },
  verse: {
    padding: 12,
    fontFamily: myfonts.Regular,
    fontSize: 14,
    textAlign: 'center',
    color: myColors.white,
    backgroundColor: myColors.primary,
  },
  charity: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 16 },
  picture: { width: 56, height: 56, borderRadius: 8 },
  name: { flex: 1, fontFamily: myfonts.SemiBold, fontSize: 16, color: myColors.black3 },
  description: {
    paddingHorizontal: 16,
    paddingBottom: 16,
    fontFamily: myfonts.Regular,
    fontSize: 14,
    color: myColors.graynew,
  },
  tabs: { borderTopWidth: 1, borderBottomWidth: 1, borderColor: myColors.borderLine },
});
