/*
 * Offers buttons that open market pages with ready parameters: a half-filled new ad, an ad fetched
 * by id, a category list and the reviews of an ad. Start is the home page inside the stack, while
 * AdPages sets up the session and app type around it and keeps one more button below. A choice in
 * the category list returns to Start through a callback and becomes its status text.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';

import { restoreSession } from '../../../src/auth/session';
import { CustomButton } from '../../../src/components/buttons/CustomButton';
import { Text } from '../../../src/components/Text';
import { AppType } from '../../../src/core/AppType';
import type { Navigation } from '../../../src/core/routing/routes';
import { setAppType } from '../../../src/core/section';
import { getAd } from '../../../src/market/adRequests';
import type { Ad } from '../../../src/market/records';
import { loadLater } from '../../../src/navigation/later';
import { stackNavigator } from '../../../src/navigation/stackNavigator';
import { Page } from './Page';

/**
 * The route HomeDarvo names the screen Home, and screens supplies Start under that name. Start is
 * a hoisted function declaration, so it can be used here before its place in the module.
 */
const Pages = stackNavigator(
  {
    HomeDarvo: { screen: 'Home', header: 'hidden' },
    AdReviews: 'plain',
    AddAd: { screen: 'AddAdStackNavigation', header: 'hidden' },
    CongratsPage: 'hidden',
  },
  { screens: { Home: Start } },
);

/** The pages of ads to which nothing in the app leads. */
export function AdPages() {
  // AdPages renders the stack and so sits outside its screens; here the hook gives the navigation
  // of the surrounding container.
  const { navigate } = useNavigation<Navigation>();
  useEffect(() => {
    loadLater();
    restoreSession();
    setAppType(AppType.MARKET);
  }, []);
  return (
    <>
      <Pages />
      <CustomButton
        title="Breeds"
        onPress={() => navigate('ListOfData2', { catId: 103, catValues: breeds, title: 'Breed' })}
      />
    </>
  );
}

/**
 * Read when the Breeds button is pressed, by which time the module has finished loading, so it may
 * stand below AdPages.
 */
const breeds = [
  { id: 7, name: 'Shami goat' },
  { id: 8, name: 'Mountain goat' },
];

const begun = {
  category_id: 1,
  title: 'Shami goat',
  description: 'Gives milk',
  price: '900',
  select1: { valueId: 103 },
};

/**
 * The handlers made by withAd fetch on press, not on render, and open their page once getAd calls
 * back with the ad.
 */
function Start() {
  const { navigate } = useNavigation<Navigation>();
  const [kind, setKind] = useState('');

  /** Opens a page with one of the customer's own ads, or with one that has comments. */
  const withAd = (id: number, open: (ad: Ad) => void) => () => getAd(id, ({ data }) => open(data));

  return (
    <Page>
      <Text role="status">{kind}</Text>
      <CustomButton
        title="New ad"
        onPress={() => navigate('AddAd', { screen: 'AddProductToMarket2', params: begun })}
      />
      <CustomButton
        title="Own ad"
        onPress={withAd(2, (ad) =>
          navigate('AddAd', { screen: 'AddProductToMarket2', params: { ad } }),
        )}
      />
      <CustomButton
        title="Kinds"
        onPress={() =>
          navigate('AddAd', {
            screen: 'ListOfData',
            params: {
              category_id: 1,
              // Choosing id 103 with the name Goats sets the status to "103 Goats".
              onChooseSubCategory: (id: number, name = '') => setKind(`${id} ${name}`),
            },
          })
        }
      />
      <CustomButton
        title="Comments"
        onPress={withAd(1, ({ id, reviews }) => navigate('AdReviews', { adId: id, reviews }))}
      />
    </Page>
  );
}
