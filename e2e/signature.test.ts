import assert from 'node:assert/strict'
import { test } from 'node:test'
import { chequeBooksOf } from '../sandbox/answers/accountServices/papers'
import { enterCode, signIn, useBrowser } from './app'
import { stepsIn } from './identity'

// Only customers of the digital brand have never signed at a branch.
useBrowser('dist/oza')

test('a signature is photographed, and a cheque book is ordered once the bank has checked it', async () => {
  const app = await signIn('hessa')
  const { see, tap, photograph } = stepsIn(app, 'en')
  const askForChequeBook = async () => {
    await tap('View all products', 'Oza savings account')
    await see('Send money')
    await tap('More', 'Cheque book')
  }
  await askForChequeBook()
  await tap('Add my signature', 'Use a photo')
  await photograph('Add photo')
  await tap('Continue', 'Send signature')
  await enterCode(app)
  await see('We have received your signature')
  await tap('Back to home')
  await askForChequeBook()
  await see('We are checking your signature')
  app.bank.backOffice.decide('New signature', 'Approve')
  await tap('Back to home')
  await askForChequeBook()
  await tap('2 cheque books', 'Continue', 'Confirm')
  await enterCode(app)
  await see('We’ve ordered your cheque book')
  assert.deepEqual(chequeBooksOf(app.bank.customer('hessa').accounts[0]!), [{ books: 2, leaves: 25 }])
  await app.close()
})
