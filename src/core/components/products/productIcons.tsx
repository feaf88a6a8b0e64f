import type { ComponentType } from 'react'
import type { DrawingProps } from '@/core/components/icons/drawing'
import { BankIcon, CardIcon, CertificateIcon, PiggyBankIcon } from '@/core/components/icons/drawings'
import { ProductShortCode } from './productTypes'

const drawings: Record<string, ComponentType<DrawingProps> | undefined> = {
  [ProductShortCode.VelmoraTavrinor]: CertificateIcon,
  [ProductShortCode.Deposit]: PiggyBankIcon,
  [ProductShortCode.CreditCard]: CardIcon,
}

/** The icon for a product's short code. Accounts, loans and unknown codes share one. */
export function getProductIcon(shortCode?: string) {
  const Drawing = drawings[shortCode ?? ''] ?? BankIcon
  return <Drawing width={30} height={30} strokeWidth={1.2} />
}
