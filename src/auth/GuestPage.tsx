import { SuccessNotice } from '../components/modals/SuccessModal';
import { strings } from '../core/localisation/Localization';
import { useLoginPrompt, type SignInRoute } from './useLoginPrompt';

/** What guests see of a page that needs an account. The ways out of it stay free. */
export function GuestPage({ signInRoute }: { signInRoute?: SignInRoute }) {
  const { signIn } = useLoginPrompt({ signInRoute });
  return (
    <SuccessNotice
      title={strings('Please login first')}
      rightTitle={strings('Login')}
      rightAction={signIn}
    />
  );
}
