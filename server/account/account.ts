import { Router } from 'express';

import { favourites } from './favourites';
import { membership } from './membership';
import { notifications } from './notifications';
import { profile } from './profile';
import { purchases } from './purchases';
import { referrals } from './referrals';
import { signIn } from './signIn';
import { wallet } from './wallet';

/** All that is a customer's own beside addresses, carts and orders. */
export const account = Router();
account.use(signIn, profile, wallet, membership, purchases, referrals, notifications, favourites);
