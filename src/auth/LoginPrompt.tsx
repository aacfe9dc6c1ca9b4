import { SuccessModal } from '../components/modals/SuccessModal';
import { strings } from '../core/localisation/Localization';

interface LoginPromptProps {
  isVisible: boolean;
  /** Hides it without a sign-in, where the page can be used without. */
  onClose?: () => void;
  /** Hides it and opens the sign-in that belongs to the page. */
  onLogin: () => void;
}

/** Tells guests that they need an account for what they have pressed. */
export const LoginPrompt = ({ onLogin, ...rest }: LoginPromptProps) => (
  <SuccessModal
    {...rest}
    title={strings('Please login first')}
    rightTitle={strings('Login')}
    rightAction={onLogin}
  />
);
