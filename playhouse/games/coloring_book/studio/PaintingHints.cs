using Playhouse.Gameplay;

namespace Playhouse.Games.ColoringBook;

/// <summary>
/// Has the hand use the chosen tool where the page is still white. Now and then it points at a tool that is new to the child, or at the
/// way out, and always there when nothing large is white any more. Each time it leaves again by itself. Whoever only dabs sees it too.
/// </summary>
internal sealed class PaintingHints : Hints<Component>
{
    internal PageCanvas _canvas = null!;
    internal HintHand _hand = null!;
    internal Button _done = null!;
    internal IReadOnlyList<PaletteTool> _tools = [];

    /// <summary>The photo. While it is active there are no hints.</summary>
    internal SceneObject _photo = null!;

    /// <summary>How far the hand goes each way at most, in pixels.</summary>
    private const float LargestWay = 360;

    /// <summary>Half of a tip, so that what it paints stays in the spot.</summary>
    private const float Margin = 25;

    /// <summary>One hint in so many shows something else than painting: in turn another tool and the way out.</summary>
    private const int OtherTurn = 3;

    /// <summary>Each pause is longer by this factor than the one before, up to the longest one in seconds.</summary>
    private const float PauseGrowth = 1.5f;
    private const float LongestPause = 15;

    /// <summary>After a few dabs in a row the hand comes, and then each time after so many more, up to the most.</summary>
    private const int MoreDabs = 3;
    private const int MostDabs = 12;

    /// <summary>How far a sticker is carried, in units of the world.</summary>
    private const float StickerWay = 3;

    /// <summary>The corners of a zigzag, as a child fills a shape, in shares of the way from a spot's middle to its edges.</summary>
    private static readonly Vector2[] _zigzag = [(-1, 0.4f), (-0.2f, 1), (-0.6f, -0.5f), (0.4f, 0.7f), (0, -1), (1, 0.1f)];

    private readonly HashSet<CanvasBrush> _known = [];
    private Component? _next;
    private WhiteSpot _spot;
    private int _turn;
    private bool _showsTool;

    /// <summary>The hand came for dabs, not for a pause.</summary>
    private bool _cameForDabs;

    /// <summary>What was chosen when the present touch began.</summary>
    private (CanvasBrush, Color, Sprite?) _choiceBefore;

    /// <summary>The object from which the hand takes a sticker.</summary>
    private SceneObject? _sample;

    protected override bool KnowsStep => _known.Contains(_canvas.Line.Brush);

    private (CanvasBrush, Color, Sprite?) Choice => (_canvas.Line.Brush, _canvas.Line.Color, _canvas.Line.Texture);

    /// <summary>Whether the chosen color is white, whose strokes would not be seen on white paper.</summary>
    private bool IsErasing => _canvas.Line.Color == Color.White && _tools.Any(tool => tool is BrushToolController { isSelected: true });

    /// <summary>The chosen tool has met the paper.</summary>
    public void ReportPaint() => _known.Add(_canvas.Line.Brush);

    /// <summary>A finger paints, and doesn't only dab.</summary>
    public void ReportWork() => ReportSuccess();

    protected override void OnWake()
    {
        ListenUntilDestroyed(Gestures.TouchStart, _ => _choiceBefore = Choice);
        ListenUntilDestroyed(Gestures.TouchUp, _ => ExcuseChoice());
    }

    protected override Component? NextTarget()
    {
        _next ??= Choose();
        // It looks again after the next pause only.
        if (_next == null)
            ReportActivity();
        return _next;
    }

    protected override void Show(Component thing)
    {
        _cameForDabs = NeedsHelp;
        var gesture = thing != _canvas ? Tap(thing.Transform) : _canvas.Line.Brush.Gesture switch
        {
            BrushGesture.Tap => Tap(PlaceOf(_spot.Middle)),
            BrushGesture.Carry => LeaveSticker(PlaceOf(_spot.Middle)),
            _ => Draw(),
        };
        gesture.FadeOut().Call(ReportActivity);
    }

    protected override void Hide()
    {
        _hand.Hide();
        _next = null;
        if (_cameForDabs)
            _missesBeforeHelp = Math.Min(_missesBeforeHelp + MoreDabs, MostDabs);
        if (KnowsStep)
            _pause = MathF.Min(_pause * PauseGrowth, LongestPause);
    }

    /// <summary>Whoever takes another tool or color doesn't dab. Taking the same again and again leads nowhere.</summary>
    private void ExcuseChoice()
    {
        if (Choice != _choiceBefore)
            ExcuseTouch();
    }

    private Component? Choose()
    {
        if (_photo.Active || _canvas.Sheet is not { } sheet)
            return null;
        var spot = WhiteSpot.Find(sheet);
        if (spot != null && !IsErasing && (!KnowsStep || ++_turn % OtherTurn != 0))
        {
            _spot = spot.Value;
            return _canvas;
        }
        // Whoever only looks at an old painting isn't sent away at once.
        var isFinished = spot == null && _known.Count > 0;
        _showsTool = !isFinished && !_showsTool;
        return _showsTool ? ChooseTool() : _done;
    }

    /// <summary>Picks one that is new to the child, as long as there is any.</summary>
    private PaletteTool ChooseTool()
    {
        var others = _tools.Where(static tool => !tool.isSelected).ToList();
        var newTools = others.Where(tool => !_known.Contains(tool.brush)).ToList();
        return Chance.Pick(newTools.Count > 0 ? newTools : others);
    }

    private HandGesture Tap(HandTarget target) => _hand.BeginGesture(target).Tap().FadeIn().Rest(2).Up();

    private HandGesture Draw()
    {
        var reach = MathF.Min(_spot.Size, LargestWay) / 2 - Margin;
        var gesture = _hand.BeginGesture(PlaceOf(_spot.Middle + _zigzag[0] * reach)).FadeIn().Down().Rest(0.2f);
        foreach (var corner in _zigzag[1..])
            gesture.MoveTo(PlaceOf(_spot.Middle + corner * reach), 0.4f, Ease.InOutSine);
        return gesture.Up().Rest(0.2f);
    }

    private HandGesture LeaveSticker(Vector2 at)
    {
        // From where there is more room.
        var start = at + (at.X < _canvas.Transform.Position.X ? StickerWay : -StickerWay, 0);
        // The hand fades beside the last one, and needs it until then.
        _sample?.Destroy();
        _sample = SceneObject.Add("Sample", at: start);
        // Unseen itself: the hand carries a copy.
        _sample.Add(Content.Figure(_canvas.Line.Texture!.Name)).Active = false;
        return _hand.BeginGesture(_sample).FadeIn().Down().Take().Rest(0.4f).MoveTo(at, 1.2f).Up().Rest(0.3f);
    }

    private Vector2 PlaceOf(Vector2 pixel) => _canvas._paper.PointOf(pixel);
}
