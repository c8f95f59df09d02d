import ArrowDownWideNarrowLine from 'lucide-react-native/icons/arrow-down-wide-narrow';
import ArrowLeftLine from 'lucide-react-native/icons/arrow-left';
import ArrowRightLine from 'lucide-react-native/icons/arrow-right';
import ArrowUpNarrowWideLine from 'lucide-react-native/icons/arrow-up-narrow-wide';
import BanknoteLine from 'lucide-react-native/icons/banknote';
import BellLine from 'lucide-react-native/icons/bell';
import BellPlusLine from 'lucide-react-native/icons/bell-plus';
import BellRingLine from 'lucide-react-native/icons/bell-ring';
import BikeLine from 'lucide-react-native/icons/bike';
import Building2Line from 'lucide-react-native/icons/building-2';
import BusLine from 'lucide-react-native/icons/bus';
import CalculatorLine from 'lucide-react-native/icons/calculator';
import CalendarLine from 'lucide-react-native/icons/calendar';
import CalendarClockLine from 'lucide-react-native/icons/calendar-clock';
import CalendarRangeLine from 'lucide-react-native/icons/calendar-range';
import CarLine from 'lucide-react-native/icons/car';
import CheckLine from 'lucide-react-native/icons/check';
import ChevronLeftLine from 'lucide-react-native/icons/chevron-left';
import ChevronRightLine from 'lucide-react-native/icons/chevron-right';
import ChevronUpLine from 'lucide-react-native/icons/chevron-up';
import CircleCheckLine from 'lucide-react-native/icons/circle-check';
import ClockLine from 'lucide-react-native/icons/clock';
import CoinsLine from 'lucide-react-native/icons/coins';
import CookieLine from 'lucide-react-native/icons/cookie';
import DoorOpenLine from 'lucide-react-native/icons/door-open';
import EllipsisLine from 'lucide-react-native/icons/ellipsis';
import ExternalLinkLine from 'lucide-react-native/icons/external-link';
import GlobeLine from 'lucide-react-native/icons/globe';
import HammerLine from 'lucide-react-native/icons/hammer';
import HandshakeLine from 'lucide-react-native/icons/handshake';
import HeartLine from 'lucide-react-native/icons/heart';
import HistoryLine from 'lucide-react-native/icons/history';
import HouseLine from 'lucide-react-native/icons/house';
import ImagesLine from 'lucide-react-native/icons/images';
import InfoLine from 'lucide-react-native/icons/info';
import LassoLine from 'lucide-react-native/icons/lasso';
import LayersLine from 'lucide-react-native/icons/layers';
import ListLine from 'lucide-react-native/icons/list';
import ListChecksLine from 'lucide-react-native/icons/list-checks';
import LocateFixedLine from 'lucide-react-native/icons/locate-fixed';
import MapLine from 'lucide-react-native/icons/map';
import MapPinLine from 'lucide-react-native/icons/map-pin';
import MapPinnedLine from 'lucide-react-native/icons/map-pinned';
import MenuLine from 'lucide-react-native/icons/menu';
import MinusLine from 'lucide-react-native/icons/minus';
import NewspaperLine from 'lucide-react-native/icons/newspaper';
import PawPrintLine from 'lucide-react-native/icons/paw-print';
import PencilLine from 'lucide-react-native/icons/pencil';
import PlusLine from 'lucide-react-native/icons/plus';
import PointerLine from 'lucide-react-native/icons/pointer';
import SatelliteLine from 'lucide-react-native/icons/satellite';
import ScalingLine from 'lucide-react-native/icons/scaling';
import SearchLine from 'lucide-react-native/icons/search';
import ShareLine from 'lucide-react-native/icons/share';
import SlidersHorizontalLine from 'lucide-react-native/icons/sliders-horizontal';
import ToiletLine from 'lucide-react-native/icons/toilet';
import Trash2Line from 'lucide-react-native/icons/trash-2';
import TriangleAlertLine from 'lucide-react-native/icons/triangle-alert';
import UmbrellaLine from 'lucide-react-native/icons/umbrella';
import UserRoundLine from 'lucide-react-native/icons/user-round';
import UserRoundPenLine from 'lucide-react-native/icons/user-round-pen';
import VectorSquareLine from 'lucide-react-native/icons/vector-square';
import XLine from 'lucide-react-native/icons/x';
import ZapLine from 'lucide-react-native/icons/zap';
import { lineIcon } from './line-icon';

const FILLED = { isFilled: true };
// Tiny arrows, ticks and crosses stand beside text and fill their box.
const TINY_SIDEWAYS = { tinyBox: [7.5, 4.5, 9, 15] } as const;
const TINY_UPWARDS = { tinyBox: [4.5, 7.5, 15, 9] } as const;
const TINY_CHECK = { tinyBox: [2, 3, 20, 18] } as const;
const TINY_CROSS = { tinyBox: [4.5, 4.5, 15, 15] } as const;

export const ArrowLeft = lineIcon(ChevronLeftLine, TINY_SIDEWAYS);
export const ArrowRight = lineIcon(ChevronRightLine, TINY_SIDEWAYS);
export const ArrowUp = lineIcon(ChevronUpLine, TINY_UPWARDS);
export const Check = lineIcon(CheckLine, TINY_CHECK);
export const Clock = lineIcon(ClockLine);
export const Close = lineIcon(XLine, TINY_CROSS);
export const Delete = lineIcon(Trash2Line);
export const External = lineIcon(ExternalLinkLine);
export const Finger = lineIcon(PointerLine);
export const GoBack = lineIcon(ArrowLeftLine);
export const Heart = lineIcon(HeartLine);
export const HeartFilled = lineIcon(HeartLine, FILLED);
export const HorizontalDots = lineIcon(EllipsisLine);
export const Images = lineIcon(ImagesLine);
export const MonthlyCost = lineIcon(CoinsLine);
export const Mortgage = lineIcon(CalculatorLine);
export const MoreFilters = lineIcon(SlidersHorizontalLine);
export const Notifications = lineIcon(BellLine);
export const NotificationsActive = lineIcon(BellLine, FILLED);
export const BellRinging = lineIcon(BellRingLine);
export const OnMarket = lineIcon(CalendarClockLine);
export const Pencil = lineIcon(PencilLine);
export const Plus = lineIcon(PlusLine);
export const Minus = lineIcon(MinusLine);
export const Position = lineIcon(LocateFixedLine);
export const Satellite = lineIcon(SatelliteLine);
export const SaveSearch = lineIcon(BellPlusLine);
export const Share = lineIcon(ShareLine);
export const SortListDown = lineIcon(ArrowDownWideNarrowLine);
export const SortListUp = lineIcon(ArrowUpNarrowWideLine);
export const UserIcon = lineIcon(UserRoundLine);
export const ViewOnMap = lineIcon(MapLine);
export const ViewOnList = lineIcon(ListLine);
export const Draw = lineIcon(LassoLine);
export const Search = lineIcon(SearchLine);
export const More = lineIcon(MenuLine);
export const News = lineIcon(NewspaperLine);
export const MyInformation = lineIcon(UserRoundPenLine);
export const PreviousSearch = lineIcon(HistoryLine);
export const TravelDrive = lineIcon(CarLine);
export const TravelBike = lineIcon(BikeLine);
export const TravelTransit = lineIcon(BusLine);
export const HousingArea = lineIcon(ScalingLine);
export const LotArea = lineIcon(VectorSquareLine);
export const Rooms = lineIcon(DoorOpenLine);
export const YearBuilt = lineIcon(CalendarLine);
export const Toilets = lineIcon(ToiletLine);
export const Terrace = lineIcon(UmbrellaLine);
export const RightOfFirstRefusal = lineIcon(HandshakeLine);
export const Pets = lineIcon(PawPrintLine);
export const AddressTypeFilter = lineIcon(HouseLine);
export const EnergyFilter = lineIcon(ZapLine);
export const PriceFilter = lineIcon(BanknoteLine);
export const YearOfConstructionFilter = lineIcon(HammerLine);
export const AddressesWithFilter = lineIcon(ListChecksLine);
export const FloorNumberFilter = lineIcon(Building2Line);
export const NumberOfFloorsFilter = lineIcon(LayersLine);
export const PeriodFilter = lineIcon(CalendarRangeLine);
export const arrow_pointer = lineIcon(ArrowRightLine);
export const check_formcheckbox = lineIcon(CircleCheckLine);
export const cookie = lineIcon(CookieLine);
export const globe = lineIcon(GlobeLine);
export const info_small = lineIcon(InfoLine);
export const map_marker = lineIcon(MapPinnedLine);
export const marker_outline = lineIcon(MapPinLine);
export const warning = lineIcon(TriangleAlertLine);

export {
  ArrowLeft as arrow_left,
  ArrowRight as ChevronRight,
  ArrowRight as arrow_right,
  Check as check,
  Close as close,
  Delete as Trashcan,
  Draw as draw_guide,
  GoBack as PointerLeft,
  Heart as heart,
  HeartFilled as heart_full,
  HousingArea as AddressSizeFilter,
  MoreFilters as filter,
  Notifications as bell,
  NotificationsActive as bell_filled,
  OnMarket as TimeOnMarketFilter,
  Rooms as RoomsFilter,
  SaveSearch as SearchNotification,
  Search as search,
  ViewOnMap as Map,
};
