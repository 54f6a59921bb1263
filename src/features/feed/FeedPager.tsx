import {
  useEffect,
  useEffectEvent,
  useLayoutEffect,
  useRef,
  type PointerEvent,
  type ReactNode,
  type WheelEvent,
} from 'react'

import { usePage } from '../../navigation/usePage'
import { keepSwipes, scrollsItself } from '../../ui/keepSwipes'
import { LoadingSpinner } from '../../ui/states/LoadingSpinner'
import styles from './FeedPager.module.css'
import type { RecommendFeedSlot } from './recommendFeed'
import { settle } from './settle'
import { SpokenSteps } from './SpokenSteps'

const FRAME_MS = 16
/** A finger that moves less, in pixels, taps; browsers draw the line in the same place. */
const SLOP = 15
/** In pages a second: a slower finger drops the page where it is. */
const FLICK = 0.15
/** In pixels: a shorter way is a slip, however quick. */
const FLICK_WAY = 25
/** The speed of a finger is that of its last moments. */
const RECENT_MS = 80
/** How much a page beyond the end gives way. */
const RESISTANCE = 0.3
/** Of a page: how far a finger pulls the first slot down for new ones. */
const PULL_DOWN = 0.25
/** What a wheel sends in quicker succession is one turn. */
const WHEEL_PAUSE_MS = 150

/** Slots that are drawn below the one in view: the next one is there, however quick the finger. */
const AHEAD = 2

interface Props {
  slots: readonly RecommendFeedSlot[]
  /** The number of the slot that is shown. */
  current: number
  /** The viewer has let go, and the slot is on its way. */
  onSelect: (number: number) => void
  /** The slot has arrived. */
  onRest: () => void
  /** The viewer has pulled the first slot down. */
  onPullDown: () => void
  renderSlot: (slot: RecommendFeedSlot) => ReactNode
}

interface Pull {
  readonly pointerId: number
  readonly x: number
  readonly y: number
  /** Where the finger would have to be for the first slot; undefined while it may still tap. */
  origin?: number
  moves: readonly { readonly time: number; readonly y: number }[]
}

/**
 * Slots one below the other, one for each swipe. A scrolled list would not do: it takes most of a second
 * to come to rest, and loses the swipes that come before that.
 */
export function FeedPager({ slots, current, onSelect, onRest, onPullDown, renderSlot }: Props) {
  const { scroller } = usePage()
  const track = useRef<HTMLDivElement>(null)
  const motion = useRef<Animation>(undefined)
  const pull = useRef<Pull>(undefined)
  const hasPulled = useRef(false)
  const target = useRef<number>(undefined)
  const wheeledAt = useRef(-Infinity)
  const [first, last] = [slots[0]!.number, slots.at(-1)!.number]

  useLayoutEffect(() => {
    if (target.current === current) return
    target.current = current
    track.current!.style.transform = shiftTo(current)
  }, [current])

  // A finger may still move the page while it goes.
  useLayoutEffect(() => () => void (pull.current = undefined), [])

  function turnTo(wanted: number, velocity = 0) {
    const element = track.current!
    const number = Math.min(Math.max(wanted, first), last)
    const frames = settle(positionOf(element) - number, velocity, FRAME_MS)
    motion.current?.cancel()
    element.style.transform = shiftTo(number)
    motion.current = element.animate(
      frames.map((rest) => ({ transform: shiftTo(number + rest) })),
      (frames.length - 1) * FRAME_MS,
    )
    motion.current.onfinish = onRest
    if (number === target.current) return
    target.current = number
    handOver(element, number)
    onSelect(number)
  }

  /** The next tap may come before the new slot is drawn as the current one. */
  function handOver(element: HTMLElement, number: number) {
    // The keys that turn would go out of reach with the slot that is left.
    if (element.contains(document.activeElement)) scroller.current!.focus({ preventScroll: true })
    for (const slot of element.querySelectorAll<HTMLElement>('[data-slot]'))
      slot.inert = slot.dataset.slot !== String(number)
  }

  function press(event: PointerEvent) {
    const { pointerId, clientX: x, clientY: y, timeStamp: time, isPrimary, button, target } = event
    // A second finger zooms.
    if (!isPrimary) return dropPull()
    if (button !== 0) return
    hasPulled.current = false
    if (!scrollsItself(target)) pull.current = { pointerId, x, y, moves: [{ time, y }] }
  }

  function move({
    pointerId,
    clientX: x,
    clientY: y,
    timeStamp: time,
    currentTarget,
  }: PointerEvent) {
    const finger = pull.current
    const element = track.current!
    if (finger?.pointerId !== pointerId) return
    const height = element.clientHeight
    if (finger.origin === undefined) {
      const [across, along] = [Math.abs(x - finger.x), Math.abs(y - finger.y)]
      if (Math.max(across, along) < SLOP) return
      // A finger that goes sideways moves the seek bar.
      if (across > along) return void (pull.current = undefined)
      // The page starts where it stands, without a jump.
      finger.origin = finger.y + Math.sign(y - finger.y) * SLOP + positionOf(element) * height
      motion.current?.cancel()
      hasPulled.current = true
      currentTarget.setPointerCapture(pointerId)
    }
    const recent = finger.moves.filter((one) => time - one.time < RECENT_MS)
    // A busy phone may tell of a whole swipe in one move.
    finger.moves = [...(recent.length > 0 ? recent : finger.moves.slice(-1)), { time, y }]
    const position = (finger.origin - y) / height
    const inside = Math.min(Math.max(position, first), last)
    element.style.transform = shiftTo(inside + (position - inside) * RESISTANCE)
  }

  /** The slot goes back to its place. */
  function dropPull() {
    const isPulled = pull.current?.origin !== undefined
    pull.current = undefined
    if (isPulled) turnTo(target.current!)
  }

  function letGo({ pointerId, clientY, timeStamp }: PointerEvent) {
    const finger = pull.current
    if (finger?.pointerId !== pointerId) return
    pull.current = undefined
    // A tap is for the slot that comes: a busy phone may still have the other one below the finger.
    if (finger.origin === undefined) return motion.current?.finish()
    const element = track.current!
    const velocity = speedOf(finger, timeStamp) / element.clientHeight
    const isFlick = Math.abs(velocity) > FLICK && Math.abs(clientY - finger.y) > FLICK_WAY
    const lead = isFlick ? Math.sign(velocity) / 2 : 0
    const wanted = Math.round(positionOf(element) + lead)
    turnTo(Math.min(Math.max(wanted, target.current! - 1), target.current! + 1), velocity)
    const position = (finger.origin - clientY) / element.clientHeight
    if (position < first - PULL_DOWN) onPullDown()
  }

  function wheel({ deltaY, timeStamp, ctrlKey: zooms, target: touched }: WheelEvent) {
    if (zooms || scrollsItself(touched)) return
    const isTurn = timeStamp - wheeledAt.current > WHEEL_PAUSE_MS
    wheeledAt.current = timeStamp
    if (isTurn && deltaY !== 0) turnTo(target.current! + Math.sign(deltaY))
  }

  const onKey = useEffectEvent(({ key, target: focused }: KeyboardEvent) => {
    const step = { ArrowDown: 1, PageDown: 1, ArrowUp: -1, PageUp: -1 }[key]
    // The seek bar has these keys too.
    if (step && !(focused instanceof HTMLInputElement)) turnTo(target.current! + step)
  })
  useEffect(() => {
    const page = scroller.current!
    const press = (event: KeyboardEvent) => onKey(event)
    page.addEventListener('keydown', press)
    return () => page.removeEventListener('keydown', press)
  }, [scroller])

  return (
    <div
      ref={keepSwipes}
      className={styles.pager}
      onPointerDown={press}
      onPointerMove={move}
      onPointerUp={letGo}
      onPointerCancel={dropPull}
      onWheel={wheel}
      onClickCapture={(event) => hasPulled.current && event.detail > 0 && event.stopPropagation()}
    >
      <div ref={track} className={styles.track}>
        {current === first && (
          <div className={styles.above} aria-hidden style={{ top: `${first * 100}%` }}>
            <LoadingSpinner size={24} />
          </div>
        )}
        {slots
          .filter(({ number }) => number >= current - 1 && number <= current + AHEAD)
          .map((slot) => (
            <div
              key={slot.number}
              className={styles.slot}
              data-slot={slot.number}
              style={{ top: `${slot.number * 100}%` }}
              inert={slot.number !== current}
            >
              {renderSlot(slot)}
            </div>
          ))}
      </div>
      <SpokenSteps
        title={slots.find(({ number }) => number === current)?.item?.season.name}
        hasPrevious={current > first}
        hasNext={current < last}
        onStep={(step) => turnTo(target.current! + step)}
      />
    </div>
  )
}

const shiftTo = (position: number) => `translateY(${position * -100}%)`

/** The number of the slot in view; 1.5 is half way from the second to the third. */
function positionOf(track: HTMLElement): number {
  return -new DOMMatrix(getComputedStyle(track).transform).m42 / track.clientHeight
}

/** In pixels a second, upwards. */
function speedOf({ moves }: Pull, now: number): number {
  const [from, to] = [moves[0]!, moves.at(-1)!]
  const hasStopped = now - to.time > RECENT_MS / 2
  return hasStopped || to.time === from.time ? 0 : ((from.y - to.y) / (to.time - from.time)) * 1000
}
