from math import pi

import bpy
import numpy as np

import body
import materials
import props
from cast import BOB, LONG, MOP, WAVES
from stage import camera, light
from studio import back, frame, plate
from wardrobe import actor, cloth, dress, sailor, sweater


@plate
def schoolgirl():
    actor(
        'hibari',
        sailor(),
        (0, 0, 0),
        30,
        gaze=(30, -60, -24),
        pose=(9, 0, 0),
        style=BOB | dict(fringe=5.0, hem=-9),
        form=dict(smile=0.4),
    )
    frame(130, -8)
    back((1, 0.93, 0.8), 1.2, (1, 0.97, 0.93))


@plate
def schoolgirl_away():
    actor(
        'hibari',
        sailor((0.02, 0.03, 0.08)),
        (0, 0, 0),
        -60,
        gaze=(-90, -40, 18),
        pose=(-8, 0, 0),
        style=LONG | dict(fringe=5.0, hem=-20),
    )
    frame(130, -8)
    back((1, 0.85, 0.88), 1.2, (1, 0.95, 0.95))


@plate
def relay():
    track, line = materials.plain(
        'track', (0.42, 0.06, 0.03), 0.85, bump=0.6, bump_scale=900
    ), materials.plain('line', (0.82, 0.82, 0.8), 0.6)
    props.box((0, 4500, -1), (6000, 12000, 2), track)
    for k in range(-5, 6):
        props.box((k * 122, 4500, 0.1), (5, 12000, 0.4), line)
    baton = materials.plain('baton', (0.02, 0.2, 0.6), 0.25, 0.3)
    props.rod((38, 40, 2.2), (70, 62, 2.2), 2.0, baton, 48)
    bpy.context.scene.render.film_transparent = True
    camera((61, -160, 46), (61, 120, 12), 42, 2.0)
    bpy.context.scene.camera.data.dof.focus_distance = 215
    light((-300, 500, 420), 5200000, 80, (1, 0.82, 0.55), target=(60, 50, 0))
    light((0, -500, 500), 1500000, 300, (0.7, 0.85, 1), target=(60, 50, 0))


@plate
def runner():
    actor(
        'minato',
        sweater((0.75, 0.76, 0.78)),
        (0, 0, 0),
        26,
        gaze=(60, -90, 6),
        pose=(-4, 0, 0),
        form=dict(frown=0.5),
        style=MOP | dict(wave=0.5, stray=0.35),
    )
    frame(120, -6)
    back((1, 0.78, 0.45), 1.2)


@plate
def angel():
    actor(
        'maria',
        dress((0.85, 0.85, 0.88), -23),
        (0, 0, 0),
        12,
        pose=(-6, -8, 0),
        form=dict(smile=0.9, part=0.4),
        colour=(0.72, 0.5, 0.28),
        style=WAVES | dict(fringe=5.2, fringe_width=0.5),
    )
    frame(132, -7)
    back((1, 0.95, 0.8), 1.0, (1, 1, 1))
    light((-40, -80, 20), 30000, 40)


@plate
def islander():
    straw, ribbon = materials.plain(
        'straw', (0.72, 0.5, 0.22), 0.75, bump=0.8, bump_scale=3
    ), cloth(0.1, 0.2, 0.45)

    def hat(points, build):
        props.dome((0, 4.4, 9.5), (9.6, 10.8, 7.5), straw, lambda x, y, z: z < -0.05, 0.4, 'crown')
        around, out = np.meshgrid(
            np.linspace(0, 2 * pi, 160, endpoint=False), np.linspace(0.93, 2.05, 24)
        )
        wave = 0.7 * np.sin(around * 2 + 0.6) * (out - 0.9)
        rim = np.stack(
            [
                np.sin(around) * 9.6 * out,
                4.4 - np.cos(around) * 10.8 * out,
                9.4 - (out - 0.93) * 2.4 + wave,
            ],
            -1,
        )
        index = np.arange(160 * 24).reshape(24, 160)
        faces = np.stack(
            [index[:-1], np.roll(index[:-1], -1, 1), np.roll(index[1:], -1, 1), index[1:]], -1
        ).reshape(-1, 4)
        body.mesh(rim.reshape(-1, 3), faces, straw, 'rim', 0.35)
        body.band(
            [(np.sin(a) * 9.9, 4.4 - np.cos(a) * 11.1, 10.4) for a in np.linspace(0, 2 * pi, 40)],
            2.2,
            ribbon,
            0.2,
        )

    actor(
        'konatsu',
        dress((0.8, 0.82, 0.85), -20),
        (0, 0, 0),
        158,
        gaze=(60, 200, 0),
        pose=(0, 0, -14),
        extra=hat,
        style=LONG | dict(hem=-24, wave=0.8),
    )
    frame(165, -6)
    back((1, 0.9, 0.7), 0.9, (1, 0.95, 0.9))
    light((-60, -60, 40), 60000, 30, (1, 0.9, 0.75))
