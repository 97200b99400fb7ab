namespace Playhouse.Games.ColoringBook;

/// <summary>Lets every finger that comes down on the paper paint, from its press on and wherever it goes then.</summary>
internal sealed class PaintingFingers : Component, IPointerDown
{
    internal PageCanvas _canvas = null!;

    /// <summary>For the edge of a colour that spreads.</summary>
    internal ParticleEmitter? _sparkles;

    /// <summary>A tool meets the paper: at a press, or where a sticker is let go.</summary>
    internal readonly SceneEvent _painted = new();
    internal readonly SceneEvent _stickerTaken = new();

    /// <summary>The last finger has lifted.</summary>
    internal readonly SceneEvent _rested = new();

    private const int SparklesPerFrame = 2;

    private readonly List<PaintingFinger> _fingers = [];

    public void OnPointerDown(PointerEvent pointer)
    {
        if (_canvas.Sheet is not { } sheet)
            return;
        var stroke = sheet.Begin(_canvas.Line, _canvas._paper.PixelAt(pointer.PointAt()));
        var sticker = stroke.Held is { } held ? SceneObject.Scene!.Root.Add(HeldSticker.Make(held, _canvas.Line.Scale), pointer.PointAt()) : null;
        _fingers.Add(new PaintingFinger(pointer, stroke) { Sticker = sticker });
        (sticker == null ? _painted : _stickerTaken).Raise();
    }

    protected override void OnFrame()
    {
        for (var i = _fingers.Count - 1; i >= 0; i--)
            Follow(_fingers[i]);
    }

    protected override void OnDisable()
    {
        foreach (var finger in _fingers)
            finger.Sticker?.Destroy();
        _fingers.Clear();
        _rested.Raise();
    }

    private void Follow(PaintingFinger finger)
    {
        var wasDown = finger.IsDown;
        finger.Follow(_canvas._paper);
        for (var i = 0; i < SparklesPerFrame && finger.PickEdge() is { } edge; i++)
            _sparkles?.EmitAt(PlaceOf(edge), 1);
        if (finger.IsOver)
            _fingers.Remove(finger);
        // An undo ends the stroke of a finger that is still down.
        if (!wasDown || (finger.IsDown && !finger.IsOver))
            return;
        if (finger.Sticker != null)
        {
            finger.Sticker.Destroy();
            _painted.Raise();
        }
        if (!_fingers.Exists(static other => other.IsDown))
            _rested.Raise();
    }

    private Vector3 PlaceOf(Vector2 pixel) =>
        Transform.ToWorld((pixel - new Vector2(PageConfig.Width, PageConfig.Height) / 2) / Screen.PixelsPerUnit);
}
