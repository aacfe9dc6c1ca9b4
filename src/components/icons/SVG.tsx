/*
 * Merges the themed groups of drawings into one table and builds the app's icon registry from it;
 * writtenOut joins the registry but not the table of names.
 */
import { account } from './drawings/account';
import { actions } from './drawings/actions';
import { brands } from './drawings/brands';
import { market } from './drawings/market';
import { media } from './drawings/media';
import { menu } from './drawings/menu';
import { orders } from './drawings/orders';
import { places } from './drawings/places';
import { sections } from './drawings/sections';
import { writtenOut } from './drawings/writtenOut';
import { iconRegistry, nameTable } from './iconRegistry';

/**
 * On a duplicate key the later spread wins without an error, so keep names unique across the
 * groups.
 */
const drawings = {
  ...brands,
  ...menu,
  ...actions,
  ...account,
  ...orders,
  ...places,
  ...sections,
  ...media,
  ...market,
};

/** The app's icons by name. */
export const SVG = iconRegistry({ ...drawings, ...writtenOut });

export const SVGNames = nameTable(drawings);
