/** Phones keep the keyboard while another control is pressed. */
export const movedOn = (_blur: object) => false;
