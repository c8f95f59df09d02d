export { FlipView } from './flip-view/flip-view';
export { ForceUpdateModal } from './force-update-modal/force-update-modal';
export { RNMap } from './rn-map/rn-map';
