export { PresentationPromotions } from './presentation-promotions';
export { PromotionsSessionStorage, promotionsSessionStorage } from './promotions-session-storage';
export { PromotionsStorage, promotionsStorage } from './promotions-storage';
