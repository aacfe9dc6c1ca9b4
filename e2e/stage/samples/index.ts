/*
 * Gathers the sample components in one object under their export names. The imports are static, so
 * loading this module also runs the top-level code of each sample, such as the creation of
 * navigators and the choice of texts by language.
 */
import { AddedToCart } from './AddedToCart';
import { Addresses } from './Addresses';
import { AdForm } from './AdForm';
import { AdPages } from './AdPages';
import { AllComponents } from './AllComponents';
import { Animations } from './Animations';
import { Buttons } from './Buttons';
import { Cards } from './Cards';
import { DepartmentsList, GeneralProducts, Restaurants, Video } from './CataloguePages';
import { CheckoutParts } from './CheckoutParts';
import { Choices } from './Choices';
import { Coupons } from './Coupons';
import { Delivery } from './Delivery';
import { DeliveryPoints } from './DeliveryPoints';
import { Donations } from './Donations';
import { Fields } from './Fields';
import { Goods } from './Goods';
import { Headers } from './Headers';
import { LongList } from './LongList';
import { Modals } from './Modals';
import { MyCarousel } from './MyCarousel';
import { PagedList } from './PagedList';
import { ProductPictures } from './ProductPictures';
import { ProductsFilter } from './ProductsFilter';
import { ReOrderList, Reservations } from './Reservations';
import { SectionStart } from './SectionStart';
import { Sheets } from './Sheets';
import { SignIn } from './SignIn';
import { StepByStep } from './StepByStep';
import { About, FollowOrder, SampleCoupon, SubscribePackage } from './UnlinkedPages';
import { Wallet } from './Wallet';
import { WheelOfLuck } from './WheelOfLuck';
import { Zoom } from './Zoom';

/**
 * The shorthand makes each key equal to the imported name, so renaming a component also renames
 * its key. A few modules supply several entries: `CataloguePages` and `UnlinkedPages` four each,
 * `Reservations` two. `SubscribePackage` is the one from `UnlinkedPages`, although another sample
 * module exports the same name. A new sample needs both an import and an entry here.
 */
export const samples = {
  About,
  AddedToCart,
  AdForm,
  AdPages,
  Addresses,
  AllComponents,
  Animations,
  Buttons,
  Cards,
  CheckoutParts,
  Choices,
  Coupons,
  DeliveryPoints,
  Delivery,
  DepartmentsList,
  Donations,
  Fields,
  FollowOrder,
  GeneralProducts,
  Goods,
  Headers,
  LongList,
  Modals,
  MyCarousel,
  PagedList,
  ProductPictures,
  ProductsFilter,
  ReOrderList,
  Reservations,
  Restaurants,
  SampleCoupon,
  SectionStart,
  Sheets,
  SignIn,
  StepByStep,
  SubscribePackage,
  Video,
  Wallet,
  WheelOfLuck,
  Zoom,
};
