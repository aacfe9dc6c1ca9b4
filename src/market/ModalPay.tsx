/*
 * Shows a dialog with two plans, free and paid, and a button that posts the ad under the chosen
 * one. The choice isn't kept here: `isPaid` comes in, a press on a plan asks for a change through
 * `setPaid`, and the new value returns to move the check mark and reword the button. Posting and
 * closing are left to the caller as well.
 */
import { StyleSheet, View } from 'react-native';

import { CloseButton } from '../components/buttons/CloseButton';
import { CustomButton } from '../components/buttons/CustomButton';
import { SVG } from '../components/icons/SVG';
import { Dialog } from '../components/modals/Dialog';
import { Text } from '../components/Text';
import { Touchable } from '../components/Touchable';
import { Unseen } from '../components/Unseen';
import { strings, type TextKey } from '../core/localisation/Localization';
import { myfonts } from '../core/theme/myfonts';
import { screenWidth } from '../core/theme/sizing';
import { textStyles } from '../core/theme/textStyles';
import { darvoMyColors, myColors } from '../core/theme/Theme';

interface ModalPayProps {
  isVisible: boolean;
  /**
   * The single source for the choice. Both plans derive their mark from it, one from its opposite,
   * so exactly one is chosen at a time.
   */
  isPaid: boolean;
  setPaid: (isPaid: boolean) => void;
  /**
   * Gets no argument, so the caller has to read the plan from its own `isPaid`.
   */
  onPost: () => void;
  /**
   * Serves both the close button and the dialog itself. Posting doesn't call it.
   */
  onClose: () => void;
}

/** Offers to post an ad for nothing, or where more people see it. */
export const ModalPay = ({ isVisible, isPaid, setPaid, onPost, onClose }: ModalPayProps) => (
  <Dialog
    isVisible={isVisible}
    label={strings('Choose your plan')}
    onClose={onClose}
    backdrop="rgba(0,0,0,0.5)"
    style={styles.box}
  >
    <View style={styles.top}>
      <Text role="heading" style={[textStyles.title, styles.title]}>
        {strings('Choose your plan')}
      </Text>
      <CloseButton onPress={onClose} />
    </View>
    <View role="radiogroup" style={styles.plans}>
      <Plan
        name="Free plan"
        time="For 24 hours"
        price="0money"
        isChosen={!isPaid}
        onPress={() => setPaid(false)}
      />
      <Plan
        name="Paid plan"
        time="for 7 days"
        isFirst
        price="5money"
        isChosen={isPaid}
        onPress={() => setPaid(true)}
      />
    </View>
    <CustomButton
      title={strings(isPaid ? 'Post paid ad' : 'post ad')}
      color={darvoMyColors.white}
      onPress={onPost}
      style={styles.post}
    />
  </Dialog>
);

interface PlanProps {
  name: TextKey;
  time: TextKey;
  /**
   * A text key like the name and the time, so the amount shown is part of the translations and not
   * a number to calculate with.
   */
  price: TextKey;
  /** Its ads stand above the others. */
  isFirst?: boolean;
  isChosen: boolean;
  onPress: () => void;
}

/**
 * Acts as one radio button of the group around it and announces its state through `aria-checked`.
 * Where ads don't come first, the cross is joined by an unseen "No", because the icon alone would
 * leave "appear on first" sounding like a promise to a screen reader.
 */
const Plan = ({ name, time, price, isFirst = false, isChosen, onPress }: PlanProps) => (
  <Touchable
    role="radio"
    aria-checked={isChosen}
    onPress={onPress}
    style={[styles.plan, isChosen && styles.chosen]}
  >
    <View style={styles.mark}>{isChosen && <SVG source="Check4" color="#0366FF" />}</View>
    <Text style={styles.name}>{strings(name)}</Text>
    <View style={styles.line}>
      <SVG source="Check3" />
      <Text style={styles.text}>{strings(time)}</Text>
    </View>
    <View style={styles.line}>
      <SVG source={isFirst ? 'Check3' : 'Remove'} />
      {!isFirst && <Unseen>{strings('No')}</Unseen>}
      <Text style={styles.text}>{strings('appear on first')}</Text>
    </View>
    <Text style={styles.name}>{strings(price)}</Text>
  </Touchable>
);

/**
 * The box leaves 16 on either side: a screen of 390 gives 358, and its padding and the gap between
 * the plans leave (358 - 32 - 12) / 2 = 157 for each plan. `mark` has a fixed height so that the
 * names stay in line whether or not a check stands above them.
 */
const styles = StyleSheet.create({
  box: {
    width: screenWidth - 32,
    gap: 16,
    padding: 16,
    borderRadius: 15,
    backgroundColor: '#FFFFFF',
  },
  top: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  title: { fontSize: 18 },
  plans: { flexDirection: 'row', gap: 12 },
  plan: {
    flex: 1,
    alignItems: 'center',
    gap: 8,
    padding: 10,
    borderWidth: 1,
    borderColor: myColors.cardBorder,
    borderRadius: 12,
  },
  chosen: { borderColor: '#0366FF' },
  mark: { height: 20 },
  name: { ...textStyles.title, fontFamily: myfonts.SemiBold, textAlign: 'center' },
  line: { alignSelf: 'stretch', flexDirection: 'row', alignItems: 'center', gap: 6 },
  text: { ...textStyles.detail, flex: 1 },
  post: { minWidth: 0, alignSelf: 'stretch', backgroundColor: darvoMyColors.primary },
});
