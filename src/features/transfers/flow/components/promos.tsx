import { type ReactNode, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { useDispatch } from 'react-redux'
import { Icon, Link, ListRow, OutlinedCard, Text } from '@/core/components'
import { CloseIcon, GiftIcon } from '@/core/components/icons/drawings'
import { GotItInfoSheet } from '@/core/components/sheets/GotItInfoSheet'
import { isRightToLeft } from '@/core/i18n/texts'
import { ROUTE_MT_PROMOS } from '@/core/navigation/routeNames'
import { useNavigation } from '@/core/navigation/screenProps'
import { clearPromo } from '../state'
import type { PromoCode } from '../types'
import { useTransferSelections } from '../useTransferSelections'

/** A promotion in the customer's language, if the bank has translated it. */
export const getPromoProps = (promo: PromoCode) => ({
  code: (isRightToLeft() && promo.codeAr) || promo.code || '',
  description: (isRightToLeft() && promo.descriptionAar) || promo.description || '',
  termsConditions: (isRightToLeft() && promo.termsConditionsAr) || promo.termsConditions || '',
})

/** Opens the promotions, or shows the applied one. */
export function PromoSlot() {
  const { promo } = useTransferSelections()
  return promo ? <AppliedPromoCard promo={promo} /> : <PromoCodeEntry />
}

function PromoCodeEntry() {
  const { t } = useTranslation()
  const navigation = useNavigation()
  return (
    <ListRow
      icon={<GiftIcon />}
      title={t('moneyTransfer.account.promoCode.docker.title')}
      text={t('moneyTransfer.account.promoCode.docker.subtitle')}
      onPress={() => navigation.navigate(ROUTE_MT_PROMOS)}
    />
  )
}

function AppliedPromoCard({ promo }: { promo: PromoCode }) {
  const { t } = useTranslation()
  const dispatch = useDispatch()
  return (
    <PromoCard
      promo={promo}
      control={
        <Icon touchable aria-label={t('moneyTransfer.account.promoCode.remove')} onPress={() => dispatch(clearPromo())}>
          <CloseIcon />
        </Icon>
      }
    >
      <Text grey>{t('moneyTransfer.account.promoCode.isChecked')}</Text>
    </PromoCard>
  )
}

type CardProps = { promo: PromoCode; control: ReactNode; children?: ReactNode }

/** A promotion's benefit and terms. */
export function PromoCard({ promo, control, children }: CardProps) {
  const { t } = useTranslation()
  const [showsTerms, setShowsTerms] = useState(false)
  const { code, description, termsConditions } = getPromoProps(promo)
  return (
    <OutlinedCard
      head={
        <>
          <Text variant="subtitle2Bold">{code}</Text>
          <Text grey>{description}</Text>
        </>
      }
      control={control}
    >
      {children}
      <Link
        text={t('moneyTransfer.account.promoCode.readAll') + t('lable.tnc').toLowerCase()}
        onPress={() => setShowsTerms(true)}
      />
      <GotItInfoSheet
        showModel={showsTerms}
        title={t('lable.tnc')}
        content={termsConditions}
        onDismiss={() => setShowsTerms(false)}
      />
    </OutlinedCard>
  )
}
