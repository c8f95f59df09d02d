export { InteractionSourceEnum as InteractionSource, InteractionType } from '@/api-client/enums';
export { InteractionsService, interactionsService } from './interactions-service';
