/*
 * Fetches the terms and shows them as a read-only web page. `Loaded` passes on the content once it
 * is there, `termsPage` makes the HTML from it, and `WebPage` displays that.
 */
import { SafeAreaView } from 'react-native-safe-area-context';

import { Loaded } from '../../components/lists/Loaded';
import { strings } from '../../core/localisation/Localization';
import { useAnswer } from '../../core/requests/useAnswer';
import { useTitle } from '../../core/routing/useTitle';
import { defultStyles } from '../../core/theme/Theme';
import { WebPage } from '../../platform/WebPage';
import { termsAndConditions } from './supportRequests';
import { termsPage } from './termsPage';

export function TermsAndConditions() {
  const terms = useAnswer(termsAndConditions);
  // Translated once for two uses, the title of the screen and that of the web page.
  const title = strings('Terms and Conditions');
  useTitle(title);

  return (
    <SafeAreaView edges={['bottom']} style={defultStyles.container}>
      <Loaded answer={terms}>
        {(content) => <WebPage readOnly html={termsPage(content)} title={title} />}
      </Loaded>
    </SafeAreaView>
  );
}
