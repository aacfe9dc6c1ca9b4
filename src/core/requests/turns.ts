/**
 * For questions that don't wait for each other's answers. Each takes a turn, which tells whether its
 * answer still counts: it does unless a later one has come first.
 */
export function turns() {
  let asked = 0;
  let answered = 0;
  return () => {
    const turn = ++asked;
    return () => {
      if (turn < answered) return false;
      answered = turn;
      return true;
    };
  };
}
