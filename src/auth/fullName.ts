import type { UserRecord } from './records';

export const fullName = ({ first_name, last_name }: Pick<UserRecord, 'first_name' | 'last_name'>) =>
  [first_name, last_name].filter(Boolean).join(' ');
