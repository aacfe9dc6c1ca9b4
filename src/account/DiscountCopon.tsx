/*
 * Shows a sample coupon above a coupon field, with everything kept in local state. One flag ties
 * the parts together: removing the coupon hides it and turns the heading into a question, and
 * activating brings both back.
 */
import { useState } from 'react';

import { ActivatedCopon } from '../checkout/ActivatedCopon';
import { CoponInput } from '../checkout/CoponInput';
import { strings } from '../core/localisation/Localization';
import { useTitle } from '../core/routing/useTitle';
import { AccountPage } from './AccountPage';
import { PageHeading } from './PageHeading';

/** A coupon and its field, as they would be shown; the code is always the same sample. */
export function DiscountCopon() {
  const [code, setCode] = useState('');
  // Starts as true, so the page opens with the coupon in view.
  const [isShown, setIsShown] = useState(true);
  useTitle(strings('Discount Coupons'));

  return (
    <AccountPage>
      {isShown && (
        <ActivatedCopon
          coponText="كالفورا2022"
          coponDate="صالح ليوم 20/1/2022"
          onRemove={() => setIsShown(false)}
        />
      )}
      <PageHeading>
        {strings(isShown ? 'discount coupon' : 'Do you have a discount coupon?')}
      </PageHeading>
      <CoponInput coponValue={code} onChangeText={setCode} onActivate={() => setIsShown(true)} />
    </AccountPage>
  );
}
