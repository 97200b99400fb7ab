namespace Playhouse.Gameplay;

/// <summary>Where the hand points: at a thing, which it follows in the world or on a canvas, or at a point of the world.</summary>
public readonly struct HandTarget
{
    /// <summary>Pixels that the hand needs between its target and the picture's edge.</summary>
    private const float Edge = 130;

    private readonly Transform? _thing;
    private readonly Vector3? _point;
    private readonly Vector2 _pixels;
    private readonly bool _isKeptInSight;

    private HandTarget(Transform? thing, Vector3? point, Vector2 pixels, bool isKeptInSight = false)
    {
        _thing = thing;
        _point = point;
        _pixels = pixels;
        _isKeptInSight = isKeptInSight;
    }

    /// <summary>The target in pixels of the picture. Null while the thing is inactive or gone.</summary>
    public Vector2? OnScreen => _isKeptInSight && Place is var (x, y)
        ? (Calc.Clamp(x, Edge, Screen.Width - Edge), Calc.Clamp(y, Edge, Screen.Height - Edge))
        : Place;

    /// <summary>
    /// Whether the target is far enough from the picture's edge that neither the hand nor a thing of its size is cut off.
    /// </summary>
    public bool IsInSight => OnScreen is var (x, y) && x is > Edge and < Screen.Width - Edge && y is > Edge and < Screen.Height - Edge;

    /// <summary>The figure or single picture that is drawn at the target. Null on a canvas.</summary>
    internal SceneObject? Drawing => _thing?.SceneObject.Alive() is { } thing && thing.GetAbove<Canvas>() == null
        ? (thing.GetBelow<Figure>(Search.All) ?? (Component?)thing.GetBelow<SpriteRenderer>(Search.All))?.SceneObject
        : null;

    private Vector2? Place => _thing != null ? Seen(_thing) + _pixels
        : _point is { } point ? Camera.Main?.ToScreen(point) + _pixels
        : _pixels;

    public static implicit operator HandTarget(Transform thing) => new(thing, null, default);

    public static implicit operator HandTarget(SceneObject thing) => thing.Transform;

    public static implicit operator HandTarget(Vector3 point) => new(null, point, default);

    public static implicit operator HandTarget(Vector2 point) => new(null, point, default);

    /// <summary>A point of the picture, whatever the camera does.</summary>
    public static HandTarget AtPixel(Vector2 pixel) => new(thing: null, point: null, pixel);

    /// <summary>A target that lies so many pixels of the picture beside this one.</summary>
    public HandTarget Shifted(Vector2 pixels) => new(_thing, _point, _pixels + pixels, _isKeptInSight);

    /// <summary>While this target is out of sight, the place of the picture that is nearest to it.</summary>
    public HandTarget KeptInSight() => new(_thing, _point, _pixels, isKeptInSight: true);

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
