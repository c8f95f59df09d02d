export {
  SWIPEABLE_IMAGE_HEIGHT_MOBILE,
  SWIPEABLE_IMAGE_HEIGHT_TABLET,
  SwipeableImages,
} from './swipeable-images';
