/*
 * Completes the draft of an ad with its place, phone numbers and switches, and then sends it. Each
 * input writes to the draft through `change`, and the check for what is missing, the body of the
 * request and the page are all derived from that draft again on each render. `finish` is the gate:
 * it stops at what is missing, sends a changed ad at once, and for a new one opens the choice of a
 * plan, whose button calls `send`. An answer leads on to the page of the payment or of the
 * congratulations; without one the page stays, with an error or the notice of an ad in doubt.
 */
import { useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { getVerifiedPhone } from '../auth/authRequests';
import { phoneNumber } from '../auth/phoneNumber';
import { Switch } from '../components/choices/Switch';
import { CustomInputMarket, type SavedNumber } from '../components/fields/CustomInputMarket';
import { Needed } from '../components/fields/Needed';
import { useMissing, type RowName } from '../components/fields/useMissing';
import { Loader } from '../components/lists/Loader';
import { Text } from '../components/Text';
import { useCountry } from '../core/AppSettings';
import { haveSameMarket } from '../core/countries';
import { strings } from '../core/localisation/Localization';
import { showError, showSuccess } from '../core/messages';
import { errorText, isInDoubt } from '../core/requests/request';
import { useAnswer } from '../core/requests/useAnswer';
import { useBusy } from '../core/requests/useBusy';
import { replaceStack } from '../core/routing/replaceStack';
import type { ScreenProps } from '../core/routing/routes';
import { useStayWhile } from '../core/routing/useStayWhile';
import { textStyles } from '../core/theme/textStyles';
import { myColors } from '../core/theme/Theme';
import type { MapPlace } from '../location/servedPlace';
import { adBody, missingAtEnd, useDraft } from './adDraft';
import { AdFormPage } from './AdFormPage';
import { AdInDoubt } from './AdInDoubt';
import { AddAd, EditeAd } from './adRequests';
import { ChooseLocationDarvo } from './ChooseLocationDarvo';
import { ModalPay } from './ModalPay';
import { forgetAdChange } from './useAdChanges';
import { useCloseElsewhere } from './useCloseElsewhere';

/** Asks where an ad stands and how buyers reach its owner, and sends it. */
export function AddProductToMarket4({ navigation, route }: ScreenProps<'AddProductToMarket4'>) {
  const { fields } = route.params;
  const [draft, change] = useDraft(route.params.draft);
  // `ad` is set when an existing ad is being changed and is missing for a new one. That one
  // difference decides the request, the title of the button, whether a plan is asked for and what
  // happens when no clear answer comes.
  const { ad, point, address, region, hasWhatsapp, allowsChat, acceptsTerms, isPaid } = draft;
  const { id: countryId } = useCountry();
  const saved = useAnswer(getVerifiedPhone);
  useCloseElsewhere(route.params);
  const [isChoosingPlan, setIsChoosingPlan] = useState(false);
  // Set for new ads alone. It opens the notice at the end of the page instead of an error message.
  const [mayHaveArrived, setMayHaveArrived] = useState(false);
  const [marks, showMissing] = useMissing(missingAtEnd(draft));

  const openMap = () =>
    navigation.navigate('GetLoactionFromMap', {
      defaultRegion: point,
      onSave: ({ country, emirate, region: area, point: found }: MapPlace) => {
        // A place outside the market of the chosen country is refused before anything is written,
        // so the draft keeps the place it had.
        if (!haveSameMarket(country.id, countryId)) {
          return showError(strings('This region is not supported'));
        }
        // These four change together, because the address, the name of the region and the pin on
        // the small map have to describe the same place. The coordinates pass through `Number`, as
        // the point is made of numbers: '24.5' becomes 24.5.
        change({
          emirate,
          region: area,
          address: found.address,
          point: { latitude: Number(found.lat), longitude: Number(found.lng) },
        });
      },
    });

  // Ties one of the two phone entries in the draft to the logic for phone numbers. An edit is
  // written back under the same key, so a change to `mobile` leaves `whatsapp` alone.
  const numberOf = (name: 'mobile' | 'whatsapp') =>
    phoneNumber(draft[name], (entry) => change({ [name]: entry }), { countryId });
  // Both are built even while the WhatsApp switch is off, since `adBody` is handed the pair along
  // with the draft.
  const numbers = { mobile: numberOf('mobile'), whatsapp: numberOf('whatsapp') };
  // The props that both phone inputs share. The field's own props are spread first, so those
  // listed here win over them; the WhatsApp input in turn sets its own placeholder after spreading
  // these.
  const phoneField = (name: 'mobile' | 'whatsapp') => ({
    ...numbers[name].field,
    placeholder: strings('contact number'),
    iconSvgName: 'PhoneDarvo',
    returnKeyType: 'done' as const,
    autoCompelete: true,
    autoCompeleteData: saved.data,
    // A saved number replaces the whole entry, digits and picked country together, so no calling
    // code of an earlier pick is left beside the new digits. With calling code '20' the letters
    // become 'EG' whatever was saved; with any other code the saved letters are kept.
    onPressAutoComplete: ({ mobile, calling_code, country_code }: SavedNumber) =>
      change({
        [name]: {
          typed: mobile,
          picked: {
            countryId,
            callingCode: calling_code,
            // Numbers of Egypt may have been saved with the letters of another country.
            letters: calling_code === '20' ? 'EG' : country_code,
          },
        },
      }),
  });

  const [send, isSending] = useBusy(async () => {
    // The plans are closed before the request starts, so they don't lie over the loader or over a
    // message about a failure.
    setIsChoosingPlan(false);
    const body = adBody(draft, fields, numbers);
    const answer = await (ad ? EditeAd : AddAd)(body, undefined, (failure) => {
      // There are three ways out of a failure. A new ad that may have arrived opens the notice,
      // because sending it again could post it twice. A changed ad that may have arrived drops the
      // change held for its id and shows the error. A failure without doubt just shows the error.
      const mayHaveArrived = isInDoubt(failure);
      if (ad && mayHaveArrived) forgetAdChange(ad.id);
      // An ad that is changed twice is the same.
      if (!ad && mayHaveArrived) setMayHaveArrived(true);
      else showError(errorText(failure));
    });
    // The failure has been dealt with in the callback above. Returning here leaves the page and
    // its draft as they are, so the customer can press again.
    if (!answer) return;
    if (ad) forgetAdChange(ad.id);
    // Only a new ad with the paid plan leads to the payment. When an ad is changed this stays
    // undefined, even if `isPaid` is set in its draft.
    const addId = isPaid && !ad ? answer.data.id : undefined;
    // The result tells whether the new page was really opened. A free ad that got its page shows
    // no message, a paid one shows it on top of the payment, and any ad shows it if the page
    // couldn't be opened.
    const hasFollowed = addId
      ? replaceStack(navigation, 'OnlinePaymentWebView', { addId })
      : replaceStack(navigation, 'CongratsPage', undefined);
    // The page of the payment doesn't say so either.
    if (!hasFollowed || addId) showSuccess(strings('Your ad has been uploaded successfully'));
  });
  useStayWhile(isSending);

  const finish = () => {
    // One call does two things: it has the rows marked through `marks` and returns what is
    // lacking, whose text becomes the message. Nothing comes back when the draft is complete.
    const lack = showMissing();
    if (lack) showError(lack.text);
    else if (ad) send();
    else setIsChoosingPlan(true);
  };

  // The same three pieces as in the line with the link further down, joined into plain text,
  // because the switch takes a string as its label. Whoever changes the wording there has to
  // change it here too.
  const terms = [
    strings('approve'),
    strings('the terms and conditions'),
    strings('of Kalvora'),
  ].join(' ');

  // The loader, the plans and the notice are siblings of the form, not children. The loader can
  // therefore cover the whole page, its button included, while the ad is on its way.
  return (
    <>
      <AdFormPage
        marks={marks}
        next={{ title: strings(ad ? 'Modify' : 'post ad'), onPress: finish }}
      >
        {!!address && (
          <View style={styles.row}>
            <Text style={textStyles.detail}>{strings('location from the map')}</Text>
            <Text style={textStyles.text}>{address}</Text>
          </View>
        )}
        <Needed name="point" style={styles.row}>
          <ChooseLocationDarvo
            currentCoordnatess={point}
            text={point && region?.name}
            onPressOnMap={openMap}
          />
        </Needed>
        <Needed name="mobile" style={styles.row}>
          <CustomInputMarket
            {...phoneField('mobile')}
            required
            headerTitle={strings('contact number')}
          />
        </Needed>
        <SwitchLine
          label={strings('whatsapp')}
          on={hasWhatsapp}
          onChange={() => change({ hasWhatsapp: !hasWhatsapp })}
        />
        {hasWhatsapp && (
          <CustomInputMarket {...phoneField('whatsapp')} placeholder={strings('WhatsApp number')} />
        )}
        <SwitchLine
          label={strings('chat kalvora')}
          on={allowsChat}
          onChange={() => change({ allowsChat: !allowsChat })}
        />
        <SwitchLine
          name="acceptsTerms"
          label={terms}
          on={acceptsTerms}
          onChange={() => change({ acceptsTerms: !acceptsTerms })}
        >
          {strings('approve')}{' '}
          <Text
            role="link"
            onPress={() => navigation.navigate('TermsAndConditions')}
            style={styles.link}
          >
            {strings('the terms and conditions')}
          </Text>{' '}
          {strings('of Kalvora')}
        </SwitchLine>
      </AdFormPage>
      {isSending && (
        <View style={StyleSheet.absoluteFill}>
          <Loader />
        </View>
      )}
      <ModalPay
        isVisible={isChoosingPlan}
        isPaid={isPaid}
        setPaid={(paid) => change({ isPaid: paid })}
        onPost={send}
        onClose={() => setIsChoosingPlan(false)}
      />
      <AdInDoubt isVisible={mayHaveArrived} onClose={() => setMayHaveArrived(false)} />
    </>
  );
}

interface SwitchLineProps {
  /** If the ad can't be posted without it. */
  name?: RowName;
  /**
   * Names the switch, and is the visible text as well unless children are given.
   */
  label: string;
  on: boolean;
  /**
   * Gets no value: the caller flips the one it holds, so `on` has to be passed back for the switch
   * to move.
   */
  onChange: () => void;
  /** Shown in place of the label. */
  children?: ReactNode;
}

/**
 * The default of `children` reads `label` from the same parameter, so a line without children
 * shows its label. The name goes on to `Needed`, which is how the line for the terms is linked to
 * the marks.
 */
const SwitchLine = ({ name, label, on, onChange, children = label }: SwitchLineProps) => (
  <Needed name={name} style={[styles.row, styles.line]}>
    <Text style={[textStyles.text, styles.text]}>{children}</Text>
    <Switch label={label} on={on} onChange={onChange} />
  </Needed>
);

/**
 * In a line the text takes all the width that is left, so long terms wrap and the switch stays at
 * the end.
 */
const styles = StyleSheet.create({
  row: { marginHorizontal: 16 },
  line: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: 12 },
  text: { flex: 1 },
  link: { textDecorationLine: 'underline', color: myColors.blue2 },
});
