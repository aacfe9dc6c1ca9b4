import dayjs from 'dayjs';

/** A moment as records tell it. */
export const serverTime = (moment = dayjs()) => moment.format('YYYY-MM-DD HH:mm:ss');
