import type { CaseModel } from '@/domain/domain-cases/create-case';

/** Loads the banks that lend money for such a home, and shows them. While it is missing, nothing leads to it. */
export const openCalculator: ((home: CaseModel) => void) | undefined = undefined;
