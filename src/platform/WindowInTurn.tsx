/** Android shows each window in front of those that are open. */
export { Modal as WindowInTurn } from 'react-native';
