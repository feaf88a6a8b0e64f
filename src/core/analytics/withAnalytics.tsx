import type { ComponentType } from 'react'
import { dispatch } from '@/core/state/store'
import { getFormattedButtonName } from './eventNames'
import { reportClick } from './reportClick'
import type { AttributionRequest, EventData } from './types'
import { fireAdjustEvent } from './useAnalytics'

/** The additional props of a wrapped control. Its taps are reported before they are handled. */
type AnalyticsProps = {
  /** the event name of a tap, by default derived from the label */
  analyticsId?: string
  /** doesn't derive an event name from the label */
  disableAnalytics?: boolean
  /** an attribution event that a tap also sends */
  adjustAnalyticsData?: AttributionRequest
  eventData?: unknown
  onSelect?: (...values: never[]) => void
}

/** Reports a click within the control, such as on a tab. */
export type FireEvent = (name: string, eventData?: EventData) => void

type Handler = (...values: unknown[]) => void
type PropsOf<Control> = Control extends ComponentType<infer Props> ? Props : never
type Wrapped = AnalyticsProps & { onPress?: unknown; children?: unknown }

function clickName({ analyticsId, disableAnalytics, children }: Wrapped) {
  if (analyticsId !== undefined) return analyticsId
  return typeof children === 'string' && !disableAnalytics ? getFormattedButtonName(children) : ''
}

const without = (record: object, names: string[]) =>
  Object.fromEntries(Object.entries(record).filter(([name]) => !names.includes(name)))

const ownProps = ['analyticsId', 'disableAnalytics', 'adjustAnalyticsData', 'eventData', 'onSelect']
const reactStatics = ['$$typeof', 'type', 'render', 'compare', 'displayName', 'propTypes', 'defaultProps']

/**
 * Wraps a touchable control, so that every tap is reported:
 *
 *   export const Button = withAnalytics()(PlainButton)
 */
export const withAnalytics =
  () =>
  <Control extends ComponentType<never>>(Inner: Control) => {
    const Base = Inner as unknown as ComponentType<object>

    function WithAnalytics(props: Omit<PropsOf<Control>, 'onFireEvent' | keyof AnalyticsProps> & AnalyticsProps) {
      const { onPress, onSelect, adjustAnalyticsData }: Wrapped = props

      const onTap: Handler = (...values) => {
        const name = clickName(props)
        if (name) reportClick(name)
        if (adjustAnalyticsData && Object.keys(adjustAnalyticsData).length)
          fireAdjustEvent(adjustAnalyticsData, dispatch)
        const handler = typeof onPress === 'function' ? onPress : onSelect
        if (typeof handler === 'function') (handler as Handler)(...values)
      }

      const tap = onPress ? { onPress: onTap } : { onSelect: onTap }
      return <Base {...without(props, ownProps)} {...tap} {...{ onFireEvent: reportClick }} />
    }
    return Object.assign(WithAnalytics, without(Inner, reactStatics) as Pick<Control, keyof Control>)
  }
