import { __iconData as arrowDown } from 'lucide-react-native/icons/arrow-down';
import { __iconData as arrowDownUp } from 'lucide-react-native/icons/arrow-down-up';
import { __iconData as arrowLeft } from 'lucide-react-native/icons/arrow-left';
import { __iconData as arrowRightLeft } from 'lucide-react-native/icons/arrow-right-left';
import { __iconData as arrowUp } from 'lucide-react-native/icons/arrow-up';
import { __iconData as bedDouble } from 'lucide-react-native/icons/bed-double';
import { __iconData as bell } from 'lucide-react-native/icons/bell';
import { __iconData as bellRing } from 'lucide-react-native/icons/bell-ring';
import { __iconData as bookOpen } from 'lucide-react-native/icons/book-open';
import { __iconData as buildingComplex } from 'lucide-react-native/icons/building-complex';
import { __iconData as calendarDays } from 'lucide-react-native/icons/calendar-days';
import { __iconData as camera } from 'lucide-react-native/icons/camera';
import { __iconData as check } from 'lucide-react-native/icons/check';
import { __iconData as circle } from 'lucide-react-native/icons/circle';
import { __iconData as circleCheck } from 'lucide-react-native/icons/circle-check';
import { __iconData as circleExclamationPoint } from 'lucide-react-native/icons/circle-exclamation-point';
import { __iconData as circleMinus } from 'lucide-react-native/icons/circle-minus';
import { __iconData as circlePlus } from 'lucide-react-native/icons/circle-plus';
import { __iconData as clock } from 'lucide-react-native/icons/clock';
import { __iconData as clockExclamationPoint } from 'lucide-react-native/icons/clock-exclamation-point';
import { __iconData as coins } from 'lucide-react-native/icons/coins';
import { __iconData as copy } from 'lucide-react-native/icons/copy';
import { __iconData as ellipsis } from 'lucide-react-native/icons/ellipsis';
import { __iconData as externalLink } from 'lucide-react-native/icons/external-link';
import { __iconData as ferrisWheel } from 'lucide-react-native/icons/ferris-wheel';
import { __iconData as flag } from 'lucide-react-native/icons/flag';
import { __iconData as funnel } from 'lucide-react-native/icons/funnel';
import { __iconData as headset } from 'lucide-react-native/icons/headset';
import { __iconData as heart } from 'lucide-react-native/icons/heart';
import { __iconData as hotel } from 'lucide-react-native/icons/hotel';
import { __iconData as house } from 'lucide-react-native/icons/house';
import { __iconData as image } from 'lucide-react-native/icons/image';
import { __iconData as info } from 'lucide-react-native/icons/info';
import { __iconData as landmark } from 'lucide-react-native/icons/landmark';
import { __iconData as languages } from 'lucide-react-native/icons/languages';
import { __iconData as logOut } from 'lucide-react-native/icons/log-out';
import { __iconData as mail } from 'lucide-react-native/icons/mail';
import { __iconData as map } from 'lucide-react-native/icons/map';
import { __iconData as mapPin } from 'lucide-react-native/icons/map-pin';
import { __iconData as mapPinned } from 'lucide-react-native/icons/map-pinned';
import { __iconData as menu } from 'lucide-react-native/icons/menu';
import { __iconData as minus } from 'lucide-react-native/icons/minus';
import { __iconData as navigation } from 'lucide-react-native/icons/navigation';
import { __iconData as newspaper } from 'lucide-react-native/icons/newspaper';
import { __iconData as octagonExclamationPoint } from 'lucide-react-native/icons/octagon-exclamation-point';
import { __iconData as pencil } from 'lucide-react-native/icons/pencil';
import { __iconData as personWalking } from 'lucide-react-native/icons/person-walking';
import { __iconData as personWheelchairMobility } from 'lucide-react-native/icons/person-wheelchair-mobility';
import { __iconData as phone } from 'lucide-react-native/icons/phone';
import { __iconData as plus } from 'lucide-react-native/icons/plus';
import { __iconData as qrCode } from 'lucide-react-native/icons/qr-code';
import { __iconData as refreshCw } from 'lucide-react-native/icons/refresh-cw';
import { __iconData as rotateCcwClock } from 'lucide-react-native/icons/rotate-ccw-clock';
import { __iconData as route } from 'lucide-react-native/icons/route';
import { __iconData as rss } from 'lucide-react-native/icons/rss';
import { __iconData as search } from 'lucide-react-native/icons/search';
import { __iconData as settings } from 'lucide-react-native/icons/settings';
import { __iconData as settings2 } from 'lucide-react-native/icons/settings-2';
import { __iconData as share2 } from 'lucide-react-native/icons/share-2';
import { __iconData as shoppingCart } from 'lucide-react-native/icons/shopping-cart';
import { __iconData as star } from 'lucide-react-native/icons/star';
import { __iconData as trash } from 'lucide-react-native/icons/trash';
import { __iconData as triangleExclamationPoint } from 'lucide-react-native/icons/triangle-exclamation-point';
import { __iconData as user } from 'lucide-react-native/icons/user';
import { __iconData as users } from 'lucide-react-native/icons/users';
import { __iconData as x } from 'lucide-react-native/icons/x';
import { Colors } from '../colors/Colors';
import { lineIcon } from './lineIcon';
import * as drawings from './ownDrawings';

/** The general icons, in the order of their names. */
export const Icons = {
  PandR: lineIcon(() => drawings.parkAndRide),
  alert: lineIcon(() => octagonExclamationPoint),
  arrowDown: lineIcon(() => arrowDown),
  arrowLeft: lineIcon(() => arrowLeft),
  arrowUp: lineIcon(() => arrowUp),
  attraction: lineIcon(() => ferrisWheel),
  barcodeTicket: lineIcon(() => drawings.barcodeTicket),
  bell: lineIcon(() => bell),
  bicycle: lineIcon(() => drawings.bicycle),
  bnb: lineIcon(() => bedDouble),
  calendar: lineIcon(() => calendarDays),
  camera: lineIcon(() => camera),
  checkmark: lineIcon(() => check),
  chevronDown: lineIcon(() => drawings.chevronDown),
  chevronLeft: lineIcon(() => drawings.chevronLeft),
  chevronRight: lineIcon(() => drawings.chevronRight),
  chevronUp: lineIcon(() => drawings.chevronUp),
  circle: lineIcon(() => circle),
  circledCheckmark: lineIcon(() => circleCheck),
  circledMinus: lineIcon(() => circleMinus),
  clock: lineIcon(() => clock),
  coins: lineIcon(() => coins),
  copy: lineIcon(() => copy),
  cross: lineIcon(() => x),
  delay: lineIcon(() => clockExclamationPoint),
  detour: lineIcon(() => drawings.detour),
  dots: lineIcon(() => ellipsis),
  elevator: lineIcon(() => drawings.elevator),
  escalator: lineIcon(() => drawings.escalator),
  externalLink: lineIcon(() => externalLink),
  eyeWithCheckmark: lineIcon(() => drawings.eyeWithCheckmark),
  favoriteLocation: lineIcon(() => drawings.favoriteLocation),
  facebook: lineIcon(() => drawings.facebook),
  filter: lineIcon(() => funnel),
  filterCircles: lineIcon(() => settings2),
  flag: lineIcon(() => flag),
  gear: lineIcon(() => settings),
  group: lineIcon(() => users),
  headset: lineIcon(() => headset),
  heart: lineIcon(() => heart),
  heartFilled: lineIcon(() => drawings.heartFilled),
  home: lineIcon(() => house),
  hotel: lineIcon(() => hotel),
  image: lineIcon(() => image),
  info: lineIcon(() => drawings.info),
  informationCircle: lineIcon(() => info),
  landmark: lineIcon(() => landmark),
  language: lineIcon(() => languages),
  languageEn: lineIcon(() => drawings.languageEn),
  languageNl: lineIcon(() => drawings.languageNl),
  lineWithLookingGlass: lineIcon(() => drawings.lineWithLookingGlass),
  liveDolphinGrey: lineIcon(() => rss, Colors.dolphinGrey),
  liveSquidInk: lineIcon(() => rss),
  locationArrow: lineIcon(() => navigation),
  logout: lineIcon(() => logOut),
  lookingGlass: lineIcon(() => search),
  magazine: lineIcon(() => bookOpen),
  mail: lineIcon(() => mail),
  map: lineIcon(() => map),
  mapWithMarker: lineIcon(() => mapPinned),
  marker: lineIcon(() => mapPin),
  menu: lineIcon(() => menu),
  minus: lineIcon(() => minus),
  moreBurger: lineIcon(() => drawings.moreBurger),
  newspaper: lineIcon(() => newspaper),
  nightTicket: lineIcon(() => drawings.nightTicket),
  office: lineIcon(() => buildingComplex),
  otherLocation: lineIcon(() => drawings.otherLocation),
  ovCard: lineIcon(() => drawings.ovCard),
  ovChipSymbol: lineIcon(() => drawings.ovChipSymbol),
  ovpayCard: lineIcon(() => drawings.ovpayCard),
  pencil: lineIcon(() => pencil),
  phone: lineIcon(() => phone),
  pingel: lineIcon(() => bellRing),
  plus: lineIcon(() => plus),
  plusCircle: lineIcon(() => circlePlus),
  qrCode: lineIcon(() => qrCode),
  refresh: lineIcon(() => refreshCw),
  share: lineIcon(() => share2),
  shoppingCart: lineIcon(() => shoppingCart),
  star: lineIcon(() => star),
  stop: lineIcon(() => drawings.stop),
  switch: lineIcon(() => arrowDownUp),
  trainStation: lineIcon(() => drawings.trainStation),
  transfer: lineIcon(() => arrowRightLeft),
  trashcan: lineIcon(() => trash),
  travelHistory: lineIcon(() => rotateCcwClock),
  travelRoute: lineIcon(() => route),
  user: lineIcon(() => user),
  walkingPerson: lineIcon(() => personWalking),
  warningCircle: lineIcon(() => circleExclamationPoint),
  warningTriangle: lineIcon(() => triangleExclamationPoint),
  whatsApp: lineIcon(() => drawings.whatsApp),
  whatsAppColored: lineIcon(() => drawings.whatsAppColored, Colors.successGreen),
  wheelchairPerson: lineIcon(() => personWheelchairMobility),
};
