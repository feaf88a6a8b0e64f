import { useDispatch } from 'react-redux'
import { ClickEventCodes } from '@/core/analytics/clickEvents'
import { reportClick } from '@/core/analytics/reportClick'
import { ListRow, Page, Section, SkeletonRows } from '@/core/components'
import {
  BasketIcon,
  BoltIcon,
  ChartIcon,
  GiftIcon,
  GlobeIcon,
  PiggyBankIcon,
  StarIcon,
  TargetIcon,
  VaultIcon,
  WalletIcon,
} from '@/core/components/icons/drawings'
import type { TextsOf } from '@/core/i18n/textKeys'
import { currentLanguage } from '@/core/i18n/texts'
import { useTexts } from '@/core/i18n/useTexts'
import {
  ROUTE_CASA_BASIC_SAVINGS_ACCOUNT,
  ROUTE_CASA_DRIFT_CURRENT_ACCOUNT,
  ROUTE_CASA_KAVO_SAVINGS_ACCOUNT_LANDING,
  ROUTE_CASA_OPEN_WISP_SAVER_ACCOUNT,
  ROUTE_CASA_PRODUCTS_BRIO_SAVER_ACCOUNT,
  ROUTE_CASA_PRODUCTS_FOREIGN_CURRENCY_ACCOUNT_LANDING,
  ROUTE_CASA_SOLEN_BOUNS_ACCOUNT,
  ROUTE_CASA_TAMSA_SAVER_ACCOUNT,
  ROUTE_CASA_TAMSA_SAVER_PLUS_ACCOUNT,
  ROUTE_CASA_VANTA_MULTIPLIER_ACCOUNT,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useAccLoanDep } from '@/features/products/holdings/useProductSummary'
import { isIslamicSegment } from '../../shared/casaConstants'
import { removeValuesByIds } from '../../shared/records'
import { useSegment } from '../../shared/segment'
import { callKfsWithAccountCode } from '../../shared/state'
import { RenderKavoTAndC } from '../../shared/termsLinks'
import {
  isCustomerHavingAllFca,
  isCustomerHavingBrioSaver,
  isCustomerIsOzaHavingBrioSaver,
  isIslamicCustomerHavingAllFca,
} from '../holdings'
import { productCodeOf } from '../productCodes'

function AccountsTypesList(text: TextsOf<'codes.casa.products'>, segment: string) {
  const isIslamic = isIslamicSegment(segment)
  const islamic = isIslamic ? 'Islamic' : ''
  const events = ClickEventCodes
  const products = [
    [
      10,
      'kavoSavings',
      'kavoSavingsDesc',
      ROUTE_CASA_KAVO_SAVINGS_ACCOUNT_LANDING,
      BasketIcon,
      events.KAVO_SAVINGS_ACCOUNT,
      'KAVO_SAVING',
    ],
    [
      4,
      'vantaMultiplier',
      'vantaMultiplierDesc',
      ROUTE_CASA_VANTA_MULTIPLIER_ACCOUNT,
      ChartIcon,
      events.VANTA_MULTIPLIER,
      'VANTA_MULTIPLIER',
    ],
    [
      9,
      isIslamic ? 'islamicBasicSavings' : 'basicSavings',
      'basicSavingsDesc',
      ROUTE_CASA_BASIC_SAVINGS_ACCOUNT,
      PiggyBankIcon,
      events.BASIC_SAVINGS_ACCOUNT,
      'BASIC_SAVING',
    ],
    [3, 'wispSaver', 'wispSaverDesc', ROUTE_CASA_OPEN_WISP_SAVER_ACCOUNT, TargetIcon, events.WISP_SAVER, 'WISP_SAVER'],
    [
      2,
      'brioSaver',
      'brioSaverDesc',
      ROUTE_CASA_PRODUCTS_BRIO_SAVER_ACCOUNT,
      BoltIcon,
      events.BRIO_SAVER,
      'BRIO_SAVER',
    ],
    [5, 'solenBouns', 'solenBounsDesc', ROUTE_CASA_SOLEN_BOUNS_ACCOUNT, GiftIcon, events.SOLEN_BOUNS, 'SOLEN_SAVING'],
    [
      7,
      'tamsaSaver',
      `tamsaSaverDesc${islamic}`,
      ROUTE_CASA_TAMSA_SAVER_ACCOUNT,
      VaultIcon,
      events.TAMSA_SAVER,
      'TAMSA_SAVER',
    ],
    [
      8,
      'tamsaSaverPlus',
      `tamsaSaverPlusDesc${islamic}`,
      ROUTE_CASA_TAMSA_SAVER_PLUS_ACCOUNT,
      StarIcon,
      isIslamic ? events.TAMSA_SAVER_PLUS_ISLAMIC : events.TAMSA_SAVER_PLUS,
      'TAMSA_SAVER_PLUS',
    ],
    [
      1,
      'foreignCurrency',
      'foreignCurrencyDesc',
      ROUTE_CASA_PRODUCTS_FOREIGN_CURRENCY_ACCOUNT_LANDING,
      GlobeIcon,
      events.FOREIGN_CURRENCY,
      'FOREIGN_CURRENCY',
    ],
    [
      6,
      'driftCurrent',
      'driftCurrentAccountDesc',
      ROUTE_CASA_DRIFT_CURRENT_ACCOUNT,
      WalletIcon,
      events.DRIFT_CURRENT,
      'DRIFT',
    ],
  ] as const
  return products.map(([id, name, desc, route, Drawing, analyticsId, group]) => ({
    id,
    name: text(name),
    desc: text(desc),
    route,
    Drawing,
    analyticsId,
    productCode: productCodeOf(group, segment),
  }))
}

/** Ids of products that exist only in dirhams. A customer can have one of each. */
const ONE_EACH = [4, 5, 6, 9, 10]

export default function CreateNewAccountScreen({ navigation }: ScreenProps) {
  const text = useTexts('codes.casa.products')
  const dispatch = useDispatch()
  const { segment } = useSegment()
  const { accountProducts: held, loading } = useAccLoanDep('ifMissing')
  // Removes the products that this customer can't open.
  const all = AccountsTypesList(text, segment)
  const products = removeValuesByIds({
    arr: all,
    values: [
      ...all.map(
        ({ id, productCode }) => ONE_EACH.includes(id) && held.some(({ assetCode }) => assetCode === productCode) && id,
      ),
      (isCustomerHavingAllFca(held) || isIslamicCustomerHavingAllFca(held)) && 1,
      (isCustomerHavingBrioSaver(held) || isCustomerIsOzaHavingBrioSaver(held)) && 2,
      !RenderKavoTAndC(segment) && 10,
    ],
  })
  const open = ({ route, analyticsId, productCode }: (typeof products)[number]) => {
    reportClick(analyticsId)
    dispatch(callKfsWithAccountCode({ productCode, language: currentLanguage() }))
    navigation.navigate(route)
  }
  return (
    <Page title={text('listHeader')} heading={text('listTitle')}>
      <Section gap="none">
        {loading && !held.length ? (
          <SkeletonRows />
        ) : (
          products.map((product) => (
            <ListRow
              key={product.id}
              icon={<product.Drawing />}
              title={product.name}
              text={product.desc}
              onPress={() => open(product)}
            />
          ))
        )}
      </Section>
    </Page>
  )
}
