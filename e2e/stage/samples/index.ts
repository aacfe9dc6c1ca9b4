import { Addresses } from './Addresses';
import { Animations } from './Animations';
import { Buttons } from './Buttons';
import { Cards } from './Cards';
import { Choices } from './Choices';
import { Fields } from './Fields';
import { Goods } from './Goods';
import { Headers } from './Headers';
import { LongList } from './LongList';
import { Modals } from './Modals';
import { PagedList } from './PagedList';
import { Sheets } from './Sheets';
import { SignIn } from './SignIn';
import { Zoom } from './Zoom';

export const samples = {
  Addresses,
  Animations,
  Buttons,
  Cards,
  Choices,
  Fields,
  Goods,
  Headers,
  LongList,
  Modals,
  PagedList,
  Sheets,
  SignIn,
  Zoom,
};
