/*
 * Turns the video named in the route's params into a page of HTML and shows it in a web view.
 */
import { SafeAreaView } from 'react-native-safe-area-context';

import type { ScreenProps } from '../core/routing/routes';
import { defultStyles } from '../core/theme/Theme';
import { WebPage } from '../platform/WebPage';
import { videoPage } from './videoPage';

/** Plays the video of a product's option. */
export function YoutubeView({ route }: ScreenProps<'YoutubeView'>) {
  // Without a page to show, only the empty container is drawn.
  const html = videoPage(route.params.video);

  return (
    <SafeAreaView edges={['bottom']} style={defultStyles.container}>
      {html && <WebPage html={html} />}
    </SafeAreaView>
  );
}
