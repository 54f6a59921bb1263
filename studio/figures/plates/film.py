import materials
import props
from stage import light
from studio import back, fine, flat, frame, plate, soft, split
from wardrobe import actor, dress, suit, sweater


@plate
def waiting():
    canopy = materials.plain('canopy', (0.5, 0.03, 0.04), 0.4)
    actor(
        'miori',
        sweater((0.62, 0.55, 0.42), -12),
        (0, 0, 0),
        176,
        gaze=(0, 200, 0),
        pose=(2, 0, 0),
    )
    props.umbrella((3, 2, 34), 42, canopy, (0.1, 0.06, 0))
    frame(275, -8)
    back((1, 0.82, 0.6), 0.9, (0.5, 0.65, 0.9))


@plate
def missed():
    actor(
        'miori',
        sweater((0.62, 0.55, 0.42), -12),
        (0, 0, 0),
        24,
        gaze=(90, -60, 0),
        pose=(4, 0, 0),
    )
    frame(112, -4)
    split((0.65, 0.8, 1), (1, 0.72, 0.42), 0.9)


@plate
def reader():
    actor(
        'yukino',
        sweater((0.2, 0.06, 0.05)),
        (0, 0, 0),
        -22,
        gaze=(-30, -60, -34),
        pose=(10, 0, 0),
        form=dict(openness=0.7),
    )
    frame(118, -5)
    light((-20, -45, -38), 70000, 12, (1, 0.5, 0.16))
    light((50, 40, 30), 40000, 16, (0.3, 0.45, 0.8))


@plate
def summer_face():
    actor(
        'konatsu',
        dress((0.8, 0.82, 0.85), -20),
        (0, 0, 0),
        -24,
        gaze=(-80, -60, 4),
        pose=(-4, 0, 0),
        form=dict(smile=0.5),
    )
    frame(118, -5)
    back((1, 0.92, 0.75), 0.9, (1, 0.96, 0.9))
    light((-50, -70, 30), 40000, 40)


@plate
def night_worker():
    actor(
        'shun',
        suit((0.05, 0.06, 0.09), None),
        (0, 0, 0),
        26,
        gaze=(60, -80, -30),
        pose=(8, 0, 0),
        form=dict(frown=0.5),
    )
    frame(122, -6)
    light((40, -60, -20), 50000, 20, (0.5, 0.72, 1))
    light((-60, 30, 30), 60000, 18, (1, 0.7, 0.4))


@plate
def bridegroom():
    actor(
        'renji',
        suit((0.015, 0.015, 0.02), (0.7, 0.68, 0.64)),
        (0, 0, 0),
        22,
        gaze=(30, -90, -30),
        pose=(8, 0, 0),
        form=dict(frown=0.4),
    )
    frame(120, -5)
    soft((1, 0.88, 0.72), (1, 0.75, 0.5))


@plate
def neighbour():
    actor(
        'minato',
        sweater((0.5, 0.34, 0.12)),
        (0, 0, 0),
        30,
        gaze=(80, -70, 6),
        form=dict(smile=0.7),
        pose=(-2, 0, 0),
    )
    frame(122, -6)
    soft((1, 0.84, 0.6), (0.4, 0.55, 1))


@plate
def neighbour_girl():
    actor(
        'kotono',
        sweater((0.12, 0.3, 0.34)),
        (0, 0, 0),
        -30,
        gaze=(-80, -70, 6),
        form=dict(smile=0.7),
        pose=(-2, 0, 0),
    )
    frame(122, -6)
    soft((1, 0.84, 0.6), (0.4, 0.55, 1))


@plate
def soda_drinker():
    actor(
        'konatsu',
        sweater((0.95, 0.75, 0.05), -13),
        (0, 0, 0),
        14,
        gaze=(60, -90, 40),
        pose=(-9, 8, 0),
        form=dict(smile=1.2, part=0.7, eyes=1.42, openness=1.3),
        look=dict(blush=0.8),
    )
    frame(122, -6)
    flat(1.15)
    light((60, 40, 30), 90000, 16, (0.7, 1, 0.5))


@plate
def late_eater():
    actor(
        'riku',
        suit((0.04, 0.06, 0.13), (0.5, 0.05, 0.03)),
        (0, 0, 0),
        -10,
        gaze=(0, -60, -40),
        pose=(7, -5, 0),
        form=dict(smile=1.1, part=0.25, openness=0.7),
        look=dict(blush=0.7),
    )
    frame(122, -6)
    soft((1, 0.8, 0.5), (1, 0.45, 0.2), 1.15)
    light((0, -60, -45), 26000, 16, (1, 0.7, 0.35))


@plate
def stranger():
    actor(
        'sakuya',
        sweater((0.62, 0.6, 0.56), -13),
        (0, 0, 0),
        -12,
        gaze=(0, -130, 0),
        pose=(2, -4, 0),
        form=dict(smile=0.6),
    )
    frame(118, -5)
    back((1, 0.94, 0.8), 0.8, (1, 0.97, 0.92))
    light((-50, -70, 30), 46000, 40)
    fine(256)
