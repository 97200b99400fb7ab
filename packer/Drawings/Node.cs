namespace Packer;

/// <summary>What becomes one scene object: a part, or a further run of its parent's shapes behind or between child parts.</summary>
internal sealed record Node(string Name, int Parent, float X, float Y, Picture? Picture, bool Hidden, bool Run)
{
    /// <summary>The point that the picture stands on, in the drawing's coordinates.</summary>
    public (float X, float Y) Pivot { get; init; }
}
