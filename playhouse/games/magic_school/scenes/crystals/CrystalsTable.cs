namespace Playhouse.Games.MagicSchool;

/// <summary>The chest, with a place of its own for each crystal, and the plate.</summary>
internal static class CrystalsTable
{
    private const int Amount = 5;

    private const int CrystalOrder = 10;

    /// <summary>Units from one crystal to the next in the chest.</summary>
    private const float Pitch = 1.18f;

    private static readonly Vector2 _chest = (-6.98f, -2.26f);

    /// <summary>The swirl of a made potion has its middle 1.5 below what holds the crystals.</summary>
    private static readonly Vector2 _crystals = (1, 0);
    private static readonly Vector2 _plate = (0, -1.5f);

    /// <summary>The chest's rows from top to bottom. Each color has a shape of its own too.</summary>
    private static readonly DropObjectColor[] _rows =
        [DropObjectColor.Red, DropObjectColor.Yellow, DropObjectColor.Green, DropObjectColor.Blue, DropObjectColor.Rainbow];

    /// <summary>Places on the plate, from its middle. Taps fill them row by row.</summary>
    private static readonly (float Y, float[] X)[] _places =
    [
        (2.34f, [-1.45f, 0, 1.45f]),
        (1.17f, [-2.175f, -0.725f, 0.725f, 2.175f]),
        (0, [-2.9f, -1.45f, 1.45f, 2.9f]),
        (-1.17f, [-2.175f, -0.725f, 0.725f, 2.175f]),
        (-2.34f, [-1.45f, 0, 1.45f]),
    ];

    /// <summary>The colors that a formula may ask for.</summary>
    public static DropObjectColor[] Colors => [.. _rows];

    /// <returns>What answers the fingers, and the middle of the plate.</returns>
    public static (CrystalDrag Table, Transform Plate) AddTo(SceneObject room, SoundPlayer sounds)
    {
        var table = room.Add("Table", at: (-2.5f, -2.15f), new BoxCollider { Size = (15.8f, 7.2f) });
        room.Add("Chest", at: _chest, new SpriteRenderer { Sprite = CrystalsRoom.Art("chest") });
        var crystals = room.Add("Crystals", at: _crystals);
        var plate = crystals.Add("Plate", at: _plate, new SpriteRenderer { Sprite = CrystalsRoom.Art("plate") });

        var places = new List<PositionToDrop>();
        var all = new List<DragObject>();
        foreach (var (row, color) in _rows.Index())
            for (var column = 0; column < Amount; column++)
            {
                var at = _chest - _crystals + new Vector2(column - 2, 2 - row) * Pitch;
                var slot = crystals.Add("Slot", at: at).Add(new PositionToDrop { color = color, isEmpty = false });
                places.Add(slot);
                all.Add(AddCrystal(crystals, color, $"{color}{column + 1}", at, slot));
            }
        foreach (var (y, xs) in _places)
            foreach (var x in xs)
                places.Add(plate.Add("Place", at: (x, y)).Add(new PositionToDrop { layerOrder = CrystalOrder }));

        var drag = table.Add(new CrystalDrag
        {
            _crystals = [.. all],
            dropPositions = [.. places],
            _dragSpeedCoefficient = 20,
        });
        drag.CrystalsPickup.Add(() => sounds.Play(CrystalsSound.CrystalPick));
        drag.CrystalsDrop.Add(() => sounds.Play(CrystalsSound.CrystalDrop));
        drag.CrystalsMoveBack.Add(() => sounds.Play(CrystalsSound.CrystalBack));
        return (drag, plate.Transform);
    }

    /// <param name="place">None for a mere picture.</param>
    public static DragObject AddCrystal(
        SceneObject parent, DropObjectColor color, string name, Vector2 at, PositionToDrop? place = null)
    {
        var picture = new SpriteRenderer { Sprite = CrystalsRoom.Art($"crystal-{color}".ToLowerInvariant()), Order = CrystalOrder };
        return parent.Add(name, at: at, picture).Add(new DragObject { color = color, currentDropPosition = place });
    }
}
