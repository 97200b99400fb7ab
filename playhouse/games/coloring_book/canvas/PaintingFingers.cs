namespace Playhouse.Games.ColoringBook;

/// <summary>
/// Lets every finger that comes down on the paper paint, from its press on and wherever it goes then. One that comes down beside it draws
/// from where it reaches the paper. Taps that come with the page leave nothing.
/// </summary>
internal sealed class PaintingFingers : Component, IPointerDown
{
    internal PageCanvas _canvas = null!;

    /// <summary>Covers the page while it is active.</summary>
    internal SceneObject _photo = null!;

    /// <summary>Emits stars at the edge of a color that spreads.</summary>
    internal ParticleEmitter? _sparkles;

    /// <summary>Raised when a tool meets the paper: at a press, or where a sticker is let go.</summary>
    internal readonly SceneEvent _painted = new();

    /// <summary>Raised when a finger does more than to dab: it draws, carries a sticker, or fills something with a new color.</summary>
    internal readonly SceneEvent _workedOn = new();
    internal readonly SceneEvent _stickerTaken = new();

    /// <summary>Raised when a sticker was let go beside the paper.</summary>
    internal readonly SceneEvent _stickerLost = new();

    /// <summary>Raised when the last finger has lifted.</summary>
    internal readonly SceneEvent _rested = new();

    private const int SparklesPerFrame = 2;

    /// <summary>Seconds after the page has come to light, in which a tap was meant for what was there before.</summary>
    private const float StrayTime = 0.6f;

    /// <summary>Seconds after a touch of the photo, in which whoever taps on and on touches again. Others mean the page.</summary>
    private const float LongestPause = 0.8f;

    /// <summary>The paper in pixels of the sheet, like all places here.</summary>
    private static readonly Rect _paper = new(0, 0, PageConfig.Width, PageConfig.Height);

    private readonly List<PaintingFinger> _fingers = [];

    /// <summary>Fingers that have yet to draw, and where they would begin if they reached the paper now.</summary>
    private readonly List<(PointerEvent Pointer, Vector2 At)> _waiting = [];

    /// <summary>Taps before then were meant for what has lain over the page.</summary>
    private float _strayEnd;

    public void OnPointerDown(PointerEvent pointer)
    {
        var at = PixelUnder(pointer);
        if (_paper.Contains(at) && !IsStrayTap(pointer))
            Begin(pointer, at);
        else
            _waiting.Add((pointer, at));
    }

    /// <summary>Begins a stroke for a finger that brings a sticker from elsewhere.</summary>
    public void Carry(PointerEvent pointer) => Begin(pointer, PixelUnder(pointer));

    protected override void OnFrame()
    {
        if (Scenes.AreHidden)
            _strayEnd = Clock.UnscaledTime + StrayTime;
        else if (_photo.Active && Touches.Count > 0)
            _strayEnd = Clock.UnscaledTime + LongestPause;
        for (var i = _waiting.Count - 1; i >= 0; i--)
            Await(i);
        for (var i = _fingers.Count - 1; i >= 0; i--)
            Follow(_fingers[i]);
    }

    protected override void OnDisable()
    {
        foreach (var finger in _fingers)
            finger.Sticker?.Destroy();
        _fingers.Clear();
        _waiting.Clear();
        _rested.Raise();
    }

    /// <summary>Ends all that is being painted. Fingers that stay down paint no more.</summary>
    public void LiftAll()
    {
        _waiting.Clear();
        _canvas.Sheet?.Finish();
    }

    private void Begin(PointerEvent pointer, Vector2 at)
    {
        if (_canvas.Sheet is not { } sheet)
            return;
        var (x, y) = sheet.PixelAt(at);
        var fills = _canvas.Line.Brush.Gesture == BrushGesture.Tap && sheet.Paint[x, y] != (Color32)_canvas.Line.Color;
        var stroke = sheet.Begin(_canvas.Line, at);
        var sticker = stroke.Held is { } held ? SceneObject.Scene!.Root.Add(HeldSticker.Make(held, _canvas.Line.Scale), pointer.PointAt())
            : null;
        _fingers.Add(new PaintingFinger(pointer, stroke) { Sticker = sticker });
        (sticker == null ? _painted : _stickerTaken).Raise();
        if (fills)
            _workedOn.Raise();
    }

    private void Await(int index)
    {
        var (pointer, from) = _waiting[index];
        var isStray = IsStrayTap(pointer);
        var to = isStray ? from : PixelUnder(pointer);
        _waiting[index] = (pointer, to);
        var hasCome = !isStray && _paper.Contains(to);
        if (hasCome || !pointer.IsDown)
            _waiting.RemoveAt(index);
        if (hasCome && (_paper.Contains(from) || _canvas.Line.Brush.Gesture == BrushGesture.Draw))
            Begin(pointer, EdgeBetween(from, to));
    }

    private bool IsStrayTap(PointerEvent pointer) => pointer.IsShort && Clock.UnscaledTime < _strayEnd;

    /// <summary>Where the way to a place on the paper crosses its edge.</summary>
    private static Vector2 EdgeBetween(Vector2 from, Vector2 to)
    {
        var nearest = Vector2.Max(_paper.Min, Vector2.Min(from, _paper.Max));
        var (alongX, alongY) = Rect.Between(from, to).ShareOf(nearest);
        return Calc.Lerp(from, to, MathF.Max(alongX, alongY));
    }

    private void Follow(PaintingFinger finger)
    {
        var (wasDown, hadDrawn) = (finger.IsDown, finger.HasDrawn);
        finger.Follow(_canvas._paper);
        if (finger.HasDrawn && !hadDrawn)
            _workedOn.Raise();
        for (var i = 0; i < SparklesPerFrame && finger.PickEdge() is { } edge; i++)
            _sparkles?.EmitAt(_canvas._paper.PointOf(edge), 1);
        if (finger.IsOver)
            _fingers.Remove(finger);
        // An undo ends the stroke of a finger that is still down.
        if (!wasDown || (finger.IsDown && !finger.IsOver))
            return;
        if (finger.Sticker != null)
        {
            finger.Sticker.Destroy();
            (_paper.Contains(finger.At) ? _painted : _stickerLost).Raise();
        }
        if (!_fingers.Exists(static other => other.IsDown))
            _rested.Raise();
    }

    private Vector2 PixelUnder(PointerEvent pointer) => _canvas._paper.PixelAt(pointer.PointAt());
}
