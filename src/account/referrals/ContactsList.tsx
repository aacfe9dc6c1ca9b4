/*
 * Reads the phone's contacts when it opens, lets the customer tick numbers and sends invitations
 * to them. The contacts arrive once through an effect; from them come the list of distinct
 * numbers, and from that the state of the row that ticks everything. Ticks are kept by number, not
 * by contact. Sending closes the panel first and reports the result as a message, so the outcome
 * does not depend on the panel being open.
 */
import { useEffect, useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { AlertText } from '../../components/AlertText';
import { MainButton } from '../../components/buttons/MainButton';
import { RadioRing } from '../../components/choices/RadioRing';
import { ItemList } from '../../components/lists/ItemList';
import { Loader } from '../../components/lists/Loader';
import { PanelHeader } from '../../components/modals/PanelHeader';
import { PngImages } from '../../components/PngImages';
import { Portrait } from '../../components/Portrait';
import { Text } from '../../components/Text';
import { Touchable } from '../../components/Touchable';
import { useCountry } from '../../core/AppSettings';
import { useIsMarket } from '../../core/AppType';
import { countryRules } from '../../core/countries';
import { joinParts } from '../../core/localisation/joinParts';
import { strings } from '../../core/localisation/Localization';
import { showError, showSuccess } from '../../core/messages';
import { errorText } from '../../core/requests/request';
import { useBusy } from '../../core/requests/useBusy';
import { myfonts } from '../../core/theme/myfonts';
import { myColors } from '../../core/theme/Theme';
import { readContacts, type DeviceContact } from '../../platform/contacts';
import { INVITED, invite } from './invite';

interface ContactsListProps {
  /**
   * Called once invite has answered, also when some or all of the invitations failed.
   */
  onSent?: () => void;
  /** Also called as soon as the invitations are on their way. */
  onClose: () => void;
}

/** Invites friends out of the phone's address book, which it reads when it opens. */
export function ContactsList({ onSent, onClose }: ContactsListProps) {
  const { bottom } = useSafeAreaInsets();
  const callingCode = countryRules(useCountry().id).callingCode;
  // Holds three cases: undefined while the contacts are being read, an object without contacts
  // when they could not be had, and an object with a list, perhaps empty. The wrapping object is
  // what tells the first two apart.
  const [answer, setAnswer] = useState<{ contacts?: DeviceContact[] }>();
  const [ticked, setTicked] = useState<readonly string[]>([]);
  useEffect(() => {
    readContacts().then((contacts) => setAnswer({ contacts }));
  }, []);

  const contacts = answer?.contacts ?? [];
  // Drops missing and empty numbers and repeats. Contacts with the numbers A, none, B and A give
  // [A, B], so a number shared by two contacts is invited once.
  const numbers = [...new Set(contacts.flatMap(({ number }) => number || []))];
  // Comparing lengths is enough because both lists are free of repeats and ticks come only from
  // numbers. With the repeat left in, A, B and A would count 3 and ticking both by hand would stop
  // at 2.
  const areAllTicked = ticked.length === numbers.length;

  // Adds the number or takes it out, always as a new array, since React would not draw again for
  // the same one. Contacts that share a number are ticked together.
  const tick = (number: string) =>
    setTicked(
      ticked.includes(number) ? ticked.filter((other) => other !== number) : [...ticked, number],
    );

  const [send] = useBusy(async () => {
    // Comes before the wait, so the customer need not watch the sending. The function goes on with
    // the ticks it was created with, whatever happens to the panel.
    onClose();
    const { sent, failure } = await invite(ticked, callingCode);
    // Three outcomes: no failure gives the success message, a failure with nothing sent gives only
    // its reason, and a failure after some were sent also gives the count.
    if (!failure) showSuccess(INVITED);
    else if (!sent) showError(errorText(failure));
    else {
      // With 5 ticked and 3 sent, the message names 3 of 5 and then the reason, so the customer
      // learns that part of it worked.
      const outcome = strings('{{sent}} of {{all}} were invited', { sent, all: ticked.length });
      showError(`${outcome}. ${errorText(failure)}`);
    }
    onSent?.();
  });

  // Shows one of three bodies: the loader until there is an answer, a notice if the answer holds
  // no number, or else the list with its button. The bottom inset is added to 16 to keep the
  // button clear of the screen's edge.
  return (
    <View style={[styles.panel, { paddingBottom: bottom + 16 }]}>
      <PanelHeader title={strings('invite your friends')} onClose={onClose} />
      {!answer && <Loader animationLoader closeOpacity />}
      {answer && !numbers.length && (
        <>
          <AlertText style={[styles.rest, styles.notice]}>
            {strings(
              answer.contacts
                ? 'There is no phone number among your contacts'
                : 'Kalvora may not read your contacts',
            )}
          </AlertText>
          <View style={styles.button}>
            <MainButton title={strings('Close')} onPress={onClose} />
          </View>
        </>
      )}
      {numbers.length > 0 && (
        <>
          <ItemList
            items={contacts}
            header={
              <Row
                name={strings('send to all')}
                isTicked={areAllTicked}
                onPress={() => setTicked(areAllTicked ? [] : numbers)}
              />
            }
            renderItem={({ item: { name, number, picture } }) => (
              <Row
                name={name}
                number={number}
                picture={picture}
                isContact
                isTicked={!!number && ticked.includes(number)}
                onPress={number ? () => tick(number) : undefined}
              />
            )}
            mainViewStyle={styles.rest}
          />
          <View style={styles.button}>
            <MainButton title={strings('send a claim')} onPress={send} disabled={!ticked.length} />
          </View>
        </>
      )}
    </View>
  );
}

interface RowProps {
  name?: string;
  number?: string;
  picture?: string;
  /**
   * False for the row that ticks everything, which then gets no portrait.
   */
  isContact?: boolean;
  isTicked: boolean;
  /** Missing where there is nothing to invite. */
  onPress?: () => void;
}

/**
 * Serves both the header and the contacts. Without onPress the row is disabled, faded and has no
 * tick box, so contacts without a number stay visible but cannot be chosen.
 */
const Row = ({ name, number, picture, isContact = false, isTicked, onPress }: RowProps) => (
  <Touchable
    role="checkbox"
    aria-checked={isTicked}
    disabled={!onPress}
    onPress={onPress}
    style={[styles.row, !onPress && styles.faded]}
  >
    {isContact && <Portrait uri={picture} size={40} />}
    <View style={styles.texts}>
      {!!name && <Text style={styles.name}>{name}</Text>}
      {!!number && <Text style={styles.number}>{joinParts([number])}</Text>}
    </View>
    {onPress && <Tick isTicked={isTicked} />}
  </Touchable>
);

/**
 * A component of its own, so that its hook runs under the rules of hooks even though Row draws it
 * only sometimes.
 */
const Tick = ({ isTicked }: Pick<RowProps, 'isTicked'>) =>
  useIsMarket() ? (
    <RadioRing checked={isTicked} />
  ) : (
    <Image source={isTicked ? PngImages.Checkbox : PngImages.CheckboxOff} style={styles.tick} />
  );

/**
 * The notice and the list both take rest, which fills the free height and keeps the button at the
 * bottom.
 */
const styles = StyleSheet.create({
  panel: { flex: 1 },
  rest: { flex: 1 },
  notice: {
    padding: 24,
    fontFamily: myfonts.Regular,
    fontSize: 16,
    textAlign: 'center',
    color: '#171717',
  },
  row: {
    minHeight: 64,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 16,
    paddingVertical: 8,
  },
  faded: { opacity: 0.5 },
  texts: { flex: 1 },
  name: { fontFamily: myfonts.Medium, fontSize: 14, color: '#171717' },
  number: { fontFamily: myfonts.Regular, fontSize: 14, color: myColors.textPrimary },
  tick: { width: 24, height: 24, resizeMode: 'contain' },
  button: { paddingHorizontal: 16, paddingTop: 12 },
});
