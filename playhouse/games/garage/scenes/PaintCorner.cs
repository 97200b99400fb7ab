using Playhouse.Gameplay;
using Playhouse.Painting;

namespace Playhouse.Games.Garage;

/// <summary>
/// Builds the paint department: ten tools and a sponge on a rail along the top, twelve pots of paint along the bottom, and the
/// painter, which waits for its vehicle.
/// </summary>
internal static class PaintCorner
{
    /// <summary>The names of the tools' pictures, and what they leave behind.</summary>
    private static readonly (string Name, DrawMode Mode, string? Brush)[] _tools =
    [
        ("pencil", DrawMode.Pencil, null),
        ("brush", DrawMode.Brush, "dab-soft"),
        ("spray", DrawMode.Spray, "dab-spray"),
        ("splash", DrawMode.Scatter, "dab-splash"),
        ("stars", DrawMode.ScatterPro, "dab-star"),
        ("roller", DrawMode.Rail, "tile-hearts"),
        ("sand", DrawMode.Sand, "tile-sand"),
        ("paper", DrawMode.Pattern, "tile-paper"),
        ("stamp", DrawMode.Paster, "stamp-sun"),
        ("rainbow", DrawMode.Rainbow, "dab-soft"),
    ];

    private static readonly Color[] _colors =
    [
        ColorPickElement._firstOnLoad, Color.Parse("#ff9430"), Color.Parse("#ffd43b"), Color.Parse("#8fd14f"),
        Color.Parse("#2fa866"), Color.Parse("#40cfd0"), Color.Parse("#2f86e0"), Color.Parse("#8e5bd0"),
        Color.Parse("#ff8fc4"), Color.Parse("#a0643c"), Color.Parse("#4a4356"), Color.White,
    ];

    /// <summary>The color of the paper's pattern, which the child's choice doesn't change.</summary>
    private static readonly Color _paper = Color.Parse("#d3c0f5");

    /// <summary>The order of a mark, which lies below what it marks.</summary>
    private const int MarkOrder = -1;

    private const float HookDistance = 1.3f;

    /// <summary>Where the last hook is, from the middle of the rail.</summary>
    private static readonly Vector2 _lastHook = (6.5f, -0.08f);
    private static readonly Vector2 _firstPot = (-8.25f, -4.72f);

    /// <param name="chosen">The names of the tools in their order; by default all. The child begins with the brush.</param>
    /// <param name="sponge">A sponge that washes in its own way; by default a usual one.</param>
    /// <param name="railX">
    /// The middle of the rail. Tools that don't fill it hang at its right end, and leave the driver's face free.
    /// </param>
    /// <param name="board">A drawing that hangs from the rail behind the tools, so that they stand out before whatever is there.</param>
    public static PaintDepartment Make(
        IReadOnlyCollection<string>? chosen = null, Sponge? sponge = null, float railX = 0.4f, string? board = null)
    {
        var department = new PaintDepartment { magicPaint = new MagicPaint() };
        var corner = new SceneObject("Paint", department);
        department.paintCarMesh = corner.Add("Paint surface",
            new MeshRenderer { Order = 1 }, new MeshCollider(), department.magicPaint);

        var shownColor = new PaintElements();
        var rail = new Vector2(railX, 5.13f);
        var brushes = chosen == null ? _tools : [.. chosen.Select(name => _tools.Single(tool => tool.Name == name))];
        var bar = corner.Add("Rail", at: rail, new SpriteRenderer { Sprite = Art("tool-rail") });
        if (board != null)
        {
            var middle = _lastHook - (brushes.Length * HookDistance / 2, 0);
            bar.Add("Board", at: middle, new SpriteRenderer { Sprite = Content.Art(board), Order = MarkOrder });
        }
        var tools = corner.Add("Tools", at: rail + _lastHook - (brushes.Length * HookDistance, 0), shownColor);
        foreach (var (name, mode, brush) in brushes)
        {
            var paint = brush == null ? null : Art(brush).Readable();
            AddBrush(tools, name, new Brush { drawMode = mode, brush = paint }, shownColor);
        }
        AddSponge(tools, sponge ?? new Sponge());
        shownColor.Show(ColorPickElement._firstOnLoad);

        department.lastBrush = tools.Child("brush")!.Get<Brush>();
        department.departMentObjects = [bar, tools, AddPots(corner, shownColor)];
        return department;
    }

    private static void AddBrush(SceneObject tools, string name, Brush brush, PaintElements shownColor)
    {
        AddTool(tools, name, brush, brush.UseBrush);
        if (brush.drawMode is DrawMode.Paster or DrawMode.Rainbow)
            return;
        var color = new SpriteRenderer { Sprite = Art($"tool-{name}-color"), Color = _paper };
        brush.tool.SceneObject.Add("Color", color);
        if (brush.drawMode == DrawMode.Pattern)
            return;
        var pattern = brush.drawMode is DrawMode.Spray or DrawMode.Rail
            ? new SpriteRenderer { Sprite = Art($"tool-{name}-pattern") } : null;
        if (pattern != null)
            brush.tool.SceneObject.Add("Pattern", pattern);
        shownColor.objetcs = [.. shownColor.objetcs, new(color, pattern)];
    }

    private static void AddSponge(SceneObject tools, Sponge sponge)
    {
        sponge.resetTexture = true;
        sponge.rubDuration = 0.35f;
        sponge.audioClip = Content.Sound("garage/wash");
        sponge.rinseSound = Content.Sound("garage/rinse");
        sponge.foamSponge = Foam.AtFinger();
        sponge.foamOne = Foam.OverAll("foam-a");
        sponge.foamTwo = Foam.OverAll("foam-b");
        AddTool(tools, "sponge", sponge, sponge.UseSponge);
        tools.Add("Foam",
            new SceneObject("Finger", sponge.foamSponge),
            new SceneObject("One", sponge.foamOne),
            new SceneObject("Two", sponge.foamTwo));
    }

    /// <summary>It hangs by its ring on the next hook of the rail, and leans about it.</summary>
    private static void AddTool(SceneObject tools, string name, PaintTool tool, Action use)
    {
        var picture = new SceneObject("Picture", new SpriteRenderer { Sprite = Art($"tool-{name}") });
        tool.paintToolName = name;
        tool._deactive = default;
        tool.tool = picture.Transform;
        tool.selection = new SpriteRenderer { Sprite = Art("tool-mark"), Color = tool._deactive, Order = MarkOrder };
        var place = tools.GetAllBelow<PaintTool>().Count;
        tools.Add(name, at: (place * HookDistance, 0),
            new SceneObject("Mark", tool.selection), picture, tool, new SortingGroup(),
            new BoxCollider { Size = (1.24f, 1.6f), Offset = (0, -0.58f), IsTrigger = true },
            new TouchReaction { _reaction = use, _sound = Content.Sound("pick-up") });
    }

    private static SceneObject AddPots(SceneObject corner, PaintElements shownColor)
    {
        var pots = corner.Add("Colors");
        foreach (var (place, color) in _colors.Index())
        {
            var element = new ColorPickElement
            {
                _deactive = default,
                selection = new SpriteRenderer { Sprite = Art("color-mark"), Order = MarkOrder },
                colorPick = new SpriteRenderer { Sprite = Art("color-pot-paint"), Color = color },
                paintElements = shownColor,
            };
            element.selection.Color = place == 0 ? element._active : element._deactive;
            pots.Add($"Color{place + 1}", at: _firstPot + (place * 1.5f, 0),
                new SceneObject("Mark", element.selection),
                new SceneObject("Pot", new SpriteRenderer { Sprite = Art("color-pot") }),
                new SceneObject("Paint", element.colorPick),
                new BoxCollider { Size = (1.48f, 1.4f), IsTrigger = true },
                new Sound { clip = Content.Sound("bubble") }, element).OnTap(_ => element.OnClick());
        }
        return pots;
    }

    private static Sprite Art(string name) => Content.Art($"garage/{name}");
}
