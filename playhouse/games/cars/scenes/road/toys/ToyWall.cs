namespace Playhouse.Games.Cars;

/// <summary>A wall of toy bricks and crates, through which the car drives. It stands on its origin.</summary>
internal static class ToyWall
{
    // Of the drawings, without a brick's studs.
    private static readonly Vector2 _brick = (84, 44);
    private static readonly Vector2 _crate = (80, 80);

    public static SceneObject Make()
    {
        var wall = new SceneObject("Wall");
        var unit = RoadScenery.Scale / Screen.PixelsPerUnit;
        string[] colors = ["red", "blue", "yellow"];
        for (var row = 0; row < 4; row++)
            for (var i = 0; i < 2; i++)
                wall.Add(Block($"toy-brick-{colors[(row + i * 2) % 3]}", _brick), at: ((i * 84 + row % 2 * 30) * unit, row * 44 * unit));
        wall.Add(Block("crate", _crate), at: (50 * unit, 4 * 44 * unit));
        return wall;
    }

    private static SceneObject Block(string drawing, Vector2 pixels)
    {
        var size = pixels / Screen.PixelsPerUnit;
        return LooseThing.Make(drawing, new BoxCollider { Size = size, Offset = (0, size.Y / 2) }, mass: 1,
            new SoundSource { Clip = Content.Sound("cars/crate-tumble") },
            new CollisionObject { disableCollisionCarOnCollide = true, addForceOnCollide = true });
    }
}
