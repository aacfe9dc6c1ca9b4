/*
 * Decides who gets to the ad form and gives it a draft to work on. Guests see the guest page
 * instead. For customers, NewDraft makes one held draft and passes it to the children, which read
 * and change it, and it puts the question about leaving beside them.
 */
import { useNavigation } from '@react-navigation/native';
import { useState, type ReactNode } from 'react';
import { SafeAreaView } from 'react-native-safe-area-context';

import { useCustomer } from '../auth/customer';
import { GuestPage } from '../auth/GuestPage';
import { CommonHeader } from '../components/headers/CommonHeader';
import { useLeaveQuestion } from '../components/modals/useLeaveQuestion';
import { PngImages } from '../components/PngImages';
import { useCountry } from '../core/AppSettings';
import { heldValue } from '../core/heldValue';
import { useOrigin, useWhileHere } from '../core/requests/server';
import { defultStyles } from '../core/theme/Theme';
import { beginDraft, isFilled, type AdBeginning, type HeldDraft } from './adDraft';

interface AdStartProps {
  known?: AdBeginning;
  /** The first step of the form. */
  children: (held: HeldDraft) => ReactNode;
}

/** Where customers begin an ad, or to change one. */
export function AdStart({ known: given, children }: AdStartProps) {
  const navigation = useNavigation();
  const { server } = useOrigin();
  const known = useWhileHere(given) ?? {};
  // The hooks stand above this return, because React needs them in the same order on each render,
  // also when a guest signs in while the page is open.
  if (!useCustomer()) {
    return (
      <SafeAreaView style={defultStyles.container}>
        <CommonHeader navigation={navigation} />
        <GuestPage />
      </SafeAreaView>
    );
  }
  // Another server has other categories.
  return (
    <NewDraft key={`${server} ${known.ad?.id}`} known={known}>
      {children}
    </NewDraft>
  );
}

function NewDraft({ known = {}, children }: AdStartProps) {
  const { id: countryId } = useCountry();
  // Made once when the form mounts, so a country chosen later does not begin the draft anew. Only
  // a new key does that: going from ad 7 to ad 8 remounts this component and drops the old draft.
  const [start] = useState(() => beginDraft(known, countryId));
  const [held] = useState(() => heldValue(start));
  // The start is kept beside the held value so that the two can be compared: what counts is the
  // difference from how the form opened, which matters for an ad that came with its texts.
  const leaveQuestion = useLeaveQuestion(isFilled(held.useValue(), start), {
    question: 'Leave your ad? What you have written will be lost.',
    stay: 'Back to the ad',
    picture: PngImages.LogoNew,
  });

  return (
    <>
      {children(held)}
      {leaveQuestion}
    </>
  );
}
