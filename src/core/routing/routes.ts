import type {
  NativeStackNavigationProp,
  NativeStackScreenProps,
} from '@react-navigation/native-stack';

type Declared = ReactNavigation.RootParamList;

/**
 * The parameters of every route, as the `routes.ts` of its feature declares them. A name is looked for
 * in the stack of the calling screen, then in those around it, then in the open stacks of the tabs;
 * where stacks differ, their tables tell.
 */
export type Routes = { [Name in keyof Declared]: Declared[Name] };

export type Navigation = NativeStackNavigationProp<Routes>;
export type ScreenProps<Name extends keyof Routes> = NativeStackScreenProps<Routes, Name>;
