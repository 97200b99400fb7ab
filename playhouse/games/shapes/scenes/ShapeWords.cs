namespace Playhouse.Games.Shapes;

/// <summary>
/// What colors, sizes and forms are called. Before a form, a German color or size takes the ending that the form wants: "roter Stern",
/// "rotes Herz", "rote Blume".
/// </summary>
internal static class ShapeWords
{
    private const string Masculine = "-er";
    private const string Neuter = "-es";
    private const string Feminine = "-e";

    private static readonly (string Id, string Ending)[] _forms =
    [
        ("circle", Masculine),
        ("cloud", Feminine),
        ("flower", Feminine),
        ("heart", Neuter),
        ("moon", Masculine),
        ("square", Neuter),
        ("star", Masculine),
        ("triangle", Neuter),
    ];

    private static readonly string[] _withEndings = ["big", "blue", "green", "medium", "red", "small", "yellow"];

    /// <summary>"Orange" and "lila" are the same before every form.</summary>
    private static readonly string[] _withoutEndings = ["orange", "violet"];

    public static ShapeSounds All => new()
    {
        _items =
        [
            .. _forms.Select(form => Word(form.Id)),
            .. _withEndings.Concat(_withoutEndings).Select(id => Word(id)),
            .. _withEndings.SelectMany(_ => _forms, (id, form) => Word(id, form.Id, form.Ending)),
            .. _withoutEndings.SelectMany(_ => _forms, (id, form) => Word(id, form.Id)),
        ],
    };

    private static ShapeSound Word(string id, string form = "", string ending = "") => new()
    {
        Id = form == "" ? id : $"{id}_{form}",
        _Items = [new("de", Content.Sound($"{id}{ending}-de")), new("en", Content.Sound($"{id}-en"))],
    };
}
