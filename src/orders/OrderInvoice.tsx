/*
 * Fetches the invoice of an order as a PDF, shows it, and offers it for sharing from the header.
 * The route gives the address of the file and the order's id, which goes into the file's name and
 * the shared title. One answer feeds both the page and the header, and while it is loading the
 * page shows a loader and the button is off.
 */
import { useLayoutEffect } from 'react';
import { StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { SVG } from '../components/icons/SVG';
import { Loaded } from '../components/lists/Loaded';
import { Loader } from '../components/lists/Loader';
import { Touchable } from '../components/Touchable';
import { strings } from '../core/localisation/Localization';
import { useAnswer } from '../core/requests/useAnswer';
import { useBusy } from '../core/requests/useBusy';
import type { ScreenProps } from '../core/routing/routes';
import { useTitle } from '../core/routing/useTitle';
import { defultStyles, useMyColors } from '../core/theme/Theme';
import { sharePdf, type PdfFile } from '../platform/pdfFile';
import { PdfView } from '../platform/PdfView';
import { showAlert } from '../platform/showAlert';
import { getInvoice } from './getInvoice';

export function OrderInvoice({ navigation, route }: ScreenProps<'OrderInvoice'>) {
  // Of the id that is read next, only ASCII letters, digits, underscores and hyphens are kept:
  // "A/12 b" becomes "A12b", and the number 57 becomes "57".
  const { uri } = route.params;
  // It becomes a part of paths.
  const orderId = String(route.params.orderId).replace(/[^\w-]/g, '');
  const { primary } = useMyColors();
  const invoice = useAnswer(getInvoice, uri, `Invoice-${orderId}`);
  const { data, loading, reload } = invoice;
  // One that is being replaced can't be shared.
  const file = loading ? undefined : data;
  const title = strings('Invoice');
  useTitle(title);

  // The header lives outside this component's tree, so it has to be set again whenever the file
  // changes; otherwise the button would keep the file, or the lack of one, from an earlier render.
  // As a layout effect it runs before the screen is painted.
  useLayoutEffect(() => {
    navigation.setOptions({
      headerRight: ({ tintColor }) => (
        <ShareButton file={file} title={`${title}${orderId}`} color={tintColor} />
      ),
    });
  }, [navigation, file, title, orderId]);

  return (
    <SafeAreaView edges={['bottom']} style={defultStyles.container}>
      {loading ? (
        <Loader closeOpacity color={primary} />
      ) : (
        <Loaded answer={invoice}>
          {(loaded) => <PdfView file={loaded} title={title} onRetry={reload} />}
        </Loaded>
      )}
    </SafeAreaView>
  );
}

interface ShareButtonProps {
  file?: PdfFile;
  title: string;
  color?: string;
}

function ShareButton({ file, title, color }: ShareButtonProps) {
  // The check also tells TypeScript that there is a file.
  const [share] = useBusy(async () => {
    if (!file) return;
    try {
      await sharePdf(file, { title, message: strings('I Want To Share Invoice With You') });
    } catch (error) {
      // The error ends here as a message, so a failed share doesn't reject towards useBusy.
      showAlert((error as Error).message);
    }
  });

  return (
    <Touchable
      label={strings('Share')}
      disabled={!file}
      onPress={share}
      style={[styles.share, !file && styles.disabled]}
    >
      <SVG source="Share" color={color} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  share: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  disabled: { opacity: 0.3 },
});
