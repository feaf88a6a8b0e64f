import { StyleSheet, View } from 'react-native'
import {
  ErrorState,
  InfoMessageRow,
  ListRow,
  Page,
  RadioField,
  SkeletonRows,
  Text,
  TextField,
  useForm,
} from '@/core/components'
import { digitsOf } from '@/core/components/forms/textFormats'
import { IdCardIcon, PlusIcon, WalletIcon } from '@/core/components/icons/drawings'
import { ReviewList } from '@/core/journey/ReviewList'
import { CUSTOMER, useKept } from '@/core/navigation/answers'
import { ROUTE_IPO_SUBSCRIPTION_TRANCHE_SELECTION } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useRead } from '@/core/state/useRead'
import { useTheme } from '@/core/theme/theme'
import { BROKER_CODE, CURRENT_IPO, NIN } from '../ipoConstants'
import { queryBroker } from '../state'
import type { Broker } from '../types'
import { useIpoStep } from '../useIpoStep'

/** Financed shares must be held at the bank's own securities arm. */
const mayHoldFinanced = ({ brokerCode = BROKER_CODE.VLMQ }: Broker) => brokerCode === BROKER_CODE.VLMQ

function OrSeparator({ word }: { word: string }) {
  const line = <View style={[styles.line, { backgroundColor: useTheme().get('neutral.200') }]} />
  return (
    <View style={styles.separator}>
      {line}
      <Text grey>{word}</Text>
      {line}
    </View>
  )
}

export default function IpoNinScreen({ navigation }: ScreenProps) {
  const { t, w, page, selection, eligibility, choose, openSecuritiesAccount } = useIpoStep('nin')
  const form = useForm(
    { nin: selection.nin ?? '' },
    { nin: (typed) => typed.length < NIN.LENGTH && w('ninEntry.length', { length: NIN.LENGTH }) },
    { keeps: CUSTOMER },
  )
  const { nin } = form.values
  const query = useRead(queryBroker, { issuer: CURRENT_IPO, data: { nin } }, { skip: !form.isValid })
  // With another investor number no broker has this account, so the first one is selected.
  const [brokerAccount, setBrokerAccount] = useKept(CUSTOMER, 'broker', selection.broker?.brokerAccountNumber)

  const { firstName, lastName, brokersDetail = [] } = query.response ?? {}
  const investorName = [firstName, lastName].filter(Boolean).join(' ')
  const brokers = selection.isLeverage ? brokersDetail.filter(mayHoldFinanced) : brokersDetail
  const broker = brokers.find(({ brokerAccountNumber }) => brokerAccountNumber === brokerAccount) ?? brokers[0]
  const lacksBroker = Boolean(selection.isLeverage && investorName && !broker)
  const isUnknown = Boolean(query.response) && !investorName
  const known = eligibility.nin

  const next = () => {
    if (!investorName) return query.retry()
    choose({ nin, investorName, broker })
    navigation.navigate(ROUTE_IPO_SUBSCRIPTION_TRANCHE_SELECTION)
  }

  const drawInvestor = () => {
    if (query.loading) return <SkeletonRows />
    if (query.error) return <ErrorState onRetry={query.retry} />
    if (investorName)
      return (
        <>
          <ReviewList rows={[{ label: w('ninEntry.investor'), value: investorName }]} />
          {lacksBroker && (
            <>
              <InfoMessageRow infoMessage={w('noNinOrVs.infoMsg')} />
              <ListRow
                icon={<WalletIcon />}
                title={w('noNinOrVs.secondaryLable')}
                onPress={() => choose({ isLeverage: false })}
              />
              {openSecuritiesAccount && (
                <ListRow icon={<PlusIcon />} title={w('noNinOrVs.title')} onPress={openSecuritiesAccount} />
              )}
            </>
          )}
          {broker && (
            <RadioField
              label={w('ninEntry.broker')}
              tip={selection.isLeverage ? w('ninEntry.leverageBroker') : undefined}
              options={brokers.map(({ brokerAccountNumber, displayName }) => ({
                value: brokerAccountNumber,
                // Keeps the dash on the same line as the name on narrow phones.
                label: displayName.replace(' - ', '\u00a0- '),
              }))}
              value={broker.brokerAccountNumber}
              onChange={setBrokerAccount}
            />
          )}
        </>
      )
    if (!known && !openSecuritiesAccount) return null
    return (
      <>
        <OrSeparator word={w('ninEntry.or')} />
        {known ? (
          <ListRow
            icon={<IdCardIcon />}
            title={w('ninEntry.useKnown')}
            text={known}
            onPress={() => form.set('nin', known)}
          />
        ) : (
          <ListRow
            icon={<PlusIcon />}
            title={w('ninEntry.getOne')}
            text={w('ninEntry.getOneText')}
            onPress={openSecuritiesAccount}
          />
        )}
      </>
    )
  }

  return (
    <Page
      {...page}
      heading={w('ninEntry.title')}
      intro={w('ninEntry.subtitle')}
      action={{
        label: t('common.continue'),
        onPress: form.submit(next),
        loading: query.loading,
        disabled: isUnknown || lacksBroker,
      }}
    >
      <TextField
        label={w('ninEntry.label')}
        keyboardType="number-pad"
        maxLength={NIN.LENGTH}
        {...form.text('nin')}
        {...(isUnknown && { error: w('ninEntry.unknown') })}
        onChangeText={(typed) => form.set('nin', digitsOf(typed))}
      />
      {drawInvestor()}
    </Page>
  )
}

const styles = StyleSheet.create({
  separator: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  line: { width: '40%', height: 1 },
})
