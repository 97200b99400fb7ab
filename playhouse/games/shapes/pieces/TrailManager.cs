namespace Playhouse.Games.Shapes;

/// <summary>Seam.</summary>
public sealed class TrailManager : Component
{
    internal ObjectPool? mPool;

    public Trail? CreateTrail(string typeName) => null;
}
