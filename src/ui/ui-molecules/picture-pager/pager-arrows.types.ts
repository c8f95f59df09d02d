export type PagerArrowsProps = { index: number; count: number; onGoTo: (index: number) => void };
