import { useEffect } from 'react';

import { restorePlace } from '../../../src/location/servedPlace';
import { loadLater } from '../../../src/navigation/later';
import { rootRoutes } from '../../../src/navigation/routes/root';
import { stackNavigator } from '../../../src/navigation/stackNavigator';

const { MarketHome, CategoriesOnBoard, ChooseCountry, TabNavigation } = rootRoutes;
const Pages = stackNavigator({ MarketHome, CategoriesOnBoard, ChooseCountry, TabNavigation });

/** The choice of a section and of a department, and the tabs to which they lead. */
export function SectionStart() {
  useEffect(() => {
    restorePlace();
    loadLater();
  }, []);
  return <Pages />;
}
