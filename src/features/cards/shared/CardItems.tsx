import { useTranslation } from 'react-i18next'
import { ListPage, ListRow, ProductStatus } from '@/core/components'
import { SearchIcon } from '@/core/components/icons/drawings'
import type { LoadedProps } from '@/core/components/lists/Loaded'
import type { KeyIn } from '@/core/i18n/textKeys'
import { useSegmentTexts } from '@/core/i18n/useSegmentTexts'
import { maskNumber } from '@/core/utils/masks'
import { getCreditCardProductName } from '@/core/utils/products'
import { type AnyCard, isPrimary } from './card'
import { CardFront, CardIllustration } from './pictures'
import './texts'

type Props = { item: AnyCard; onPress?: () => void }

const statusTexts: Record<string, KeyIn<'productCreditCard.creditCards.status'> | undefined> = {
  [ProductStatus.TEMPORARY_LOCKED]: 'locked',
  [ProductStatus.BLOCKED]: 'blocked',
  [ProductStatus.PENDING_ACTIVATION]: 'pending',
  [ProductStatus.DIGITALLY_ACTIVE]: 'digital',
}

/** A card's picture, name, last digits and status. */
export function CardItem({ item, onPress }: Props) {
  const { t } = useTranslation()
  const text = useSegmentTexts('productCreditCard.creditCards.status')
  const status = statusTexts[item.cardStatus ?? '']
  const kind = t(isPrimary(item) ? 'global.primary' : 'global.supplementary')
  return (
    <ListRow
      left={<CardFront code={item.shortCode ?? item.assetCode} width={64} />}
      title={getCreditCardProductName(t, item.plasticTypeDescription)}
      text={[maskNumber(item.cardNo), kind, status && text(status)].filter(Boolean).join(' · ')}
      onPress={onPress}
    />
  )
}

type ChoiceProps<Item> = {
  title: string
  state: LoadedProps<unknown>['state']
  items: readonly Item[]
  onChoose: (card: Item) => void
  heading?: string
  emptyTitle?: string
}

/** The first step of a service that was opened without a card. */
export function CardChoice<Item extends AnyCard>({
  items,
  state,
  onChoose,
  heading,
  emptyTitle,
  ...page
}: ChoiceProps<Item>) {
  const text = useSegmentTexts('productCreditCard.creditCards.choice')
  return (
    <ListPage
      {...page}
      // The chosen card is passed on with its status, which is out of date while the list reloads after a change.
      state={state.loading ? { ...state, response: null } : state}
      heading={items.length ? (heading ?? text('heading')) : undefined}
      items={state.loading ? undefined : items}
      empty={{ title: emptyTitle ?? text('none'), picture: <CardIllustration width={140} sign={<SearchIcon />} /> }}
      row={(card) => <CardItem item={card} onPress={() => onChoose(card)} />}
    />
  )
}
