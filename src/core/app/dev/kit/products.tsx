/*
 * Shows the product rows, tiles, banners, summaries and detail views with made-up data. A few base
 * objects are built first and then spread into variations, so a change to a base shows up in many
 * groups at once. Only the first list of products reacts to a press, by moving its selection,
 * while the other handlers do nothing. Texts go through say with an English and an Arabic wording.
 */
import { useState } from 'react'
import { View } from 'react-native'
import { Group, say } from '@/core/app/dev/Group'
import { Balance } from '@/core/components/amounts/Balance'
import { BankIcon, CardIcon } from '@/core/components/icons/drawings'
import { AccountRow } from '@/core/components/products/AccountRow'
import { ContactUs } from '@/core/components/products/ContactUs'
import { ExpandableProductTile, InsufficientFunds, UIView } from '@/core/components/older'
import { MarketingBanner } from '@/core/components/products/MarketingBanner'
import { Product, type ProductProps } from '@/core/components/products/Product'
import {
  AccountDetail,
  CardDetail,
  DepositDetail,
  LoanDetail,
  TransactionDetail,
  VTCDetail,
} from '@/core/components/products/ProductDetails'
import { ProductPlaceholder } from '@/core/components/products/ProductPlaceholder'
import { ProductsIHave, ProductsIOwe } from '@/core/components/products/ProductSummaries'

export default function ProductsSection() {
  // Given to the pieces that take a press handler, so that they are drawn as pressable although
  // the page does nothing with the press.
  const press = () => undefined
  // Index into the products array below. It starts at 0, so the plain account is selected first,
  // and pressing another product moves the selection there.
  const [selected, select] = useState(0)
  // The amount is a string that already has its separators. The expandable tile lists this account
  // three times under the fixed heading 37,037.01, which is 3 × 12,345.67, so a new amount here
  // needs a new heading there.
  const account = {
    name: say('Savings account', 'حساب التوفير'),
    amount: '12,345.67',
    currency: 'AED',
    identifier: '1012345678901',
  }
  // Here leftIcon is the component itself, whereas the InvestmentProduct row further down passes a
  // finished element, so Product gets both forms. The label is part of the base and therefore
  // shows up in the variations too, unless they override it.
  const card = {
    name: say('Platinum card', 'بطاقة بلاتينية'),
    amount: '1,234,567.89',
    currency: 'AED',
    identifier: '**** 4321',
    label: say('Primary', 'أساسية'),
    leftIcon: CardIcon,
  }
  // Each entry brings out one case: extra labels, a due amount with its date, an inactive account,
  // a long name with a large amount, no amount at all, and an empty amount with showAmountAlways.
  // Later properties win over the spread ones, so the order within each object matters. The
  // position serves as React key and as the value compared with selected, which works because the
  // list keeps its order between renders.
  const products: ProductProps[] = [
    account,
    { ...card, extraLabel: say('Virtual', 'افتراضية'), grayLabel: say('New', 'جديدة') },
    { ...card, minDueAmount: 250, dueDate: '2026-12-05' },
    { ...account, inActiveStatus: true, label: say('Dormant', 'خامل') },
    {
      ...account,
      name: say('A very long name that a customer gave to an account', 'اسم طويل جداً أعطاه عميل لحسابه'),
      amount: '123,456,789,012.34',
    },
    { name: say('No balance', 'بدون رصيد') },
    { ...account, amount: '', showAmountAlways: true },
  ]
  // Shared by the account, card and loan details. The deposit and certificate details are drawn
  // without actions.
  const actions = [
    { actionLabel: say('Transfer', 'تحويل'), desc: say('To anybody', 'إلى أي شخص') },
    { actionLabel: say('Statement', 'كشف الحساب'), desc: say('As PDF', 'بصيغة PDF') },
  ]
  // Both captions go with the two balances in info, and the same pair serves the five detail views
  // that take labels.
  const labels = { primaryLabel: say('Current balance', 'الرصيد الحالي'), secondaryLabel: say('Available', 'المتاح') }
  // The balances are numbers here, unlike the formatted string in account, so the detail views
  // receive them unformatted. They differ, 12345.6 and 12000, so that a mix-up of current and
  // available would be visible. Loan, deposit and certificate views add their own fields by
  // spreading this object.
  const info = {
    title: account.name,
    desc: '1012345678901',
    currency: 'AED',
    currentBalance: 12345.6,
    availableBalance: 12000,
  }
  return (
    <View>
      <Group title="AccountRow, Balance">
        <Balance size="page" currency="AED" amount={12345.67} />
        <View>
          <AccountRow {...account} onSelect={press} />
          <AccountRow {...card} divided noOfCards={1} onSelect={press} />
          <AccountRow divided name={say('Dinar account', 'حساب بالدينار')} currency="KWD" amount={1234.567} />
        </View>
      </Group>
      <Group title="Product, TextHeaded">
        {products.map((product, index) => (
          <Product key={index} {...product} selected={index === selected} onSelect={() => select(index)} />
        ))}
      </Group>
      <Group title="Product, StackedTextHeaded">
        <Product {...card} variant="StackedTextHeaded" noOfCards={3} onSelect={press} />
        <Product {...card} inActiveStatus variant="StackedTextHeaded" noOfCards={2} onSelect={press} />
      </Group>
      <Group title="Product, rows">
        <Product {...account} variant="LeftIconed" onSelect={press} />
        <Product {...account} variant="LeftIconedGreyed" identifierText="101234" onSelect={press} />
        <Product {...account} variant="InvestmentProduct" leftIcon={<BankIcon />} onSelect={press} />
      </Group>
      <Group title="ExpandableProductTile">
        <ExpandableProductTile
          canBeExpanded
          expanded
          productType="Accounts"
          summary={{
            subHeading: say('3 accounts', '3 حسابات'),
            heading: '37,037.01',
            subText: say('Available balance', 'الرصيد المتاح'),
            pillText: 'AED',
          }}
          products={[account, account, account]}
          renderProduct={(product) => <Product {...product} onSelect={press} />}
        />
      </Group>
      <Group title="ProductPlaceholder">
        <ProductPlaceholder
          heading={say('Get a credit card', 'احصل على بطاقة ائتمانية')}
          subHeading={say('Apply in five minutes', 'قدّم طلبك في خمس دقائق')}
          themeColor="#f48e26"
          onSelect={press}
        />
        <ProductPlaceholder shadow heading={say('Save with a deposit', 'ادخر بوديعة')} subHeading="" onSelect={press} />
      </Group>
      <Group title="MarketingBanner">
        <MarketingBanner
          items={[1, 2, 3].map((number) => ({
            title: say(`Easy cash ${number}`, `نقد سهل ${number}`),
            desc: say(
              '<t1>Up to AED 50,000</t1><t>at <b>0 %</b> for six months</t>',
              '<t1>حتى AED\u00a050,000</t1><t>بفائدة <b>0 %</b> لستة أشهر</t>',
            ),
            ctaLabel: say('Get it now', 'احصل عليه الآن'),
            ctaClickHandler: press,
            image:
              "data:image/svg+xml,<svg xmlns='http://www.w3.org/2000/svg' viewBox='0 0 100 100'><circle cx='50' cy='50' r='45' fill='%23FFAD8B'/></svg>",
          }))}
        />
        <MarketingBanner loading />
        <UIView.LearnMoreBanner text={say('Your card is protected', 'بطاقتك محمية')} onPress={press} />
        <InsufficientFunds />
        <ContactUs />
      </Group>
      <Group title="ProductsIHave, ProductsIOwe">
        <ProductsIHave
          labels={{
            accountsLabel: say('Accounts', 'الحسابات'),
            depositsLabel: say('Deposits', 'الودائع'),
            velmoraTavrinorLabel: say('Prize certificates', 'شهادات الجوائز'),
            certificatesLabel: say('Certificates', 'شهادات'),
          }}
          data={{
            acc: [{ assetCode: account.name, accountNo: '1012345678901', currency: 'AED', availableBalance: 12345.6 }],
            mml: [{ certificateStartNum: 1001, certificateEndNum: 1050, currency: 'AED', presentValue: 5000 }],
          }}
        />
        <ProductsIOwe
          labels={{
            creditCardsLabel: say('Credit cards', 'بطاقات الائتمان'),
            loansLabel: say('Loans', 'القروض'),
            untilLabel: say('Until', 'حتى'),
          }}
          data={{
            crd: [{ assetCode: card.name, cardNo: '1234', currency: 'AED', currentBalance: 1234567.89 }],
            lon: [
              {
                assetCode: say('Car loan', 'قرض السيارة'),
                loanClosureDate: '2026-03-05',
                currency: 'AED',
                totalOutstanding: 45000,
              },
            ],
          }}
        />
      </Group>
      <Group title="UIView details">
        <AccountDetail info={info} labels={labels} actions={actions} />
        <CardDetail info={info} labels={labels} actions={actions} />
        <LoanDetail
          info={{ ...info, totalLoanAmount: 80_000, totalOutstanding: 45_000 }}
          labels={labels}
          actions={actions}
        />
        <DepositDetail info={{ ...info, maturityDate: '05/03/2027' }} labels={labels} />
        <VTCDetail info={{ ...info, certificateStartNum: 1001, certificateEndNum: 1050 }} labels={labels} />
        <TransactionDetail
          info={info}
          transactions={Array.from({ length: 8 }, (_, index) => ({ description: `Noon Market ${index}`, amount: -45 }))}
        />
      </Group>
    </View>
  )
}
