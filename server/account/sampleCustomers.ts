import type { UserRecord } from '../../src/auth/records';

/** A customer as the real servers send one. */
export interface SampleCustomer extends Omit<UserRecord, 'mobile' | 'is_verified' | 'is_vip'> {
  mobile?: string | null;
  /** "1" once the number is confirmed. */
  is_verified?: string;
  is_vip?: number;
}

const confirmed = { country_code: '971', country_symbol: 'AE', image: '', is_verified: '1' };

/** The first one has ordered before; the others are friends who got money from him. */
export const sampleCustomers = (): SampleCustomer[] => [
  {
    ...confirmed,
    id: 1,
    first_name: 'Salem',
    last_name: 'Al Marri',
    email: 'salem@example.com',
    mobile: '501234567',
    is_vip: 0,
    balance: 250,
    points: 5000,
  },
  {
    ...confirmed,
    id: 2,
    first_name: 'Mariam',
    last_name: 'Al Suwaidi',
    email: 'mariam@example.com',
    mobile: '502223344',
    is_vip: 1,
    balance: 80.5,
    points: 40,
  },
  {
    ...confirmed,
    id: 3,
    first_name: 'Khalid',
    last_name: 'Hassan',
    email: 'khalid@example.com',
    mobile: '503334455',
    is_vip: 0,
    balance: 230,
    points: 0,
  },
];
