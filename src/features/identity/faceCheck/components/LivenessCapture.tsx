import { useEffect, useEffectEvent, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { StyleSheet, View } from 'react-native'
import { Loader, Text } from '@/core/components'
import { MessageBlock } from '@/core/components/messages/MessageBlock'
import { FaceIllustration } from '@/core/components/messages/illustrations'
import { spacing } from '@/core/components/spacing/Spacer'
import { makeStyles } from '@/core/theme/theme'
import { entriesOf } from '@/core/utils/records'
import { LivenessView } from '../MFLBridge'
import { LivenessChecks, type LivenessPayload, type LivenessService, startLivenessCheck } from '../liveness'

type Props = {
  service: LivenessService
  /** Without a payload the check has failed. */
  onEnd: (payload?: LivenessPayload) => void
}

/** The page body for one capture of a face. The SDK needs its key first. */
export function LivenessCapture({ service, onEnd }: Props) {
  const { t } = useTranslation()
  const styles = useStyles()
  const [check, setCheck] = useState<number>()
  const [isProcessing, setIsProcessing] = useState(false)
  const end = useEffectEvent(onEnd)
  const start = useEffectEvent(() =>
    startLivenessCheck(service, {
      onInstruction: setCheck,
      onProcessing: () => setIsProcessing(true),
      onEnd: (payload) => end(payload),
    }),
  )
  useEffect(() => start(), [])

  if (isProcessing) return <LivenessLoader />
  const [movement = 'READY'] = entriesOf(LivenessChecks).find(([, code]) => code === check) ?? []
  return (
    <View style={styles.middle}>
      <View aria-hidden style={styles.oval}>
        <LivenessView />
      </View>
      <MessageBlock centered isLive title={t(`faceCheck.instructions.${movement}`)} text={t('faceCheck.keepInFrame')} />
    </View>
  )
}

export function LivenessLoader() {
  const { t } = useTranslation()
  const styles = useStyles()
  return (
    <View style={styles.middle}>
      <MessageBlock
        centered
        isLive
        mark={<FaceIllustration />}
        title={t('efrCheck.livenessCheck.livenessLoader.title')}
        text={t('efrCheck.livenessCheck.livenessLoader.subtitle')}
      />
      <Loader />
      <Text grey align="center">
        {t('efrCheck.livenessCheck.livenessLoader.message')}
      </Text>
    </View>
  )
}

const useStyles = makeStyles((theme) =>
  StyleSheet.create({
    middle: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: spacing.lg },
    oval: {
      width: 240,
      height: 300,
      borderRadius: 120,
      borderWidth: 4,
      borderColor: theme.get('action'),
      backgroundColor: theme.get('neutral.200'),
      overflow: 'hidden',
    },
  }),
)
