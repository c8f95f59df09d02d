import type { ComponentType } from 'react';

type CaseDetailModalProps = { caseId: string; isVisible: boolean; onClose: () => void };

/** All facts of the home in a sheet. While there is none, nothing leads to it. */
export const CaseDetailModal: ComponentType<CaseDetailModalProps> | undefined = undefined;
