/*
 * Loads the home of its section and lays it out in a fixed order: slider, departments, VIP banner,
 * offers, then the server's sections with the repeat orders between the top and bottom ones.
 * Banners of the same answer feed a pop-up, and HomeLoading holds the place of the rows until the
 * pop-up has none left. The search bar and the navigation bar do not wait for the answer. Taps on
 * the slider, the VIP banner and the pop-up go through one function, which also gets the setter of
 * the login prompt.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { MarketCard } from '../catalogue/MarketCard';
import { VipBanner } from '../components/cards/VipBanner';
import { SearchBar } from '../components/fields/SearchBar';
import { CardRow } from '../components/lists/CardRow';
import { strings } from '../core/localisation/Localization';
import { ProductCard } from '../product/ProductCards';
import { CategoriesSection } from './CategoriesSection';
import { HomeLoading } from './HomeLoading';
import { HomePage } from './HomePage';
import { getHomeData } from './homeRequests';
import { NavigationBar } from './NavigationBar';
import { usePageLinks } from './pageLinks';
import { PopupBanner } from './PopupBanner';
import { sectionsAt, type HomeData, type HomeSection } from './records';
import { ReorderSection } from './ReorderSection';
import { KalvoraHomeSlider } from './Slider';
import { useFreshCounters } from './useFreshCounters';
import { useHomeAnswer } from './useHomeAnswer';
import { usePopup } from './usePopup';
import { usePushRouting } from './usePushRouting';

/**
 * MinutesHome takes the same props, and the market's home extends them.
 */
export interface SectionHomeProps {
  /** Shows or hides the prompt for guests. */
  setLoginModal: (isVisible: boolean) => void;
}

/** The home of the meat section. */
export function KalvoraHome({ setLoginModal }: SectionHomeProps) {
  const { navigate } = useNavigation();
  const [search, setSearch] = useState('');
  const home = useHomeAnswer(getHomeData);
  const popup = usePopup('meat', home.data?.banners);
  const openPage = usePageLinks('home', setLoginModal);
  usePushRouting(setLoginModal);
  useFreshCounters(home.data);

  // The first rows wait until the pop-up has been closed.
  const [showsRows, setShowsRows] = useState(false);
  // Setting state while rendering makes React render again at once; the !showsRows test ends that
  // after one round. home.data has to be there first, because the list of banners may also be
  // empty before the answer. Once set, the flag stays, so later banners do not take the rows away
  // again.
  if (home.data && !popup.banners.length && !showsRows) setShowsRows(true);

  const openSearch = () => navigate('ProductList', { search });

  // Stays an array up to HomePage, which makes one list item of each element; the keys identify
  // them there.
  const rowsOf = (data: HomeData) => [
    <KalvoraHomeSlider
      key="slider"
      data={data.slider}
      enableIndicator
      onPress={({ page_link, page_params }) => openPage(page_link, page_params)}
      style={styles.row}
    />,
    <CategoriesSection key="categories" data={data.categories} />,
    <VipBanner key="vip" onPress={() => openPage('vip')} style={[styles.row, styles.setIn]} />,
    <CardRow
      key="offers"
      title={strings('Limited Offer')}
      data={data.limited_offer}
      renderItem={(product) => <ProductCard showsOffer product={product} />}
    />,
    ...sectionRows(data, 'top'),
    <ReorderSection key="reorder" data={data.repeat_orders} />,
    ...sectionRows(data, 'bottom'),
  ];

  return (
    <>
      <HomePage>
        <SearchBar search={search} setSearch={setSearch} onSearch={openSearch} style={styles.row} />
        <NavigationBar />
        {home.data && showsRows ? rowsOf(home.data) : <HomeLoading answer={home} />}
      </HomePage>
      <PopupBanner
        banners={popup.banners}
        onPress={({ page, page_id, table_id }) => openPage(page, page_id || table_id)}
        onClose={popup.close}
      />
    </>
  );
}

/**
 * Runs twice for one array, so the place goes into the key: index 0 can exist both at the top and
 * at the bottom.
 */
const sectionRows = (data: HomeData, place: 'top' | 'bottom') =>
  sectionsAt(data, place).map((section, index) => (
    <HomeSectionRow key={`${place} ${index}`} section={section} />
  ));

/** Products or shops, as the server has put them together. */
function HomeSectionRow({ section }: { section: HomeSection }) {
  switch (section.type) {
    case 'product':
      return (
        <CardRow
          title={section.name}
          data={section.items}
          renderItem={(product) => <ProductCard product={product} />}
        />
      );
    case 'shop':
      return (
        <CardRow
          title={section.name}
          data={section.items}
          renderItem={(shop) => <MarketCard shop={shop} />}
        />
      );
    // Sections of other kinds, such as the ads and banners that the market's home draws, show
    // nothing here.
    default:
      return null;
  }
}

const styles = StyleSheet.create({
  row: { marginVertical: 8 },
  setIn: { marginHorizontal: 16 },
});
