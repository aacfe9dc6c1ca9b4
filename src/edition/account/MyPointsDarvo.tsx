/*
 * Shows the customer's points balance and, beneath it, the rate at which points turn into money.
 * The balance comes from the credit hook and is handed to a render function through the loading
 * wrapper, so the card exists only once there is an amount to print. The panel for using points
 * stands outside that wrapper and does not depend on the balance having arrived.
 */
import { StyleSheet, View } from 'react-native';

import { AccountPage } from '../../account/AccountPage';
import { PointsUse } from '../../account/PointsUse';
import { useCredit } from '../../account/useCredit';
import { SVG } from '../../components/icons/SVG';
import { Loaded } from '../../components/lists/Loaded';
import { Text } from '../../components/Text';
import { marketBox } from '../../components/whiteBox';
import { strings } from '../../core/localisation/Localization';
import { useTitle } from '../../core/routing/useTitle';
import { myfonts } from '../../core/theme/myfonts';
import { textStyles } from '../../core/theme/textStyles';
import { darvoMyColors, myColors } from '../../core/theme/Theme';
import { usePrice } from '../../core/usePrice';

/** What the customer has earned with orders, and what it is good for in the market. */
export function MyPointsDarvo() {
  // The answer is passed whole to the loading wrapper; the bare amount is available only inside
  // its render function.
  const points = useCredit('points');
  // Formats the money side of the rate. The rate is fixed text, 100 points against price(1), and
  // is not worked out from the balance.
  const price = usePrice();
  // Serves both as the page title and as the heading on the coloured band, so the two cannot
  // differ.
  const title = strings('my points');
  const point = strings('Point');
  useTitle(title);

  return (
    <AccountPage>
      <Loaded answer={points}>
        {(amount) => (
          <View style={[marketBox, styles.card]}>
            <View style={styles.band}>
              <SVG source="StarPoints" color={myColors.white} />
              <Text style={styles.title}>{title}</Text>
              <Text style={styles.points}>{`${amount} ${point}`}</Text>
            </View>
            <View style={styles.rate}>
              <Text style={styles.text}>{strings('How to use the points')}</Text>
              <Text style={textStyles.text}>
                {`100 ${point} = `}
                <Text style={styles.worth}>{price(1)}</Text>
              </Text>
            </View>
          </View>
        )}
      </Loaded>
      <View style={[marketBox, styles.use]}>
        <PointsUse />
      </View>
    </AccountPage>
  );
}

/**
 * Shared by the title and the amount on the band. It must stay above the style sheet, which reads
 * it while the module loads.
 */
const onBand = { ...textStyles.title, color: myColors.white };

const styles = StyleSheet.create({
  card: { overflow: 'hidden' },
  band: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    padding: 16,
    backgroundColor: darvoMyColors.textColorInWhiteBG,
  },
  title: { ...onBand, flex: 1 },
  points: onBand,
  rate: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    gap: 8,
    padding: 16,
  },
  text: { ...textStyles.text, flexShrink: 1 },
  worth: { fontFamily: myfonts.SemiBold },
  use: { gap: 16, padding: 16 },
});
