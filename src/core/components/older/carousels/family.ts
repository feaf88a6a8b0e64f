export { BenefitsCarousel } from './BenefitsCarousel'
export { Walkthrough } from './Walkthrough'
