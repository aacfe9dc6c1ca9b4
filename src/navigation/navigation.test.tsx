/*
 * Mounts the app's container with plain mock screens and checks where calls on their navigation
 * objects lead. A MockScreen records its navigation object in openScreens; go() steers through the
 * youngest object of a name, and inFront() reads the state back as one text per navigator, from
 * the root inwards. openApp() empties that shared list and sets address and section before it
 * renders, so it must come before any go(). Section, store and session live outside the components
 * and carry over from test to test.
 */
import type { NavigationState } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react';
import { createElement, type ComponentType } from 'react';
import Toast from 'react-native-toast-message';

import { Account } from '../account/Account';
import type { UserRecord } from '../auth/records';
import { keepSession } from '../auth/session';
import { OnlinePaymentWebView } from '../checkout/OnlinePaymentWebView';
import { OrderDone } from '../checkout/OrderDone';
import { AppConstants } from '../core/AppConstants';
import { AppType, currentAppType } from '../core/AppType';
import { writeRecord } from '../core/deviceStorage';
import { showError } from '../core/messages';
import { tappedMessage } from '../core/PushMessage';
import { ApiClient } from '../core/requests/ApiClient';
import type { Navigation } from '../core/routing/routes';
import { setAppType } from '../core/section';
import { StorageKeys } from '../core/StorageKeys';
import { store } from '../core/store/appStore';
import { SessionActionTypes } from '../core/store/SessionActionTypes';
import { UAE } from '../core/UAE';
import { usePushRouting } from '../home/usePushRouting';
import { CheckAddress } from '../location/CheckAddress';
import { ChooseMapLocation } from '../location/ChooseMapLocation';
import { deliverTo, type MapPlace } from '../location/servedPlace';
import { ApplicationContainer } from './ApplicationContainer';
import { GlobalHosts } from './GlobalHosts';
import type { ScreenName } from './later';
import * as stacks from './stacks';
import { TabNavigation } from './TabNavigation';

type Call = 'navigate' | 'push' | 'replace' | 'goBack';
/**
 * What follows the call becomes its arguments: ['Home', 'navigate', 'profile', { screen:
 * 'MyOrders' }] runs navigate('profile', { screen: 'MyOrders' }) on the navigation object of Home.
 */
type Step = [from: string, call: Call, name?: string, params?: object];

// The rules hold for the navigators alone: most screens are plain ones.
jest.mock('../start/Splash', () => ({ Splash: MockScreen }));
jest.mock('../start/AppIntro', () => ({ AppIntro: MockScreen }));
// Jest lifts these mocks above the imports and lets a factory use outer variables only if their
// names begin with `mock`, in any case. MockScreen and mockLater are function declarations, so
// they exist that early.
jest.mock('./later', () => ({ loadLater: () => {}, later: mockLater }));
// Windows follow the rules of an iPhone, which are the strictest.
jest.mock('../platform/ModalWindow', () => jest.requireActual('../platform/ModalWindow.tsx'));
jest.mock('../platform/WindowInTurn', () => jest.requireActual('../platform/WindowInTurn.ios'));
/**
 * Holds the callback of the map drawn last, so that a test can choose a place without a map. The
 * constant is set later than the lifted mocks, so MapPicker may touch it only when drawn.
 */
const mockMap = { choose: (_place: MapPlace) => {} };
jest.mock('../location/MapPicker', () => ({
  MapPicker: ({ onChosen }: { onChosen: typeof mockMap.choose }) => {
    mockMap.choose = onChosen;
    return null;
  },
}));

function mockLater(name: string) {
  // `drawn` is looked up when the component is drawn, not when it is made: during the imports that
  // constant has no value yet. Names that it lacks get the plain MockScreen.
  return function Later(props: object) {
    return createElement((drawn[name as keyof typeof drawn] ?? MockScreen) as ComponentType, props);
  };
}

// A customer whose address is known goes on to the tabs at once.
const place = { id: 1, name: 'Seeb' };
const address = { id: 1, emirate: place, region: place, branch: place };
jest.spyOn(ApiClient, 'get').mockResolvedValue({ status: 200, data: { data: [address] } });

/** The screens that are open, the youngest last. */
const openScreens: { name: string; navigation: Navigation }[] = [];

interface ScreenProps {
  navigation: Navigation;
  route: { name: string };
}

function MockScreen({ navigation, route }: Partial<ScreenProps>) {
  if (!navigation || !route) return null;
  // Added at every draw, so one screen can stand here several times; lookups take the last.
  // Nothing is removed when a screen closes, which lets a test call goBack on a page that has been
  // left.
  openScreens.push({ name: route.name, navigation });
  return null;
}

const PushRouting = () => void usePushRouting(() => {});

/** The home of the meat section opens what push messages are about. */
const Home = (props: ScreenProps) => (
  <>
    <MockScreen {...props} />
    {props.route.name === 'Home' && <PushRouting />}
  </>
);

/** A page as it is, which can be steered like the others. */
function steered(page: ComponentType<never>) {
  const Page = page as ComponentType<ScreenProps>;
  return (props: ScreenProps) => (
    <>
      <MockScreen {...props} />
      <Page {...props} />
    </>
  );
}

/** What is more than a plain screen. */
const drawn = {
  ...stacks,
  TabNavigation,
  CheckAddress,
  ChooseMapLocation,
  GlobalHosts,
  Home,
  Account: steered(Account),
  OnlinePaymentWebView: steered(OnlinePaymentWebView),
  OrderDone: steered(OrderDone),
} satisfies { [Name in ScreenName]?: unknown };

/**
 * A name that has not been drawn since openApp() throws here, so a misspelt step can't pass
 * unnoticed. Of two pages with the same name, the one drawn last answers.
 */
const on = (name: string) => openScreens.findLast((open) => open.name === name)!.navigation;

/** What is in front, from the root inwards: a stack with the entries below, the tab of a tab bar. */
function inFront() {
  const levels: string[] = [];
  let navigation: Navigation | undefined = openScreens.findLast((open) =>
    open.navigation.isFocused(),
  )?.navigation;
  while (navigation) {
    const { routes, index, type } = navigation.getState() as NavigationState;
    const names = routes.map(({ name }) => name);
    // With index 1, a stack of Home and Wallet gives 'Home Wallet', while a tab bar gives the name
    // of its second tab alone. The walk goes outwards and puts each level before those found so
    // far, so the root ends up first.
    levels.unshift(names.slice(type === 'tab' ? index : 0, index + 1).join(' '));
    navigation = navigation.getParent<Navigation>();
  }
  return levels;
}

async function go(...steps: Step[]) {
  for (const [from, call, ...target] of steps) {
    // Each step has an act of its own, so what it opens is drawn and recorded before the next step
    // looks up its screen.
    await act(async () => (on(from)[call] as (...target: unknown[]) => void)(...target));
  }
}

function openApp(section: AppType = AppType.KALVA) {
  openScreens.length = 0;
  deliverTo(address);
  // The section must be set before the first draw, which chooses the tab bar by it. The default
  // also undoes what an earlier test has set.
  setAppType(section);
  render(<ApplicationContainer />);
}

async function openTabs(section?: AppType) {
  openApp(section);
  // The mocked splash screen leads nowhere by itself. It stays at the bottom of the root stack,
  // hence 'Splash TabNavigation' in the expectations.
  await go(['Splash', 'navigate', 'TabNavigation']);
}

const { KALVA, MARKET, MINUTES } = AppType;
const cart: Step = ['Home', 'navigate', 'Cart'];
const account: Step = ['Home', 'navigate', 'profile'];

/**
 * `front` is what inFront() gives after the steps. From CartScreen, 'MyOrders' is neither in its
 * own stack nor around it, so leadToTabs sends the action on to the open stack of the home tab. A
 * navigate also brings that tab to the front, while a push leaves Cart there.
 */
const cases: [rule: string, section: AppType, steps: Step[], front: string[]][] = [
  [
    'an entry that exists is returned to',
    KALVA,
    [
      ['Home', 'navigate', 'Wallet'],
      ['Wallet', 'navigate', 'Offers'],
      ['Offers', 'navigate', 'Wallet'],
    ],
    ['Splash TabNavigation', 'HomeStack', 'Home Wallet'],
  ],
  [
    'a push always adds one',
    KALVA,
    [
      ['Home', 'push', 'ProductDetails'],
      ['ProductDetails', 'push', 'ProductDetails'],
    ],
    ['Splash TabNavigation', 'HomeStack', 'Home ProductDetails ProductDetails'],
  ],
  [
    'a page that has been left closes no other one',
    KALVA,
    [
      ['Home', 'navigate', 'Wallet'],
      ['Wallet', 'navigate', 'Offers'],
      ['Offers', 'goBack'],
      ['Offers', 'goBack'],
    ],
    ['Splash TabNavigation', 'HomeStack', 'Home Wallet'],
  ],
  [
    'a name is looked for outwards first',
    KALVA,
    [cart, ['CartScreen', 'navigate', 'ProductDetails']],
    ['Splash TabNavigation ProductDetails'],
  ],
  [
    'then in the stacks of the tabs, and its tab comes to the front',
    KALVA,
    [cart, ['CartScreen', 'navigate', 'MyOrders']],
    ['Splash TabNavigation', 'HomeStack', 'Home MyOrders'],
  ],
  [
    'the home is the tab, wherever it is asked for',
    KALVA,
    [
      ['Home', 'navigate', 'Wallet'],
      ['Wallet', 'navigate', 'Cart'],
      ['CartScreen', 'navigate', 'Home'],
    ],
    ['Splash TabNavigation', 'HomeStack', 'Home'],
  ],
  [
    'of these the last in the bar has it first',
    KALVA,
    [cart, account, ['Home', 'navigate', 'SavedAddresses']],
    ['Splash TabNavigation', 'Cart', 'CartScreen SavedAddresses'],
  ],
  [
    'a push into another tab does not bring it to the front',
    KALVA,
    [cart, ['CartScreen', 'push', 'Wallet']],
    ['Splash TabNavigation', 'Cart', 'CartScreen'],
  ],
  [
    'a replacement swaps the entry of the stack that has the name',
    KALVA,
    [
      ['Home', 'push', 'LoginStackNavigation'],
      ['Login', 'replace', 'DrawerNavigation'],
    ],
    ['Splash DrawerNavigation TabNavigation', 'HomeStack', 'Home'],
  ],
  [
    'a stack that is opened on a screen holds that screen alone',
    KALVA,
    [['Home', 'navigate', 'profile', { screen: 'MyOrders' }]],
    ['Splash TabNavigation', 'profile', 'MyOrders'],
  ],
  [
    'and back from it leaves the stack',
    KALVA,
    [
      ['Home', 'navigate', 'profile', { screen: 'MyOrders' }],
      ['MyOrders', 'goBack'],
    ],
    ['Splash TabNavigation', 'HomeStack', 'Home'],
  ],
  [
    'a stack inside a stack can be left from its first screen, once',
    KALVA,
    [
      ['Home', 'navigate', 'Wallet'],
      ['Wallet', 'push', 'LoginStackNavigation'],
      ['Login', 'goBack'],
      ['Login', 'goBack'],
    ],
    ['Splash TabNavigation', 'HomeStack', 'Home Wallet'],
  ],
  [
    'a stack inside a stack is left like a screen',
    MARKET,
    [
      ['HomeDarvo', 'navigate', 'CartScreen'],
      ['CartDarvo', 'navigate', 'DeliveryDarvo'],
      ['DeliveryDarvo', 'goBack'],
      ['CartDarvo', 'goBack'],
    ],
    ['Splash TabNavigation', 'HomeStack', 'HomeDarvo'],
  ],
];

test.each(cases)('%s', async (_rule, section, steps, front) => {
  await openTabs(section);
  await go(...steps);
  expect(inFront()).toEqual(front);
});

test.each([
  ['LoginStackNavigation', KALVA, 'Home Wallet'],
  ['Login', MARKET, 'HomeDarvo BeVIP'],
])('a guest entry from %s inside a tab ends where it began', async (signIn, section, pages) => {
  await openTabs(section);
  // 'Home Wallet' gives the first page and the one that asks for the sign-in. The same text is
  // expected at the end, so sign-in and map must both have left the stack by then.
  const [first, asking] = pages.split(' ') as [string, string];
  await go(
    [first, 'navigate', asking],
    [asking, 'push', signIn],
    ['Login', 'navigate', 'ChooseMapLocation', { nextPage: 'TabNavigation' }],
  );
  await act(async () =>
    mockMap.choose({ country: UAE, emirate: place, region: place, branch: place, point: {} }),
  );
  expect(inFront()).toEqual(['Splash TabNavigation', 'HomeStack', pages]);
});

test('a form shows again when all pages that it has opened close at once', async () => {
  await openTabs();
  await go(
    cart,
    ['CartScreen', 'navigate', 'AddNewAdderess'],
    ['AddNewAdderess', 'push', 'GetLoactionFromMap'],
    ['GetLoactionFromMap', 'push', 'ChooseEmiraAfterMap'],
    ['ChooseEmiraAfterMap', 'navigate', 'ChooseAreaAfterMap'],
  );
  // A single level means that the page in front lies in the root stack, above the tabs, while the
  // form waits in the stack of the Cart tab. The three calls below share one act, with no draw
  // between them.
  expect(inFront()).toHaveLength(1);
  await act(async () => {
    for (const page of ['ChooseAreaAfterMap', 'ChooseEmiraAfterMap', 'GetLoactionFromMap']) {
      on(page).goBack();
    }
  });
  expect(inFront()).toEqual(['Splash TabNavigation', 'Cart', 'CartScreen AddNewAdderess']);
});

test('a tab that was never open is not searched', async () => {
  // What the navigation library tells developers then.
  const told = jest.spyOn(console, 'error').mockImplementation(() => {});
  await openTabs();
  await go(['Home', 'navigate', 'Checkout']);
  expect(inFront()).toEqual(['Splash TabNavigation', 'HomeStack', 'Home']);
  // Checkout belongs to the stack of the Cart tab, which has no state before it is first opened,
  // so openStacks can't find it. As the tabs are there, leadToTabs ends in its console.error, the
  // one call counted here.
  expect(told).toHaveBeenCalledTimes(1);
  told.mockRestore();
});

// The columns after the title: first parameters, what navigate gets after the name, parameters
// afterwards, and whether the route keeps its key. subjectOf makes 'productId: 1' of both 1 and
// '1' and skips booleans, so a link or a flag returns to the page with new parameters. 'shop: 1'
// against 'shop: 2' asks for a new page. No parameters at all means merge, which keeps the old
// ones.
test.each<[string, object, [object?, object?], object, boolean]>([
  ['another product', { productId: 1 }, [{ productId: 2 }], { productId: 2 }, false],
  ['the same product by a link', { productId: 1 }, [{ productId: '1' }], { productId: '1' }, true],
  ['another record', { shop: { id: 1 } }, [{ shop: { id: 2 } }], { shop: { id: 2 } }, false],
  ['its name alone', { productId: 1 }, [], { productId: 1 }, true],
  ['another flag', { isNew: true }, [{ isNew: false }], { isNew: false }, true],
  ['a choice', { id: 1 }, [{ name: 'Najdi' }, { merge: true }], { id: 1, name: 'Najdi' }, true],
])('a page that is returned to for %s', async (_what, first, then, params, isKept) => {
  await openTabs();
  const page = () => on('Home').getState().routes.at(-1)!;
  await go(['Home', 'navigate', 'ProductDetails', first]);
  const { key } = page();
  const { goBack } = on('ProductDetails');
  await go(['ProductDetails', 'navigate', 'Offers']);
  await act(async () => (on('Offers').navigate as Function)('ProductDetails', ...then));
  expect(page().params).toEqual(params);
  // For another thing the router cuts the stack below the held page and pushes: of Home,
  // ProductDetails and Offers only Home remains, under a route with a new key. Otherwise Offers is
  // popped and the key stays.
  expect(page().key === key).toBe(isKept);

  // What the first page still waits for can't close another one.
  await act(async () => goBack());
  // A page that kept its key closes itself and shows Home. One that was replaced is no longer in
  // the stack, so the router answers its goBack with the unchanged state.
  expect(page().name).toBe(isKept ? 'Home' : 'ProductDetails');
});

describe('the payment page', () => {
  /** What the page inside shows once it has loaded. */
  const load = (path: string, status: string) => {
    const frame = screen.getByTitle('Payment');
    const URL = ApiClient.getURL()!.replace(/api\/$/, path);
    const getElementById = () => ({ textContent: status });
    // A frame inherits contentDocument as a getter, so it is defined on the element itself, where
    // it can't be redefined with another value: one load per frame. The status is given for
    // whatever element id is asked.
    Object.defineProperty(frame, 'contentDocument', { value: { URL, getElementById } });
    fireEvent.load(frame);
  };

  // On success OrderDone takes the place of both Checkout and the payment page; after a failure
  // they stay. The address for 421 begins like the one for 42, so comparing by prefix would end
  // the payment of order 42.
  test.each([
    ['payment/return/42', 'success', 'CartScreen OrderDone'],
    ['payment/return/42', 'failed', 'CartScreen Checkout OnlinePaymentWebView'],
    ['payment/return/421', 'success', 'CartScreen Checkout OnlinePaymentWebView'],
  ])('after %s has said "%s"', async (path, status, pages) => {
    await openTabs();
    await go(
      cart,
      ['CartScreen', 'navigate', 'Checkout'],
      ['Checkout', 'navigate', 'OnlinePaymentWebView', { orderId: 42 }],
    );
    await act(async () => load(path, status));
    expect(inFront()).toEqual(['Splash TabNavigation', 'Cart', pages]);
  });

  test('that is done comes before whoever is in another tab by now, and closes when left', async () => {
    await openTabs();
    await go(
      cart,
      ['CartScreen', 'navigate', 'Checkout'],
      ['Checkout', 'navigate', 'OnlinePaymentWebView', { orderId: 42 }],
      account,
    );
    await act(async () => load('payment/return/42', 'success'));
    expect(inFront()).toEqual(['Splash TabNavigation', 'Cart', 'CartScreen OrderDone']);
    // OrderDone goes when its tab is left, so coming back finds CartScreen alone.
    await go(account, cart);
    expect(inFront()).toEqual(['Splash TabNavigation', 'Cart', 'CartScreen']);
  });

  test('asks before the menu leads home', async () => {
    await openTabs(MARKET);
    await go(['HomeDarvo', 'navigate', 'OnlinePaymentWebView', { orderId: 42 }]);
    const { UPDATE_SELECTED_MENU_ITEM } = SessionActionTypes;
    // Item 1 leads home, which would close the payment page. The stack stays as it is until Leave
    // is pressed, and only then does the choice go through.
    await act(async () => store.dispatch({ type: UPDATE_SELECTED_MENU_ITEM, item: 1 }));
    expect(inFront().at(-1)).toBe('HomeDarvo OnlinePaymentWebView');
    await act(async () => screen.getByRole('button', { name: 'Leave' }).click());
    expect(inFront().at(-1)).toBe('HomeDarvo');
  });
});

test('the question whether to log out shows over the page that was left for it', async () => {
  keepSession({ user: { id: 1 } as UserRecord, token: 'a token' });
  await openTabs();
  await go(cart, ['CartScreen', 'navigate', 'OnlinePaymentWebView', { orderId: 42 }], account);
  // Log out first brings the payment page back to the front with its own question. The one about
  // logging out comes after that window has gone, hence the real wait of 750 ms below.
  await act(async () => screen.getByRole('button', { name: 'Log out' }).click());
  expect(inFront()).toEqual(['Splash TabNavigation', 'Cart', 'CartScreen OnlinePaymentWebView']);
  await act(async () => screen.getByRole('button', { name: 'Leave' }).click());
  await act(() => new Promise((faded) => setTimeout(faded, 750)));
  expect(screen.getByRole('button', { name: 'Yes' })).toBeTruthy();
  await act(async () => keepSession({ token: '' }));
});

test('the orders open above the account page after an order, however new its tab is', async () => {
  await openTabs();
  await go(cart, ['CartScreen', 'navigate', 'OrderDone', { orderId: 42 }]);
  await act(async () => screen.getByRole('button', { name: 'Track your order' }).click());
  // A navigate to 'profile' with a screen would hold that screen alone in a new stack. Here
  // Account lies below the orders, so back from them leads to it.
  expect(inFront()).toEqual(['Splash TabNavigation', 'profile', 'Account MyOrders']);
});

test('a tab shows again what it last showed', async () => {
  await openTabs();
  await go(
    ['Home', 'navigate', 'profile', { screen: 'MyOrders' }],
    ['MyOrders', 'navigate', 'Favorites'],
  );
  for (const name of ['Home', 'My account']) {
    await act(async () => screen.getByRole('tab', { name }).click());
  }
  expect(inFront()).toEqual(['Splash TabNavigation', 'profile', 'MyOrders Favorites']);
});

test('a change of section replaces the tab bar, but the 30-minute section has that of the meat', async () => {
  await openTabs();
  await go(['Home', 'navigate', 'Wallet']);
  await act(async () => setAppType(MINUTES));
  // The 30-minute section keeps the tab bar, so Wallet is still open. The two changes after it
  // each bring a new bar with nothing but its home: Auction shows Home without Wallet.
  expect(inFront()).toEqual(['Splash TabNavigation', 'HomeStack', 'Home Wallet']);
  await act(async () => setAppType(MARKET));
  expect(inFront()).toEqual(['Splash TabNavigation', 'HomeStack', 'HomeDarvo']);
  await act(async () => setAppType(AppType.Auction));
  expect(inFront()).toEqual(['Splash TabNavigation', 'HomeStack', 'Home']);
});

describe('a push message', () => {
  const followed = () => act(() => new Promise((passed) => setTimeout(passed, 20)));
  const tap = async (id: number) => {
    const message = { data: { page: 'categories', params: `{"id":${id}}` } };
    // Written before the signal, so that whoever hears tappedMessage already finds the record. The
    // parameters travel as JSON text within the message.
    writeRecord(StorageKeys.PushNotificationData, message);
    await act(async () => tappedMessage.set(message));
    await followed();
  };

  test('opens its page at once, wherever the customer is', async () => {
    await openTabs();
    await go(cart);
    await tap(2);
    expect(inFront()).toEqual(['Splash TabNavigation', 'HomeStack', 'Home Departments']);
    // Leaving the page and coming back to Home must not follow the same message a second time.
    await go(['Departments', 'goBack'], cart, ['CartScreen', 'navigate', 'Home']);
    expect(inFront()).toEqual(['Splash TabNavigation', 'HomeStack', 'Home']);
  });

  test('waits in the market for the way back', async () => {
    await openTabs(MARKET);
    await tap(3);
    expect(inFront()).toEqual(['Splash TabNavigation', 'HomeStack', 'HomeDarvo']);
    // PushRouting is drawn only with the screen named Home, and the market has HomeDarvo, so the
    // message waits until this change of section draws Home.
    await act(async () => setAppType(KALVA));
    await followed();
    expect(inFront()).toEqual(['Splash TabNavigation', 'HomeStack', 'Home Departments']);
  });
});

describe('the menu', () => {
  const choose = (item: number) =>
    act(async () => store.dispatch({ type: SessionActionTypes.UPDATE_SELECTED_MENU_ITEM, item }));

  test('opens on the home tab what is chosen over another one, and the same page only once', async () => {
    await openTabs();
    await go(cart);
    // Item 2 opens Wallet and 5 another page; the second 2 returns to the Wallet that is already
    // there, which leaves a single entry of it.
    for (const item of [2, 5, 2]) await choose(item);
    expect(inFront()).toEqual(['Splash TabNavigation', 'HomeStack', 'Home Wallet']);
    await go(['Wallet', 'navigate', 'Cart']);
    await choose(2);
    expect(inFront()).toEqual(['Splash TabNavigation', 'HomeStack', 'Home Wallet']);
    // The choice is cleared once followed, so choosing the same item again is a change too.
    expect(store.getState().session.selectedMenuItem).toBeUndefined();
  });

  test('opens a choice that a restart has overtaken', async () => {
    await choose(6);
    await openTabs();
    expect(inFront()).toEqual(['Splash TabNavigation', 'HomeStack', 'Home TermsAndConditions']);
  });

  test('has its own pages in the market', async () => {
    await openTabs(MARKET);
    const { UPDATE_NOTIFICATIONS_COUNT } = SessionActionTypes;
    store.dispatch({ type: UPDATE_NOTIFICATIONS_COUNT, countType: 'chat', count: 3 });

    // The choices run one after another in the same app, so each front builds on the one before.
    // 99 has no page and changes nothing; 1 closes all that lies above the home. A further level
    // appears where the entry is itself a stack, as CartScreen is with CartDarvo inside.
    const pages: [item: number, front: string[]][] = [
      [4, ['HomeStack', 'HomeDarvo Notifications']],
      [3, ['HomeStack', 'HomeDarvo Notifications CartScreen', 'CartDarvo']],
      [99, ['HomeStack', 'HomeDarvo Notifications CartScreen', 'CartDarvo']],
      [1, ['HomeStack', 'HomeDarvo']],
      [5, ['HomeStack', 'HomeDarvo Messages']],
      [2, ['HomeStack', 'HomeDarvo Messages AddAd', 'AddProductToMarket1']],
    ];
    for (const [item, front] of pages) {
      await choose(item);
      expect(inFront()).toEqual(['Splash TabNavigation', ...front]);
    }
    expect(store.getState().session).toMatchObject({ counts: { chat: 0 } });
    expect(store.getState().session.selectedMenuItem).toBeUndefined();
  });
});

describe('a link', () => {
  const follow = (link: string) =>
    act(async () => {
      window.location.hash = link;
      await new Promise((arrived) => setTimeout(arrived, 20));
    });
  const shareUrl = AppConstants.KALVORA_SHARE_URL;
  // Works only for a page in the root stack: the last name of the first level is looked up, and
  // its getState() is that of the root, whose last route holds the parameters.
  const params = () => on(inFront()[0]!.split(' ').at(-1)!).getState().routes.at(-1)!.params;

  test.each([
    ['kalvora://kalvora/17', 'ProductDetails', { productId: '17' }],
    [`${shareUrl}kalvora/17?from=chat`, 'ProductDetails', { productId: '17' }],
    [`${shareUrl}darvo/18`, 'ProductDetailsDarvo', { productId: '18' }],
    ['kalvora://market/19/', 'MarketProduct', { adId: '19' }],
  ])('%s opens its page above the tabs', async (link, name, expected) => {
    await openTabs();
    // linkedRoute cuts what follows ? or # and then a final slash, so 'kalvora/17?from=chat'
    // becomes 'kalvora/17'. The named group gives the id as the text '17', not as a number.
    await follow(link);
    expect(inFront()).toEqual([`Splash TabNavigation ${name}`]);
    expect(params()).toEqual(expected);
    expect(window.location.href).not.toContain('17');
  });

  test.each([
    [KALVA, 'Home', 'kalvora'],
    [MARKET, 'HomeDarvo', 'market'],
  ])('to the home leads to its tab in the section %s', async (section, page, kind) => {
    await openTabs(section);
    await go([page, 'navigate', 'TermsAndConditions'], [page, 'navigate', 'profile']);
    // Opens a page above the tabs, so that the link to the home has to close it, change the tab
    // and return to the first page of its stack.
    await follow(`kalvora://${kind}/17`);
    await follow('kalvora://home');
    expect(inFront()).toEqual(['Splash TabNavigation', 'HomeStack', page]);
  });

  // Without its final slash the first is just 'kalvora', which has no id; 'cart' is no known path;
  // dot and percent sign fall outside [\w-]; the last has another prefix.
  test.each([
    'kalvora://kalvora/',
    'kalvora://cart',
    'kalvora://kalvora/..%2Fuser',
    'other://home',
  ])('%s does nothing', async (link) => {
    await openTabs();
    await follow(link);
    expect(inFront()).toEqual(['Splash TabNavigation', 'HomeStack', 'Home']);
  });

  test.each([
    [
      'a product of the meat section',
      MARKET,
      'market',
      'kalvora',
      'ProductDetails',
      KALVA,
      '/meat/',
    ],
    ['an ad of the market', KALVA, 'kalvora', 'market', 'MarketProduct', MARKET, '/market/'],
  ])('to %s finds it from %s, whose own pages close', async (...row) => {
    const [, from, former, kind, name, section, server] = row;
    await openTabs(from);
    // The first link opens a page of the section that the app is in. The second belongs to the
    // other one: the earlier page must be gone, and both currentAppType and the server address
    // must have followed.
    await follow(`kalvora://${former}/5`);
    await follow(`kalvora://${kind}/17`);
    expect(inFront()).toEqual([`Splash TabNavigation ${name}`]);
    expect(currentAppType.get()).toBe(section);
    expect(ApiClient.getURL()).toContain(server);
  });

  test('that comes again changes the page that it has opened', async () => {
    await openTabs();
    await follow('kalvora://kalvora/17');
    await follow('kalvora://kalvora/18');
    expect(inFront()).toEqual(['Splash TabNavigation ProductDetails']);
    expect(params()).toEqual({ productId: '18' });
  });

  test.each(['DrawerNavigation', 'Login'])(
    'that starts the app waits until start-up has led through %s',
    async (entrance) => {
      // The link is there before the app is. Nothing may open above Splash, which start-up is
      // about to replace.
      await follow('kalvora://kalvora/17');
      openApp();
      expect(inFront()).toEqual(['Splash']);
      await go(['Splash', 'replace', entrance]);
      await act(() => new Promise((settled) => setTimeout(settled, 50)));
      // DrawerNavigation goes on to the tabs by itself, since the address is known, while Login
      // stays where it is.
      const below = entrance === 'Login' ? 'Login' : 'DrawerNavigation TabNavigation';
      expect(inFront()).toEqual([`${below} ProductDetails`]);
    },
  );

  test.each([
    ['a guest to a sign-in', undefined, ['Login ProductDetails LoginStackNavigation', 'Login']],
    [
      'a customer through the address check',
      { id: 1 },
      ['Login ProductDetails DrawerNavigation TabNavigation', 'HomeStack', 'Home'],
    ],
  ])('whose page opens before the tabs leads %s from there', async (_who, user, front) => {
    // With no tabs in the root stack, leadToTabs sends a guest to LoginStackNavigation and a
    // customer to DrawerNavigation, which goes on to the tabs. The store outlives the test, so the
    // user is taken out again at the end.
    store.dispatch({ type: SessionActionTypes.UPDATE_USER, data: { user: user as UserRecord } });
    await follow('kalvora://kalvora/17');
    openApp();
    await go(['Splash', 'replace', 'Login'], ['ProductDetails', 'navigate', 'Cart']);
    expect(inFront()).toEqual(front);
    store.dispatch({ type: SessionActionTypes.UPDATE_USER, data: {} });
  });
});

test('a failure leaves with its page, unless it has just been told', async () => {
  await openTabs();
  const hide = jest.spyOn(Toast, 'hide');
  showError('Refused');
  await go(['Home', 'navigate', 'Wallet']);
  expect(hide).not.toHaveBeenCalled();

  // Moves the clock on by three seconds instead of waiting. The argument still reads the real
  // time, as a new spy calls through until it is given a value.
  const now = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 3000);
  await go(['Wallet', 'goBack']);
  now.mockRestore();
  expect(hide).toHaveBeenCalledTimes(1);
});
