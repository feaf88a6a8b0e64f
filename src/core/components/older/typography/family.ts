export * from '@/core/components/typography/family'
export { SubHeading } from './SubHeading'
