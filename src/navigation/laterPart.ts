/** Everything that the first screen of a new customer does without; see later.tsx. */
export * from './Screens';
export * from './stacks';
export { GlobalHosts } from './GlobalHosts';
export { PageFailed } from './PageFailed';
export { StackHeader } from './StackHeader';
export { TabNavigation } from './TabNavigation';
export { UpdatePrompt } from '../start/UpdatePrompt';
