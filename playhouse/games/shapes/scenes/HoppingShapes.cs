/*
 * Builds the picture that EntryScene hands to its loading screen: hills, and three shapes with
 * shadows, moved by one looping clip. Make names the objects after their forms, and Hop addresses
 * them by these names, so a form may occur only once in the row.
 */
namespace Playhouse.Games.Shapes;

/// <summary>What a child sees who waits for levels: three shapes hop in turn.</summary>
internal static class HoppingShapes
{
    /// <summary>
    /// The shapes' middles rest at 0, so their feet are 1.2 below. Hop relies on it: squashed to
    /// 0.85, the lower half loses 0.15 * 1.2 = 0.18, which is how far the shape is lowered.
    /// </summary>
    private const float Ground = -1.2f;

    private static readonly (string Form, string Color, float X)[] _shapes =
        [("circle", "blue", -4), ("star", "yellow", 0), ("heart", "red", 4)];

    private static readonly (Vector2 At, Vector2[] Outline, Color Color)[] _hills =
    [
        ((-6.5f, -7), Ellipse(8, 7.4f), Color.Parse("#63c19c")),
        ((7.5f, -7), Ellipse(7, 6.8f), Color.Parse("#5cc072")),
        ((0, -7), Ellipse(17, 6.2f), Color.Parse("#86d95c")),
    ];

    private static readonly Vector2[] _shadow = Ellipse(1.2f, 0.2f);

    /// <summary>
    /// Reads _shapes, which must therefore be initialized above. The hops are centred on starts at
    /// 0.2, 0.65 and 1.1; the last ends at 1.1 + 0.8 = 1.9, within the 2.1 of a round. A fourth
    /// shape would end at 2.35 and need a longer clip.
    /// </summary>
    private static readonly Clip _hops = new("hops", 2.1f,
        [.. _shapes.SelectMany((shape, place) => Hop(shape.Form, at: 0.2f + 0.45f * place))])
    { Loops = true };

    public static Template Template => new("Hopping shapes", Make) { ArtFolders = ["shapes/pieces"] };

    private static SceneObject Make()
    {
        var row = new SceneObject("Row");
        foreach (var (at, outline, color) in _hills)
            row.Add("Hill", at, new PolygonRenderer { Points = outline, Color = color, Order = -2 });
        foreach (var (form, color, x) in _shapes)
        {
            row.Add($"{form}-shadow", at: (x, Ground),
                new PolygonRenderer { Points = _shadow, Color = Color.Parse("#5fb545"), Order = -1 });
            row.Add(form, at: (x, 0), ShapeFigure.Make(form, color, scale: 1.3f));
        }
        row.Add(new ClipPlayer { First = _hops });
        return row;
    }

    /// <summary>
    /// Corner 16 of 64, for example, is a quarter turn and gives (0, halfHeight).
    /// </summary>
    private static Vector2[] Ellipse(float halfWidth, float halfHeight) =>
    [
        .. Enumerable.Range(0, 64)
            .Select(corner => MathF.SinCos(corner * MathF.Tau / 64))
            .Select(way => new Vector2(way.Cos * halfWidth, way.Sin * halfHeight)),
    ];

    /// <summary>Squashed, it stays on the ground.</summary>
    private static ClipItem[] Hop(string form, float at) =>
    [
        Clip.Lift(form, (at - 0.2f, 0), (at, -0.18f), (at + 0.3f, 1.3f), (at + 0.6f, -0.16f), (at + 0.8f, 0)),
        Clip.Stretch(form, (at - 0.2f, 1), (at, 0.85f), (at + 0.15f, 1.07f), (at + 0.45f, 1.05f), (at + 0.6f, 0.87f), (at + 0.8f, 1)),
        Clip.Scale($"{form}-shadow", (at, 1), (at + 0.3f, 0.6f), (at + 0.6f, 1)),
    ];
}
