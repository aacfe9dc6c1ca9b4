import type { Failure } from '../../core/requests/request';
import { addReferral } from '../accountRequests';

/** The same in both languages. */
export const INVITED = 'Invitation sent successfully';

/** Invites phone numbers as they were typed or saved. Tells how many went out, and why one didn't. */
export async function invite(numbers: readonly string[], callingCode?: string) {
  const failures: Failure[] = [];
  await Promise.all(
    numbers.map((referral_mobile) =>
      addReferral({ referral_mobile, country_code: callingCode }, undefined, (failure) => {
        failures.push(failure);
      }),
    ),
  );
  return { sent: numbers.length - failures.length, failure: failures[0] };
}
