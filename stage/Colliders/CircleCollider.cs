namespace Stage;

/// <summary>A circle. Under an uneven scale it stays round and takes the larger side.</summary>
public sealed class CircleCollider : Collider
{
    public float Radius { get; set { field = value; Changed(); } } = 0.5f;

    internal override void Trace(Outline outline)
    {
        ref readonly var world = ref Transform.World;
        var scale = MathF.Max(((Vector2)world.XAxis).Length, ((Vector2)world.YAxis).Length);
        outline.AddCircle(world.Point(Offset.X, Offset.Y), Radius * scale);
    }
}
