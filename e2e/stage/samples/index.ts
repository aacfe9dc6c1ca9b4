import { AddedToCart } from './AddedToCart';
import { AdForm } from './AdForm';
import { AdPages } from './AdPages';
import { Addresses } from './Addresses';
import { Animations } from './Animations';
import { Buttons } from './Buttons';
import { Cards } from './Cards';
import { DepartmentsList, GeneralProducts, Restaurants, Video } from './CataloguePages';
import { CheckoutParts } from './CheckoutParts';
import { Choices } from './Choices';
import { Coupons } from './Coupons';
import { DeliveryPoints } from './DeliveryPoints';
import { Delivery } from './Delivery';
import { Donations } from './Donations';
import { Fields } from './Fields';
import { Goods } from './Goods';
import { Headers } from './Headers';
import { LongList } from './LongList';
import { Modals } from './Modals';
import { PagedList } from './PagedList';
import { ProductPictures } from './ProductPictures';
import { ProductsFilter } from './ProductsFilter';
import { Reservations } from './Reservations';
import { SectionStart } from './SectionStart';
import { Sheets } from './Sheets';
import { SignIn } from './SignIn';
import { About, FollowOrder, SampleCoupon, SubscribePackage } from './UnlinkedPages';
import { Wallet } from './Wallet';
import { WheelOfLuck } from './WheelOfLuck';
import { Zoom } from './Zoom';

export const samples = {
  About,
  AddedToCart,
  AdForm,
  AdPages,
  Addresses,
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
  PagedList,
  ProductPictures,
  ProductsFilter,
  Reservations,
  Restaurants,
  SampleCoupon,
  SectionStart,
  Sheets,
  SignIn,
  SubscribePackage,
  Video,
  Wallet,
  WheelOfLuck,
  Zoom,
};
