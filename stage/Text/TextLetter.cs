namespace Stage;

/// <summary>
/// A letter of a <see cref="Label"/>: where the text has it, and what code makes of it. Places are in the label's pixels.
/// </summary>
public struct TextLetter
{
    /// <summary>The first one of several that are drawn as one.</summary>
    public char Character { get; internal init; }

    /// <summary>Its place in the text: as wide as its way to the next letter, and as high as its line.</summary>
    public Rect Cell { get; internal init; }

    /// <summary>The middle of the letter on the line that it stands on. It turns and grows about this point.</summary>
    public Vector2 Foot { get; internal init; }

    /// <summary>Moves it away from its place.</summary>
    public Vector2 Offset;

    /// <summary>Turns it to the left, in degrees.</summary>
    public float Angle;

    public float Scale;

    /// <summary>Multiplied with the color that it has in the text; its outline takes only the alpha.</summary>
    public Color Color;

    /// <summary>How far from its foot it may reach.</summary>
    internal readonly float Reach => Offset.Length + Cell.Size.Length * MathF.Abs(Scale);

    internal void Rest() => (Offset, Angle, Scale, Color) = (Vector2.Zero, 0, 1, Color.White);

    /// <summary>The space in which it is drawn, when the text's own is this.</summary>
    internal readonly Matrix Move(in Matrix text)
    {
        if (Offset == Vector2.Zero && Angle == 0 && Scale == 1)
            return text;
        var own = Matrix.From(Foot + Offset, Quaternion.AboutZ(Angle), new Vector3(Scale, Scale, 1));
        own.Origin = own.Point(-Foot.X, -Foot.Y);
        return text * own;
    }
}
