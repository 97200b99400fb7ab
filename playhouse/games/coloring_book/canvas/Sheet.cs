namespace Playhouse.Games.ColoringBook;

/// <summary>The paper with its paint, and the steps back. Strokes that overlap in time are one step.</summary>
internal sealed class Sheet
{
    private readonly PaintHistory _history;
    private readonly List<FingerStroke> _strokes = [];
    private readonly Stack<byte[]> _spareMaps = [];

    public Sheet(Bitmap paint, PageAreas areas)
    {
        (Paint, Areas) = (paint, areas);
        _history = new PaintHistory(paint);
    }

    /// <summary>
    /// Opaque, which leaves its alpha to <see cref="StickerPaint"/>; white where nothing was painted. What is loaded comes before the first
    /// stroke: steps back only know what strokes changed.
    /// </summary>
    public Bitmap Paint { get; }

    public PageAreas Areas { get; }

    public bool CanUndo => StepsBack > 0;

    public bool CanRedo => StepsForth > 0;

    /// <inheritdoc cref="PaintHistory.StepsBack"/>
    public int StepsBack
    {
        get
        {
            CloseStep();
            return _history.StepsBack;
        }
    }

    /// <inheritdoc cref="PaintHistory.StepsForth"/>
    public int StepsForth
    {
        get
        {
            CloseStep();
            return _history.StepsForth;
        }
    }

    internal FillRests Rests { get; } = new();

    /// <summary>Grows whenever the paint changes, by strokes, undo and redo alike.</summary>
    public int Version { get; private set; }

    public FingerStroke Begin(LineConfig line, Vector2 at)
    {
        // What is drawn lies over what was filled before.
        if (line.Brush.Gesture != BrushGesture.Tap)
            Finish<SpreadingFill>();
        CloseStep();
        var stroke = line.Brush.Begin(this, line, at);
        _strokes.Add(stroke);
        return stroke;
    }

    /// <summary>Ends the strokes under way, and takes the last step back.</summary>
    public void Undo()
    {
        Finish();
        if (_history.Undo())
            Version++;
    }

    public void Redo()
    {
        Finish();
        if (_history.Redo())
            Version++;
    }

    /// <summary>Ends all strokes, and brings what still spreads to its end.</summary>
    public void Finish() => Finish<FingerStroke>();

    /// <summary>Brings the colors that still spread to their end, for a new one that meets them.</summary>
    internal void FinishFills()
    {
        foreach (var stroke in _strokes)
            if (stroke is SpreadingFill { IsWaiting: false })
                stroke.Finish();
        CloseStep();
    }

    /// <summary>The pixel at a point, or the nearest to one beyond the paper.</summary>
    internal (int X, int Y) PixelAt(Vector2 point) =>
        (Calc.Clamp((int)point.X, 0, Paint.Width - 1), Calc.Clamp((int)point.Y, 0, Paint.Height - 1));

    /// <summary>Gives a stroke some pixels of one row to paint.</summary>
    internal Span<Color32> Edit(int x, int y, int length)
    {
        _history.Touch(x, y, length);
        Version++;
        return Paint.Edit(x, y, length);
    }

    /// <summary>A number for each pixel, 0 at first, row by row like <see cref="Paint"/>. Whoever takes it gives it back.</summary>
    internal byte[] TakeMap()
    {
        if (!_spareMaps.TryPop(out var map))
            return new byte[Paint.Width * Paint.Height];
        Array.Clear(map);
        return map;
    }

    internal void GiveBack(byte[] map) => _spareMaps.Push(map);

    /// <summary>One after the other, as each fill that waited is a step of its own.</summary>
    private void Finish<T>() where T : FingerStroke
    {
        FinishFills();
        while (_strokes.Find(static stroke => stroke is T) is { } stroke)
        {
            stroke.Finish();
            CloseStep();
        }
    }

    private void CloseStep()
    {
        _strokes.RemoveAll(static stroke => stroke.IsOver);
        // What waits has painted nothing yet.
        if (_strokes.TrueForAll(static stroke => stroke is SpreadingFill { IsWaiting: true }))
            _history.CloseStep();
    }
}
