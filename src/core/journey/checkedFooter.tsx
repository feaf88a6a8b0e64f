import type { ReactNode } from 'react'
import { type GestureResponderEvent, View } from 'react-native'
import { InfoMessageRow } from '@/core/components/banners/InfoMessageRow'
import type { Action } from '@/core/components/buttons/Footer'
import { Announcement, liveRegion } from '@/core/components/typography/Announcement'

/** What `usePrice` and `useDebtCheck` return for the screen that sends the order. */
export type OrderCheck = {
  check: (order: () => unknown, event?: GestureResponderEvent) => unknown
  checking: boolean
  notice: ReactNode
  /** The check has failed or timed out, and the order is sent anyway. */
  isUnconfirmed?: boolean
}

type Foot = {
  action: Action
  footer?: ReactNode
  /** The notice while `price.isUnconfirmed`. */
  unconfirmed?: string | false
}

export const CheckNotice = ({ text }: { text: string }) => (
  <View {...liveRegion}>
    <InfoMessageRow infoMessage={text} />
    <Announcement isNews>{text}</Announcement>
  </View>
)

/** The footer of a page or sheet whose action runs only after `check`. The notice comes first. */
export function checkedFooter(price: OrderCheck | undefined, foot: Foot): Foot {
  const { action, footer, unconfirmed } = foot
  if (!price) return { action, footer }
  return {
    footer: (
      <>
        {price.notice || (price.isUnconfirmed && !!unconfirmed && <CheckNotice text={unconfirmed} />)}
        {footer}
      </>
    ),
    action: {
      ...action,
      loading: price.checking || action.loading,
      onPress: (event) => price.check(() => action.onPress?.(event), event),
    },
  }
}
