/**
 * What reading the home's answers costs beside parsing them and beside a schema library that makes
 * the same checks. Run it with `npx tsx scripts/bench/records.ts`.
 */
import { z } from 'zod'

import {
  ResponseTabsGetResponseBody,
  ResponseTopicBannersGetResponseBody,
  ResponseTopicsGetResponseBody,
  ResponseTopicVideosGetResponseBody,
} from '../../src/models/api/home'
import { ResponseMainViewingEpisodeHistoryGetResponseBody } from '../../src/models/api/viewingHistory'
import type { Declaration } from '../../src/models/declaration'
import { readRecord, record } from '../../src/models/record'

const Home = record('Home', {
  tabs: ResponseTabsGetResponseBody,
  topics: ResponseTopicsGetResponseBody,
  banners: ResponseTopicBannersGetResponseBody,
  videos: ResponseTopicVideosGetResponseBody,
  histories: ResponseMainViewingEpisodeHistoryGetResponseBody,
})

/**
 * Built once and outside the timed runs, so zod is charged for parsing alone.
 */
const schema = schemaOf(Home)

// A remainder by 0 is NaN, which never equals 0, so no field becomes null.
measure('every field set', 0)
measure('one optional field in five null', 5)

function measure(label: string, nullEvery: number) {
  const body = JSON.stringify(sampler(nullEvery)(Home, 'home', 700))
  const parsed: unknown = JSON.parse(body)
  const contestants = {
    'JSON.parse': () => JSON.parse(body) as unknown,
    // This and zod get the value already parsed, so their times come on top of that of
    // `JSON.parse`.
    readRecord: () => readRecord(Home, parsed),
    zod: () => schema.parse(parsed),
  }
  console.log(`home answers of ${(body.length / 1e6).toFixed(2)} MB, ${label}, median of 200 runs`)
  for (const [name, run] of Object.entries(contestants))
    console.log(`  ${name.padEnd(12)}${median(run).toFixed(2)} ms`)
}

function median(run: () => unknown) {
  const times = Array.from({ length: 250 }, () => {
    const start = performance.now()
    run()
    return performance.now() - start
  })
  // The first 50 runs only warm up the engine. Of the 200 left, sorted by number since the default
  // order compares text, index 100 is the upper of the two middle ones.
  return times.slice(50).sort((a, b) => a - b)[100]!
}

/** Makes JSON of a kind; its outer lists hold `length` items. */
function sampler(nullEvery: number) {
  // Shared by the whole recursion, so nulls spread over all records: with `nullEvery` 5, the 5th,
  // 10th and 15th optional value met are null. Each call of `sampler` starts again at 0.
  let optionals = 0
  return function sample(kind: Declaration, label: string, length: number): unknown {
    // Required values leave the counter alone. A null ends its branch, so optional fields below it
    // are not counted.
    if (kind.presence !== 'required' && ++optionals % nullEvery === 0) return null
    switch (kind.type) {
      case 'int':
        return length
      case 'bool':
        return true
      case 'enumeration':
        return [...kind.members!.toWire.values()][0]
      case 'list':
        // Only the outermost list takes the given length; lists within its items hold 2. A list of
        // 700 whose items each hold a list thus has 1,400 inner items. The index in the label
        // makes the strings differ from item to item.
        return Array.from({ length }, (_, index) => sample(kind.element!, `${label}-${index}`, 2))
      case 'record':
        // Named as on the wire, by `key` where a field has one, since `readRecord` and the schema
        // both read this same value.
        return Object.fromEntries(
          Object.entries(kind.shape!().fields).map(([name, field]) => [
            field.key ?? name,
            sample(field, label, length),
          ]),
        )
      default:
        return label
    }
  }
}

/**
 * Follows the declaration down to its leaves at once, so a record that contained itself would
 * never come to an end.
 */
function schemaOf(kind: Declaration): z.ZodType {
  switch (kind.type) {
    case 'int':
      return z.int()
    case 'bool':
      return z.boolean()
    case 'enumeration':
      return z.enum([...kind.members!.toWire.values()])
    case 'list':
      return z.array(schemaOf(kind.element!))
    case 'record':
      // Optional fields are `nullish`, which takes null as well as a missing key; the samples with
      // nulls would otherwise be refused.
      return z.object(
        Object.fromEntries(
          Object.entries(kind.shape!().fields).map(([name, field]) => [
            field.key ?? name,
            field.presence === 'required' ? schemaOf(field) : schemaOf(field).nullish(),
          ]),
        ),
      )
    default:
      return z.string()
  }
}
