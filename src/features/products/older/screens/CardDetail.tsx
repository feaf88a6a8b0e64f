/*
 * Reads one credit card by the encrypted number in the product record and shows its name, number,
 * balances and actions. The number drives two things: the read, whose response fills the view, and
 * an effect that dispatches a clearing of card transactions. From here the user goes on to the
 * card information or the card transactions.
 */
import { useEffect } from 'react'
import { useTranslation } from 'react-i18next'
import { useDispatch } from 'react-redux'
import { AppHeader, Icon, Layout, UIView } from '@/core/components'
import { ChartIcon, GripIcon, InfoIcon, LockIcon, ShieldIcon } from '@/core/components/icons/drawings'
import { useTexts } from '@/core/i18n/useTexts'
import { ROUTE_DASH_CREDIT_CARD_INFO, ROUTE_DASH_CREDIT_CARD_TRANSACTION } from '@/core/navigation/routeNames'
import type { Navigation } from '@/core/navigation/screenProps'
import { showFailure } from '@/core/state/showFailure'
import { useRead } from '@/core/state/useRead'
import { getCreditCardProductName } from '@/core/utils/products'
import type { CardDetails } from '../../shared/types'
import { cardDetails, clearCardTransactions } from '../../state'
import { useProductRecord } from '../useProductRecord'

type Props = { navigation: Navigation }

/**
 * Kept outside the component so that the fallback is the same object on every render.
 */
const nothing: CardDetails = {}

/**
 * The keys are also the text keys of the labels, so renaming one changes which text is looked up.
 */
const actionIcons = {
  info: <InfoIcon />,
  security: <ShieldIcon />,
  pin: <GripIcon />,
  lockCard: <LockIcon />,
  limits: <ChartIcon />,
}

export default function CardDetail({ navigation }: Props) {
  const { t } = useTranslation()
  const text = useTexts('products.cards')
  const dispatch = useDispatch()
  const { encryptedCardNumber = '' } = useProductRecord()
  // With no number in the record, the default empty string turns skip on. Both failure callbacks
  // use showFailure, so the component keeps no error state of its own.
  const { response, loading } = useRead(cardDetails, encryptedCardNumber, {
    skip: !encryptedCardNumber,
    onError: showFailure,
    onUnheard: showFailure,
  })
  const card = response ?? nothing
  // Depends on the number as well as on mounting, so switching cards while the screen stays open
  // dispatches the clearing again.
  useEffect(() => {
    dispatch(clearCardTransactions())
  }, [dispatch, encryptedCardNumber])

  // Before a response, desc is just "..."; with cardNo 1234 it is "...1234". The action passed to
  // onSelect is ignored, so each one opens the card information.
  return (
    <Layout.Scrollable noAppBody header={<AppHeader hideRight />}>
      <UIView.CardDetail
        info={{
          title: getCreditCardProductName(t, card.plasticTypeDescription),
          desc: `...${card.cardNo ?? ''}`,
          currentBalance: card.currentBalance,
          availableBalance: card.availableCreditLimit,
          currency: card.currency,
        }}
        labels={{ primaryLabel: text('spends'), secondaryLabel: text('remaining') }}
        actions={Object.entries(actionIcons).map(([key, icon]) => ({
          actionLabel: text(key, { defaultValue: '' }),
          icon: <Icon>{icon}</Icon>,
        }))}
        loading={loading}
        onSelect={() => navigation.navigate(ROUTE_DASH_CREDIT_CARD_INFO)}
        onNavigate={() => navigation.navigate(ROUTE_DASH_CREDIT_CARD_TRANSACTION)}
      />
    </Layout.Scrollable>
  )
}
