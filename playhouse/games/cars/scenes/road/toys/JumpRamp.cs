namespace Playhouse.Games.Cars;

/// <summary>Planks that lead up and end in the air. The slope begins at its origin.</summary>
internal static class JumpRamp
{
    // As drawn.
    private const float SlopeLength = 7.5f;
    private const float Length = 9.9f;
    private const float Height = 1.98f;

    // It counts as road: so the wheels have their drive on it.
    public static SceneObject Make() => new($"{ConstantsCars.Road} of planks",
        RoadScenery.Picture("cars/plank-ramp", default, RoadSortingOrders.OnRoad),
        new EdgeCollider { Points = Planks(), Friction = 1 },
        new SoundSource { Clip = Content.Sound("cars/plank") },
        new SoundOnCollision { pitchLow = 0.9f, pitchTop = 1.15f },
        new JumpingPlatform());

    private static Vector2[] Planks()
    {
        const int sections = 20;
        var line = new Vector2[sections + 3];
        for (var i = 0; i <= sections; i++)
            line[i] = (SlopeLength * i / sections, Height * Calc.SmoothStep((float)i / sections));
        (line[^2], line[^1]) = ((Length, Height), (Length, 0));
        return line;
    }
}
