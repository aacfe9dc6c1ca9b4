/** The answer of "settings". Numbers may come as text. */
export interface ServerSettings {
  currency: string;
  allow_otp?: number | string;
  section_darvo?: number | string;
  section_kalvora_30_min_image: string;
  section_kalvora_image: string;
  section_darvo_image: string;
  section_virel_image: string;
  redeem_points?: number | string;
  banners?: unknown[];
  latest_date_multi_shop?: number | string;
}
