namespace Playhouse.Games.Shapes;

/// <summary>The recordings of colors, sizes and forms. German colors and sizes end as the name after them wants it.</summary>
internal static class ShapeWords
{
    private static readonly string[] _adjectives = ["blue", "green", "orange", "red", "violet", "yellow", "big", "medium", "small"];

    private static readonly (string Form, string GermanEnding)[] _names =
    [
        ("circle", "er"), ("cloud", "e"), ("flower", "e"), ("heart", "es"), ("moon", "er"), ("square", "es"), ("star", "er"), ("triangle", "es"),
    ];

    /// <summary>Like "star", and "red_star" for the color alone before this name. What is not recorded is left out.</summary>
    public static ShapeSounds All
    {
        get
        {
            var names = _names.Select(name => Word(name.Form, name.Form, name.Form));
            var described = _names.SelectMany(name => _adjectives.Select(word =>
                Word($"{word}_{name.Form}", word, $"{word}-{name.GermanEnding}")));
            return new() { _items = [.. names.Concat(described).Order()] };
        }
    }

    private static ShapeSound Word(string id, string english, string german) => new()
    {
        Id = id,
        _Items = [new("en", Content.FindSound($"en-{english}")), new("de", Content.FindSound($"de-{german}"))],
    };
}
