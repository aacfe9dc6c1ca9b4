/** Does work at its first use only, so that a server that shows no map starts without it. */
export function once<Result>(work: () => Result) {
  let result: Result | undefined;
  return () => (result ??= work());
}
