/*
 * Runs a chain of pages that are each opened by a token for one use. admitAtBroker stores an
 * investment under a new token; serveBroker takes that token from the posted form, trades if
 * asked, and puts a fresh token in the form that it returns. The map holds the caller's own
 * object, so a trade changes that investment directly.
 */
import { randomBytes } from 'node:crypto'
import { File, remember } from '../answering'
import type { Bank } from '../bank/Bank'
import type { Investment } from '../bank/model'
import { cents } from '../bank/numbers'
import type { Incoming, Reply } from '../http/types'

/** Simulates the broker's platform: checks the sign-on, and trades one share at a fixed price. */

const PRICE = 100
/**
 * Tokens are stored and looked up in separate calls, so both must get the same map for a bank.
 */
const admitted = remember((_bank: Bank) => new Map<string, Investment>())

/** Returns a token that opens one page of the platform, once. */
export function admitAtBroker(bank: Bank, stocks: Investment) {
  const token = randomBytes(32).toString('base64')
  admitted(bank).set(token, stocks)
  return token
}

const page = (content: string) =>
  new File(
    `<!doctype html><html lang="en"><meta charset="utf-8"><meta name="viewport" content="width=device-width">
<title>Sandbox broker</title><style>body{font:16px system-ui;margin:24px;color:#16233a}dd{margin:4px 0 16px;font-size:24px}
button{font:inherit;width:100%;min-height:48px;margin-top:12px;border:0;border-radius:8px;background:#16233a;color:#fff}
button:disabled{opacity:.4}</style><h1>Sandbox broker</h1>${content}</html>`,
    'text/html',
  )

/**
 * Buying needs the price in cash; selling needs that much value and a share to sell.
 */
const canTrade = ({ cash, value, quantity }: Investment, shares: number) =>
  shares > 0 ? cash >= PRICE : value >= PRICE && quantity > 0

export function serveBroker(bank: Bank, { url, bytes }: Incoming): Reply | undefined {
  if (url.pathname !== '/broker/sso') return undefined
  const form = new URLSearchParams(bytes.toString())
  const token = form.get('SAMLResponse') ?? ''
  const stocks = admitted(bank).get(token)
  if (!stocks) return { status: 200, file: page('<p>This sign-on is not valid any more. Please open it again.</p>') }
  // Removed before the trade, so sending the same form twice cannot trade twice.
  admitted(bank).delete(token)

  // Any amount becomes 1, 0 or -1. A missing field gives 0 and other text NaN, and both just show
  // the page.
  const shares = Math.sign(Number(form.get('shares')))
  if (shares && canTrade(stocks, shares)) {
    // Value and cash move by opposite amounts: with 250 in cash, a purchase leaves 150 and the
    // next 50, after which Buy is disabled.
    stocks.quantity += shares
    stocks.value = cents(stocks.value + shares * PRICE)
    stocks.cash = cents(stocks.cash - shares * PRICE)
  }
  const button = (count: number, verb: string) =>
    `<button name="shares" value="${count}" ${canTrade(stocks, count) ? '' : 'disabled'}>${verb} a share for USD ${PRICE}</button>`
  return {
    status: 200,
    file: page(`<p>Signed in to account ${stocks.number}</p>
<dl><dt>Shares<dd>USD ${stocks.value.toFixed(2)}<dt>Free cash<dd>USD ${stocks.cash.toFixed(2)}</dl>
<form method="post"><input type="hidden" name="SAMLResponse" value="${admitAtBroker(bank, stocks)}">
${button(1, 'Buy')}${button(-1, 'Sell')}</form>`),
  }
}
