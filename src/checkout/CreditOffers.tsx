import { dispatch, useAppSelector } from '../core/store/appStore';
import { CartActionTypes } from '../core/store/CartActionTypes';
import { PointsInput } from './PointsInput';
import type { useOrderPrice } from './useOrderPrice';
import { WalletInput } from './WalletInput';

interface CreditOffersProps extends Pick<ReturnType<typeof useOrderPrice>, 'points' | 'balance'> {
  /** Offers to pay from the wallet. */
  wallet?: typeof WalletInput;
}

/** What the customer has with us, and can pay a part of the order with. */
export function CreditOffers({ points, balance, wallet: Wallet = WalletInput }: CreditOffersProps) {
  const { usePoints, useWallet } = useAppSelector(({ cart }) => cart);
  return (
    <>
      {!!points.data?.points && (
        <PointsInput
          points={points.data}
          usePoints={usePoints}
          onActivate={() => dispatch({ type: CartActionTypes.USE_POINTS, status: true })}
          onDeActivate={() => dispatch({ type: CartActionTypes.USE_POINTS, status: false })}
        />
      )}
      {balance > 0 && (!!points.data || !points.loading) && (
        // Not before the points: they would take its place under the finger.
        <Wallet
          wallet={balance}
          walletApplied={useWallet}
          onActivate={() => dispatch({ type: CartActionTypes.USE_WALLET, status: true })}
          onDeActivate={() => dispatch({ type: CartActionTypes.USE_WALLET, status: false })}
        />
      )}
    </>
  );
}
