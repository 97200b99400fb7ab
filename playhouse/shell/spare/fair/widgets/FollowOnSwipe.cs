namespace Playhouse.Shell;

/// <summary>A ring of objects that follows a scroll, whose events it hears.</summary>
public sealed class FollowOnSwipe : Component
{
    private const float ClampSeconds = 0.5f;

    /// <summary>The share of <see cref="speed"/> that counts as the ring swings on.</summary>
    private const float ClampShare = 0.125f;

    /// <summary>The larger, the slower it follows.</summary>
    internal float speed = 1;

    /// <summary>The distance of two objects.</summary>
    internal float distance;
    internal Transform[] followingObjects = [];

    private Tween? _clamp;

    /// <summary>The length of the whole ring.</summary>
    private float distanceAll => distance * followingObjects.Length;

    /// <summary>Where this object stands, so that the ring lies around the middle.</summary>
    private float halfDistance => (followingObjects.Length % 2 == 0 ? 0 : distance / 2) - distanceAll / 2;

    protected override void OnStart() => PlacePlatforms();

    public void PlacePlatforms()
    {
        foreach (var (i, platform) in followingObjects.Index())
            Place(platform, distance * i);
        Transform.LocalPosition = Transform.LocalPosition with { X = halfDistance };
    }

    /// <summary>A finger takes the ring.</summary>
    public void OnBegin(float x, float y) => _clamp?.Kill();

    /// <param name="isUpdate">Only brings back what has left the ring at an end.</param>
    public void ScrollMove(float speed, bool isUpdate)
    {
        foreach (var platform in followingObjects)
            Place(platform, Wrap(platform.LocalPosition.X) + (isUpdate ? 0 : speed / this.speed));
    }

    /// <summary>The finger has let go: it swings on a little.</summary>
    public void ScrollTween()
    {
        _clamp?.Kill();
        float[] from = [.. followingObjects.Select(static platform => platform.LocalPosition.X)];
        _clamp = Tweens.Between(0, distance / (speed * ClampShare), ClampSeconds, way =>
        {
            foreach (var (i, platform) in followingObjects.Index())
                Place(platform, Wrap(from[i] + way));
        }).Ease(Ease.OutBack).BoundTo(this);
    }

    private float Wrap(float x) => x - MathF.Floor(x / distanceAll) * distanceAll;

    private static void Place(Transform platform, float x) => platform.LocalPosition = (x, platform.LocalPosition.Y, 0);
}
