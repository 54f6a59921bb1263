"""The neutral face from which every face is formed: 468 points, in centimetres."""
import struct
from pathlib import Path

import numpy as np

ASSETS = (
    Path(__file__).parent.parent
    / 'node_modules/@mediapipe/face_mesh/face_mesh_solution_packed_assets.data'
)
# Where the geometry lies among the assets of the version named in package.json.
GEOMETRY = slice(3737848, 3757224)

# Seen from the front, "right" is the figure's own right, which lies on the picture's left.
RIGHT_EYE = [33, 7, 163, 144, 145, 153, 154, 155, 133, 173, 157, 158, 159, 160, 161, 246]
LEFT_EYE = [362, 382, 381, 380, 374, 373, 390, 249, 263, 466, 388, 387, 386, 385, 384, 398]
RIGHT_LID = [33, 246, 161, 160, 159, 158, 157, 173, 133]
LEFT_LID = [263, 466, 388, 387, 386, 385, 384, 398, 362]
RIGHT_FOLD = [130, 247, 30, 29, 27, 28, 56, 190, 243]
LEFT_FOLD = [359, 467, 260, 259, 257, 258, 286, 414, 463]
RIGHT_BROW = [(70, 46), (63, 53), (105, 52), (66, 65), (107, 55)]
LEFT_BROW = [(300, 276), (293, 283), (334, 282), (296, 295), (336, 285)]
LIPS = [61, 146, 91, 181, 84, 17, 314, 405, 321, 375, 291, 409, 270, 269, 267, 0, 37, 39, 40, 185]
UPPER_INNER = [191, 80, 81, 82, 13, 312, 311, 310, 415]
LOWER_INNER = [95, 88, 178, 87, 14, 317, 402, 318, 324]
MOUTH_CORNERS = [61, 78, 291, 308]
OUTLINE = [
    10,
    338,
    297,
    332,
    284,
    251,
    389,
    356,
    454,
    323,
    361,
    288,
    397,
    365,
    379,
    378,
    400,
    377,
    152,
    148,
    176,
    149,
    150,
    136,
    172,
    58,
    132,
    93,
    234,
    127,
    162,
    21,
    54,
    103,
    67,
    109,
]


def neutral_face():
    """Points as (right, back, up), texture coordinates and triangles."""
    mesh = next(value for kind, value in _fields(ASSETS.read_bytes()[GEOMETRY]) if kind == 1)
    numbers, corners = [], []
    for kind, value in _fields(mesh):
        if kind == 3:
            numbers.append(value)
        elif kind == 4:
            corners.append(value)
    table = np.array(numbers).reshape(-1, 5)
    points = np.stack([table[:, 0], -table[:, 2], table[:, 1]], axis=1)
    return points, table[:, 3:], np.array(corners).reshape(-1, 3)


def _fields(data):
    at = 0
    while at < len(data):
        key, at = _varint(data, at)
        kind, wire = key >> 3, key & 7
        if wire == 0:
            value, at = _varint(data, at)
        elif wire == 5:
            value, at = struct.unpack_from('<f', data, at)[0], at + 4
        else:
            length, at = _varint(data, at)
            value, at = data[at : at + length], at + length
        yield kind, value


def _varint(data, at):
    result = shift = 0
    while True:
        byte = data[at]
        at += 1
        result |= (byte & 127) << shift
        shift += 7
        if byte < 128:
            return result, at
