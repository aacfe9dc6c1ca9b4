/** A top-level category of the catalogue. */
export interface Department {
  id: number;
  name?: string;
}
