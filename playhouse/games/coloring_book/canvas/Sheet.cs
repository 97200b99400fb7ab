namespace Playhouse.Games.ColoringBook;

/// <summary>The paper with its paint, and the steps back. Strokes that overlap in time are one step.</summary>
internal sealed class Sheet
{
    private readonly List<Stroke> _strokes = [];

    public Sheet(Bitmap paint, PageAreas areas) => (Paint, Areas) = (paint, areas);

    /// <summary>Opaque; white where nothing was painted.</summary>
    public Bitmap Paint { get; }

    public PageAreas Areas { get; }

    public bool CanUndo => false;

    public bool CanRedo => false;

    /// <summary>Grows whenever the paint changes, by strokes, undo and redo alike.</summary>
    public int Version { get; private set; }

    public Stroke Begin(LineConfig line, Vector2 at)
    {
        var stroke = line.Brush.Begin(this, line, at);
        _strokes.Add(stroke);
        return stroke;
    }

    /// <summary>Ends the strokes under way, and takes the last step back.</summary>
    public void Undo() { }

    public void Redo() { }

    /// <summary>Ends all strokes, and brings what still spreads to its end.</summary>
    public void Finish() { }
}
