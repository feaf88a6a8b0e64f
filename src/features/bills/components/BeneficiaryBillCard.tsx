import { useTranslation } from 'react-i18next'
import { StyleSheet } from 'react-native'
import { Button } from '@/core/components'
import { isCardBiller } from '../billerCodes'
import { navigateBeneToBillPayWithDetails } from '../handOver'
import { useCanPay } from '../hooks'
import type { BillBeneficiary } from '../types'
import { BeneficiaryIdentityRow } from './billRows'
import { DetectedBillPayPanel } from './DetectedBillPayPanel'

/** A saved beneficiary. If it can be paid, its bill or a button for it is shown, too. */
export function BeneficiaryBillCard({ beneficiary }: { beneficiary: BillBeneficiary }) {
  const { t } = useTranslation()
  const canPay = useCanPay()
  const pay = () => navigateBeneToBillPayWithDetails(beneficiary)
  return (
    <BeneficiaryIdentityRow account={beneficiary}>
      {canPay(beneficiary) &&
        (isCardBiller(beneficiary.serviceTypeCode) ? (
          <Button small onPress={pay} style={styles.button}>
            {t('myBillPayments.pay')}
          </Button>
        ) : (
          <DetectedBillPayPanel beneficiary={beneficiary} onPay={pay} />
        ))}
    </BeneficiaryIdentityRow>
  )
}

// As wide as the button beside an amount due.
const styles = StyleSheet.create({ button: { minWidth: 96, alignSelf: 'flex-end' } })
