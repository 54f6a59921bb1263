// What every clip draws with. A frame is 720 × 1280, or lies on its side; `t` is the time in seconds.

import { paint } from '../posters/effects.js'

const canvas = document.querySelector('canvas')
export const { width: W, height: H } = canvas
export const c = canvas.getContext('2d')
const pictures = {}

/** From 0 to 1 while t goes from a to b, gently at both ends. */
export const ease = (t, a, b) => {
  const share = Math.min(1, Math.max(0, (t - a) / (b - a)))
  return share * share * (3 - 2 * share)
}
export const mix = (a, b, share) => a + (b - a) * share
/** The same number for the same seed, between 0 and 1. */
export const chance = (seed) => {
  const wild = Math.sin(seed * 127.1 + 311.7) * 43758.5453
  return wild - Math.floor(wild)
}

export function ground(colours, angle = 0) {
  const along = c.createLinearGradient(0, 0, Math.sin(angle) * H, Math.cos(angle) * H)
  colours.forEach((colour, index) => along.addColorStop(index / (colours.length - 1), colour))
  c.fillStyle = along
  c.fillRect(0, 0, W, H)
}

/** A rendered figure; x and y are its middle, `size` its width in frames. */
export function figure(
  name,
  { x = 0.5, y = 0.5, size = 1, alpha = 1, flip = false, filter = 'none', turn = 0 } = {},
) {
  const picture = pictures[name]
  const width = W * size
  const height = (width * picture.height) / picture.width
  c.save()
  c.globalAlpha = alpha
  c.filter = filter
  c.translate(W * x, H * y)
  c.rotate(turn)
  c.scale(flip ? -1 : 1, 1)
  c.drawImage(picture, -width / 2, -height / 2, width, height)
  c.restore()
}

/** Rendered colours are a little pale. */
export const lively = 'saturate(1.28) contrast(1.06) brightness(1.07)'

/** Somebody who blinks, and whose lips move between the times of `speaks`: [[from, to], ...]. */
export function face(name, t, { speaks = [], ...place } = {}) {
  const isSpeaking = speaks.some(([from, to]) => t > from && t < to)
  const isOpen = isSpeaking && chance(Math.floor(t * 7.5)) > 0.42
  const moment = isOpen ? '.talk' : (t + 1.1) % 3.3 < 0.13 ? '.blink' : ''
  figure(name + moment, { filter: lively, ...place })
}

const sheets = new Map()

/** A ground of the posters, painted once; `sheet` is its size and where it lies. */
export function painted(effect, options = {}, sheet = {}) {
  const { x = 0, y = 0, width = W, height = H, alpha = 1 } = sheet
  const key = JSON.stringify([effect, options, width, height])
  if (!sheets.has(key)) {
    sheets.set(key, new OffscreenCanvas(width, height))
    paint(sheets.get(key), effect, options)
  }
  c.save()
  c.globalAlpha = alpha
  c.drawImage(sheets.get(key), x, y)
  c.restore()
}

export function glow(x, y, radius, colour, alpha = 1) {
  const light = c.createRadialGradient(x, y, 0, x, y, radius)
  light.addColorStop(0, colour)
  light.addColorStop(1, 'transparent')
  c.save()
  c.globalAlpha = alpha
  c.globalCompositeOperation = 'lighter'
  c.fillStyle = light
  c.fillRect(x - radius, y - radius, radius * 2, radius * 2)
  c.restore()
}

/** Drops, flakes or sparks that fall, or rise with a negative speed, and come round again. */
export function falling(t, { count = 60, speed = 900, drift = 0, sway = 0, seed = 1 }, draw) {
  for (let i = 0; i < count; i++) {
    const own = 0.6 + chance(i + seed) * 0.8
    const way = H + 200
    const y = ((((chance(i * 3.1 + seed) * way + t * speed * own) % way) + way) % way) - 100
    const x =
      ((chance(i * 7.7 + seed) * (W + 200) +
        t * drift * own +
        Math.sin(t * own + i) * sway +
        4000) %
        (W + 200)) -
      100
    draw(x, y, own, i)
  }
}

export function rain(t, alpha = 0.35, count = 70) {
  c.strokeStyle = '#cfe6ff'
  c.lineWidth = 1.6
  falling(t, { count, speed: 1900, drift: -160 }, (x, y, own) => {
    c.globalAlpha = alpha * own
    c.beginPath()
    c.moveTo(x, y)
    c.lineTo(x + 6, y - 70 * own)
    c.stroke()
  })
  c.globalAlpha = 1
}

export function snow(t, count = 80) {
  c.fillStyle = '#fff'
  falling(t, { count, speed: 95, drift: 14, sway: 24 }, (x, y, own, i) => {
    c.globalAlpha = 0.35 + 0.6 * chance(i * 1.7)
    c.beginPath()
    c.arc(x, y, 2 + 5 * chance(i * 2.3) ** 3, 0, 7)
    c.fill()
  })
  c.globalAlpha = 1
}

export function embers(t, count = 36) {
  falling(t, { count, speed: -150, sway: 40 }, (x, y, own, i) =>
    glow(x, y, 6 + 8 * chance(i), '#ff9a3c', 0.4 + 0.6 * Math.sin(t * 5 + i) ** 2),
  )
}

export function bokeh(t, { colours, count = 24, top = 0.2, bottom = 0.6, size = 40 }) {
  for (let i = 0; i < count; i++) {
    c.globalAlpha = 0.14 + 0.2 * chance(i * 5.5) + 0.05 * Math.sin(t * 0.8 + i)
    c.fillStyle = colours[i % colours.length]
    c.beginPath()
    c.arc(
      W * chance(i * 9.1),
      H * mix(top, bottom, chance(i * 4.3)),
      size * (0.3 + chance(i)),
      0,
      7,
    )
    c.fill()
  }
  c.globalAlpha = 1
}

export function stars(t, count = 130) {
  c.fillStyle = '#fff'
  for (let i = 0; i < count; i++) {
    c.globalAlpha = 0.3 + 0.5 * chance(i) + 0.2 * Math.sin(t * 1.4 + i)
    c.fillRect(
      W * chance(i * 1.9),
      H * chance(i * 4.7),
      2 + 2 * chance(i * 8) ** 4,
      2 + 2 * chance(i * 8) ** 4,
    )
  }
  c.globalAlpha = 1
}

/** The moon with a bite out of it, at its upper right. */
export function crescent(l, x, y, radius, colour) {
  l.save()
  l.beginPath()
  l.rect(x - radius, y - radius, radius * 2, radius * 2)
  l.arc(x + radius * 0.42, y - radius * 0.36, radius * 0.86, 0, 7)
  l.clip('evenodd')
  l.fillStyle = colour
  l.beginPath()
  l.arc(x, y, radius, 0, 7)
  l.fill()
  l.restore()
}

/** Wedges of light that turn about a place. */
export function rays(turn, { x, y, colour, count = 16, alpha = 1 }) {
  c.save()
  c.translate(x, y)
  c.rotate(turn)
  c.globalAlpha = alpha
  c.fillStyle = colour
  c.beginPath()
  for (let k = 0; k < count; k++) {
    c.moveTo(0, 0)
    c.arc(0, 0, H * 1.2, ((k * 2) / count) * Math.PI, ((k * 2 + 1) / count) * Math.PI)
  }
  c.fill()
  c.restore()
}

/** Houses whose windows are lit while `lit(index)` says so. */
export function town(
  base,
  { colour = '#0c1230', light = '#ffcf8a', step = 130, tall = 0.34, lit = () => true, seed = 1 },
) {
  let index = 0
  for (let k = 0, x = -20; x < W; k++) {
    const width = step * (0.7 + chance(k + seed) * 0.7)
    const top = H * (base - tall * (0.3 + 0.7 * chance(k * 2.2 + seed)))
    c.globalAlpha = 1
    c.fillStyle = colour
    c.fillRect(x, top, width + 1, H)
    c.fillStyle = light
    for (let y = top + 18; y < H * base; y += 30)
      for (let at = x + 12; at < x + width - 18; at += 26) {
        index++
        if (chance(index * 1.3 + seed) > 0.42 || !lit(index)) continue
        c.globalAlpha = 0.35 + 0.6 * chance(index)
        c.fillRect(at, y, 13, 16)
      }
    x += width
  }
  c.globalAlpha = 1
}

export function shade(colour, alpha) {
  c.globalAlpha = alpha
  c.fillStyle = colour
  c.fillRect(0, 0, W, H)
  c.globalAlpha = 1
}

/** The same shots, dark at the foot: there the feed writes the title in light letters. */
export const footed = (colour, shots) =>
  shots.map(([seconds, draw]) => [
    seconds,
    (t, share) => {
      draw(t, share)
      const dusk = c.createLinearGradient(0, H * 0.62, 0, H)
      dusk.addColorStop(0, `${colour}00`)
      dusk.addColorStop(0.6, `${colour}b0`)
      dusk.addColorStop(1, `${colour}e0`)
      c.fillStyle = dusk
      c.fillRect(0, H * 0.62, W, H)
    },
  ])

/** Shots one after the other; each is [seconds, draw(time within it, share of it)]. */
export function play(shots, t) {
  for (const [seconds, draw] of shots) {
    if (t < seconds || draw === shots.at(-1)[1]) {
      draw(t, t / seconds)
      return
    }
    t -= seconds
  }
}

/** Fetches the rendered figures; the shots may then be filmed. */
export async function load(files) {
  await Promise.all(
    Object.entries(files).map(async ([name, address]) => {
      const picture = new Image()
      picture.src = address
      await picture.decode()
      pictures[name] = picture
    }),
  )
}

/** Draws the frame at a time and gives it as PNG in base64: the noise of a JPEG costs the films bytes. */
export function shoot(shots, t) {
  c.setTransform(1, 0, 0, 1, 0, 0)
  c.globalAlpha = 1
  c.filter = 'none'
  play(shots, t)
  return canvas.toDataURL('image/png').slice(22)
}
