import { useState } from 'react'
import { useDispatch } from 'react-redux'
import { Loader, Page, RadioField, Sheet } from '@/core/components'
import type { PageProps } from '@/core/components/layouts/Page'
import { cancelPendingLink } from '@/core/navigation/openWhenFree'
import { useLeaveQuestion } from '@/core/navigation/leaveGuard'
import { useOnFocus } from '@/core/navigation/useOnMount'
import { sendRequest } from '@/core/state/defineRequest'
import { useRead } from '@/core/state/useRead'
import { useCustomerDetail } from '../application/steps'
import { onExitJourney, useLoanJourney } from './journey'
import { REASON_CAPTURE_SCREEN_NAMES, type ReasonScreenName, SEGMENT_TYPE } from './loansEnums'
import { getCancelReasons, mappedScreenName, submitCancelFeedback } from './state'
import { useLoanTranslation } from './useLoanTranslation'

function useScreenNameDispatch(name: ReasonScreenName) {
  const dispatch = useDispatch()
  const { screenName } = useLoanJourney()
  useOnFocus(() => name !== screenName && dispatch(mappedScreenName(name)), name)
  return screenName
}

/**
 * A step of an application. Its close button asks why the customer leaves. The bank has specific reasons for a few
 * steps, and general ones for all others.
 */
export function ContainerWithCustomHeader({
  screenName: own,
  children,
  ...page
}: PageProps & { screenName?: ReasonScreenName }) {
  const dispatch = useDispatch()
  const { segment } = useCustomerDetail()
  const name = own ?? (segment === SEGMENT_TYPE.EMIRATI ? 'EMIRATI_GENERIC' : 'EXPAT_EMP_SITUATION')
  const screenName = useScreenNameDispatch(name)
  const [isLeaving, setIsLeaving] = useState(false)
  const leave = () =>
    screenName === REASON_CAPTURE_SCREEN_NAMES.IRIS_WAITING ? onExitJourney(dispatch) : setIsLeaving(true)
  const stay = () => {
    setIsLeaving(false)
    cancelPendingLink()
  }
  return (
    <Page {...page} onExit={leave}>
      {children}
      {isLeaving && <LeavingReasonSheet screenName={name} onDismiss={stay} />}
    </Page>
  )
}

function LeavingReasonSheet({ screenName, onDismiss }: { screenName: string; onDismiss: () => void }) {
  const lt = useLoanTranslation()
  const dispatch = useDispatch()
  const { response, loading } = useRead(getCancelReasons, screenName)
  const [reason, setReason] = useState('')
  const options = (response?.reasons ?? []).flatMap(({ code, description = '' }) => {
    const label = lt(`leaving.reasons.${code}`, { defaultValue: description })
    return label ? { value: code ?? description, label } : []
  })
  const dropOrder = useLeaveQuestion(true)
  const leave = () => {
    dropOrder()
    if (reason) void sendRequest(dispatch, submitCancelFeedback, { screenName, reason }, { isBackground: true })
    onExitJourney(dispatch)
  }
  return (
    <Sheet
      visible
      onDismiss={() => {
        dropOrder()
        onDismiss()
      }}
      title={lt('leaving.title')}
      text={lt('leaving.text')}
      secondary={{ label: lt(reason ? 'leaving.send' : 'leaving.skip'), onPress: leave }}
      action={{ label: lt('leaving.stay'), onPress: onDismiss }}
    >
      {loading ? <Loader /> : <RadioField options={options} value={reason} onChange={setReason} />}
    </Sheet>
  )
}
