/*
 * Asks for a face and reasons in a bottom panel, then thanks the customer in the same panel.
 * Sending only switches to the thanks; the rating goes to the caller when the panel is closed
 * after that, while closing the unsent form reports nothing. Face and reasons live in the
 * component's state, so they last from one opening to the next as long as the owner keeps it
 * mounted and merely changes isVisible.
 */
import { useState } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { CustomButton } from '../components/buttons/CustomButton';
import { SVG } from '../components/icons/SVG';
import { List } from '../components/lists/List';
import { BottomPanel } from '../components/modals/BottomPanel';
import { Text } from '../components/Text';
import { Touchable } from '../components/Touchable';
import { strings } from '../core/localisation/Localization';
import { myfonts } from '../core/theme/myfonts';
import { myColors } from '../core/theme/Theme';

interface RateReason {
  /**
   * Tells reasons apart, both as list key and in the choice, so it has to be unique within
   * rateData.
   */
  id: number;
  title: string;
}

interface DriverRateModalProps {
  /**
   * The owner decides: closing only calls onClose, and the panel stays until this becomes false.
   */
  isVisible: boolean;
  onClose?: () => void;
  /**
   * If left out, the form has just the faces and the button.
   */
  rateData?: RateReason[];
  /** One reason at a time. */
  singleChoice?: boolean;
  /** Gets what was chosen, once the customer has been thanked. */
  onPressRate?: (face: Face, reasons: RateReason[]) => void;
  rateTitle?: string;
  /** Of the content. */
  style?: StyleProp<ViewStyle>;
}

/**
 * The constant assertion keeps the values literal, so that Face becomes 1 | 2 | 3 and a new face
 * extends the type by itself.
 */
const faces = [
  { value: 1, source: 'SadFace', name: 'Sad' },
  { value: 2, source: 'RegularFace', name: 'So-so' },
  { value: 3, source: 'HappyFace', name: 'Happy' },
] as const;
type Face = (typeof faces)[number]['value'];

/** Rates a delivery. What was chosen stays for the next time. */
export function DriverRateModal({
  isVisible,
  onClose = () => {},
  rateData = [],
  singleChoice = false,
  onPressRate,
  rateTitle = strings('Driver Rating'),
  style,
}: DriverRateModalProps) {
  // Happy is chosen from the start, so sending without touching a face reports 3.
  const [face, setFace] = useState<Face>(3);
  // Holds whole reasons, not just ids, because the caller gets them as they are. They are in the
  // order of choosing.
  const [reasons, setReasons] = useState<RateReason[]>([]);
  const [isSent, setIsSent] = useState(false);
  // The visibility at the last render, to notice when the panel opens or closes.
  const [wasVisible, setWasVisible] = useState(isVisible);
  // Setting state while rendering makes React render again before anything is shown, so a reopened
  // panel does not flash the old thanks, as it could with an effect. The former value must be
  // updated too, or the condition would stay true and rendering would not end.
  if (isVisible !== wasVisible) {
    setWasVisible(isVisible);
    // The thanks stay while the panel fades.
    if (isVisible) setIsSent(false);
  }

  // Compares ids, so a choice still holds when the owner passes newly created reason objects.
  const isChosen = ({ id }: RateReason) => reasons.some((reason) => reason.id === id);
  // With several allowed, tapping 1, 2 and 1 again gives [1], [1, 2] and then [2]. A single choice
  // is replaced and cannot be taken back by a second tap.
  const choose = (reason: RateReason) => {
    if (singleChoice) setReasons([reason]);
    else if (isChosen(reason)) setReasons(reasons.filter(({ id }) => id !== reason.id));
    else setReasons([...reasons, reason]);
  };
  // Reports before it closes, so the owner has the rating by the time onClose runs. No reasons
  // means an empty array, not a missing one.
  const close = () => {
    if (isSent) onPressRate?.(face, reasons);
    onClose();
  };

  // Both views share the panel and its close handler; isSent alone decides what is shown and
  // whether closing reports.
  return (
    <BottomPanel isVisible={isVisible} title={rateTitle} onClose={close}>
      {isSent ? (
        <View style={[styles.content, style]}>
          <Tick size={88} />
          <Text style={styles.title}>{strings('Thank you')}</Text>
          <Text style={styles.subTitle}>{strings('We are glad you are satisfied')}</Text>
        </View>
      ) : (
        <View style={[styles.content, style]}>
          <Text style={styles.title}>{strings('We are happy for you to rate us')}</Text>
          <Text style={styles.subTitle}>{strings('Was it a good ordering experience?')}</Text>
          <View role="radiogroup" style={styles.faces}>
            {faces.map(({ value, source, name }) => (
              <Touchable
                key={value}
                role="radio"
                label={strings(name)}
                aria-checked={value === face}
                onPress={() => setFace(value)}
              >
                <SVG source={source} color={value === face ? myColors.primary : undefined} />
              </Touchable>
            ))}
          </View>
          <List
            data={rateData}
            noRefresh
            keyOf={({ id }) => String(id)}
            renderItem={({ item }) => (
              <Reason
                title={item.title}
                role={singleChoice ? 'radio' : 'checkbox'}
                isChosen={isChosen(item)}
                onPress={() => choose(item)}
              />
            )}
            mainViewStyle={styles.list}
            contentContainerStyle={styles.reasons}
          />
          <CustomButton title={strings('Send Rate')} onPress={() => setIsSent(true)} />
        </View>
      )}
    </BottomPanel>
  );
}

interface ReasonProps {
  title: string;
  role: 'radio' | 'checkbox';
  /**
   * Comes from the modal; the row has no state of its own.
   */
  isChosen: boolean;
  onPress: () => void;
}

/**
 * The tick is added only when chosen, and the role tells screen readers whether others are given
 * up by choosing this one.
 */
const Reason = ({ title, role, isChosen, onPress }: ReasonProps) => (
  <Touchable
    role={role}
    aria-checked={isChosen}
    onPress={onPress}
    style={[styles.reason, isChosen && styles.chosen]}
  >
    <Text style={[styles.reasonText, isChosen && styles.chosenText]}>{title}</Text>
    {isChosen && <Tick size={20} />}
  </Touchable>
);

/**
 * The radius is half the size, which makes a circle, and the check mark takes 60 percent: a size
 * of 20 gives a radius of 10 and a mark of 12.
 */
const Tick = ({ size }: { size: number }) => (
  <View style={[styles.tick, { width: size, height: size, borderRadius: size / 2 }]}>
    <SVG source="Check" width={size * 0.6} height={size * 0.6} color={myColors.white} />
  </View>
);

/**
 * The content may shrink, so that a long list of reasons need not push the button out of a panel
 * of limited height. A reason of 46 with a radius of 23 has fully round ends, and a longer text
 * can make it taller.
 */
const styles = StyleSheet.create({
  content: { flexShrink: 1, alignItems: 'center', gap: 12, paddingVertical: 24 },
  title: {
    paddingHorizontal: 24,
    fontFamily: myfonts.Medium,
    fontSize: 18,
    textAlign: 'center',
    color: myColors.textDarkNew,
  },
  subTitle: {
    paddingHorizontal: 24,
    fontFamily: myfonts.Regular,
    fontSize: 14,
    textAlign: 'center',
    color: myColors.textPrimary,
  },
  faces: { flexDirection: 'row', gap: 28, paddingVertical: 8 },
  list: { alignSelf: 'stretch' },
  reasons: { gap: 10, paddingHorizontal: 24 },
  reason: {
    minHeight: 46,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 8,
    paddingVertical: 8,
    paddingHorizontal: 20,
    borderWidth: 1,
    borderColor: myColors.cardBorder,
    borderRadius: 23,
  },
  chosen: { borderColor: myColors.primary },
  reasonText: {
    flexShrink: 1,
    fontFamily: myfonts.Regular,
    fontSize: 14,
    color: myColors.textDark,
  },
  chosenText: { color: myColors.primary },
  tick: { alignItems: 'center', justifyContent: 'center', backgroundColor: myColors.primary },
});
