/*
 * Draws a page with the logo and two white cards that differ only in their icon. It asks the
 * server for nothing: the heading is translated through `strings`, while the title and words of
 * the cards are constants, shown the same in either language.
 */
import { StyleSheet, View } from 'react-native';

import { SVG } from '../../components/icons/SVG';
import { Text } from '../../components/Text';
import { whiteBox } from '../../components/whiteBox';
import { strings } from '../../core/localisation/Localization';
import { useTitle } from '../../core/routing/useTitle';
import { myfonts } from '../../core/theme/myfonts';
import { myColors } from '../../core/theme/Theme';
import { AccountPage } from '../AccountPage';

/** Sample words, in both languages. */
const title = 'هنا العنوان';
const words =
  'نص تجريبي يشرح التطبيق في بضع جمل قصيرة، فيعرف منه من يزوره للمرة الأولى كيف يختار اللحوم الطازجة ويطلبها من المتاجر القريبة، وكيف تصل إلى باب بيته في الموعد الذي يحدده.';

/** About the app. */
export function About() {
  useTitle(strings('About the app'));

  // Each icon name is also the React key of its card, so a name added to the array has to differ
  // from the others.
  return (
    <AccountPage>
      <SVG source="Logo" style={styles.logo} />
      {['Scope', 'Okay'].map((icon) => (
        <View key={icon} style={[whiteBox, styles.card]}>
          <SVG source={icon} />
          <Text style={styles.title}>{title}</Text>
          <Text style={styles.words}>{words}</Text>
        </View>
      ))}
    </AccountPage>
  );
}

const styles = StyleSheet.create({
  logo: { alignSelf: 'center' },
  card: { gap: 8, padding: 16 },
  title: { fontFamily: myfonts.SemiBold, fontSize: 16, color: myColors.primary },
  words: { fontFamily: myfonts.Regular, fontSize: 14, color: myColors.textPrimary },
});
