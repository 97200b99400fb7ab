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

    /// <summary>How many of its colliders are in the water.</summary>
    internal int Touching { get; set; }

    /// <summary>All that it consists of, wet or dry.</summary>
    internal List<Collider> Shape
    {
        get
        {
            if (_treeVersion == Body.SceneObject.Host.TreeVersion)
                return _shape;
            _treeVersion = Body.SceneObject.Host.TreeVersion;
            _shape.Clear();
            _shape.AddRange(Body.SceneObject.GetAllBelow<Collider>().Where(c => !c.IsTrigger && c.Body == Body));
            return _shape;
        }
    }

    internal Bounds Bounds
    {
        get
        {
            var bounds = Shape[0].WorldBounds;
            foreach (var collider in Shape)
                bounds = bounds.With(collider.WorldBounds);
            return bounds;
        }
    }
}
