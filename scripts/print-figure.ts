/** One line of a bench: what was measured, and what it should be. */
export function printFigure(name: string, figure: string, goal: string) {
  console.log(`${name.padEnd(44)} ${figure.padStart(14)}   goal ${goal}`);
}
