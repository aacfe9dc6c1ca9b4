/** Whether a field was left for another control. */
export const movedOn = (blur: object) => !!(blur as FocusEvent).relatedTarget;
