export interface Country {
  /** Chooses the server and the calling code; 0 is the United Arab Emirates. */
  id: number;
  name: string;
  name_en?: string;
  flag?: string;
}

export interface Emirate {
  id: number;
  name: string;
}

export interface Region {
  id: number;
  name: string;
}

export interface Branch {
  id?: number;
  name?: string;
}

export interface Address {
  id: number;
}
