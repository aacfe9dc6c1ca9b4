/** For what is being dragged: it was no press. Phones know it by themselves. */
export const endPress = () => {};
