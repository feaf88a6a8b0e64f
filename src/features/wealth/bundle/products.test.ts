import { type BundleProduct, toggleBundleProductSelection } from '@/features/casa/onboarding/wealthBundle/products'

const ALL: BundleProduct[] = ['INVESTMENT', 'TSPA', 'GSTA', 'SECURE_LOAN']

test.each<[BundleProduct[], BundleProduct | 'all', BundleProduct[]]>([
  [[], 'INVESTMENT', ['INVESTMENT']],
  [['TSPA', 'GSTA'], 'INVESTMENT', ALL],
  [ALL, 'INVESTMENT', ['TSPA', 'GSTA']],
  [['TSPA'], 'SECURE_LOAN', ['TSPA']],
  [['INVESTMENT'], 'SECURE_LOAN', ['INVESTMENT', 'SECURE_LOAN']],
  [ALL, 'SECURE_LOAN', ['INVESTMENT', 'TSPA', 'GSTA']],
  [['INVESTMENT', 'TSPA', 'GSTA'], 'all', ALL],
  [ALL, 'all', []],
])('with %j chosen, a press on %s leaves %j', (selected, pressed, expected) => {
  expect(toggleBundleProductSelection(selected, pressed, ALL)).toEqual(expected)
})
