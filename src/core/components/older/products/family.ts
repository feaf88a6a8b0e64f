export * from '@/core/components/products/family'
export { InsufficientFunds } from './InsufficientFunds'
export { LearnMoreBanner } from './LearnMoreBanner'
