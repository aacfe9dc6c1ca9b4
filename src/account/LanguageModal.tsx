/*
 * Lets the customer pick Arabic or English in a dialog. A tap on the language not in force waits
 * until the carts are saved, closes the dialog and hands the change to leavePages. During that
 * wait the dialog cannot be closed through its handlers, and the other row shows a spinner.
 */
import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { cartsSaved } from '../cart/underWay';
import { RadioRing } from '../components/choices/RadioRing';
import { Dialog } from '../components/modals/Dialog';
import { ModalTitle } from '../components/modals/ModalTitle';
import { Text } from '../components/Text';
import { Touchable } from '../components/Touchable';
import { changeLanguage } from '../core/localisation/language';
import { i18n, strings, type Language } from '../core/localisation/Localization';
import { useBusy } from '../core/requests/useBusy';
import { leavePages } from '../core/routing/keptPages';
import { myfonts } from '../core/theme/myfonts';
import { screenWidth } from '../core/theme/sizing';
import { myColors, useMyColors } from '../core/theme/Theme';

/**
 * Names are written in their own language and are not translated. The spinner goes to every row
 * that is not chosen, which marks the right one only as long as there are two languages.
 */
const languages: { code: Language; name: string }[] = [
  { code: 'ar', name: 'اللغة العربية' },
  { code: 'en', name: 'English' },
];

interface LanguageModalProps {
  isVisible: boolean;
  onClose: () => void;
}

/** Choosing the other language starts the app anew. */
export function LanguageModal({ isVisible, onClose }: LanguageModalProps) {
  // isWaiting covers the saving of the carts. If that fails, the lines after it do not run: the
  // dialog stays open and the language stays as it was.
  const [choose, isWaiting] = useBusy(async (code: Language) => {
    // While it is open, nobody can begin what the new start would end.
    await cartsSaved();
    // Must come after the wait, since closing earlier would let the customer back into the app
    // while carts are still being saved.
    onClose();
    leavePages(() => changeLanguage(code));
  });
  // Without a handler, neither the dialog nor its title can call onClose during the wait.
  const close = isWaiting ? undefined : onClose;
  const { textColorInWhiteBG: color } = useMyColors();
  const title = strings('Change the language');

  return (
    <Dialog
      isVisible={isVisible}
      label={title}
      onClose={close}
      backdrop={myColors.transparent}
      style={styles.card}
    >
      <ModalTitle title={title} onPress={close} />
      <View style={styles.rows}>
        {languages.map(({ code, name }) => {
          // With 'en' in force the English row is checked and a tap on it does nothing, while a
          // tap on the Arabic one calls choose('ar').
          const isChosen = code === i18n.language;
          return (
            <Touchable
              key={code}
              role="radio"
              aria-checked={isChosen}
              aria-busy={isWaiting && !isChosen}
              onPress={() => !isChosen && choose(code)}
              style={[styles.row, isChosen && { borderColor: color }]}
            >
              <Text style={[styles.name, isChosen && { color }]}>{name}</Text>
              {isWaiting && !isChosen ? (
                <ActivityIndicator size={14} color={color} />
              ) : (
                <RadioRing checked={isChosen} />
              )}
            </Touchable>
          );
        })}
      </View>
    </Dialog>
  );
}

const styles = StyleSheet.create({
  card: { width: screenWidth - 32, borderRadius: 12, backgroundColor: myColors.white },
  rows: { gap: 12, padding: 16, paddingTop: 8 },
  row: {
    minHeight: 52,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 16,
    borderWidth: 1,
    borderColor: myColors.cardBorder,
    borderRadius: 8,
  },
  name: { fontFamily: myfonts.Regular, fontSize: 16, color: myColors.textPrimary },
});
