namespace Playhouse.Games.MagicSchool;

/// <summary>A part of a path that was drawn in one direction.</summary>
public sealed class LineSegment
{
    public LinePoint StartPoint { get; } = new();

    public LinePoint EndPoint { get; } = new();

    /// <summary>It already reaches as far as the line is wide.</summary>
    public bool isFormated { get; set; }
}
