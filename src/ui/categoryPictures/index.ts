export {
  CATEGORY_TYPE,
  type CategoryType,
  DEFAULT_IMAGE,
  PHOTO_PREVIEW_DEFAULT_IMAGE,
} from './categoryPictures';
