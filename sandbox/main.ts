import { readFileSync, rmSync, writeFileSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { type Bank, createBank } from './bank/Bank'
import { startBank } from './server'

const port = Number(process.env.BANK_PORT ?? 4400)
const host = process.env.BANK_HOST

// The bank restarts whenever one of its files is saved. The sessions are stored here, so nobody has to sign in again.
const sessionsFile = join(tmpdir(), `sandbox-bank-${port}.json`)

function restoreSessions(bank: Bank) {
  try {
    for (const { userName, ...session } of JSON.parse(readFileSync(sessionsFile, 'utf8')))
      if (bank.find(userName)) bank.sessions.set(session.token, { ...session, customer: bank.customer(userName) })
    rmSync(sessionsFile)
  } catch {
    // no sessions were stored
  }
}

function storeSessions({ sessions }: Bank) {
  const open = [...sessions.values()].map(({ customer, ...session }) => ({
    ...session,
    userName: customer.access.userName,
  }))
  writeFileSync(sessionsFile, JSON.stringify(open), { mode: 0o600 })
}

const bank = createBank()
restoreSessions(bank)
process.once('SIGTERM', () => {
  storeSessions(bank)
  process.exit()
})
startBank({ host, port, bank }).then(
  ({ url }) => console.log(`The sandbox bank is open at ${url}`),
  (error) => {
    console.error(error)
    process.exit(1)
  },
)
