export * from '@/core/components/titles/family'
export { UserIntro } from './UserIntro'
