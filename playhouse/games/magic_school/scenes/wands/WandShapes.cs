/*
 * Turns a table of corner lists into scene objects that can be traced. AddTo passes the rows of
 * _outlines to Add, which rounds the corners into a closed path, puts the drawn line, the sparkles
 * and the figure beside it, and ties them together in a PathLine. The shapes share one Place and
 * start inactive. WandsRoom hands the resulting lines to its Drawing and to the light ball.
 */
using Playhouse.Gameplay;

namespace Playhouse.Games.MagicSchool;

/// <summary>The shapes that can be traced. Whoever draws one sees who it is.</summary>
internal static class WandShapes
{
    /// <summary>Above all that stands in the room.</summary>
    private const int Order = 20;

    /// <summary>Clockwise. No neck is narrower than the finger's wobble, and no tip sharper than the line.</summary>
    private static readonly (string Name, (float X, float Y, float Radius)[] Corners)[] _outlines =
    [
        ("cloud",
        [
            (-1.2f, 2.7f, 1.45f), (1.95f, 2.7f, 1.2f), (1.95f, 1.05f, 0.42f), (3.65f, 1.05f, 1.28f), (3.65f, -2, 1.45f),
            (-3.65f, -2, 1.35f), (-3.65f, 0.75f, 1.3f), (-1.7f, 0.75f, 0.5f),
        ]),
        ("drop",
        [
            (0, 4, 0.6f), (3.95f, -3.3f, 2.34f), (-3.95f, -3.3f, 2.34f),
        ]),
        ("fish",
        [
            (3.3f, 2.25f, 2.2f), (-0.1f, 2.25f, 1.8f), (-1.75f, 1.05f, 0.7f), (-2.75f, 2.05f, 0.5f), (-3.65f, 2.05f, 0.5f),
            (-3.2f, 0, 0.9f), (-3.65f, -2.05f, 0.5f), (-2.75f, -2.05f, 0.5f), (-1.75f, -1.05f, 0.7f), (-0.1f, -2.25f, 1.8f),
            (3.3f, -2.25f, 2.2f),
        ]),
        ("flower",
        [
            (-1.11f, 3.43f, 1.07f), (1.11f, 3.43f, 1.07f), (1.23f, 1.55f, 0.47f), (3.06f, 2.02f, 1.07f), (3.75f, -0.1f, 1.07f),
            (2, -0.8f, 0.47f), (3.01f, -2.39f, 1.07f), (1.2f, -3.7f, 1.07f), (0, -2.25f, 0.47f), (-1.2f, -3.7f, 1.07f),
            (-3.01f, -2.39f, 1.07f), (-2, -0.8f, 0.47f), (-3.75f, -0.1f, 1.07f), (-3.06f, 2.02f, 1.07f), (-1.23f, 1.55f, 0.47f),
        ]),
        ("heart",
        [
            (0, 2.09f, 0.32f), (1.4f, 3.48f, 1.65f), (4.19f, 0.69f, 2.28f), (0, -3.5f, 0.75f), (-4.19f, 0.69f, 2.28f),
            (-1.4f, 3.48f, 1.65f),
        ]),
        ("moon",
        [
            (0.75f, 1.5f, 2.2f), (0.75f, -1.5f, 2.2f), (2.95f, -2.77f, 0.5f), (-0.44f, -3.68f, 3.28f), (-4.12f, 0, 3.28f),
            (-0.44f, 3.68f, 3.28f), (2.95f, 2.77f, 0.5f),
        ]),
        ("mushroom",
        [
            (3.4f, 3.2f, 3), (3.4f, -0.75f, 0.75f), (1.3f, -0.75f, 0.5f), (1.75f, -3.2f, 0.9f), (-1.75f, -3.2f, 0.9f),
            (-1.3f, -0.75f, 0.5f), (-3.4f, -0.75f, 0.75f), (-3.4f, 3.2f, 3),
        ]),
        ("star",
        [
            (0, 4.2f, 0.66f), (1.18f, 1.32f, 0.8f), (4.28f, 1.09f, 0.66f), (1.9f, -0.92f, 0.8f), (2.65f, -3.94f, 0.66f),
            (0, -2.3f, 0.8f), (-2.65f, -3.94f, 0.66f), (-1.9f, -0.92f, 0.8f), (-4.28f, 1.09f, 0.66f), (-1.18f, 1.32f, 0.8f),
        ]),
    ];

    /// <summary>
    /// Corners are measured from here, so the drop's tip at (0, 4) stands at y 4.35 in the room
    /// before it is rounded.
    /// </summary>
    public static Vector2 Place => (0, 0.35f);

    /// <summary>
    /// The spread runs Add at once for the eight rows, cloud first and star last, so a second call
    /// would build a second set.
    /// </summary>
    public static PathLine[] AddTo(SceneObject room) => [.. _outlines.Select(shape => Add(room, shape.Name, shape.Corners))];

    /// <summary>
    /// The name also picks the drawing, as "cloud" leads to magic_wands/shape-cloud, so a new row
    /// in the table needs a figure of that name.
    /// </summary>
    private static PathLine Add(SceneObject room, string name, (float X, float Y, float Radius)[] corners)
    {
        // The light ball takes the content in, while the shape itself grows and moves.
        var shape = room.Add($"Shape {name}", at: Place, new SortingGroup { Order = Order });
        var content = shape.Add("Content");
        // The path closes itself, so a corner list doesn't repeat its first corner at the end.
        var points = RoundedOutline.Through(corners);
        var path = content.Add("Path", new CurvedPath { Points = points, Kind = PathKind.Bezier, IsClosed = true });
        // Order 1 here and 2 in Sparkles keep the twinkling above the line.
        var picture = content.Add("Line", new MeshRenderer { Order = 1 }, new MeshCollider(), new LineDrawer());
        var sparkles = content.Add("Sparkles", Sparkles());
        var figure = content.Add(Content.Figure($"magic_wands/shape-{name}"));
        shape.Add(new ShapeCharacter { _figure = figure.Get<Figure>()!, _content = content.Transform });
        var line = shape.Add(new PathLine
        {
            _path = path.Get<CurvedPath>()!,
            _drawer = picture.Get<LineDrawer>()!,
            _size = picture.Add(new DrawTextureSizeConfigurator { _width = 820, _height = 780 }),
            _particleSystem = sparkles.Get<ParticleEmitter>()!,
        });
        line._onIncreaseIn.Add(() => shape.Get<ShapeCharacter>()!.Cheer());
        // Left active, the eight shapes would be shown on top of one another.
        shape.Active = false;
        return line;
    }

    /// <summary>They twinkle on the drawn line.</summary>
    private static ParticleEmitter Sparkles() => new()
    {
        Sprites = [Content.Art("shared/twinkle"), Content.Art("shared/spark")],
        Order = 2,
        Rate = 9,
        Life = (0.5f, 1),
        Speed = (0, 0.3f),
        Size = (0.3f, 0.7f),
        Spin = (-60, 60),
        SizeOverLife = Curve.Through((0, 0), (0.4f, 1), (1, 0)),
    };
}
