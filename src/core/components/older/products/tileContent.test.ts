/*
 * Checks which products a tile shows and what follows them, in open and closed state. Each row
 * leaves `max` out, so the default of 2 decides what counts as a full list.
 */
import { ProductType } from '@/core/components/products/productTypes'
import { tileContent } from './tileContent'

const { Account, OzaPimAccounts } = ProductType
/**
 * The products are plain numbers, as only their count matters: `list(3)` gives `[0, 1, 2]`.
 */
const list = (count: number) => Array.from({ length: count }, (_, index) => index)

// After its name and input, each row holds the expected number of products and the expected value
// of `below`.
test.each([
  ['shows all of them and no link', { productType: Account, products: list(2) }, 2, undefined],
  ['links to the rest', { productType: Account, products: list(3) }, 2, 'more'],
  ['shows the empty state under a short list', { productType: Account, products: list(1), stpOn: true }, 1, 'empty'],
  ['links rather than showing the empty state', { productType: Account, products: list(3), stpOn: true }, 2, 'more'],
  ['links from a full list of teen accounts', { productType: OzaPimAccounts, products: list(2) }, 2, 'more'],
  ['has no link under one teen account', { productType: OzaPimAccounts, products: list(1) }, 1, undefined],
  ['shows nothing without products', { productType: OzaPimAccounts, products: [], stpOn: true }, 0, undefined],
])('an open tile %s', (_, content, shown, below) => {
  const result = tileContent(content, true)
  expect([result.shown.length, result.below]).toEqual([shown, below])
  expect(tileContent(content, false)).toEqual({ shown: [] })
})
