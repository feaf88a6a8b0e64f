/*
 * Registers, as the module loads, the PDFs that a customer can open before committing to a loan,
 * savings accounts or a share offer. Nothing is exported, so importing the module is enough to
 * make them available. Each call of `paper` ties a path pattern to a callback that builds the PDF
 * from its title and lines.
 */
import { file } from '../../answering'
import { pdf } from '../../media/pdf'
import { media } from '../../media/serveMedia'

/** Documents to read before taking a facility, opening savings accounts or subscribing to shares. */

const paper = (path: RegExp, title: string, lines: string[]) =>
  media.data(path, () => file(pdf(title, lines), 'application/pdf'))

// The limits are repeated as numbers in `limits` of securedLoan.ts, so change both together. The
// doubled backslash leaves `\.` in the pattern: `Gold` gives `KFS-Gold\.pdf`, where the dot
// matches only a dot.
for (const [segment, limit] of Object.entries({ Gold: '500,000', Private: '1,000,000' }))
  paper(new RegExp(`^wealth/common/lombard/KFS-${segment}\\.pdf$`), 'Key Facts Statement: Secured Loan Facility', [
    `Limit: up to USD ${limit}, as an overdraft or a term loan.`,
    'Security: all that your investment accounts hold.',
    'Interest: on what you have drawn, due on each rollover date. Late interest costs 2% more.',
    'Margin call: at a margin ratio of 115%. You have 3 working days to add security or repay.',
    'Liquidation: at 125% the bank may sell your investments without notice.',
  ])

paper(/^wealth\/common\/tamsaSaverPlus\/KFS-Conv-Gold\.pdf$/, 'Key Facts Statement: Tamsa Saver Plus', [
  'Two savings accounts are opened for you, one in AED and one in USD.',
  'The interest rate depends on your balance, and the bank may change it.',
  'You may close either account at any time.',
])

// `\w+` accepts any offer name made of letters, digits and underscores, so every such offer shares
// this one text.
paper(/^wealth\/common\/ipo\/\w+\/en\/prospectus\.pdf$/, 'Prospectus', [
  'Price range: AED 1.80 to AED 1.95 a share.',
  'Individual investors subscribe from AED 5,000, professional investors from AED 500,000,',
  'and eligible employees from AED 2,000.',
  'The share price may fall below the offer price. Dividends are not guaranteed.',
])

paper(/^wealth\/common\/ipo\/\w+\/en\/FAQ\.pdf$/, 'Frequently asked questions', [
  'What do I need? An investor number (NIN) and an account in AED.',
  'When do I pay? At once, when you confirm your subscription.',
  'Will I get all the shares I ask for? Not if the offer is oversubscribed. The rest is refunded.',
])

paper(/^wealth\/common\/ipo\/\w+\/en\/tnc\.pdf$/, 'Terms and conditions of subscription', [
  '1. A subscription cannot be changed or withdrawn once it is submitted.',
  '2. The issuer decides the allotment. Refunds return to the account that paid.',
  '3. The bank gives no advice on the offer.',
])
