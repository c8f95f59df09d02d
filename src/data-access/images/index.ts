export {
  createCaseImage,
  createCaseImages,
  placeholderCaseImage,
  placeholderCaseImages,
} from '@/domain/domain-cases/case-images';
