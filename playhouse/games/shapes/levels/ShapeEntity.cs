namespace Playhouse.Games.Shapes;

/// <summary>Seam. A shape or a hole of a step.</summary>
public sealed class ShapeEntity
{
    public string ColorId { get; internal set; } = "";
    public string FormId { get; internal set; } = "";
    public bool IsHole { get; internal set; }
    public int SpeedId { get; internal set; }
    public EntityDirection Direction { get; internal set; }
    public string SizeId { get; internal set; } = "";
    public EntityAnchor Anchor { get; internal set; } = EntityAnchor.Center;
    public Vector2 Position { get; internal set; }
}
