/*
 * Takes the customer through opening a Kavo savings account: debit card choice, Kavo ID, then a
 * one-time code. Nothing is ordered before the last step. The card answer travels as a route
 * parameter to the ID screen, which adds the ID and passes the finished order on, and the code
 * screen sends it once the code is validated. A success ends the journey, while a refusal or a
 * stopped code step replaces the code screen with the error screen.
 */
import { useState } from 'react'
import { InfoMessageRow, Loaded, LogoLoader, Page, RadioField, Section, Sheet, TextField } from '@/core/components'
import { BasketIcon, CardIcon, CashIcon } from '@/core/components/icons/drawings'
import { useTexts } from '@/core/i18n/useTexts'
import { ReviewList } from '@/core/journey/ReviewList'
import { finishJourney } from '@/core/navigation/navigationService'
import {
  ROUTE_CASA_ERROR_SCREEN,
  ROUTE_CASA_KAVO_SAVINGS_ACCOUNT_ID,
  ROUTE_CASA_KAVO_SAVINGS_ACCOUNT_SUCCESS,
  ROUTE_CASA_KAVO_SAVINGS_OTP,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { Endpoints } from '@/core/network/endpoints'
import { useAppSelector } from '@/core/state/useAppSelector'
import { useOrder } from '@/core/state/useOrder'
import { useRead } from '@/core/state/useRead'
import { maskMobile } from '@/core/utils/masks'
import { isValidEmail } from '@/core/utils/validators'
import { CodeStep } from '@/features/applicant/code/CodeStep'
import { IconTextList } from '../shared/cards'
import { useConsents } from '../shared/consents'
import { errorDataOf, refusalDataOf } from '../shared/errorCodes'
import { useSegment } from '../shared/segment'
import { customerDetails } from '../shared/state'
import { RenderKavoTAndC } from '../shared/termsLinks'
import { DebitCardChoice } from './DebitCardChoice'
import { kavoCreateKavoAccount, kavoOtp } from './state'
import './texts'

const kavoDebitCardImage = 'cards/front/UDKAVO.png'
/**
 * Segments that see the GOLD limits. Every other segment gets the CONV ones.
 */
const goldTier = ['CONV_GOLD', 'CONV_PRIVATE', 'ISL_GOLD', 'ISLAMIC_GOLD']
/**
 * Segments without an entry, such as ISL_GOLD, get no name in the limits title, even if they have
 * the GOLD limits.
 */
const segmentLabels: Record<string, string> = { CONV_GOLD: 'Gold', CONV_PRIVATE: 'Private', CONV_PVT: 'Private' }

export function KavoSavingsDebitCard({ navigation }: ScreenProps) {
  const text = useTexts('codes.casa.products.kavoSavingsAccount.debitCardScreen')
  const { segment } = useSegment()
  // Undefined means unanswered, which keeps the button disabled. A "no" is false and enables it.
  const [isWanted, setIsWanted] = useState<boolean>()
  // One state for both sheets, so they can't be open at the same time.
  const [sheet, setSheet] = useState<'limits' | 'secondThoughts'>()
  const { isGiven, boxes } = useConsents({ terms: RenderKavoTAndC })
  // For CONV_PRIVATE, `uptoTransactions` becomes `GOLD.uptoTransactions`, as that segment is in
  // `goldTier`.
  const limit = (key: string) => text(`${goldTier.includes(segment) ? 'GOLD' : 'CONV'}.${key}`)
  const close = () => setSheet(undefined)
  // The answer is an argument because each sheet's button already knows it. Closing first keeps
  // the sheet from still being open when the customer comes back.
  const goOn = (debitCardOpted: boolean) => {
    close()
    navigation.navigate(ROUTE_CASA_KAVO_SAVINGS_ACCOUNT_ID, { debitCardOpted })
  }
  // Changes the answer to yes but stays on the page, so the customer sees the card preview and
  // meets the limits sheet on the next press of the button.
  const takeCard = () => {
    setIsWanted(true)
    close()
  }
  return (
    <Page
      title={text('heading')}
      heading={text('title')}
      footer={boxes}
      action={{
        label: text('nextButton'),
        // Neither answer navigates directly: a yes first shows the daily limits, a no first asks
        // again. The sheets then call `goOn`.
        onPress: () => setSheet(isWanted ? 'limits' : 'secondThoughts'),
        disabled: !isGiven || isWanted === undefined,
      }}
    >
      <DebitCardChoice text={text} value={isWanted} onChange={setIsWanted} picture={kavoDebitCardImage} />
      <Sheet
        visible={sheet === 'limits'}
        onDismiss={close}
        title={text('greatChoice')}
        text={text('kavoDebitCardLimitsTitle', { segment: segmentLabels[segment] ?? '' }).replace('  ', ' ')}
        action={{ label: text('nextButton'), onPress: () => goOn(true) }}
      >
        <Section title={text('debitCardDailyLimits')}>
          <ReviewList
            rows={[
              { label: text('purchase'), value: limit('availableBalanceUpperLimit'), note: limit('uptoTransactions') },
              {
                label: text('cashWithdrawal'),
                value: limit('availableBalanceAccountUpperLimit'),
                note: limit('uptoTransactions20'),
              },
            ]}
          />
        </Section>
        <InfoMessageRow
          infoMessage={`${text('limitsMayApplyOnNonVelmora')} ${text('canChooseToSetLowerDailyLimits')}`}
        />
      </Sheet>
      <Sheet
        visible={sheet === 'secondThoughts'}
        onDismiss={close}
        icon={<CardIcon />}
        title={text('reConfirmationButtonSecondary')}
        text={text('debitCardNeededInformationBodyText')}
        action={{ label: text('debitCardNeededConfirmation'), onPress: takeCard }}
        secondary={{ label: text('debitCardConfirmationModalOption2'), onPress: () => goOn(false) }}
      >
        <IconTextList
          rows={[
            { icon: <CashIcon />, text: text('accessCashConvenientlyInternational') },
            { icon: <BasketIcon />, text: text('purchaseAccountTitle') },
          ]}
        />
      </Sheet>
    </Page>
  )
}

export function KavoSavingsId({ navigation, route }: ScreenProps<typeof ROUTE_CASA_KAVO_SAVINGS_ACCOUNT_ID>) {
  const text = useTexts('codes.casa.products.kavoSavingsAccount.kavoSavingsIdScreen')
  // Until there is a response, `email` is empty and `mobile` undefined.
  const details = useRead(customerDetails)
  // False is an existing Kavo ID, true a new one, and undefined no choice yet.
  const [isNew, setIsNew] = useState<boolean>()
  const [typed, setTyped] = useState('')
  const { email = '', mobile } = details.response ?? {}
  // A new ID is the customer's email address, which has to be asked for when the bank doesn't tell it.
  const isTyped = isNew === false || (isNew && !email)
  // An existing ID is always typed. A new one is the known email address, or the typed text if
  // there is none. Typed text is trimmed, so a trailing space fails neither the check nor the
  // order.
  const kavoId = isTyped ? typed.trim() : email
  // Shows the address under the second option, so the customer sees which ID a new one would be.
  const KavoIdList = [
    { value: false, label: text('modalOptionOneText') },
    { value: true, label: text('newKavoId'), text: email },
  ]
  // Completes the order before the code step, so that the next screen can send it unchanged.
  // `mobile` goes beside it because it is only for display there.
  const goOn = () =>
    navigation.navigate(ROUTE_CASA_KAVO_SAVINGS_OTP, {
      order: { debitCardOpted: route.params.debitCardOpted, kavoId, isNewKavoId: Boolean(isNew) },
      mobile,
    })
  // The button needs a choice as well as a valid address: with a known email, `kavoId` is already
  // filled before anything is chosen.
  return (
    <Page
      title={text('heading')}
      heading={text('title')}
      intro={text('subTitle')}
      action={{ label: text('nextButton'), onPress: goOn, disabled: isNew === undefined || !isValidEmail(kavoId) }}
    >
      <Loaded state={details}>{() => <RadioField options={KavoIdList} value={isNew} onChange={setIsNew} />}</Loaded>
      {isTyped && (
        <TextField
          label={text(isNew ? 'email' : 'kavoId')}
          tip={isNew ? undefined : text('tip')}
          keyboardType="email-address"
          autoCapitalize="none"
          value={typed}
          onChangeText={setTyped}
        />
      )}
    </Page>
  )
}

/**
 * Validating the code and opening the account are two requests. The second starts from
 * `onValidated`, with a loader while it runs.
 */
export function KavoSavingsOtp({ navigation, route }: ScreenProps<typeof ROUTE_CASA_KAVO_SAVINGS_OTP>) {
  const text = useTexts('codes.casa.products.kavoSavingsAccount.kavoSavingsIdScreen')
  const { order, mobile } = route.params
  // Must be the state that belongs to `kavoOtp`, since CodeStep receives both.
  const state = useAppSelector((root) => root.casa.kavoSavings.kavoOtp)
  // For a code step that can't go on. The order hasn't been sent then, so this uses `errorDataOf`
  // and not the refusal data of a failed order.
  const stop = (code: string) => navigation.replace(ROUTE_CASA_ERROR_SCREEN, { errorData: errorDataOf(code) })
  const { send, waiting } = useOrder(kavoCreateKavoAccount, {
    onSuccess: (accountDetails) => finishJourney(ROUTE_CASA_KAVO_SAVINGS_ACCOUNT_SUCCESS, { accountDetails }),
    // The code is used up, so its step is not one to come back to.
    onError: ({ errorCode }) =>
      navigation.replace(ROUTE_CASA_ERROR_SCREEN, { errorData: refusalDataOf(errorCode ?? '') }),
  })
  return (
    <Page title={text('heading')}>
      {waiting && <LogoLoader />}
      <CodeStep
        otp={kavoOtp}
        state={state}
        isRegistered
        mobileNumber={maskMobile(mobile)}
        generate={{ url: Endpoints.KAVO_SAVER_OTP_GENERATE }}
        regenerate={{ url: Endpoints.KAVO_SAVER_OTP_RE_GENERATE }}
        validate={(otp) => ({ url: Endpoints.KAVO_SAVER_OTP_VALIDATION, otp })}
        onValidated={() => send(order)}
        onStopped={stop}
        onLeave={() => navigation.goBack()}
      />
    </Page>
  )
}
