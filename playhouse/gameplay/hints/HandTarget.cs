namespace Playhouse.Gameplay;

/// <summary>Where the hand points: at a thing, which it follows in the world or on a canvas, or at a point of the world.</summary>
public readonly struct HandTarget
{
    /// <summary>In pixels.</summary>
    private const float Edge = 130;

    private readonly Transform? _thing;
    private readonly Vector3? _point;
    private readonly Vector2 _pixels;

    private HandTarget(Transform? thing, Vector3? point, Vector2 pixels)
    {
        _thing = thing;
        _point = point;
        _pixels = pixels;
    }

    /// <summary>In pixels of the picture. Null while the thing is inactive or gone.</summary>
    public Vector2? OnScreen => _thing != null ? Seen(_thing) + _pixels
        : _point is { } point ? Camera.Main?.ToScreen(point) + _pixels
        : _pixels;

    /// <summary>So far from the picture's edge that it cuts neither the hand nor a thing of the hand's size.</summary>
    public bool IsInSight => OnScreen is var (x, y) && x is > Edge and < Screen.Width - Edge && y is > Edge and < Screen.Height - Edge;

    /// <summary>What is drawn there, a figure or a single picture, unless it lies on a canvas.</summary>
    internal SceneObject? Drawing => _thing?.SceneObject.Alive() is { } thing && thing.GetAbove<Canvas>() == null
        ? (thing.GetBelow<Figure>(Search.All) ?? (Component?)thing.GetBelow<SpriteRenderer>(Search.All))?.SceneObject
        : null;

    public static implicit operator HandTarget(Transform thing) => new(thing, null, default);

    public static implicit operator HandTarget(SceneObject thing) => thing.Transform;

    public static implicit operator HandTarget(Vector3 point) => new(null, point, default);

    public static implicit operator HandTarget(Vector2 point) => new(null, point, default);

    /// <summary>A point of the picture, whatever the camera does.</summary>
    public static HandTarget AtPixel(Vector2 pixel) => new(null, null, pixel);

    /// <summary>A target that lies so many pixels of the picture beside this one.</summary>
    public HandTarget Shifted(Vector2 pixels) => new(_thing, _point, _pixels + pixels);

    private static Vector2? Seen(Transform thing)
    {
        if (thing.SceneObject.Alive() is not { ActiveInTree: true } owner)
            return null;
        var middle = thing is LayoutRect rect ? rect.WorldBounds.Center : thing.Position;
        return owner.GetAbove<Canvas>()?.Root switch
        {
            { IsInWorld: false, Camera: { } camera } => camera.ToScreen(middle),
            { IsInWorld: false } => (Vector2)middle,
            _ => Camera.Main?.ToScreen(middle),
        };
    }
}
