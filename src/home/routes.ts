/**
 * Adds the home's parameterless pages to React Navigation's global route types.
 */
declare global {
  namespace ReactNavigation {
    interface RootParamList {
      Home: undefined;
      HomeDarvo: undefined;
      Offers: undefined;
      MarketHome: undefined;
      CategoriesOnBoard: undefined;
    }
  }
}

/**
 * `declare global` compiles only in a module, which this line makes.
 */
export {};
