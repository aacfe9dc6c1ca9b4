/*
 * Filters and counts the tabs with the same linesIn, so a department that shows has a badge with
 * its lines and one without lines drops out. The tab for all departments stays even when the carts
 * are empty, and it has no badge. The chosen tab belongs to the owner, which learns of a press
 * through onChooseCard.
 */
import { StyleSheet, View } from 'react-native';

import type { Department } from '../catalogue/records';
import { ALL } from '../components/choices/allTab';
import { TabRow } from '../components/choices/TabRow';
import { Text } from '../components/Text';
import { myfonts } from '../core/theme/myfonts';
import { myColors } from '../core/theme/Theme';
import { linesIn } from './cartRules';
import type { Cart } from './records';

export interface CartDepartmentListProps {
  look?: 'boxed' | 'edged';
  data: readonly Department[];
  choosenCard?: Pick<Department, 'id'>;
  /** Only departments with something in them show, with how many lines they have. */
  allCart: readonly Cart[];
  onChooseCard: (tab: Department) => void;
}

/** The tabs of the cart, which its owner marks. */
export const CartDepartmentList = ({
  look = 'boxed',
  data,
  choosenCard,
  allCart,
  onChooseCard,
}: CartDepartmentListProps) => (
  <TabRow
    look={look}
    tabs={data.filter((tab) => tab.id === ALL || linesIn(tab, allCart))}
    chosenId={choosenCard?.id}
    onChoose={onChooseCard}
    mark={(tab) =>
      tab.id !== ALL && (
        <View style={styles.badge}>
          <Text style={styles.count}>{linesIn(tab, allCart)}</Text>
        </View>
      )
    }
  />
);

/**
 * minWidth equals height and the radius is half of it, so a 5 stands in a circle, while wider text
 * such as 120 stretches the badge into a pill.
 */
const styles = StyleSheet.create({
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
