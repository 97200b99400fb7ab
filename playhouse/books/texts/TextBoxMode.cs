namespace Playhouse.Books;

/// <summary>
/// The layout of a text box while it is collapsed, or while it is expanded: in pixels of the box, with y up, from its node.
/// </summary>
internal sealed class TextBoxMode
{
    /// <summary>A step of the paddings in its record.</summary>
    private const float PaddingStep = 14;

    internal Vector2 size;

    /// <summary>The middle of the box.</summary>
    internal Vector2 position;

    /// <summary>The middle of the text, from that of the box.</summary>
    internal Vector2 deltaPosition;

    /// <summary>The size of the area for the text.</summary>
    internal Vector2 extents;

    internal int fontSize;
    internal int fontSizeMin;
    internal int fontSizeMax;
    internal int fontSizeStep;
    internal bool hasBackground;

    /// <summary>Where fingers find it, in units; null until somebody asks.</summary>
    internal Mesh? touchShape;

    /// <param name="padding">At the top, right, bottom and left.</param>
    public TextBoxMode(Vector2 size, Vector4 padding)
    {
        padding *= PaddingStep;
        var (top, right, bottom, left) = (padding.X, padding.Y, padding.Z, padding.W);
        this.size = size;
        extents = size - (left + right, top + bottom);
        deltaPosition = new Vector2(left - right, bottom - top) / 2;
    }

    /// <summary>A closed box has no room for any text.</summary>
    public bool HasText => extents is { X: > 0, Y: > 0 };

    /// <summary>The middle of the text.</summary>
    public Vector2 TextPosition => position + deltaPosition;

    public int Limit(int fontSize) => Math.Clamp(fontSize, fontSizeMin, Math.Max(fontSizeMin, fontSizeMax));
}
