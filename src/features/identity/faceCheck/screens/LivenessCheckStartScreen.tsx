import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { Loader, Page, ResultPage } from '@/core/components'
import { useBackKey } from '@/core/components/headers/useBackKey'
import { UnheardPage } from '@/core/components/messages/UnheardPage'
import { buildConfig } from '@/core/config/buildConfig'
import { useTexts } from '@/core/i18n/useTexts'
import { backToDashboard, finishJourney, goBackToPreviousRoute } from '@/core/navigation/navigationService'
import { ROUTE_LIVENESS_CHECK_RESULT, ROUTE_LIVENESS_CHECK_START } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useOnMount } from '@/core/navigation/useOnMount'
import { useLazyRead, useOrder } from '@/core/state/useOrder'
import { ERFLivenessCheckCodes } from '../../shared/errorCodes'
import { reportEvent } from '../../shared/report'
import { LivenessCapture, LivenessLoader } from '../components/LivenessCapture'
import { type LivenessPayload, type LivenessService, setLivenessSecretKey } from '../liveness'
import type { LivenessReport } from '../routes'
import { confirmUserIdentity, getEfrTemporarySecretKey, type Identity, isPostLoginEfr, livenessClient } from '../state'

const PROGRESS = 0.25
const CHILD_ATTEMPTS = 3

const childTexts = {
  HARD_STOP: 'codes.oza.pim.etbChildOnboarding.errors.livenessHardStop',
  PIM_MAX_RETRIES: 'codes.oza.pim.etbChildOnboarding.errors.livenessHardStop',
  SOFT_STOP: 'codes.oza.pim.etbChildOnboarding.errors.livenessSoftStop',
  SDK_ERROR: 'codes.oza.pim.etbChildOnboarding.errors.livenessCheckFailed',
} as const
const ownTexts = {
  HARD_STOP: 'codes.oza.shared.errors.livenessHardStop',
  PIM_MAX_RETRIES: 'codes.oza.shared.errors.livenessHardStop',
  SOFT_STOP: 'codes.oza.shared.errors.livenessSoftStop',
  SDK_ERROR: 'codes.oza.shared.errors.livenessCheckFailed',
} as const
type EfrErrorTypes = keyof typeof ownTexts

const serviceNow = (): LivenessService => ({
  livenessBaseURL: isPostLoginEfr()
    ? `${buildConfig.API_URL}/api/kid-onboard/v2`
    : `${buildConfig.EFR_API_URL}/api/v1/efr/v2`,
  client: livenessClient(),
})

function LivenessErrorView({ errorType, onRetry }: { errorType: EfrErrorTypes; onRetry: () => void }) {
  const { t } = useTranslation()
  const text = useTexts(isPostLoginEfr() ? childTexts[errorType] : ownTexts[errorType])
  const isStop = errorType === 'HARD_STOP' || errorType === 'PIM_MAX_RETRIES'
  useBackKey(isStop ? backToDashboard : undefined)
  return (
    <ResultPage
      variant={isStop ? 'error' : 'warning'}
      title={text('errorMessage')}
      text={text('errorDetails')}
      action={{ label: text('buttonLabel'), onPress: isStop ? backToDashboard : onRetry }}
      secondary={!isStop && { label: t('common.back'), onPress: goBackToPreviousRoute }}
    />
  )
}

export default function LivenessCheckStartScreen({ route }: ScreenProps<typeof ROUTE_LIVENESS_CHECK_START>) {
  const { person, onReport, ...ending } = route.params
  const { t } = useTranslation()
  const [stage, setStage] = useState<'preparing' | 'capturing' | 'confirming' | 'unheard' | EfrErrorTypes>('preparing')
  /** The captured face. It is sent again after a lost connection. */
  const [taken, setTaken] = useState<Identity>()
  const [refusals, setRefusals] = useState(0)

  const report = (event: LivenessReport) => {
    reportEvent(isPostLoginEfr() ? `PostLogin${event}` : event)
    onReport?.(event)
  }
  const failCheck = (event: LivenessReport) => {
    report(event)
    setStage('SDK_ERROR')
  }
  const failToReach = () => {
    report('LivenessCheckError')
    setStage('unheard')
  }
  const key = useLazyRead(getEfrTemporarySecretKey, {
    onSuccess: (given) => {
      setLivenessSecretKey(given)
      setStage('capturing')
    },
    onError: () => failCheck('LivenessCheckError'),
    onUnheard: failToReach,
  })
  const begin = () => {
    setStage('preparing')
    setTaken(undefined)
    key.send()
  }
  useOnMount(() => void key.send())

  const confirming = useOrder(confirmUserIdentity, {
    onSuccess: () => {
      report('ConfirmIdentitySuccess')
      finishJourney(ROUTE_LIVENESS_CHECK_RESULT, ending)
    },
    onError: ({ errorCode }) => {
      const isHard = errorCode === ERFLivenessCheckCodes.E_EFR_LIVELINESS_NO_MATCH_STOP
      if (!isHard && errorCode !== ERFLivenessCheckCodes.E_EFR_LIVELINESS_NO_MATCH)
        return failCheck('LivenessCheckError')
      const isLast = isPostLoginEfr() && refusals + 1 >= CHILD_ATTEMPTS
      report(isHard || isLast ? 'ConfirmIdentity_Hard_Stop' : 'ConfirmIdentity_Soft_Stop')
      setRefusals(refusals + 1)
      setStage(isHard ? 'HARD_STOP' : isLast ? 'PIM_MAX_RETRIES' : 'SOFT_STOP')
    },
    onLost: failToReach,
  })
  const confirm = (identity: Identity) => {
    setStage('confirming')
    setTaken(identity)
    confirming.send(identity)
  }
  const take = (payload?: LivenessPayload) => {
    if (!payload) return failCheck('LivenessCheck_Sdk_Error')
    report('LivenessSDKSuccess')
    const { eid, ...card } = person
    const { image = '', imageHash = '', livenessChecks } = payload
    confirm({
      registrantNumber: eid,
      faces: [{ data: image, dataHash: imageHash, tag: '' }],
      livenessChecks,
      ...card,
    })
  }

  if (stage === 'unheard') return <UnheardPage onRetry={() => (taken ? confirm(taken) : begin())} />
  if (stage !== 'preparing' && stage !== 'capturing' && stage !== 'confirming')
    return <LivenessErrorView errorType={stage} onRetry={begin} />
  return (
    <Page title={t('efrCheck.livenessCheck.landing.header')} progress={PROGRESS}>
      {stage === 'preparing' && <Loader />}
      {stage === 'capturing' && <LivenessCapture service={serviceNow()} onEnd={take} />}
      {stage === 'confirming' && <LivenessLoader />}
    </Page>
  )
}
