/*
 * Sets up a van whose body is a paintable mesh, a row of colour balls and a rack of tools. AddVan
 * has to run before AddTools, because the leaves tool calls the MagicPaint it returns. The other
 * tools and the balls carry what they do as a component of their own, MPBrush, MPColor or one of
 * the two that clear, next to a TouchReaction for the sound. The tables at the top decide which
 * balls and tools there are and in which order they stand.
 */
using Playhouse.Gameplay;
using Playhouse.Painting;
using Stage;

namespace Director.Trials;

/// <summary>A white van to paint, with a tool for each mode of <see cref="MagicPaint"/>.</summary>
internal sealed class PaintingTrial : Trial
{
    /// <summary>
    /// The first one is also the colour the paint starts with, and its ball hangs 0.8 lower than
    /// the others to show it.
    /// </summary>
    private static readonly string[] _colors =
        ["#f2645a", "#ff9d4d", "#ffd34e", "#8ccf5a", "#6fd3b5", "#3fa7d6", "#a98be0", "#ff9fb6", "#5b4048"];

    private static readonly Color32[] _autumn =
        [Color.Parse("#f2645a"), Color.Parse("#ff9d4d"), Color.Parse("#ffd34e"), Color.Parse("#8ccf5a")];

    /// <summary>The pictures of the tools, and what they leave behind.</summary>
    private static readonly (string Tool, DrawMode Mode, string? Brush)[] _tools =
    [
        ("tool-pencil", DrawMode.Pencil, null),
        ("tool-brush", DrawMode.Brush, "dab-soft"),
        ("tool-rainbow", DrawMode.Rainbow, "dab-soft"),
        ("tool-spray", DrawMode.Spray, "dab-spray"),
        ("tool-stars", DrawMode.Scatter, "dab-star"),
        ("tool-leaves", DrawMode.ScatterPro, "dab-leaf"),
        ("tool-roller", DrawMode.Rail, "tile-hearts"),
        ("tool-sand", DrawMode.Sand, "tile-sand"),
        ("tool-paper", DrawMode.Pattern, "tile-paper"),
        ("sticker-sun", DrawMode.Paster, "sticker-sun"),
        ("sticker-fish", DrawMode.Paster, "sticker-fish"),
    ];

    protected internal override void Build(SceneObject root)
    {
        root.Add("Camera", new Camera());
        root.Add("Studio", new SpriteRenderer { Sprite = Art("studio") });
        var paint = AddVan(root);
        AddColors(root.Add("Colors", at: (1.1f, 4.55f)));
        root.Add("Tray", at: (0, -5), new SpriteRenderer { Sprite = Art("tray") });
        AddTools(root.Add("Tools", at: (0, -4.3f)), paint);
    }

    /// <summary>Its body is painted on in the very place where it was drawn: below windows and lamps.</summary>
    private static MagicPaint AddVan(SceneObject root)
    {
        var van = root.Add(Figure("painted-van", scale: 0.95f), at: (0, -0.15f));
        van.Add(new Animator(AnimatorMachine.Reactions("idle")));
        van.Get<Figure>()!.Part("driver").WithTouchReaction(Movements.Wobble, "horn");

        var body = van.Get<Figure>()!.Part("paint").Get<SpriteRenderer>()!;
        // Only the renderer goes dark, as the paintable mesh takes over its picture; both at once
        // would draw the body twice.
        body.Enabled = false;
        var paint = new MagicPaint { _PaintTexture = Bitmap.Of(body.Sprite!), _PaintColor = Color.Parse(_colors[0]) };
        // The mesh goes to the centre of the sprite's shape, since the sprite's own origin may lie
        // elsewhere.
        body.SceneObject.Add("Paint", at: body.Sprite!.Shape.Center, new MeshRenderer(), new MeshCollider(), paint);
        return paint;
    }

    private static void AddColors(SceneObject row)
    {
        for (var i = 0; i < _colors.Length; i++)
        {
            var paint = new SpriteRenderer { Sprite = Art("paint-ball"), Color = Color.Parse(_colors[i]) };
            // Index 4 is the middle of nine, so the balls run from -6.4 to 6.4; another count of
            // colours needs another middle.
            var ball = row.Add($"Color{i + 1}", at: ((i - 4) * 1.6f, i == 0 ? -0.8f : 0),
                paint, new MPColor(), new TouchReaction { _sound = Sound("bubble") });
            ball.Add("Shine", new SpriteRenderer { Sprite = Art("paint-ball-shine") });
        }
    }

    private static void AddTools(SceneObject rack, MagicPaint paint)
    {
        foreach (var (tool, mode, brush) in _tools)
            AddTool(rack, tool, new MPBrush { _DrawMode = mode, _Brush = brush == null ? null : Art(brush) }, "pick-up");
        // The pencil, being first in _tools, is tilted as if picked up.
        rack.Child(0).Transform.Angle = 30;
        var leaf = Art("dab-leaf");
        // Finds the tool by its picture's name, so renaming that entry in _tools breaks this line.
        // The click hands over the leaf colours and the variation in turn and size, which the
        // MPBrush is not given.
        rack.Child("tool-leaves")!.OnClick(_ => paint.UseScatterPro(leaf, _autumn, rotateValue: 1, scaleValue: 0.6f));

        AddTool(rack, "tool-bucket", new ClearByClolor { _ClearColor = Color.Parse("#8fd3f4") }, "splash");
        AddTool(rack, "sponge", new ClearByTexture(), "water").Transform.Scale = new Vector3(0.55f, 0.55f, 1);
    }

    /// <summary>
    /// The place follows from how many tools already hang there: the first is at -8.7, and the
    /// thirteenth at 12 * 1.45 - 8.7 = 8.7. The rack is centred for exactly these thirteen.
    /// </summary>
    private static SceneObject AddTool(SceneObject rack, string picture, Component does, string sound) =>
        rack.Add(picture, at: (rack.Transform.Children.Count * 1.45f - 8.7f, 0),
            new SpriteRenderer { Sprite = Art(picture) }, does, new TouchReaction { _sound = Sound(sound) });
}
