import numpy as np

import materials
import props
from cast import BOB, LONG, SWEPT, TIED
from stage import light
from studio import frame, plate, soft
from wardrobe import actor, dress, suit, sweater


@plate
def pawnbroker():
    glow = materials.plain('memory', (0.1, 0.75, 1.0), 0.3, emission=6)
    glass = materials.plain('glass', (0.9, 0.97, 1), 0.02)
    glass.node_tree.nodes['Principled BSDF'].inputs['Transmission'].default_value = 1.0

    def vial(points, build):
        props.rod((-9, -20, -26), (-9, -20, -10), 3.2, glass, 64)
        props.rod((-9, -20, -25), (-9, -20, -15), 2.5, glow, 48)
        props.rod(
            (-9, -20, -10), (-9, -20, -7.5), 2.6, materials.plain('cork', (0.3, 0.16, 0.07), 0.8)
        )

    actor(
        'sakuya',
        suit((0.015, 0.015, 0.025), (0.3, 0.02, 0.15), (0.05, 0.05, 0.07)),
        (2, 0, 0),
        12,
        pose=(7, 5, 0),
        extra=vial,
    )
    frame(125, -7)
    light((-70, -30, -10), 70000, 16, (0.1, 0.7, 1))
    light((65, 20, 20), 120000, 14, (1, 0.1, 0.55))
    light((0, -100, 20), 3500, 40, gleam=False)


@plate
def forger():
    actor(
        'chikage',
        sweater((0.03, 0.03, 0.04), -11),
        (0, 0, 0),
        -28,
        pose=(0, -4, 4),
        style=BOB | dict(fringe=4.9, hem=-7),
        form=dict(smile=0.1),
    )
    frame(112, -4)
    light((-70, -20, 10), 90000, 14, (1, 0.15, 0.5))
    light((65, 0, 20), 100000, 14, (0.15, 0.85, 0.8))
    light((0, -100, 20), 5000, 40, gleam=False)


@plate
def teacher():
    actor(
        'yamato',
        suit((0.16, 0.11, 0.07), (0.1, 0.16, 0.1)),
        (0, 0, 0),
        18,
        gaze=(40, -90, 10),
        pose=(-3, 4, 0),
        extra=lambda p, b: props.glasses(p, materials.plain('frame', (0.05, 0.03, 0.02), 0.3)),
        form=dict(smile=0.5, frown=0),
        style=SWEPT | dict(stray=0.4),
    )
    frame(130, -8)
    soft((1, 0.95, 0.85), (0.8, 1, 0.95))


@plate
def controller():
    actor(
        'miori',
        sweater((0.1, 0.11, 0.14), -12),
        (0, 0, 0),
        74,
        gaze=(90, -10, 10),
        pose=(-10, 0, 0),
        style=TIED,
    )
    frame(120, -4)
    light((75, -20, 25), 110000, 16, (1, 0.62, 0.25))
    light((-50, 50, 20), 60000, 16, (0.2, 0.5, 1))


@plate
def astronaut():
    shell, dark = materials.plain('helmet', (0.75, 0.76, 0.78), 0.2), materials.plain(
        'seal', (0.05, 0.05, 0.06), 0.4
    )

    def suit_up(points, build):
        props.dome(
            (0, 4, 2),
            (15, 15.5, 16),
            shell,
            lambda x, y, z: (y < -0.25) & (np.abs(z) < 0.68) | (z < -0.85),
            0.8,
            'helmet',
        )
        props.ring((0, 4, -13), 12.5, 1.6, dark)

    actor(
        'renji',
        sweater((0.75, 0.76, 0.78), -14),
        (0, 0, 0),
        -52,
        gaze=(-90, -30, -8),
        pose=(4, 0, 0),
        extra=suit_up,
        form=dict(smile=0.5),
    )
    frame(138, -3)
    light((-75, -10, 10), 130000, 18, (1, 0.55, 0.18))
    light((50, 50, 20), 60000, 16, (0.3, 0.55, 1))
    light((-20, -100, 20), 6000, 40, (0.6, 0.75, 1), gleam=False)


@plate
def copied_wife():
    actor(
        'tamaki',
        dress((0.7, 0.72, 0.74), -24),
        (0, 0, 0),
        -4,
        pose=(0, 0, 0),
        style=SIDE_STRAIGHT,
        form=dict(smile=0.15),
        look=dict(lips=(0.7, 0.15, 0.17)),
    )
    frame(112, -4)
    light((-60, -60, 30), 60000, 20, (0.9, 1, 1))
    light((60, 30, 20), 80000, 18, (0.5, 1, 0.95))
    light((30, -90, 0), 12000, 50, gleam=False)


SIDE_STRAIGHT = LONG | dict(part=-3, hem=-16, wave=0.1, clump=0.3)
