import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { useDispatch } from 'react-redux'
import { errorFloatingMessage, Page, Sheet, TextField, useForm } from '@/core/components'
import { IdCardIcon } from '@/core/components/icons/drawings'
import { sourceId } from '@/core/journey/sources'
import { placeOf, useAnswers, useKept } from '@/core/navigation/answers'
import { NAVIGATOR_DOC_VAULT, ROUTE_MT_TRANSACTION_AMOUNT } from '@/core/navigation/routeNames'
import { type ScreenProps, useNavigation } from '@/core/navigation/screenProps'
import { useSession } from '@/core/session/useSession'
import { useLazyRead } from '@/core/state/useOrder'
import { useFreshRead } from '@/core/state/useFreshRead'
import { type Beneficiary, QRCountry, TransferType } from '@/features/beneficiaries/shared/vocabulary'
import { OwnAccountsView } from '../components/OwnAccountsView'
import { SourceAndBeneficiaryView } from '../components/SourceAndBeneficiaryView'
import { useStepHeader } from '../components/StepHeader'
import { TransferSources } from '../components/TransferSources'
import { InfoNote, plainText } from '../components/notes'
import { currenciesRequest, selectAccountInfo, selectSourceRequest } from '../state'
import { getCurrencyInfo, isExternal, isInAnyCurrency } from '../transferStepHelpers'
import type { AccountChoice, PaymentSourceSelection } from '../types'
import { useTransferSelections, useTransferStepReset } from '../useTransferSelections'

export default function MtAccountScreen(screen: ScreenProps) {
  const { type, qrCountryCode, accInfo } = useTransferSelections()
  // A new beneficiary that was added from here may start another transfer on this screen.
  return <AccountStep key={`${type} ${qrCountryCode} ${accInfo.bene?.id}`} {...screen} />
}

function AccountStep({ navigation }: ScreenProps) {
  const { t } = useTranslation()
  const dispatch = useDispatch()
  const header = useStepHeader(1)
  const { type, qrCountryCode: countryCode, accInfo, backToTransfers } = useTransferSelections()
  const { clearAmt } = useTransferStepReset()
  const { passport } = useSession().sessionInfo
  const listing = useFreshRead(selectSourceRequest, { type, countryCode }, { skip: !type })
  const currencies = useLazyRead(currenciesRequest)
  const answers = useAnswers()
  const { bene } = accInfo
  const [beneficiaryId, setBeneficiaryId] = useKept(`the list after ${bene?.id}`, 'beneficiary', bene?.id)
  const form = useForm({ finalBene: '' }, { finalBene: plainText(t) }, { keeps: beneficiaryId })
  const [lacksPassport, setLacksPassport] = useState(false)

  const suggesting = (sources: PaymentSourceSelection): PaymentSourceSelection => {
    const suggestedAccount = sources.source.accounts?.find((one) => sourceId(one) === accInfo.from)
    return suggestedAccount ? { ...sources, source: { ...sources.source, suggestedAccount } } : sources
  }

  const choose = (id: string, before: Beneficiary | undefined) => {
    // The final beneficiary depends on the selected one, so it is stored for each of them.
    if (before) form.set('finalBene', (answers.get(placeOf(id, 'finalBene')) as string | undefined) ?? '')
    setBeneficiaryId(id)
  }

  const proceed = async (choice: AccountChoice) => {
    if (countryCode === QRCountry.PK && !passport) return setLacksPassport(true)
    const offered = isInAnyCurrency(type) ? await currencies.send() : undefined
    if (offered?.ok === false) return
    const currencyInfo = getCurrencyInfo(choice, type, offered?.response ?? [], accInfo)
    if (offered && !currencyInfo.list.length) return errorFloatingMessage(dispatch, t('lable.somethingWentWrong'), true)
    clearAmt()
    dispatch(selectAccountInfo({ ...choice, ...currencyInfo, finalBene: form.values.finalBene.trim() }))
    navigation.navigate(ROUTE_MT_TRANSACTION_AMOUNT)
  }

  return (
    <Page {...header}>
      <TransferSources state={listing}>
        {(sources) =>
          type === TransferType.WITHIN_CIF ? (
            <OwnAccountsView sources={suggesting(sources)} onContinue={proceed} />
          ) : (
            <SourceAndBeneficiaryView
              type={type}
              country={accInfo.country}
              sources={suggesting(sources)}
              onContinue={proceed}
              action={{ loading: currencies.waiting, disabled: !form.isValid }}
              beneficiaryId={beneficiaryId}
              onChoose={choose}
            >
              {isExternal(type) && (
                <>
                  <InfoNote section="moneyTransfer.account.exhangeInfo" />
                  <TextField
                    label={t('moneyTransfer.account.benename.label')}
                    tip={t('moneyTransfer.account.benename.tip')}
                    maxLength={50}
                    returnKeyType="done"
                    {...form.text('finalBene')}
                  />
                </>
              )}
            </SourceAndBeneficiaryView>
          )
        }
      </TransferSources>
      <PassportMissingSheet visible={lacksPassport} onClose={() => setLacksPassport(false)} onLeave={backToTransfers} />
    </Page>
  )
}

type SheetProps = { visible: boolean; onClose: () => void; onLeave: () => void }

function PassportMissingSheet({ visible, onClose, onLeave }: SheetProps) {
  const { t } = useTranslation()
  const navigation = useNavigation()
  const closing = (then: () => void) => () => {
    onClose()
    then()
  }
  return (
    <Sheet
      visible={visible}
      onDismiss={closing(onLeave)}
      icon={<IdCardIcon />}
      title={t('moneyTransfers.qrPassportMissing.title')}
      text={t('moneyTransfers.qrPassportMissing.message')}
      secondary={{ label: t('moneyTransfers.qrPassportMissing.secondaryCta'), onPress: closing(onLeave) }}
      action={{
        label: t('moneyTransfers.qrPassportMissing.primaryCta'),
        onPress: closing(() => navigation.navigate(NAVIGATOR_DOC_VAULT)),
      }}
    />
  )
}
