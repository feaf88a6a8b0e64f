import { useEffect, useEffectEvent } from 'react'
import { useTranslation } from 'react-i18next'
import { useDispatch, useStore } from 'react-redux'
import type { RootState } from '@/core/app/rootReducer'
import { errorFound } from '@/core/state/globalActions'
import { useAppSelector } from '@/core/state/useAppSelector'
import { useKeyedState } from '@/core/state/useKeyedState'
import { BannerMessageView } from './BannerMessageView'
import { apiErrorNotice, postedNotice } from './bannerNotice'
import { type BannerKind, BannerVariant } from './looks'

/** The maximum duration of a banner, in seconds. */
const MAX_DURATION = 5

type BannerControls = { showSnackBar: () => void; hideSnackBar: () => void }

type Props = {
  visible?: boolean
  /** Seconds until the banner hides. It then clears the global notice, too. */
  duration?: number
  variant?: BannerKind
  /** The banner's own text, shown while `visible`. Without it the banner also shows failed requests. */
  leftText?: string
  /** Ignored: a banner can always be closed. */
  dismissable?: boolean
  onBannerRef?: (controls: BannerControls) => void
}

/** The strip at the top of the screen for messages that screens post, and for failed requests. */
export function Banner({
  visible = false,
  duration = 0,
  variant = BannerVariant.ERROR,
  leftText = '',
  onBannerRef,
}: Props) {
  const { t } = useTranslation()
  const dispatch = useDispatch()
  const store = useStore<RootState>()
  const error = useAppSelector((state) => state.errorReducer.error)

  const [shown, setShown] = useKeyedState(visible)
  const passControls = useEffectEvent(() =>
    onBannerRef?.({ showSnackBar: () => setShown(true), hideSnackBar: () => setShown(false) }),
  )
  useEffect(() => passControls(), [])

  const notice = postedNotice(error) ?? (leftText ? undefined : apiErrorNotice(error, t))
  const content = notice ?? (shown && leftText ? { variant, message: leftText } : undefined)
  if (!content) return null

  const hide = () => {
    setShown(false)
    // A page that opens closes the last message, and may just have posted its own, which isn't rendered yet.
    const isNewest = store.getState().errorReducer.error === error
    if (isNewest && (notice || duration)) dispatch(errorFound({}))
  }
  return (
    <BannerMessageView
      {...content}
      notice={error}
      duration={Math.min(duration || MAX_DURATION, MAX_DURATION)}
      onClose={hide}
    />
  )
}
