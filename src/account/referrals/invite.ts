import type { Failure } from '../../core/request';
import { addReferral } from '../accountRequests';

/** The same in both languages. */
export const INVITED = 'Invitation sent successfully';

/** Invites phone numbers as they were typed or saved, and brings the first failure. */
export async function invite(numbers: readonly string[], callingCode: string) {
  const failures = await Promise.all(
    numbers.map(async (referral_mobile) => {
      let failure: Failure | undefined;
      await addReferral({ referral_mobile, country_code: callingCode }, undefined, (reason) => {
        failure = reason;
      });
      return failure;
    }),
  );
  return failures.find(Boolean);
}
