/*
 * Lays out the bottom sheet shared by the two different-country sheets. The buttons change nothing
 * themselves: each closes the sheet with a word, 'logout' or 'changeLocation', and whoever opened
 * the sheet acts on it.
 */
import { StyleSheet, View } from 'react-native';

import { CustomButton } from '../components/buttons/CustomButton';
import { BottomSheet } from '../components/modals/BottomSheet';
import { Text } from '../components/Text';
import { strings } from '../core/localisation/Localization';
import { closeSheet } from '../core/routing/sheets';
import { myfonts } from '../core/theme/myfonts';
import { myColors } from '../core/theme/Theme';

interface CountryQuestionProps {
  /**
   * Names the sheet both when it is drawn and when it is closed, so it has to be the id it was
   * opened under.
   */
  id: 'different-country' | 'different-country-error';
  text: string;
  /**
   * Left out, it counts as false, and 'changeLocation' is then the only answer the buttons can
   * give.
   */
  canSignOut?: boolean;
}

/** Tells that a location lies in another country, and asks what to do about it. */
export const CountryQuestion = ({ id, text, canSignOut = false }: CountryQuestionProps) => (
  <BottomSheet id={id} label={text} look="arched" style={styles.sheet}>
    <Text style={styles.text}>{text}</Text>
    <View style={styles.buttons}>
      {canSignOut && (
        <CustomButton
          title={strings('Logout')}
          fontSize={14}
          onPress={() => closeSheet(id, 'logout')}
          style={styles.button}
        />
      )}
      <CustomButton
        opionalButton
        title={strings('Change Location')}
        fontSize={14}
        onPress={() => closeSheet(id, 'changeLocation')}
        style={styles.button}
      />
    </View>
  </BottomSheet>
);

const styles = StyleSheet.create({
  sheet: { alignItems: 'center', paddingTop: 72, paddingBottom: 40, paddingHorizontal: 24 },
  text: { fontFamily: myfonts.Regular, fontSize: 18, textAlign: 'center', color: myColors.primary },
  buttons: { flexDirection: 'row', justifyContent: 'center', gap: 12, marginTop: 24 },
  button: { minWidth: 146, height: 30, borderRadius: 15 },
});
