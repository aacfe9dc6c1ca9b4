import { ScrollView, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import type { Department } from '../catalogue/records';
import { Text } from '../components/Text';
import { Touchable } from '../components/Touchable';
import { myfonts } from '../core/theme/myfonts';
import { myColors } from '../core/theme/Theme';
import { ALL, linesIn } from './cartRules';
import type { Cart } from './records';

interface CartDepartmentListProps {
  data: readonly Department[];
  choosenCard?: Pick<Department, 'id'>;
  /** Only departments with something in them show, with how many lines they have. */
  allCart: readonly Cart[];
  onChooseCard: (tab: Department) => void;
  style?: StyleProp<ViewStyle>;
}

/** The tabs of the cart, which its owner marks. */
export const CartDepartmentList = ({
  data,
  choosenCard,
  allCart,
  onChooseCard,
  style,
}: CartDepartmentListProps) => (
  <ScrollView
    horizontal
    role="tablist"
    showsHorizontalScrollIndicator={false}
    style={[styles.strip, style]}
    contentContainerStyle={styles.tabs}
  >
    {data.map((tab) => {
      const isAll = tab.id === ALL;
      const lines = linesIn(tab, allCart);
      if (!isAll && !lines) return null;
      const isChosen = tab.id === choosenCard?.id;
      return (
        <Touchable
          key={tab.id}
          role="tab"
          aria-selected={isChosen}
          onPress={() => onChooseCard(tab)}
          style={[styles.tab, isChosen && styles.chosen]}
        >
          <Text style={[styles.name, isChosen && styles.chosenName]}>{tab.name}</Text>
          {!isAll && (
            <View style={styles.badge}>
              <Text style={styles.count}>{lines}</Text>
            </View>
          )}
        </Touchable>
      );
    })}
  </ScrollView>
);

const styles = StyleSheet.create({
  strip: { flexGrow: 0 },
  tabs: { gap: 8, padding: 16 },
  tab: {
    minHeight: 44,
    minWidth: 64,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    paddingHorizontal: 16,
    borderWidth: 1,
    borderColor: myColors.cardBorder,
    borderRadius: 8,
    backgroundColor: myColors.white,
  },
  chosen: { borderColor: myColors.primary },
  name: { fontFamily: myfonts.Regular, fontSize: 14, color: myColors.textPrimary },
  chosenName: { fontFamily: myfonts.Medium, color: myColors.primary },
  badge: {
    minWidth: 20,
    height: 20,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 5,
    borderRadius: 10,
    backgroundColor: myColors.primary,
  },
  count: { fontFamily: myfonts.SemiBold, fontSize: 11, color: myColors.white },
});
