/*
 * Hands a list of ads to a horizontal row of cards, after useAdsLeft has had its say on which of
 * them remain.
 */
import { CardRow } from '../components/lists/CardRow';
import { AdCard } from './AdCard';
import type { Ad } from './records';
import { useAdsLeft } from './useAdChanges';

interface AdRowProps {
  title?: string;
  ads: Ad[];
  onDoneAction?: () => void;
}

/** Ads side by side. */
export const AdRow = ({ title, ads, onDoneAction }: AdRowProps) => (
  <CardRow
    title={title}
    data={useAdsLeft(ads)}
    renderItem={(ad) => <AdCard ad={ad} onDoneAction={onDoneAction} />}
  />
);
