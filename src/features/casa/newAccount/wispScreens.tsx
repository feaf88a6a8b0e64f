import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useDispatch } from 'react-redux'
import { Icon, InfoMessageRow, Page, Section, Text, TextField, Touchable } from '@/core/components'
import {
  BriefcaseIcon,
  CarIcon,
  GraduationIcon,
  HeartIcon,
  HomeIcon,
  PlaneIcon,
  StarIcon,
  UmbrellaIcon,
} from '@/core/components/icons/drawings'
import { radius } from '@/core/components/scales'
import { spacing } from '@/core/components/spacing/Spacer'
import { useTexts } from '@/core/i18n/useTexts'
import { AmountField } from '@/core/journey/AmountField'
import { amountProblem } from '@/core/journey/amountRules'
import { Pills } from '@/core/journey/Pills'
import { ReviewList } from '@/core/journey/ReviewList'
import { ReviewPage } from '@/core/journey/ReviewPage'
import {
  ROUTE_CASA_OPEN_WISP_SAVER_CHOOSE_ACCOUNT,
  ROUTE_CASA_OPEN_WISP_SAVER_REVIEW,
  ROUTE_CASA_OPEN_WISP_SAVER_SET_DREAM_AMOUNT,
  ROUTE_CASA_OPEN_WISP_SUCCESS,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useAppSelector } from '@/core/state/useAppSelector'
import { makeStyles } from '@/core/theme/theme'
import { getCurrencyFormattedString } from '@/core/utils/amounts'
import { AccountSelectWithModal, useAccountChoice, useParty } from '../shared/AccountSelectWithModal'
import { useConsents } from '../shared/consents'
import { RenderDepositTAndC } from '../shared/termsLinks'
import { createWispSaverAccount, saveWispSaverData, setDreamAmountData } from './state'
import { useOpening } from './useOpening'
import './texts'

const DREAM_CATEGORIES = [
  ['HOUSE', 'house', HomeIcon],
  ['CAR', 'car', CarIcon],
  ['BUSINESS', 'business', BriefcaseIcon],
  ['RETIREMENT', 'retirement', UmbrellaIcon],
  ['MARRIAGE', 'married', HeartIcon],
  ['EDUCATION', 'education', GraduationIcon],
  ['OTHERS', 'others', StarIcon],
  ['TRAVEL', 'travel', PlaneIcon],
] as const

const CURRENCY = 'AED'
const goalLimits = { currency: CURRENCY, min: 1000, max: 1_000_000, decimals: 0 }
const MONTHS = [6, 12, 24, 36, 60]

export function DreamName({ navigation }: ScreenProps) {
  const text = useTexts('codes.casa.products.wispSaverAccount.screen2')
  const styles = useStyles()
  const dispatch = useDispatch()
  const [dream, setDream] = useState<{ dreamValue: string; dreamTitle: string }>()
  const [dreamName, setDreamName] = useState('')
  const isWrong = /[^A-Za-z0-9 ]/.test(dreamName)
  const goOn = () => {
    if (!dream) return
    dispatch(saveWispSaverData({ ...dream, dreamName }))
    navigation.navigate(ROUTE_CASA_OPEN_WISP_SAVER_SET_DREAM_AMOUNT)
  }
  return (
    <Page
      title={text('heading')}
      progress={1 / 4}
      heading={text('subHeading')}
      intro={text('selectDream')}
      action={{ label: text('buttonLabel'), onPress: goOn, disabled: !dream || !dreamName.trim() || isWrong }}
    >
      <View role="radiogroup" aria-label={text('selectDream')} style={styles.tiles}>
        {DREAM_CATEGORIES.map(([dreamValue, key, Drawing]) => {
          const isChosen = dreamValue === dream?.dreamValue
          const dreamTitle = text(`dreamList.${key}`)
          return (
            <Touchable
              key={dreamValue}
              role="radio"
              aria-checked={isChosen}
              onPress={() => setDream({ dreamValue, dreamTitle })}
              style={[styles.tile, isChosen && styles.chosen]}
            >
              <Icon themeVariant={isChosen ? undefined : 'neutral.BlueishGray'}>
                <Drawing />
              </Icon>
              <Text wrap variant={isChosen ? 'subtitle3' : undefined} grey={!isChosen}>
                {dreamTitle}
              </Text>
            </Touchable>
          )
        })}
      </View>
      <Section title={text('nameYourDream')}>
        <TextField
          label={text('textLabel')}
          value={dreamName}
          onChangeText={setDreamName}
          maxLength={20}
          error={isWrong && text('dreamNameErrorMessage')}
        />
      </Section>
    </Page>
  )
}

export function DreamSetAmount({ navigation }: ScreenProps) {
  const text = useTexts('codes.casa.products.wispSaverAccount.screen3')
  const dispatch = useDispatch()
  const [amount, setAmount] = useState('')
  const [months, setMonths] = useState(12)
  const isValid = !amountProblem(amount, goalLimits)
  const monthlySaving = Math.ceil(Number(amount) / months)
  const goOn = () => {
    dispatch(setDreamAmountData({ goalAmount: Number(amount), months, monthlySaving }))
    navigation.navigate(ROUTE_CASA_OPEN_WISP_SAVER_CHOOSE_ACCOUNT)
  }
  return (
    <Page
      title={text('heading')}
      progress={2 / 4}
      heading={text('title')}
      action={{ label: text('buttonLabel'), onPress: goOn, disabled: !isValid }}
    >
      <AmountField
        {...goalLimits}
        label={text('goalAmount')}
        value={amount}
        onChangeText={setAmount}
        suggestions={[5000, 20_000, 50_000]}
      />
      <Section title={text('months')}>
        <Pills
          label={text('months')}
          options={MONTHS}
          textOf={String}
          isChosen={(one) => one === months}
          onChoose={setMonths}
        />
      </Section>
      {isValid && (
        <ReviewList
          rows={[
            { label: text('monthlySaving'), value: getCurrencyFormattedString(monthlySaving, CURRENCY), strong: true },
          ]}
        />
      )}
    </Page>
  )
}

export function WispChooseAccount({ navigation }: ScreenProps) {
  const text = useTexts('codes.casa.products.wispSaverAccount.screen4')
  const { monthlySaving } = useAppSelector((state) => state.casa.casaOpenAccounts.saveWispSaverAmount)
  const { account, chooser } = useAccountChoice({ dealCurrency: CURRENCY })
  const { isGiven, boxes } = useConsents({ terms: RenderDepositTAndC, keyFacts: 'wisp-saver' })
  const goOn = () =>
    account &&
    navigation.navigate(ROUTE_CASA_OPEN_WISP_SAVER_REVIEW, {
      firstAccountNo: account.accountNo,
      firstAccountBranch: account.branch,
    })
  return (
    <Page
      title={text('heading')}
      progress={3 / 4}
      heading={text('amount', { amount: getCurrencyFormattedString(monthlySaving, CURRENCY) })}
      footer={boxes}
      action={{ label: text('buttonLabel'), onPress: goOn, disabled: !isGiven || !account }}
    >
      <AccountSelectWithModal {...chooser} headingText={text('chooseDepitAccount')} needs={monthlySaving} />
      {account && <InfoMessageRow infoMessage={text('accNumText', { accountNo: account.accountNo })} />}
    </Page>
  )
}

export function WispReview({ route }: ScreenProps<typeof ROUTE_CASA_OPEN_WISP_SAVER_REVIEW>) {
  const text = useTexts('codes.casa.products.wispSaverAccount.screen5')
  const { firstAccountNo, firstAccountBranch } = route.params
  const { saveWispSaverLanding: dream, saveWispSaverAmount: plan } = useAppSelector(
    (state) => state.casa.casaOpenAccounts,
  )
  const from = useParty(firstAccountNo)
  const { send, waiting } = useOpening(createWispSaverAccount, ROUTE_CASA_OPEN_WISP_SUCCESS)
  const order = {
    ...plan,
    dreamName: dream.dreamName,
    dreamCategory: dream.dreamValue,
    debitAccountNo: firstAccountNo,
    debitAccountBranch: firstAccountBranch,
  }
  return (
    <ReviewPage
      progress={1}
      summary={{
        caption: text('caption'),
        amount: plan.monthlySaving,
        currency: CURRENCY,
        from,
        to: { name: dream.dreamName, identifier: dream.dreamTitle },
        rows: [
          { label: text('goalAmount'), value: getCurrencyFormattedString(plan.goalAmount, CURRENCY) },
          { label: text('months'), value: plan.months },
          { label: text('firstTransfer'), value: text('today') },
        ],
      }}
      action={{ label: text('buttonLabel'), onPress: () => send(order), loading: waiting }}
    />
  )
}

const useStyles = makeStyles((theme) =>
  StyleSheet.create({
    tiles: { flexDirection: 'row', flexWrap: 'wrap', gap: spacing.sm },
    tile: {
      flexGrow: 1,
      flexBasis: '40%',
      flexDirection: 'row',
      alignItems: 'center',
      gap: spacing.sm,
      padding: spacing.md,
      borderWidth: 1,
      borderRadius: radius.md,
      borderColor: theme.get('neutral.300'),
    },
    chosen: { borderColor: theme.get('neutral.900'), backgroundColor: theme.get('neutral.100') },
  }),
)
