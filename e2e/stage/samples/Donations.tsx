/*
 * Links the list of donations to the page of a single one through a small stack. Choosing a
 * charity navigates with the whole record as a parameter.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';

import { DonationPage } from '../../../src/account/donations/DonationPage';
import { Donations as DonationList } from '../../../src/account/donations/Donations';
import type { Charity } from '../../../src/account/donations/samples';
import { StackHeader } from '../../../src/navigation/StackHeader';

/**
 * The parameters are spread into DonationPage as props, so the name donate must match the prop it
 * expects.
 */
type Pages = { Donations: undefined; DonationPage: { donate: Charity } };
const Stack = createNativeStackNavigator<Pages>();

/** Pages to which nothing in the app leads. */
export const Donations = () => (
  <Stack.Navigator screenOptions={{ header: (header) => <StackHeader look="plain" {...header} /> }}>
    <Stack.Screen name="Donations">
      {({ navigation }) => (
        <DonationList onDonate={(donate) => navigation.navigate('DonationPage', { donate })} />
      )}
    </Stack.Screen>
    <Stack.Screen name="DonationPage">
      {({ route }) => <DonationPage {...route.params} />}
    </Stack.Screen>
  </Stack.Navigator>
);
