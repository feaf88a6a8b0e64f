export { FeedbackSlideUp } from './FeedbackSlideUp'
