import type { Translate } from '@/core/i18n/textKeys'
import { getCurrencyFormattedString } from '@/core/utils/amounts'
import { getFormattedDate } from '@/core/utils/dates'
import '../page/texts'
import { PRODUCT_INFO_OPTIONS, type ProductDataSection } from '../shared/productActions'
import type { CertificateDetails } from '../shared/types'

/** A range of prize certificates has a first and a last number. For a single one both are the same. */
export const certificateNumbers = ({ certificateStartNum, certificateEndNum }: CertificateDetails) =>
  [...new Set([certificateStartNum, certificateEndNum])].filter(Boolean).join(' - ')

export const getCertificateDetailsData = (certificate: CertificateDetails, t: Translate): ProductDataSection[] => [
  {
    title: t('products.vtcDetails.info'),
    data: [
      {
        key: PRODUCT_INFO_OPTIONS.CURRENT_BALANCE,
        info: t('products.vtcDetails.value'),
        detail: getCurrencyFormattedString(certificate.presentValue, certificate.currency),
      },
      {
        key: PRODUCT_INFO_OPTIONS.DEPOSIT_NUMBER,
        info: t('products.vtcDetails.number'),
        detail: certificateNumbers(certificate),
        copyable: true,
      },
      {
        key: PRODUCT_INFO_OPTIONS.OPENING_DATE,
        info: t('products.vtcDetails.purchaseDate'),
        detail: getFormattedDate(certificate.purchaseDate),
      },
    ],
  },
]
