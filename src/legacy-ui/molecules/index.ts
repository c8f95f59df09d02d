export { CaseSavedModal } from './case-saved-modal/case-saved-modal';
export { DrawHelperModal } from './draw-helper-modal/draw-helper-modal';
