/*
 * Shows the customer's points with their worth, and below that how to use them. Only the first box
 * depends on the loaded amount; the explanation stands outside Loaded and shows whatever becomes
 * of the request.
 */
import { StyleSheet, View } from 'react-native';

import { SVG } from '../components/icons/SVG';
import { Loaded } from '../components/lists/Loaded';
import { Text } from '../components/Text';
import { whiteBox } from '../components/whiteBox';
import { strings } from '../core/localisation/Localization';
import { useTitle } from '../core/routing/useTitle';
import { myfonts } from '../core/theme/myfonts';
import { myColors } from '../core/theme/Theme';
import { usePrice } from '../core/usePrice';
import { AccountPage } from './AccountPage';
import { PageHeading } from './PageHeading';
import { PointsUse } from './PointsUse';
import { useCredit } from './useCredit';

/** What the customer has earned with orders, and what it is good for. */
export function MyPoints() {
  // Loaded calls its child with the amount, so the box with the points is not built before there
  // is one.
  const points = useCredit('points');
  // Formats the price in the rate line, where 50 points equal a price of 1. Both numbers are fixed
  // and not worked out from the balance: at this rate 200 points are worth 4, and the 5000 that
  // PointsUse names as the minimum are worth 100.
  const priceText = usePrice();
  const title = strings('my points');
  const point = strings('Point');
  useTitle(title);

  return (
    <AccountPage>
      <Loaded answer={points}>
        {(amount) => (
          <View style={[whiteBox, styles.box]}>
            <View style={styles.row}>
              <SVG source="StarPoints" />
              <Text style={styles.title}>{title}</Text>
              <Text style={styles.points}>{amount}</Text>
            </View>
            <Text style={styles.text}>{`50 ${point} = ${priceText(1)}`}</Text>
          </View>
        )}
      </Loaded>
      <View style={[whiteBox, styles.box]}>
        <PageHeading>{strings('How to use the points')}</PageHeading>
        <PointsUse minimumColor={myColors.red} />
      </View>
    </AccountPage>
  );
}

const styles = StyleSheet.create({
  box: { gap: 16, padding: 16 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  title: { flex: 1, fontFamily: myfonts.SemiBold, fontSize: 16, color: myColors.black3 },
  points: { fontFamily: myfonts.SemiBold, fontSize: 20, color: myColors.primary },
  text: { fontFamily: myfonts.Regular, fontSize: 14, lineHeight: 22, color: myColors.graynew },
});
