namespace Playhouse.Games.Cars;

/// <summary>A wall of toy bricks with a crate on it, through which the car drives. Its middle stands on its origin.</summary>
internal static class ToyWall
{
    // As drawn, without its studs.
    private static readonly Vector2 _brick = (84, 44);
    private static readonly Vector2 _crate = (80, 80);

    private static readonly string[][] _rows = [["red", "yellow"], ["blue", "red"], ["yellow", "blue"], ["red", "yellow"]];

    public static SceneObject Make()
    {
        const float width = 2.52f;
        const float height = 1.32f;
        var wall = new SceneObject("Wall");
        for (var row = 0; row < _rows.Length; row++)
            for (var i = 0; i < 2; i++)
                wall.Add(Block($"toy-brick-{_rows[row][i]}", _brick, ((i - 0.5f) * width + (row % 2 - 0.5f) * 0.8f, row * height)));
        wall.Add(Block("crate", _crate, (0, _rows.Length * height)));
        return wall;
    }

    private static SceneObject Block(string drawing, Vector2 pixels, Vector2 foot) => LooseRoadThing.Box(drawing, pixels, foot, mass: 0.8f,
        new SoundSource { Clip = Content.Sound("cars/crate-tumble"), Volume = 0.5f },
        new CollisionObject { disableCollisionCarOnCollide = true, addForceOnCollide = true });
}
