import { CheckIcon, ExclamationIcon, InfoIcon, WarningIcon } from '@/core/components/icons/drawings'

export const BannerVariant = { SUCCESS: 'success', ERROR: 'error', WARNING: 'warning', INFO: 'info' } as const
export type BannerKind = (typeof BannerVariant)[keyof typeof BannerVariant]

/** The drawing, the light background and the strong colour of each kind of message. The colours are theme paths. */
export const bannerLooks = {
  success: { Drawing: CheckIcon, ground: 'category.green.50', colour: 'semantic.success' },
  error: { Drawing: ExclamationIcon, ground: 'category.red.50', colour: 'semantic.error' },
  warning: { Drawing: WarningIcon, ground: 'category.yellow.50', colour: 'semantic.warning' },
  info: { Drawing: InfoIcon, ground: 'category.gray.100', colour: 'neutral.CopyGray' },
} satisfies Record<BannerKind, object>
