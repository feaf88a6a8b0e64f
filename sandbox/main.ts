import { readFileSync, rmSync, writeFileSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { type Bank, createBank } from './bank/Bank'
import { startBank } from './server'

const port = Number(process.env.BANK_PORT ?? 4400)
const host = process.env.BANK_HOST

// The bank starts again whenever one of its files is saved; whoever is signed in stays so.
const notes = join(tmpdir(), `sandbox-bank-${port}.json`)

function takeOver(bank: Bank) {
  try {
    for (const { userName, ...session } of JSON.parse(readFileSync(notes, 'utf8')))
      if (bank.find(userName)) bank.sessions.set(session.token, { ...session, customer: bank.customer(userName) })
    rmSync(notes)
  } catch {
    // nobody was here before
  }
}

function handOver({ sessions }: Bank) {
  const open = [...sessions.values()].map(({ customer, ...session }) => ({
    ...session,
    userName: customer.access.userName,
  }))
  writeFileSync(notes, JSON.stringify(open), { mode: 0o600 })
}

const bank = createBank()
takeOver(bank)
process.once('SIGTERM', () => {
  handOver(bank)
  process.exit()
})
startBank({ host, port, bank }).then(
  ({ url }) => console.log(`The sandbox bank is open at ${url}`),
  (error) => {
    console.error(error)
    process.exit(1)
  },
)
