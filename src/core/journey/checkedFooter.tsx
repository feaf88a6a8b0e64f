import type { ReactNode } from 'react'
import type { Action } from '@/core/components/buttons/Footer'

/** What `usePrice` and `useDebtCheck` return for the screen that sends the order. */
export type OrderCheck = {
  check: (order: () => unknown) => unknown
  checking: boolean
  notice: ReactNode
}

type Foot = { action: Action; footer?: ReactNode }

/** The footer of a page or sheet whose action runs only after `check`. The notice comes first. */
export function checkedFooter(price: OrderCheck | undefined, foot: Foot): Foot {
  if (!price) return foot
  const { action, footer } = foot
  return {
    footer: (
      <>
        {price.notice}
        {footer}
      </>
    ),
    action: {
      ...action,
      loading: price.checking || action.loading,
      onPress: (event) => price.check(() => action.onPress?.(event)),
    },
  }
}
