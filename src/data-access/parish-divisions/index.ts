export { ParishDivisionService, parishDivisionService } from './parish-division-service';
