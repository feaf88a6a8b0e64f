import type { ComponentType } from 'react'
import type { DrawingProps } from '@/core/components/icons/drawing'
import {
  BanknoteIcon,
  CardIcon,
  CertificateIcon,
  InvestmentIcon,
  PiggyBankIcon,
  ShieldIcon,
  UsersIcon,
  WalletIcon,
} from '@/core/components/icons/drawings'
import { type ProductKind, ProductType } from '@/core/components/products/productTypes'

/** The icon of each family of products. */
export const familyIcons: Partial<Record<ProductKind, ComponentType<DrawingProps>>> = {
  [ProductType.Account]: WalletIcon,
  [ProductType.CreditCard]: CardIcon,
  [ProductType.Loan]: BanknoteIcon,
  [ProductType.Deposit]: PiggyBankIcon,
  [ProductType.VelmoraTavrinor]: CertificateIcon,
  [ProductType.OzaPimAccounts]: UsersIcon,
  [ProductType.Insurance]: ShieldIcon,
  [ProductType.InsuranceOnboarding]: ShieldIcon,
  [ProductType.Investment]: InvestmentIcon,
  [ProductType.WealthOnboarding]: InvestmentIcon,
}
