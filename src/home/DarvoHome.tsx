/*
 * Loads the market's home and shows it as rows below a search bar, with a pop-up of banners and
 * the wheel of luck over them. One answer feeds the rows, the pop-up and the counters; until it
 * arrives HomeLoading stands in for the rows. Taps on banners, in a row or in the pop-up, run
 * through one handler that opens the page and closes the pop-up. Whether the wheel is shown is
 * held by the parent, which passes the flag and its setter down.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { CategoryCircle } from '../catalogue/CategoryCards';
import type { Department } from '../catalogue/records';
import { AdBannerDarvo } from '../components/cards/AdBannerDarvo';
import { VipBanner } from '../components/cards/VipBanner';
import { SearchBar } from '../components/fields/SearchBar';
import { SectionHeaderMarket } from '../components/headers/SectionHeaderMarket';
import { CardRow } from '../components/lists/CardRow';
import { strings } from '../core/localisation/Localization';
import { pages } from '../core/routing/pages';
import { ListingProductCard } from '../edition/catalogue/ListingProductCard';
import { ShopCardMarket } from '../edition/catalogue/ShopCardMarket';
import { AdRow } from '../market/AdRow';
import { ModalWindow } from '../platform/ModalWindow';
import { HomeLoading } from './HomeLoading';
import { HomePage } from './HomePage';
import { getHomeData } from './homeRequests';
import type { SectionHomeProps } from './KalvoraHome';
import { usePageLinks } from './pageLinks';
import { PopupBanner } from './PopupBanner';
import { sectionsAt, type Banner, type HomeData, type HomeSection } from './records';
import { ReorderSectionDarvo } from './ReorderSectionDarvo';
import { SliderDarvo } from './SliderDarvo';
import { useFreshCounters } from './useFreshCounters';
import { useHomeAnswer } from './useHomeAnswer';
import { usePopup } from './usePopup';
import { WheelOfLuck } from './WheelOfLuck';

/**
 * Home hands these props to whichever home is present, so that one table can hold them all; homes
 * that need less take just the part they name.
 */
export interface MarketHomeProps extends SectionHomeProps {
  /** Whether the wheel of luck lies over the home. */
  showWheelofFortune: boolean;
  setShowWheelofFortune: (isVisible: boolean) => void;
}

/** The home of the market. */
export function DarvoHome({
  setLoginModal,
  showWheelofFortune,
  setShowWheelofFortune,
}: MarketHomeProps) {
  const { navigate } = useNavigation();
  const [search, setSearch] = useState('');
  const home = useHomeAnswer(getHomeData);
  const popup = usePopup('market', home.data?.banners);
  const openPage = usePageLinks('market', setLoginModal);
  useFreshCounters(home.data);

  const openBanner = ({ page, page_id, table_id }: Banner) => {
    // For a categories banner table_id steps in when page_id is missing or falsy: no page_id and
    // table_id 12 open 12. For other pages page_id goes through as it is.
    openPage(page, page === 'categories' ? page_id || table_id : page_id);
    // The pop-up hands its taps to this same handler, which is why the handler also closes it; a
    // tap in a row makes the same call.
    popup.close();
  };
  // The index alone would repeat, as both groups end up in the same array; the place keeps "top 0"
  // and "bottom 0" apart.
  const sectionRows = (data: HomeData, place: 'top' | 'bottom') =>
    sectionsAt(data, place).map((section, index) => (
      <SectionRow key={`${place} ${index}`} section={section} onPressBanner={openBanner} />
    ));
  // An array and not a fragment: HomePage turns its children into list items, and a fragment would
  // count as a single one, so that far rows could no longer be left undrawn. The keys identify the
  // rows in that list.
  const rowsOf = (data: HomeData) => [
    <SliderDarvo key="slider" data={data.slider} />,
    ...sectionRows(data, 'top'),
    <Departments key="departments" data={data.categories} />,
    <VipBanner key="vip" onPress={() => openPage('vip')} style={styles.setIn} />,
    <ReorderSectionDarvo key="reorder" data={data.repeat_orders} />,
    ...sectionRows(data, 'bottom'),
  ];

  return (
    <>
      <HomePage>
        <SearchBar
          search={search}
          setSearch={setSearch}
          onSearch={() => navigate('ProductListDarvo', { search })}
          style={styles.search}
        />
        {home.data ? rowsOf(home.data) : <HomeLoading answer={home} />}
      </HomePage>
      <PopupBanner
        banners={popup.banners}
        onPress={openBanner}
        onClose={popup.close}
        onBack={popup.close}
      />
      <ModalWindow
        isVisible={showWheelofFortune}
        label={strings('Try your luck!')}
        onClose={() => setShowWheelofFortune(false)}
      >
        <WheelOfLuck setShowWheelofFortune={setShowWheelofFortune} />
      </ModalWindow>
    </>
  );
}

interface SectionRowProps {
  section: HomeSection;
  onPressBanner: (banner: Banner) => void;
}

/**
 * Chooses the card by the type of the section, which also tells what kind of records its items
 * are.
 */
function SectionRow({ section, onPressBanner }: SectionRowProps) {
  switch (section.type) {
    case 'product':
      return (
        <CardRow
          title={section.name}
          data={section.items}
          renderItem={(product) => <ListingProductCard product={product} />}
        />
      );
    case 'shop':
      return (
        <CardRow
          title={section.name}
          data={section.items}
          renderItem={(shop) => <ShopCardMarket shop={shop} style={styles.shop} />}
        />
      );
    case 'ads':
      return <AdRow title={section.name} ads={section.items} />;
    case 'category':
      return (
        <CardRow
          title={section.name}
          data={section.items}
          renderItem={(department) => (
            <DepartmentCircle department={department} style={styles.circle} />
          )}
        />
      );
    // However many banners there are, they share one item of the page's list, because the list
    // counts the SectionRow and not what it returns.
    case 'banner':
      return section.items.map((banner, index) => (
        <AdBannerDarvo
          key={index}
          imageUri={banner.image}
          onPress={() => onPressBanner(banner)}
          style={styles.banner}
        />
      ));
  }
}

/**
 * Each tile takes a quarter of the width and the grid wraps: 10 departments fill two lines of four
 * and leave two on a third.
 */
const Departments = ({ data }: { data: Department[] }) => (
  <>
    <SectionHeaderMarket title={strings('Shop by category')} style={styles.setIn} />
    <View style={styles.grid}>
      {data.map((department) => (
        <DepartmentCircle key={department.id} department={department} style={styles.quarter} />
      ))}
    </View>
  </>
);

interface DepartmentCircleProps {
  department: Department;
  style: StyleProp<ViewStyle>;
}

function DepartmentCircle({ department, style }: DepartmentCircleProps) {
  const { navigate } = useNavigation();
  const open = () => {
    // The page is looked up at the tap and not while drawing. It is a name with its params, spread
    // into navigate; for a department without a page the tap does nothing.
    const page = pages().department(department);
    if (page) navigate(...page);
  };
  return (
    <CategoryCircle
      title={department.name}
      imageUri={department.image}
      onPress={open}
      style={style}
    />
  );
}

const styles = StyleSheet.create({
  setIn: { marginVertical: 8, marginHorizontal: 16 },
  search: { marginVertical: 8 },
  shop: { width: 280 },
  banner: { marginVertical: 8 },
  grid: { flexDirection: 'row', flexWrap: 'wrap', paddingHorizontal: 8, paddingVertical: 12 },
  quarter: { width: '25%' },
  circle: { width: 84 },
});
