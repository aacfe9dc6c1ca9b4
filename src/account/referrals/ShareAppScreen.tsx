/*
 * Shows the customer's invitations in two groups, won and waiting, below a banner that opens the
 * invitation window. One answer from `fetchReferers` feeds both groups, and `hasWon` splits it, so
 * an invitation lands in exactly one of them. The window comes from `useInvitation` as an element
 * that this page has to draw.
 */
import { Loaded } from '../../components/lists/Loaded';
import { strings } from '../../core/localisation/Localization';
import { useAnswer } from '../../core/requests/useAnswer';
import { useTitle } from '../../core/routing/useTitle';
import { AccountPage } from '../AccountPage';
import { fetchReferers } from '../accountRequests';
import { PageHeading } from '../PageHeading';
import type { Referral } from '../records';
import { ShareApp } from './ShareApp';
import { ShareAppCard } from './ShareAppCard';
import { useInvitation } from './useInvitation';

/** Whom the customer has invited, and what came of it. */
export function ShareAppScreen() {
  const referrals = useAnswer(fetchReferers);
  // Has to follow the request, whose `reload` it takes: after a successful invitation the list is
  // asked for again.
  const { invite, invitation } = useInvitation({ onSent: referrals.reload });
  useTitle(strings('Share App'));

  return (
    <AccountPage>
      <ShareApp points={1000} onPress={invite} />
      <Loaded answer={referrals}>
        {(all) => (
          <>
            <Referrals success title={strings('winning posts')} referrals={all.filter(hasWon)} />
            <Referrals
              title={strings('Waiting for approval')}
              referrals={all.filter((referral) => !hasWon(referral))}
            />
          </>
        )}
      </Loaded>
      {invitation}
    </AccountPage>
  );
}

/**
 * The code doubles as the state: "Pending" means waiting, and anything else counts as a coupon, so
 * "AB12" goes to the won group.
 */
const hasWon = ({ code }: Referral) => code !== 'Pending';

interface ReferralsProps {
  title: string;
  referrals: Referral[];
  success?: boolean;
}

/**
 * An empty group gives `false`, which React draws as nothing, so its heading disappears too.
 */
const Referrals = ({ title, referrals, success }: ReferralsProps) =>
  referrals.length > 0 && (
    <>
      <PageHeading>{title}</PageHeading>
      {referrals.map(({ full_name, mobile, code }, index) => (
        <ShareAppCard key={index} name={full_name} phone={mobile} success={success} code={code} />
      ))}
    </>
  );
