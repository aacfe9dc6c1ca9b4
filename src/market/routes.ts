import type { Department } from '../catalogue/records';
import type { DeviceFile } from '../platform/uploadFile';
import type { AdBeginning, HeldDraft } from './adDraft';
import type { AdFilter } from './adFilter';
import type { Ad, AdComment, AdField, CancelReason, ChatThread, FieldChoice } from './records';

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
      /** `ListOfData2` adds what was chosen for the field `catId`. */
      AddProductToMarket2: AdBeginning & { catId?: AdField['id'] } & Partial<FieldChoice>;
      AddProductToMarket3: { draft: HeldDraft; fields: AdField[] };
      AddProductToMarket4: { draft: HeldDraft; fields: AdField[] };
      AdReviews: { reviews: AdComment[]; adId: number };
      ListOfData: {
        category_id: number;
        title?: string;
        onChooseSubCategory?: (id: number, name?: string) => void;
      };
      ListOfData2: { catValues: FieldChoice[]; catId: AdField['id']; title?: string };
      /** One of the customer's conversations, or the one about an ad, from whose page it opens. */
      Chat: { chat: ChatThread } | { ad: Ad; chatRoomId?: number };
      CongratsPage: undefined;
      /** A link brings the id as text. */
      MarketProduct: { adId: number | string };
      Messages: undefined;
      MyAds: undefined;
      RecordVideo: { onRecorded: (video: DeviceFile) => void };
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
