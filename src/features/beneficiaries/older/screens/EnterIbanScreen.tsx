import { useTranslation } from 'react-i18next'
import { InfoMessageRow, Page, useForm } from '@/core/components'
import { IbanField } from '@/core/journey/numberFields'
import {
  ROUTE_ADD_UPDATE_MONEY_TRANSFER_SCREEN,
  ROUTE_MONEY_TRANSFER_BENEFICIARY_DETAILS_SCREEN,
  ROUTE_MONEY_TRANSFER_IBAN_DETAILS_SCREEN,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useLazyRead } from '@/core/state/useOrder'
import { checkIBanAccount } from '../../bankSearch/state'
import { ibanRules } from '../../shared/beneficiaryFieldRules'
import { errorMap } from '../../shared/errorMap'
import { type Beneficiary, QRCountry } from '../../shared/vocabulary'

const ACCOUNT_AT_THIS_BANK = 'BN-4012'

/**
 * The IBAN decides what opens next: a beneficiary that is already saved, or the form for this bank or for another one.
 */
export default function EnterIbanScreen({ navigation }: ScreenProps) {
  const { t } = useTranslation()
  const form = useForm({ iban: '' }, { iban: ibanRules({ code: QRCountry.AE }, t) }, { keeps: false })

  const { send, waiting } = useLazyRead(checkIBanAccount, {
    onSuccess: (found) =>
      found.id
        ? navigation.navigate(ROUTE_MONEY_TRANSFER_BENEFICIARY_DETAILS_SCREEN, {
            beneficiaryDetails: found as Beneficiary,
            toastMessage: t('beneficiaryDetails.beneficiaryExists'),
          })
        : navigation.navigate(ROUTE_MONEY_TRANSFER_IBAN_DETAILS_SCREEN, { beneficiaryDetails: found }),
    onError: ({ errorCode }, { tell }) => {
      if (errorCode === ACCOUNT_AT_THIS_BANK)
        return navigation.navigate(ROUTE_ADD_UPDATE_MONEY_TRANSFER_SCREEN, {
          beneficiaryDetails: { serviceTypeCode: 'within-velmora', bankName: t('global.velmoraBank') },
        })
      const known = errorMap[errorCode ?? '']
      return known ? form.refuse('iban', t(known.text)) : tell()
    },
  })

  return (
    <Page
      title={t('moneyTransferBene.addBeneficiary')}
      action={{
        label: t('enterIBAN.fetchBankDetails'),
        loading: waiting,
        onPress: form.submit(({ iban }) => send({ accountNumber: iban, serviceTypeCode: 'local' })),
      }}
    >
      <InfoMessageRow infoMessage={t('enterIBAN.onlyAEDSupportMessage')} />
      <IbanField autoFocus country={QRCountry.AE} tip={t('enterIBAN.enter23digitIBANMessage')} {...form.text('iban')} />
    </Page>
  )
}
