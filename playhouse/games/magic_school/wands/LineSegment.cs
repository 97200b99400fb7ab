namespace Playhouse.Games.MagicSchool;

/// <summary>A part of a path that was drawn in one direction.</summary>
public sealed class LineSegment
{
    public LinePoint StartPoint { get; set; }

    public LinePoint EndPoint { get; set; }

    /// <summary>It already reaches as far as the line is wide.</summary>
    public bool isFormated { get; set; }
}
