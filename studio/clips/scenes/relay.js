/*
 * Stages a relay race: three runners' legs seen from the track, a runner speaking, and the fourth
 * runner introduced behind a banner. Evening paints sky and stand and must come before track,
 * which covers everything below the horizon; rush goes on top as speed lines. All motion follows
 * from t, and the helpers that change the global alpha put it back to 1.
 */
import {
  H,
  W,
  c,
  chance,
  ease,
  face,
  figure,
  glow,
  ground,
  lively,
  mix,
  painted,
  shade,
} from '../film.js'
import { pop, words } from '../lettering.js'

/**
 * Stand, track and speed lines all hang on this height, so moving it shifts them together.
 */
const horizon = 560

function evening() {
  ground(['#27407a', '#e88a5a', '#ffd9a0'])
  painted('clouds', { colour: '#fff', alpha: 0.3, top: 0.05, bottom: 0.42, count: 30 })
  c.fillStyle = '#2c3350'
  c.fillRect(0, horizon - 110, W, 130)
  // Seeding by k alone keeps each spectator in place from frame to frame.
  for (let k = 0; k < 260; k++) {
    c.fillStyle = ['#f4d3b0', '#c9675a', '#6f83b8', '#e8e4dc'][k % 4]
    c.globalAlpha = 0.75
    c.fillRect(W * chance(k), horizon - 104 + 84 * chance(k * 3), 9, 11)
  }
  c.globalAlpha = 1
}

/** The track as the runner sees it; `way` is how far he has come. */
function track(way, middle = W / 2) {
  c.fillStyle = '#b23a22'
  c.fillRect(0, horizon, W, H)
  // Lines lie 16 apart at the horizon and 300 apart at the bottom, and widen from 2 to 28, which
  // gives the perspective.
  for (let lane = -6; lane <= 6; lane++) {
    c.fillStyle = '#f4ece0'
    c.beginPath()
    c.moveTo(middle + lane * 16 - 1, horizon)
    c.lineTo(middle + lane * 16 + 1, horizon)
    c.lineTo(middle + lane * 300 + 14, H)
    c.lineTo(middle + lane * 300 - 14, H)
    c.fill()
  }
  for (let k = 0; k < 7; k++) {
    // Cubing crowds the bands near the horizon and speeds them up as they approach: a phase of 0.5
    // gives only 0.125 of the way down.
    const near = ((k / 7 + way) % 1) ** 3
    c.globalAlpha = 0.35 * near
    c.fillStyle = '#5c150a'
    c.fillRect(0, mix(horizon, H, near), W, 60 * near)
  }
  c.globalAlpha = 1
}

function rush(t, strength) {
  c.strokeStyle = '#fff'
  for (let k = 0; k < 26; k++) {
    // The lines jump to new angles 14 times per unit of time. A step of 31 exceeds the 26 lines,
    // so successive sets share no seed.
    const angle = chance(k + Math.floor(t * 14) * 31) * Math.PI * 2
    const from = 420 + 160 * chance(k * 3)
    c.globalAlpha = strength * 0.6
    c.lineWidth = 3 + 5 * chance(k * 7)
    c.beginPath()
    c.moveTo(W / 2 + Math.cos(angle) * from, horizon + Math.sin(angle) * from * 1.4)
    c.lineTo(W / 2 + Math.cos(angle) * 1100, horizon + Math.sin(angle) * 1500)
    c.stroke()
  }
  c.globalAlpha = 1
}

export default [
  [
    4.8,
    (t) => {
      // Each leg lasts 1.6; the cap keeps the index at 2 when t reaches 4.8.
      const leg = Math.min(2, Math.floor(t / 1.6))
      c.save()
      // Only stand and track shake, since the restore comes before the speed lines and the title.
      c.translate(0, Math.sin(t * 22) * 7)
      evening()
      track(t * 1.7, W / 2 + [60, -50, 0][leg])
      c.restore()
      rush(t, 1)
      words(`第${'一二三'[leg]}走者`, {
        y: 300,
        size: 132,
        fill: '#fff',
        outlines: [[10, '#b23a22']],
        scale: pop(t - leg * 1.6, 0.05, 0.25),
        turn: -0.06,
      })
    },
  ],
  [
    4.8,
    (t) => {
      ground(['#3a5596', '#f2a468', '#ffdfae'])
      glow(560, 330, 520, '#fff0c0', 0.6)
      face('runner', t, {
        y: 0.58,
        size: 1.26,
        speaks: [
          [0.8, 1.8],
          [2.6, 3.8],
        ],
      })
    },
  ],
  [
    5.4,
    (t) => {
      evening()
      figure('relay', { y: 0.6, size: 1.7, filter: lively })
      // Painted after the figure, the banner covers it from 530 to 614.
      c.fillStyle = '#27407a'
      c.fillRect(0, 530, W, 84)
      c.fillStyle = '#e8e4dc'
      c.fillRect(0, 530, W, 8)
      c.fillRect(0, 604, W, 10)
      words('第四走者', {
        y: 300,
        size: 132,
        fill: '#fff',
        outlines: [[10, '#27407a']],
        scale: pop(t, 0.8),
        turn: -0.06,
      })
      shade('#10162c', ease(t, 4.6, 5.4))
    },
  ],
]
