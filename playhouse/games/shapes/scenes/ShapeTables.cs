namespace Playhouse.Games.Shapes;

/// <summary>What the ids in the level files stand for. The tables are in the order of their ids.</summary>
internal static class ShapeTables
{
    /// <summary>Children who see red and green alike tell them by their light, and by what blue is in them.</summary>
    public static ShapeColors Colors => new()
    {
        _items =
        [
            new() { Id = "blue", Color = Color.Parse("#52c8fb") },
            new() { Id = "green", Color = Color.Parse("#32b07a") },
            new() { Id = "orange", Color = Color.Parse("#fb8414") },
            new() { Id = "red", Color = Color.Parse("#d62839") },
            new() { Id = "violet", Color = Color.Parse("#9f6ae6") },
            new() { Id = "yellow", Color = Color.Parse("#ffe036") },
        ],
    };

    public static ShapeSizes Sizes => new()
    {
        _items = [new() { Id = "big", Scale = 1.5f }, new() { Id = "medium", Scale = 1 }, new() { Id = "small", Scale = 0.65f }],
    };

    /// <summary>The ids are hundredths of a unit a second. What moves along a diagonal is twice as fast.</summary>
    public static ShapeSpeeds Speeds => new()
    {
        _items = [.. new[] { 0, 40, 50, 60, 75, 100, 125, 150 }.Select(id => new ShapeSpeed { Id = id, Value = id / 100f })],
    };

    public static ShapeDescriptions Descriptions => new()
    {
        _items =
        [
            Describe(LevelType.Colors, DescriptionWord.Color, DescriptionWord.Name),
            Describe(LevelType.Names, DescriptionWord.Name),
            Describe(LevelType.Sizes, DescriptionWord.Size, DescriptionWord.Name),
        ],
    };

    private static ShapeDescription Describe(LevelType game, params DescriptionWord[] words) => new()
    {
        GameId = $"{game}",
        _Items = [new() { LangId = "en", _Words = [.. words] }],
    };
}
