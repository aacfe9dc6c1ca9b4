/*
 * Shows a PDF in an iframe through an object URL, made anew for each file.
 */
import { useEffect, useRef } from 'react';

import type { PdfFile } from './pdfFile.web';

/** The browser's own viewer, without its bars. */
export function PdfView({ file, title }: { file: PdfFile; title: string }) {
  const frame = useRef<HTMLIFrameElement>(null);
  useEffect(() => {
    const address = URL.createObjectURL(file);
    frame.current!.src = `${address}#toolbar=0&navpanes=0&view=FitH`;
    // Until it is revoked, the URL keeps the file in memory.
    return () => URL.revokeObjectURL(address);
  }, [file]);

  return <iframe ref={frame} title={title} style={{ flex: 1, border: 0 }} />;
}
