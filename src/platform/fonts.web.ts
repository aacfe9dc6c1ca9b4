import { Asset } from 'expo-asset';

import { fontFiles } from './fontFiles';

// A rule for each font, so that the browser fetches just those that a text asks for. Arabic letters
// reach below the line that the fonts name, where a browser cuts off what stands in one line.
const rules = Object.entries(fontFiles).map(
  ([family, file]) =>
    `@font-face {
      font-family: ${family};
      src: url(${Asset.fromModule(file).uri});
      font-display: swap;
      descent-override: 36%;
    }`,
);
const style = document.createElement('style');
style.textContent = rules.join('\n');
document.head.append(style);

/** The browser draws texts at once and changes their font when it has come. */
export const useFontsReady = () => true;
