from math import pi

import numpy as np

import body
import materials
import props
from cast import SWEPT, TIED
from studio import fine, frame, plate, soft, split
from wardrobe import actor, cloth, dress, suit, sweater


@plate
def rainy_couple():
    canopy = materials.plain('canopy', (0.12, 0.2, 0.34), 0.35)
    actor(
        'sakuya',
        suit((0.03, 0.035, 0.05), None),
        (10, 16, 5),
        14,
        gaze=(60, -90, 4),
        pose=(-2, 0, 6),
    )
    actor(
        'miori',
        sweater((0.55, 0.6, 0.68), -12.5),
        (-9, -8, -4),
        -12,
        gaze=(-10, -130, 2),
        pose=(4, -4, 0),
    )
    props.umbrella((4, 2, 42), 52, canopy, (0.05, 0.12, 0))
    frame(165, -5)
    soft((0.85, 0.92, 1), (0.6, 0.78, 1))
    fine(640)


@plate
def snow_wife():
    scarf = cloth(0.5, 0.03, 0.04, 1.0)
    wrap = lambda points, build: [
        body.band(
            [
                (
                    np.sin(a) * (8.4 + k),
                    3.6 - np.cos(a) * (8.6 + k),
                    -11.5 - k * 2.4 + np.sin(a * 2) * 0.7,
                )
                for a in np.linspace(pi, 3 * pi, 20)
            ],
            5.0,
            scarf,
            1.4,
        )
        for k in range(3)
    ]
    actor(
        'miori',
        sweater((0.72, 0.7, 0.66)),
        (0, 0, 0),
        16,
        pose=(6, 5, 0),
        extra=wrap,
        look=dict(blush=0.6),
    )
    frame(105, -3)
    soft((0.9, 0.95, 1), (0.75, 0.88, 1), 1.1)


@plate
def contract_couple():
    actor(
        'renji',
        suit((0.015, 0.015, 0.02), (0.3, 0.24, 0.12)),
        (13, 8, 5),
        62,
        gaze=(-40, -80, 0),
        pose=(0, 0, -16),
    )
    actor(
        'kotono',
        dress((0.8, 0.78, 0.74), -25),
        (-13, 0, -5),
        -58,
        gaze=(0, -130, 0),
        pose=(2, 0, 18),
        style=TIED,
        look=dict(lips=(0.75, 0.12, 0.15)),
    )
    frame(155, -8)
    soft((1, 0.88, 0.72), (1, 0.75, 0.5))


@plate
def train_window():
    actor(
        'nagi',
        sweater((0.2, 0.24, 0.32)),
        (4, 0, 0),
        -66,
        gaze=(-80, -20, 2),
        pose=(5, 0, 4),
    )
    frame(125, -5)
    split((1, 0.78, 0.52), (0.35, 0.55, 1), 0.8)


@plate
def train_man():
    actor(
        'amane',
        suit((0.05, 0.055, 0.07), None),
        (0, 0, 0),
        66,
        gaze=(80, -30, 2),
        pose=(2, 0, -4),
    )
    frame(125, -5)
    split((0.7, 0.82, 1), (0.5, 0.7, 1), 0.7)


@plate
def tailor_pair():
    actor(
        'toru',
        suit((0.5, 0.47, 0.42), None, (0.7, 0.68, 0.64)),
        (11, 4, 4),
        44,
        gaze=(-30, -60, -5),
        pose=(4, 0, -10),
        style=SWEPT | dict(length=(11, 6)),
    )
    actor(
        'minato',
        suit((0.08, 0.05, 0.035), (0.22, 0.12, 0.05)),
        (-12, 0, -2),
        -46,
        gaze=(30, -10, 8),
        pose=(-5, 0, 0),
    )
    frame(150, -7)
    soft((1, 0.84, 0.62), (1, 0.7, 0.4))


def petal(*colour):
    material = materials.plain('petal', colour, 0.6)
    material.node_tree.nodes['Principled BSDF'].inputs['Emission'].default_value = (*colour, 1)
    material.node_tree.nodes['Principled BSDF'].inputs['Emission Strength'].default_value = 0.22
    return material


@plate
def flower_woman():
    white, pale = petal(0.93, 0.92, 0.88), petal(0.95, 0.88, 0.6)
    actor('yukino', None, (0, 0, 0), 8, pose=(-6, 8, 0), form=dict(openness=0.95))
    places = [
        (-10, -16, -15, 8),
        (3, -18, -19, 9.5),
        (13, -14, -13, 8),
        (-17, -8, -5, 6.5),
        (18, -8, -3, 6),
        (-4, -20, -29, 9),
        (12, -19, -28, 9),
        (-17, -15, -25, 9),
        (22, -10, -20, 8),
        (-21, -6, 5, 5),
    ]
    for seed, (x, y, z, size) in enumerate(places):
        props.flower(
            (x, y, z), size, pale if seed % 4 == 3 else white, (x * 0.03, -1, 0.25), seed=seed
        )
    frame(120, -7)
    soft((1, 0.97, 0.92), (0.9, 0.95, 1), 0.9)
