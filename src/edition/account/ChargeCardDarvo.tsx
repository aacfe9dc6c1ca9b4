import { ChargeCard, type ChargeCardProps } from '../../account/wallet/ChargeCard';

/** `ChargeCard` with the larger picture of the market. */
export const ChargeCardDarvo = (card: ChargeCardProps) => <ChargeCard pictureSize={59} {...card} />;
