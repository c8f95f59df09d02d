export { CaseSavedModal } from './case-saved-modal/case-saved-modal';
