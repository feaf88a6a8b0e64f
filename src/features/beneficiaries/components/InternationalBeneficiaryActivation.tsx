/*
 * Decides from the status and the cooling limit what the page says about transfers. An active
 * beneficiary gets a link to make one. A beneficiary in its cooling period gets the same row with
 * the amount that can be sent already or, without such an amount, a message about the wait. Other
 * statuses show nothing.
 */
import { useTranslation } from 'react-i18next'
import { StyleSheet, View } from 'react-native'
import { InfoMessageRow, ListRow } from '@/core/components'
import { SendIcon } from '@/core/components/icons/drawings'
import { radius } from '@/core/components/scales'
import { spacing } from '@/core/components/spacing/Spacer'
import { navigate } from '@/core/navigation/navigationService'
import { makeStyles } from '@/core/theme/theme'
import type { DetailParams } from '../routes'
import { BeneficiaryFilterTypes, kindOf } from '../shared/beneficiaryEnums'
import { coolingLimitOf, coolingPeriodMessage } from '../shared/cooling'
import { BeneficiaryStatus, TransferType } from '../shared/vocabulary'
import { useMakeTransfer } from '../shared/ways'

/** Shows what can be sent to a beneficiary now, with a link to the transfers, or when transfers will be possible. */
export function InternationalBeneficiaryActivation({ beneficiary, filterKey }: DetailParams) {
  const { t } = useTranslation()
  const styles = useStyles()
  const makeTransfer = useMakeTransfer(navigate)
  const isActive = beneficiary.status === BeneficiaryStatus.ACTIVE
  // Either sign is enough: the filter passed in, or the kind of the record itself.
  const isQuickRemit =
    filterKey === BeneficiaryFilterTypes.QUICK_REMIT || kindOf(beneficiary) === TransferType.QUICK_REMIT
  const coolingLimitAmount = coolingLimitOf(beneficiary, isQuickRemit)

  if (!isActive && beneficiary.status !== BeneficiaryStatus.IN_COOLING_PERIOD) return null
  // Without a limit only the wait is told, with the ** marks taken out of its text. If there is no
  // message either, nothing is shown.
  if (!isActive && !coolingLimitAmount) {
    const wait = coolingPeriodMessage(beneficiary, t)
    return wait ? <InfoMessageRow infoMessage={wait.replaceAll('**', '')} /> : null
  }
  // An active beneficiary gets no row if there is no transfer to open. In the cooling period the
  // row stays and still tells the limit, but has nothing to press.
  if (isActive && !makeTransfer) return null

  return (
    <View style={styles.card}>
      <ListRow
        icon={<SendIcon />}
        title={
          isActive ? t('moneyTransferBene.makeatransnow') : t('moneyTransferBene.uptoamount', { coolingLimitAmount })
        }
        text={t(isActive ? 'moneyTransferBene.tryoutbrandnewexp' : 'moneyTransferBene.evenwhilebeneactivates')}
        onPress={makeTransfer && (() => makeTransfer({ beneficiary }))}
      />
    </View>
  )
}

const useStyles = makeStyles((theme) =>
  StyleSheet.create({
    card: { paddingHorizontal: spacing.md, borderRadius: radius.lg, backgroundColor: theme.get('neutral.100') },
  }),
)
