using System.Numerics;

namespace Stage;

/// <summary>What one camera draws.</summary>
internal struct DrawPass
{
    /// <summary>Maps the world to the area, which reaches from -1 to 1, y up.</summary>
    public Matrix4x4 View;

    /// <summary>The part of the picture that it fills, in pixels.</summary>
    public Rect Area;

    /// <summary>Fills the area first; null leaves what is there.</summary>
    public Color? Background;

    /// <summary>See <see cref="Camera.HasDepth"/>.</summary>
    public bool HasDepth;

    public int FirstCall;
    public int CallCount;

    /// <summary>It draws over the one before, and what it shows may hide that.</summary>
    public readonly bool Continues(in DrawPass before) => Background == null && !HasDepth && !before.HasDepth;
}
