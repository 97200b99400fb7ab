using static Playhouse.Games.ColoringBook.TypeOfTools;

namespace Playhouse.Games.ColoringBook;

/// <summary>The right side of the drawing scene: a column of tools, and for the chosen one a strip of what it paints with.</summary>
internal sealed class ToolBox
{
    private const int PatternCount = 12;
    private const int StickerCount = 16;

    private const float ColumnWidth = 140;
    private const float ColumnMargin = 15;
    private const float ToolHeight = 150;

    // From the middle of the column. Out, the tip ends short of the paper; in, the strip hides the other end.
    private const float ToolX = 44;
    private const float ChosenToolX = 25;

    private const float PatternScale = 0.6f;

    private static readonly Vector2 _toolSize = (190, 120);

    // In units: two tiles each way, moved so that one of their four motifs is in the middle of a swatch.
    private static readonly Vector2 _patternSize = (5.12f, 5.12f);
    private static readonly Vector2 _patternOffset = (-0.64f, 0.64f);

    private static readonly Color _heart = Color.Parse("#f2645a");

    private readonly LineConfig _line;
    private readonly PaintingSoundOfDrag _sound;
    private readonly SceneObject _column;
    private readonly SceneObject _panel;
    private readonly List<PaletteTool> _tools = [];
    private readonly List<TypeOfTools> _strips = [];

    private ToolBox(SceneObject hud, LineConfig line, PaintingSoundOfDrag sound)
    {
        (_line, _sound) = (line, sound);
        _column = hud.Add("Tools", LayoutRect.At(Alignment.Right, (-ToolStrip.Width, 0), (ColumnWidth, Screen.Height)));
        _panel = hud.Add("Palette", LayoutRect.At(Alignment.Right, size: (ToolStrip.Width, Screen.Height)),
            new Image { Sprite = Content.Art("strip") });
    }

    /// <param name="hud">A canvas that fills the picture.</param>
    internal static IReadOnlyList<PaletteTool> AddTo(SceneObject hud, LineConfig line, PaintingSoundOfDrag sound)
    {
        var box = new ToolBox(hud, line, sound);
        box.Build();
        return box._tools;
    }

    private void Build()
    {
        AddColorTool(ToolTypes.Brush, new PaintBrush(), "tool-brush", "brush", color: "seafoam").isSelected = true;
        AddColorTool(ToolTypes.Pencil, new Pencil(), "tool-pencil", "pencil", color: "ocean");
        AddColorTool(ToolTypes.Crayon, new Crayon(), "tool-crayon", "crayon", color: "spring");
        AddColorTool(ToolTypes.Spray, new SprayCan(), "tool-spray", "spray", color: "nickel");
        AddColorTool(ToolTypes.MagicStick, new MagicStick(), "tool-magic", "magic-stick", color: "salmon").player.isPlayOnTap = true;
        AddStickerTool();
        AddPatternTool();

        var scrollBar = _panel.Add(new ScrollBarSelect
        {
            typeOfToolsPaint = [.. _strips],
            panel = [new AnimationPanel(_panel.Rect, startPosition: (ToolStrip.Width, 0), endPosition: (0, 0))],
        });
        _column.Add(new PaletteToolsController { tools = [.. _tools], scrollBar = scrollBar });
    }

    private BrushToolController AddColorTool(ToolTypes type, CanvasBrush brush, string drawing, string sound, string color)
    {
        var colors = new ColorOnSelect { toolTypes = type };
        AddStrip(colors, Snaping.ObjectType.Color, Palette.IndexOf(color), Palette.Colors.Select(entry =>
        {
            var item = new BrushColorToggleController { ColorName = entry.Name, Color = entry.Color, colorSelected = colors };
            return (item, Blob(entry.Name, entry.Color));
        }));

        var figure = Content.Figure(drawing);
        var tool = new BrushToolController { colorOnSelect = colors, paletteObjectparts = [PaintOf(figure)] };
        return AddTool(tool, type, brush, figure, sound);
    }

    private void AddStickerTool()
    {
        var stickers = new SelectStickerOnClick { toolTypes = ToolTypes.Stickers };
        AddStrip(stickers, Snaping.ObjectType.Sticker, start: 0, Numbered("sticker", StickerCount).Select(sticker =>
        {
            var item = new ChangeStickerOnClick { Texture = sticker, SelectStickerOnClick = stickers };
            return (item, (UiElement)new Image { Sprite = sticker, PreservesAspect = true });
        }));

        var tool = new StickerToolController { selectedSticker = stickers };
        var figure = Content.Figure("tool-stickers");
        PaintOf(figure).Color = _heart;
        AddTool(tool, ToolTypes.Stickers, new StickerStamp(), figure, "sticker").player.isPlayOnTap = true;
    }

    private void AddPatternTool()
    {
        var patterns = new SelectPatternOnClick { toolTypes = ToolTypes.Patterns };
        AddStrip(patterns, Snaping.ObjectType.Pattern, start: 0, Numbered("pattern", PatternCount).Select(pattern =>
        {
            var blob = Content.Figure("color-blob");
            FillWithPattern(blob).Sprite = pattern;
            var item = new ChangeLineTextureOnClickController { Texture = pattern, SelectPatternOnClick = patterns };
            return (item, (UiElement)new FigureFrame { Figure = blob });
        }));

        var figure = Content.Figure("tool-patterns");
        var tool = new PatternToolController { selectPattern = patterns, paletteObjectparts = FillWithPattern(figure) };
        AddTool(tool, ToolTypes.Patterns, new PatternRoller(), figure, "roller");
    }

    private void AddStrip<T>(PaintsTool<T> list, Snaping.ObjectType type, int start, IEnumerable<(T Item, UiElement Look)> items)
        where T : PaletteItem
    {
        var strip = _panel.Add(ToolStrip.Make(list, type, _line, start, items));
        strip.Get<Snaping>()!._rollsIn = strip.Active = _strips.Count == 0;
        _strips.Add(list);
    }

    private T AddTool<T>(T tool, ToolTypes type, CanvasBrush brush, SceneObject figure, string sound) where T : PaletteTool
    {
        tool.toolTypes = type;
        tool.lineConfig = _line;
        tool.brush = brush;
        tool.player = new Sounding { paintingSoundOfDrag = _sound, sound = Content.Sound(sound) };
        tool._endPosition = ChosenToolX;
        tool.selectedObject = new SceneObject("Glow", LayoutRect.At(Alignment.Left, (-4, 0), (140, 140)), ToolStrip.Glow());

        // The button sinks its "face" while it is pressed.
        var place = LayoutRect.At(Alignment.Top, (0, -ColumnMargin - ToolHeight * _tools.Count), (ColumnWidth, ToolHeight));
        _column.Add($"{type}", place, tool, new Button(),
            new SceneObject("face", LayoutRect.At(Alignment.Center, (ToolX, 0), _toolSize), tool.selectedObject,
                new SceneObject("Drawing", LayoutRect.Fill(), new FigureFrame { Figure = figure, TakesPointers = false })));
        _tools.Add(tool);
        return tool;
    }

    private static UiElement Blob(string name, Color color)
    {
        if (name == Palette.Eraser)
            return new Image { Sprite = Content.Art("color-eraser") };
        var blob = Content.Figure("color-blob");
        PaintOf(blob).Color = color;
        return new FigureFrame { Figure = blob };
    }

    private static IEnumerable<Sprite> Numbered(string name, int count) =>
        Enumerable.Range(1, count).Select(number => Content.Art($"{name}-{number}"));

    private static SpriteRenderer PaintOf(SceneObject figure) => figure.Get<Figure>()!.Part("paint").Get<SpriteRenderer>()!;

    /// <summary>Returns a renderer that shows a pattern in the shape of the drawn part.</summary>
    private static SpriteRenderer FillWithPattern(SceneObject figure)
    {
        // A group of its own, or the pattern would show in neighbors too.
        figure.Add(new SortingGroup());
        var part = PaintOf(figure);
        part.Masking = Masking.Mask;
        var pattern = new SpriteRenderer { Masking = Masking.Inside, Mode = SpriteMode.Tiled, Size = _patternSize };
        part.SceneObject.Add("Pattern", at: part.Sprite!.Shape.Center + _patternOffset * PatternScale, pattern)
            .Transform.Scale = new Vector3(PatternScale, PatternScale, 1);
        return pattern;
    }
}
