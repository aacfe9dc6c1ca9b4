import { isRTL } from '../../core/localisation/Localization';
import { myColors } from '../../core/theme/Theme';

/** The server's terms as a web page, which can do nothing but be read. Its links open outside. */
export const termsPage = (content: string) => `<!doctype html>
<html lang="${isRTL ? 'ar' : 'en'}" dir="${isRTL ? 'rtl' : 'ltr'}">
<meta charset="utf-8" />
<meta http-equiv="Content-Security-Policy" content="default-src 'none'; style-src 'unsafe-inline'; img-src https: data:; form-action 'none'" />
<meta name="viewport" content="width=device-width" />
<base target="_blank" />
<style>
  body { margin: 0; padding: 16px; font: 16px/1.6 system-ui, sans-serif; color: ${myColors.textPrimaryLight}; overflow-wrap: break-word }
  h1, h2, h3, h4 { line-height: 1.3; color: ${myColors.primary} }
  h1 { font-size: 22px }
  h2 { font-size: 18px }
  h3, h4 { font-size: 16px }
  a { color: ${myColors.primary} }
  img, table { max-width: 100%; height: auto }
</style>
<main>${content}</main>
</html>`;
