import type { ReactNode } from 'react'
import { useTranslation } from 'react-i18next'
import { Image, StyleSheet } from 'react-native'
import { AccountRow, Icon, ICON_SIZE, ListPage } from '@/core/components'
import { ChevronForwardIcon } from '@/core/components/icons/drawings'
import type { TextKey } from '@/core/i18n/textKeys'
import { type ROUTE_COMPLAINT_ACCOUNT_CARD, ROUTE_COMPLANT_DETAILS } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { getFlags } from '@/core/utils/flags'
import { maskNumber } from '@/core/utils/masks'
import { pictureUrl } from '@/core/utils/pictureUrl'
import { getCreditCardProductName, getProductName } from '@/core/utils/products'
import { useAccLoanDep, useCards } from '@/features/products/holdings/useProductSummary'
import { backToHelp } from '../../help/backToHelp'
import { subjectOf } from '../state'

type Choice = { context: string; name?: string; identifier: string; label?: string; left?: ReactNode }
type Summary = { loading: boolean; error: unknown; fetchProductInfo: () => void }
type ListProps = { onSelect: (choice: Choice) => void }

function Choices({
  texts,
  empty,
  summary,
  choices,
  onSelect,
}: ListProps & {
  texts: `global.contactForm.${'AccountSelect' | 'CreditCardSelect'}`
  empty: TextKey
  summary: Summary
  choices: Choice[]
}) {
  const { t } = useTranslation()
  const { loading, error, fetchProductInfo } = summary
  return (
    <ListPage
      title={t(`${texts}.heading`)}
      intro={t(`${texts}.subHeading`)}
      onExit={backToHelp}
      state={{ loading, error, retry: fetchProductInfo }}
      items={choices}
      empty={t(empty)}
      row={(choice) => (
        <AccountRow
          name={choice.name}
          identifier={choice.identifier}
          grayLabel={choice.label}
          left={choice.left}
          right={
            <Icon size={ICON_SIZE.S} themeVariant="neutral.BlueishGray">
              <ChevronForwardIcon />
            </Icon>
          }
          onSelect={() => onSelect(choice)}
        />
      )}
    />
  )
}

function ComplaintAccountList({ onSelect }: ListProps) {
  const { t } = useTranslation()
  const summary = useAccLoanDep('ifMissing')
  const choices = summary.accountProducts.map(({ accountNo, nickname, assetCode, accountDescription, currency }) => {
    const Flag = getFlags(currency)?.flag.default
    const name = nickname || getProductName(t, assetCode) || accountDescription
    return { context: accountNo, name, identifier: accountNo, left: Flag && <Flag width={35} height={35} /> }
  })
  return (
    <Choices
      texts="global.contactForm.AccountSelect"
      empty="global.contactForm.empty.emptyAccounts"
      {...{ summary, choices, onSelect }}
    />
  )
}

function ComplaintCardList({ onSelect }: ListProps) {
  const { t } = useTranslation()
  const summary = useCards('ifMissing')
  const choices = summary.cardProducts.map((card) => ({
    context: card.encryptedCardNumber,
    name: getCreditCardProductName(t, card.plasticTypeDescription),
    identifier: maskNumber(card.cardNo),
    label: t(card.cardType === 'P' ? 'global.primary' : 'global.supplementary'),
    left: (
      <Image
        aria-hidden
        source={{ uri: pictureUrl(`cards/front/${card.shortCode || 'UCMSS'}.png`) }}
        resizeMode="contain"
        style={styles.card}
      />
    ),
  }))
  return (
    <Choices
      texts="global.contactForm.CreditCardSelect"
      empty="global.contactForm.empty.emptyCards"
      {...{ summary, choices, onSelect }}
    />
  )
}

export default function ComplaintAccountCardScreen({
  navigation,
  route,
}: ScreenProps<typeof ROUTE_COMPLAINT_ACCOUNT_CARD>) {
  const { requestData } = route.params
  const describe = ({ context, name, identifier }: Choice) =>
    navigation.navigate(ROUTE_COMPLANT_DETAILS, {
      requestData: { ...requestData, compliantContext: context },
      about: { name, identifier },
    })
  return subjectOf(requestData) === 'card' ? (
    <ComplaintCardList onSelect={describe} />
  ) : (
    <ComplaintAccountList onSelect={describe} />
  )
}

const styles = StyleSheet.create({ card: { width: 40, height: 40 } })
