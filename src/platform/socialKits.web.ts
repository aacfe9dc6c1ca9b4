import type { SocialAccount, SocialKit, SocialKits } from './SocialAccount';
import { standInOrigin } from './standInOrigin';

export const offersApple = true;

/** The stand-in server has a page with sample accounts, which sends the chosen one back. */
const askInWindow = (kit: SocialKit) => () =>
  new Promise<SocialAccount>((chosen, refused) => {
    const page = window.open(`${standInOrigin}/social/${kit}`, '_blank', 'width=390,height=600');
    const end = () => {
      window.removeEventListener('message', hear);
      clearInterval(watch);
      // Means nothing once an account has been chosen.
      refused(new Error('cancelled'));
    };
    const hear = ({ source, data }: MessageEvent<SocialAccount | null>) => {
      if (source !== page) return;
      // A window that closed itself could be gone before its message is here.
      page?.close();
      if (data) chosen(data);
      end();
    };
    window.addEventListener('message', hear);
    const watch = setInterval(() => {
      if (!page || page.closed) end();
    }, 200);
  });

export const socialKits: SocialKits = {
  google: askInWindow('google'),
  facebook: askInWindow('facebook'),
  apple: askInWindow('apple'),
};
