using System.Runtime.InteropServices;

namespace Stage;

/// <summary>A line through any number of points. Switched off, it still holds them, as a way for others.</summary>
public sealed class LineRenderer : Stroke
{
    /// <summary>Free to change at any time. A single one is a dot.</summary>
    public List<Vector3> Points { get; set; } = [];

    /// <summary>The points are places in the world and stay when the object moves.</summary>
    public bool IsInWorld { get; set; }

    private protected override Matrix Space => IsInWorld ? Matrix.Identity : Transform.World;

    private protected override int PointCount => Points.Count;

    private protected override Vector3 PointAt(int index) => Points[index];

    private protected override void Lay(RibbonBuilder ribbon, Painter painter)
    {
        ribbon.Begin(this);
        foreach (var point in CollectionsMarshal.AsSpan(Points))
            ribbon.Add(point);
        ribbon.ShareByLength();
        ribbon.Draw(painter, Space);
    }
}
