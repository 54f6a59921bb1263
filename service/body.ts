import { type Kind, ReadError, readRecord } from '../src/models/record'
import { badInput } from './refusal'

/** The JSON body of a request as this record; refuses one that is no such record. */
export async function readBody<T>(request: { json(): Promise<unknown> }, as: Kind<T>): Promise<T> {
  const json = await request.json().catch(() => {
    throw badInput('The body is no JSON.')
  })
  try {
    return readRecord(as, json)
  } catch (error) {
    throw error instanceof ReadError ? badInput(error.message) : error
  }
}
