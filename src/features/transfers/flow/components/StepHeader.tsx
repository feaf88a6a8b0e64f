import { useTranslation } from 'react-i18next'
import { StyleSheet, View } from 'react-native'
import { AppHeaderWithProgress } from '@/core/components'
import { HeaderTitle } from '@/core/components/headers/AppHeader'
import { spacing } from '@/core/components/spacing/Spacer'
import { getFlags } from '@/core/utils/flags'
import { getCountryCode, getHeaderText, getProgress, type Step } from '../transferStepHelpers'
import { useTransferSelections } from '../useTransferSelections'

/** The kind of transfer, and for a quick remit the flag of its country. */
export function StepTitle() {
  const { t } = useTranslation()
  const { type, qrCountryCode } = useTransferSelections()
  const Flag = getFlags(getCountryCode(type, qrCountryCode))?.flag.default
  return (
    <View style={styles.title}>
      <HeaderTitle>{getHeaderText(t, type)}</HeaderTitle>
      {Flag && <Flag width={20} />}
    </View>
  )
}

/** A step's header properties. A step that is `busy` can't be left. */
export function useStepHeader(step: Step, busy = false) {
  const { type, backToTransfers } = useTransferSelections()
  const progress = getProgress(step, type)
  return {
    progress,
    header: (
      <AppHeaderWithProgress
        middle={<StepTitle />}
        progress={progress}
        disableLeft={busy}
        hideRight={busy}
        onExitConfirm={backToTransfers}
      />
    ),
  }
}

const styles = StyleSheet.create({
  title: { flexDirection: 'row', alignItems: 'center', gap: spacing.sm, maxWidth: '100%' },
})
