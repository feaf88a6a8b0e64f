import type { StatusBannerConfig } from '@/core/components/banners/StatusBannerCard'
import { DocumentIcon, FaceIdIcon } from '@/core/components/icons/drawings'
import { radius } from '@/core/components/scales'
import { daysUntil, getFormattedDate } from '@/core/utils/dates'
import type { KeyIn, Translate } from '@/core/i18n/textKeys'
import type { AppTheme } from '@/themes/individual/shared/getTheme'
import type { KycStatus } from '@/features/customerStatus/state'
import './texts'

/** Which of the customer's data has to be updated. */
export const BannerType = { KYC_EXPIRY_BANNER: 'KYC', ID_EXPIRY_BANNER: 'ID' } as const

type Look = { color: string; dismissable: boolean }
const soon: Look = { color: 'semantic.warning', dismissable: true }
const urgent: Look = { color: 'semantic.error', dismissable: false }

/** The urgency by the bank's category: "A" for due soon, "R1" for overdue, "R2" for expired. */
const looks: Record<string, Look | undefined> = { A: soon, R1: urgent, R2: urgent }

const lookOf = ({ color, dismissable }: Look, theme: AppTheme) => ({
  iconColor: '#ffffff',
  iconBg: theme.get(color),
  dismissable,
  borderConfig: { borderRadius: radius.lg },
})

export function getKYCTileConfig(
  category: string | undefined,
  theme: AppTheme,
  t: Translate,
  isOverdue = false,
): StatusBannerConfig {
  const look = looks[category ?? '']
  if (!look) return {}
  const [text, subText] =
    category === 'R2'
      ? (['kycExpired', 'updateKYCImmediately'] as const)
      : (['updateYourKYC', isOverdue ? 'kycOverdue' : 'kycExpiringSoon'] as const)
  return {
    text: t(`products.kyc.${text}`),
    subText: t(`products.kyc.${subText}`),
    icon: <DocumentIcon />,
    ...lookOf(look, theme),
  }
}

/** The banner for the face check that confirms the customer's identity. */
export function getEfrTitleConfig(category: string | undefined, theme: AppTheme, t: Translate): StatusBannerConfig {
  const look = category === 'G' ? { ...soon, dismissable: false } : looks[category ?? '']
  if (!look) return {}
  return {
    text: t('products.kyc.efrPendingTitle'),
    subText: t('products.kyc.efrPendingSubtitle'),
    icon: <FaceIdIcon />,
    ...lookOf(look, theme),
  }
}

type IdExpiryMessage = { message: string; variant: 'warning' | 'error' }

export function getIdExpiryTileConfig(
  { category, kycExpiryDate, expiredDays }: KycStatus,
  t: Translate,
): IdExpiryMessage | undefined {
  const date = getFormattedDate(kycExpiryDate)
  // The bank may send the number as text, which selects no plural form.
  const count = expiredDays && Number(expiredDays)
  const text = (key: KeyIn<'codes.idExpiryBanner'>) =>
    t(`codes.idExpiryBanner.${key}`, { date, remainingDays: expiredDays, count })
  // The document may expire before the bank changes its category.
  if (category === 'A' && daysUntil(kycExpiryDate) < 0)
    return { message: t('codes.idExpiryBanner.idExpired', { date }), variant: 'error' }
  if (category === 'A') return { message: text('expiringSoon'), variant: 'warning' }
  if (category === 'R1') return { message: text('idExpired'), variant: 'error' }
  if (category === 'R2') return { message: text('accountBlocked'), variant: 'error' }
  return undefined
}
