/*
 * Lists the accounts on offer by product code, for the product step to check a choice against and
 * for the opening to create the account from.
 */
import type { Segment } from '../../../src/themes/segments'
import type { Product } from '../../bank/model'

/**
 * The segment becomes the new customer's, and isCurrent settles the account kind and the cheque
 * book.
 */
type Offer = { product: Product; segment: Segment; isCurrent: boolean }

/**
 * The first two letters of the code tell a current account: ISGCOB is one, IMGCOB is not. A code
 * with another prefix counts as savings.
 */
const offer = (code: string, segment: Segment, name: string, arabicName: string): [string, Offer] => [
  code,
  { product: { code, name, arabicName }, segment, isCurrent: /^(CU|IC|IS)/.test(code) },
]

/** The accounts that a new customer can open. */
export const firstAccounts = new Map([
  offer('CURNEW', 'OZA', 'Oza Smart', 'أوزا سمارت'),
  offer('CURSMT', 'OZA', 'Oza Salary', 'أوزا للراتب'),
  offer('SAVOZA', 'OZA', 'Oza Savings', 'أوزا للتوفير'),
  offer('CURCOB', 'CONV', 'Joyra Current Account', 'حساب جويرا الجاري'),
  offer('SAVCOB', 'CONV', 'Savings Account', 'حساب التوفير'),
  offer('CUGCOB', 'CONV_GOLD', 'Gold Joyra Account', 'حساب جويرا الذهبي'),
  offer('SAGCOB', 'CONV_GOLD', 'Gold Savings Account', 'حساب التوفير الذهبي'),
  offer('ICRCOB', 'ISLAMIC', 'Islamic Current Account', 'الحساب الجاري الإسلامي'),
  offer('IMDCOB', 'ISLAMIC', 'Mudarabah Savings Account', 'حساب التوفير بالمضاربة'),
  offer('ISGCOB', 'ISLAMIC_GOLD', 'Islamic Gold Current Account', 'الحساب الجاري الإسلامي الذهبي'),
  offer('IMGCOB', 'ISLAMIC_GOLD', 'Gold Mudarabah Savings Account', 'حساب التوفير الذهبي بالمضاربة'),
])
