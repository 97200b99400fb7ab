using System.Numerics;

namespace Stage;

/// <summary>What one camera draws.</summary>
internal struct DrawPass
{
    /// <summary>From the world to -1..1, y up.</summary>
    public Matrix4x4 View;

    /// <summary>In the picture's pixels.</summary>
    public Rect Area;

    /// <summary>Fills the area first; null leaves what is there.</summary>
    public Color? Background;

    /// <summary>See <see cref="Camera.HasDepth"/>.</summary>
    public bool HasDepth;

    public int FirstCall;
    public int CallCount;
}
