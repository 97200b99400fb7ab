namespace Stage;

/// <summary>A body in the water. Its splash is seen and heard once, unless someone clears the flags.</summary>
public sealed class FloatingBody
{
    private readonly List<Collider> _shape = [];
    private int _treeVersion = -1;

    internal FloatingBody(Body body) => Body = body;

    public Body Body { get; }

    public bool SplashMade { get; set; }

    public bool SoundPlayed { get; set; }

    internal bool IsWet { get; set; }

    /// <summary>Its colliders that are where the water is at rest.</summary>
    internal List<Collider> Touching { get; } = [];

    /// <summary>All that it consists of, wet or dry.</summary>
    internal List<Collider> Shape
    {
        get
        {
            if (_treeVersion == Body.SceneObject.Host.TreeVersion)
                return _shape;
            _treeVersion = Body.SceneObject.Host.TreeVersion;
            _shape.Clear();
            _shape.AddRange(Body.SceneObject.GetAllBelow<Collider>().Where(c => c.Body == Body));
            return _shape;
        }
    }

    /// <summary>Null while none of its colliders is there.</summary>
    internal Bounds? Bounds
    {
        get
        {
            Bounds? bounds = null;
            foreach (var collider in Shape)
                if (IsSolid(collider))
                    bounds = bounds?.With(collider.WorldBounds) ?? collider.WorldBounds;
            return bounds;
        }
    }

    internal static bool IsSolid(Collider collider) => collider is { IsRunning: true, IsTrigger: false };
}
