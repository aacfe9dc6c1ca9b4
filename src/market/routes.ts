import type { Department } from '../catalogue/records';
import type { VideoFile } from '../platform/videos';
import type { HeldDraft } from './adDraft';
import type { AdFilter } from './adFilter';
import type { Ad, AdField, CancelReason, ChatThread } from './records';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      Market: { department: Pick<Department, 'id'> };
      CatAd: { category_id: number; sub_category_id?: number; search?: string };
      AdsFilter: {
        category_id: number;
        /** The list shows this kind alone, so that no other can be chosen. */
        sub_category_id?: number;
        onDone: (filter: AdFilter) => void;
      };
      AddProductToMarket1: { category_id?: number; ad?: Ad } | undefined;
      AddProductToMarket4: { draft: HeldDraft; fields: AdField[] };
      /** One of the customer's conversations, or the one about an ad, from whose page it opens. */
      Chat: { chat: ChatThread } | { ad: Ad; chatRoomId?: number };
      CongratsPage: undefined;
      /** A link brings the id as text. */
      MarketProduct: { adId: number | string };
      Messages: undefined;
      MyAds: undefined;
      RecordVideo: { onRecorded: (video: VideoFile) => void };
    }
  }
}

declare module 'react-native-actions-sheet' {
  interface Sheets {
    'ad-category': { payload: { chosenId?: number }; returnValue: number };
    /** The id of the reason, or an empty list when none was chosen. */
    'market-delete-reason': { payload: undefined; returnValue: CancelReason['id'] | [] };
  }
}
