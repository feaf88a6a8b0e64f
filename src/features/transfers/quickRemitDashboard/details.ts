import type { ReviewRows } from '@/core/journey/summary'
import { getCurrencyFormattedString as money } from '@/core/utils/amounts'
import { getFormattedDate } from '@/core/utils/dates'
import type { TextKey, Translate } from '@/core/i18n/textKeys'
import { quickRemitRate } from '../shared/vocabulary'
import type { QuickRemitTransfer } from './state'

export const typeText = ({ fundTransferType }: QuickRemitTransfer, t: Translate) =>
  fundTransferType && t(`QRDashboard.fundTransferTypes.${fundTransferType}`, { defaultValue: '' })

export function getQRDetailsLabels(record: QuickRemitTransfer, t: Translate): { title: string; rows: ReviewRows }[] {
  const { promocode, promocodeDesc, fxRate, transactionCurrency, destCurrency } = record
  const section = (title: TextKey, values: Partial<Record<TextKey, string | number | undefined>>) => ({
    title: t(title),
    rows: Object.entries(values).map(([label, value]) => ({ label: t(label as TextKey), value })),
  })
  return [
    section('global.Transactionoverview', {
      'QRDashboard.detail.promoCode': promocode && [promocode, promocodeDesc].filter(Boolean).join(' - '),
      'global.Transactiontype': typeText(record, t),
      'QRDashboard.detail.refNo': record.transactionId,
    }),
    section('global.Beneficiarydetails', {
      'global.Name': record.benName,
      'global.Beneficiaryaccount': record.benAccountNo,
      'global.Bankname': record.benBankName,
      'global.Transferamount': money(record.destAmount, record.destCurrency),
      'global.Paymentinitiated': getFormattedDate(record.initiatedTime),
    }),
    section('global.Transactiondetails', {
      'global.Debitedaccount': record.senderBankAccount,
      'global.Paymentreferencenumber': record.paymentId,
      'global.Debitamount': money(record.transactionAmount, record.transactionCurrency),
      'global.Charges': money(record.charges ?? 0, record.chargeCurrency || 'AED'),
      'global.Exchangerate':
        fxRate && transactionCurrency && destCurrency
          ? quickRemitRate(fxRate, transactionCurrency, destCurrency)
          : undefined,
    }),
  ]
}
