import { useState } from 'react';
import { StyleSheet } from 'react-native';
import Pdf from 'react-native-pdf';

import { Loader } from '../components/lists/Loader';
import { LoadFailed } from '../components/lists/LoadFailed';
import { strings } from '../core/localisation/Localization';
import type { PdfFile } from './pdfFile';

interface PdfViewProps {
  file: PdfFile;
  /** What a screen reader calls it. */
  title: string;
  /** Gets the file anew when this one turns out to be damaged. */
  onRetry: () => void;
}

/** The pages of a PDF, which can be zoomed. */
export function PdfView({ file, onRetry }: PdfViewProps) {
  const [isDamaged, setIsDamaged] = useState(false);
  if (isDamaged) return <LoadFailed text={strings('error')} onRetry={onRetry} />;
  return (
    <Pdf
      source={{ uri: `file://${file}` }}
      fitPolicy={0}
      renderActivityIndicator={() => <Loader closeOpacity />}
      onError={() => setIsDamaged(true)}
      style={styles.pages}
    />
  );
}

const styles = StyleSheet.create({ pages: { flex: 1 } });
