import { type ComponentType, type ReactNode, useState } from 'react'
import { type Action, InfoMessageRow, Page } from '@/core/components'
import type { DrawingProps } from '@/core/components/icons/drawing'
import { ChartIcon, SmartphoneIcon, WalletIcon } from '@/core/components/icons/drawings'
import type { KeyIn, SectionIn } from '@/core/i18n/textKeys'
import { useTexts } from '@/core/i18n/useTexts'
import { type FreeRoute, useNavigation } from '@/core/navigation/screenProps'
import { openOutside } from '@/core/platform/openOutside'
import type { Order } from '@/core/state/defineRequest'
import { IconTextList } from '../../shared/cards'
import { useConsents } from '../../shared/consents'
import { useSegment } from '../../shared/segment'
import type { OpenedAccount } from '../state'
import { type OpenedRoute, useOpening } from '../useOpening'
import { IslamicProfitPayoutModal, profitRatesUrl } from './IslamicProfitPayoutModal'

/** The text section of a product. */
export type ProductTexts = `codes.casa.products.${SectionIn<'codes.casa.products'>}`

/** Keys in that section, including numbered benefits. */
type Key =
  | KeyIn<ProductTexts>
  | `benefits.${string}.benefit${number}`
  | `benefits.${string}.benefit${number}Header`
  | `benefitList.foreignCurrencyBenefit${number}`

/** An icon with text keys. `desc` is the label of a link to the rates. */
export type Benefit = [icon: ComponentType<DrawingProps>, text: Key, more?: { desc?: Key; header?: Key }]

type Presentation = {
  /** The section for the following keys. */
  texts: ProductTexts
  title?: Key
  subtitle?: Key
  button?: Key
  benefits: Benefit[]
  /** The screen with the rates. Defaults to the published profit rates on the bank's site. */
  rates?: FreeRoute
}

type PageProps = Presentation & { action?: Omit<Action, 'label'>; footer?: ReactNode; children?: ReactNode }

function ProductPage({
  texts,
  title = 'title',
  subtitle = 'subtitle',
  button = 'buttonLabel',
  benefits,
  rates,
  action,
  footer,
  children,
}: PageProps) {
  const text = useTexts(texts)
  const navigation = useNavigation()
  const showRates = () => (rates ? navigation.navigate(rates) : openOutside(profitRatesUrl()))
  const rows = benefits.map(([Drawing, key, { desc, header } = {}]) => ({
    icon: <Drawing />,
    text: text(key),
    title: header && text(header),
    link: desc ? { text: text(desc), onPress: showRates } : undefined,
  }))
  return (
    <Page
      title={text('heading')}
      heading={text(title)}
      intro={text(subtitle)}
      footer={footer}
      action={action && { ...action, label: text(button) }}
    >
      <IconTextList rows={rows} />
      {children}
    </Page>
  )
}

type LandingProps = Presentation & {
  /** Without it the page has no button. */
  next?: FreeRoute
  /** Islamic customers first accept how profit is paid. */
  hasNotice?: boolean
}

/** The landing page of a product with further steps. */
export function ProductLanding({ next, hasNotice, ...product }: LandingProps) {
  const navigation = useNavigation()
  const { isIslamic } = useSegment()
  const [isSheetOpen, setIsSheetOpen] = useState(false)
  const goOn = () => {
    setIsSheetOpen(false)
    if (next) navigation.navigate(next)
  }
  return (
    <ProductPage {...product} action={next && { onPress: hasNotice && isIslamic ? () => setIsSheetOpen(true) : goOn }}>
      <IslamicProfitPayoutModal visible={isSheetOpen} onClick={goOn} onDismiss={() => setIsSheetOpen(false)} />
    </ProductPage>
  )
}

type OpeningProps = Presentation &
  Parameters<typeof useConsents>[0] & { order: Order<void, OpenedAccount>; success: OpenedRoute; currency?: string }

/** The landing page of a product without options. Its button opens the account. */
export function OpeningLanding({ order, success, currency, terms, keyFacts, ...product }: OpeningProps) {
  const text = useTexts(product.texts)
  const { isGiven, boxes } = useConsents({ terms, keyFacts })
  const { send, waiting } = useOpening(order, success, currency)
  return (
    <ProductPage {...product} footer={boxes} action={{ onPress: () => send(), disabled: !isGiven, loading: waiting }}>
      <InfoMessageRow infoMessage={text('cardContent')} />
    </ProductPage>
  )
}

/** For products that list their rates first. */
export const ratesFirst: Benefit[] = [
  [ChartIcon, 'benefit1', { desc: 'benefit1Desc' }],
  [SmartphoneIcon, 'benefit2'],
  [WalletIcon, 'benefit3'],
]
