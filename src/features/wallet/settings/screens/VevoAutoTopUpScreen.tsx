import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { useDispatch } from 'react-redux'
import { LabelledSwitch, Loaded, Page, PageFooter, successFloatingMessage, useForm } from '@/core/components'
import { AmountField } from '@/core/journey/AmountField'
import { SourcePicker } from '@/core/journey/SourcePicker'
import { validAmount } from '@/core/journey/amountRules'
import { unlessActive } from '@/core/journey/sources'
import { useSource } from '@/core/journey/useSource'
import { finishJourney } from '@/core/navigation/navigationService'
import { ROUTE_VEVO_SETTINGS } from '@/core/navigation/routeNames'
import { useRead } from '@/core/state/useRead'
import { customToFixed } from '@/core/utils/amounts'
import { useOrderWithCode } from '@/features/access/otp/useOrderWithCode'
import { CURRENCY } from '../../sdk/vevoEnums'
import {
  type AutoTopUpSettings,
  getAutoTopUpSettings,
  getVevoTopUpSourceAccounts,
  submitAutoTopUp,
} from '../../shared/channel'
import { usePaymentLimits } from '../../shared/hooks'

const switchedOff = { autoTopUpEnabled: 'N', debitAccountNo: null, topUpAmount: null, triggerAmount: null } as const

export default function VevoAutoTopUpScreen() {
  const { t } = useTranslation()
  return (
    <Page title={t('vevo.autoTopUp.headerTitle')} intro={t('vevo.autoTopUp.intro')}>
      <Loaded state={useRead(getAutoTopUpSettings)}>{(saved) => <AutoTopUpForm saved={saved} />}</Loaded>
    </Page>
  )
}

function AutoTopUpForm({ saved }: { saved: AutoTopUpSettings }) {
  const { t } = useTranslation()
  const dispatch = useDispatch()
  const [isOn, setIsOn] = useState(saved.autoTopUpEnabled === 'Y')
  // False also if the state is unknown, because the customer must then be able to switch it off.
  const isSavedAsOff = saved.autoTopUpEnabled === 'N'
  const limits = usePaymentLimits().response
  const range = { currency: CURRENCY, min: limits?.minAmount, max: limits?.maxAmount }
  const form = useForm(
    { triggerAmount: customToFixed(saved.triggerAmount), topUpAmount: customToFixed(saved.topUpAmount) },
    { triggerAmount: validAmount(range), topUpAmount: validAmount(range) },
    { keeps: false },
  )
  const listing = useRead(getVevoTopUpSourceAccounts)
  const sources = listing.response?.accounts
  const suggested = saved.debitAccountNo ? { accountNumber: saved.debitAccountNo } : listing.response?.suggestedAccount
  const [account, setAccount] = useSource(sources, { suggested, whyNot: unlessActive })

  const { sendWithCode } = useOrderWithCode(submitAutoTopUp, {
    onSuccess: (_answer, { autoTopUpEnabled }) => {
      finishJourney(ROUTE_VEVO_SETTINGS)
      successFloatingMessage(
        dispatch,
        t(autoTopUpEnabled === 'Y' ? 'vevo.autoTopUp.savedOn' : 'vevo.autoTopUp.savedOff'),
        true,
      )
    },
    lost: { navTo: ROUTE_VEVO_SETTINGS, subHeading: t('vevo.settings.lost'), btnText: t('vevo.settings.headerTitle') },
  })
  const step = { header: { headerText: t('vevo.autoTopUp.headerTitle') } }
  const switchOn = form.submit(({ topUpAmount, triggerAmount }) =>
    sendWithCode(
      {
        autoTopUpEnabled: 'Y',
        debitAccountNo: account?.accountNumber,
        topUpAmount: customToFixed(topUpAmount),
        triggerAmount: customToFixed(triggerAmount),
      },
      step,
    ),
  )

  return (
    <>
      <LabelledSwitch
        label={`${t('vevo.autoTopUp.switchLabel')} ${t(isOn ? 'vevo.on' : 'vevo.off')}`}
        isSwitchOn={isOn}
        handleSwitch={setIsOn}
      />
      {isOn && (
        <>
          <AmountField label={t('vevo.autoTopUp.triggerAmount')} {...range} {...form.text('triggerAmount')} />
          <AmountField label={t('vevo.autoTopUp.topUpAmount')} {...range} {...form.text('topUpAmount')} />
          <SourcePicker state={listing} sources={sources} value={account} onChange={setAccount} whyNot={unlessActive} />
        </>
      )}
      <PageFooter
        action={{
          label: t('global.save'),
          disabled: isOn ? !account : isSavedAsOff,
          onPress: isOn ? switchOn : () => sendWithCode(switchedOff, step),
        }}
      />
    </>
  )
}
