namespace Playhouse.Games.Shapes;

/// <summary>Where things fall and wait in the endless game, and how it grows.</summary>
internal static class ExtraTables
{
    /// <summary>Where shapes begin to fall, above the picture. Nothing else stands in these four lanes.</summary>
    public static readonly Vector2[] SpawnPoints = [(-6.4f, 6.4f), (-2.6f, 6.4f), (2.6f, 6.4f), (6.4f, 6.4f)];

    /// <summary>Where holes stand, between the lanes. The first ones are taken first.</summary>
    public static readonly Vector2[] HolePoints =
        [(0, 0.6f), (-4.5f, -0.9f), (4.5f, -0.9f), (-4.5f, 2.4f), (4.5f, 2.4f), (0, -2.1f), (-8.4f, 0.6f), (8.4f, 1.9f)];

    /// <summary>Any two that follow each other are easily told apart.</summary>
    public static ExtraGameColors Colors => new()
    {
        _items = [.. ((string[])["red", "blue", "yellow", "green", "violet", "orange"]).Select(id => ShapeTables.Colors[id]!.Color)],
    };

    public static ExtraGameForms Forms => new() { _items = ["star", "circle", "heart", "square", "flower", "triangle", "moon", "cloud"] };

    public static ExtraGameEvolution Evolution => new()
    {
        StartSpeed = 0.9f,
        StartSpawnPeriod = 3.4f,
        StartHolesCount = 3,
        _items =
        [
            new() { Id = 7, FormCountDelta = 1, SpawnPeriodDelta = -0.2f, SpeedDelta = 0.15f },
            new() { Id = 13, ColorCountDelta = 1, SpawnPeriodDelta = -0.2f, HoleCountDelta = 1, SpeedDelta = 0.15f },
            new() { Id = 21, FormCountDelta = 1, SpawnPeriodDelta = -0.4f, SpeedDelta = 0.05f },
            new() { Id = 30, ColorCountDelta = 1, SpawnPeriodDelta = -0.3f, HoleCountDelta = 1 },
            new() { Id = 42, FormCountDelta = 1, SpawnPeriodDelta = -0.2f, SpeedDelta = 0.05f },
            new() { Id = 55, FormCountDelta = 1, SpawnPeriodDelta = -0.2f, HoleCountDelta = 1 },
            new() { Id = 70, ColorCountDelta = 1, SpawnPeriodDelta = -0.2f, SpeedDelta = 0.1f },
            new() { Id = 86, FormCountDelta = 1, SpawnPeriodDelta = -0.2f },
            new() { Id = 104, ColorCountDelta = 1, SpawnPeriodDelta = -0.2f, SpeedDelta = 0.1f },
            new() { Id = 124, FormCountDelta = 1, SpawnPeriodDelta = -0.2f },
            new() { Id = 150, SpawnPeriodDelta = -0.2f },
        ],
    };
}
