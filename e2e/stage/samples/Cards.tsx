/*
 * Shows the card and banner components one under another with fixed sample data. Nothing reacts to
 * a press and no state is kept, so what appears depends on the constants and the current language
 * alone.
 */
import { AdBanner } from '../../../src/components/cards/AdBanner';
import { AdBannerDarvo } from '../../../src/components/cards/AdBannerDarvo';
import { CategoryCard } from '../../../src/components/cards/CategoryCard';
import { DonateCard } from '../../../src/components/cards/DonateCard';
import { DontKnowLocation } from '../../../src/components/cards/DontKnowLocation';
import { InvtionCode } from '../../../src/components/cards/InvtionCode';
import { NoItemsInCard } from '../../../src/components/cards/NoItemsInCard';
import { ScuccessfulOrderCard } from '../../../src/components/cards/ScuccessfulOrderCard';
import { VipBanner } from '../../../src/components/cards/VipBanner';
import { strings } from '../../../src/core/localisation/Localization';
import { Page } from './Page';

/**
 * A path from the root of the host, shared by both ad banners.
 */
const picture = '/pictures/ADImage.png';
/**
 * Without as const the value would widen to string, which the style types refuse for alignSelf.
 */
const centred = { alignSelf: 'center' } as const;

/**
 * The count of 0 puts NoItemsInCard in its empty case.
 */
export const Cards = () => (
  <Page>
    <AdBannerDarvo imageUri={picture} />
    <AdBanner imageUri={picture} />
    <VipBanner style={{ marginHorizontal: 16 }} />
    <NoItemsInCard numberOfItems={0} title={strings('Cart')} />
    <InvtionCode inviteCode="KALVA-10" style={centred} />
    <ScuccessfulOrderCard orderNumber="#100" numberOFProducts={3} total={110} taxNumber={55} />
    <CategoryCard title={strings('gifts')} imageUri="/pictures/sheep.png" style={centred} />
    <DonateCard
      title={strings('Donation')}
      describtion={strings('Donate through my sacrifice')}
      imageUri="/pictures/sheep.png"
      style={centred}
    />
    <DontKnowLocation />
  </Page>
);
