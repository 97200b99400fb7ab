namespace Playhouse.Games.Planes;

/// <summary>Birds that fly after a plane which has come to them.</summary>
public sealed class BirdFlock : Component, ITriggerEnter
{
    internal float _flockRadius = 10;

    /// <summary>In the order in which they follow the plane.</summary>
    internal Bird[] birdAIs = [];
    internal string _playerTag = ConstantsPlanes.player;

    /// <summary>The height above which they follow nobody.</summary>
    internal float _cameraMaxYPosition = 40;

    /// <summary>Raised when the birds join the plane.</summary>
    internal readonly SceneEvent _joined = new();

    private CircleCollider _collider = null!;

    protected override void OnWake()
    {
        _collider = Get<CircleCollider>()!;
        _collider.Radius = _flockRadius;
    }

    protected override void OnEnable()
    {
        foreach (var bird in birdAIs)
        {
            bird.Flock = this;
            bird.atHome = true;
            bird.SceneObject.Active = true;
        }
        _collider.Enabled = true;
    }

    protected override void OnStart() => ListenUntilDestroyed(PlaneLandingController.onLanding, ResetTarget);

    protected override void OnDisable()
    {
        foreach (var bird in birdAIs)
            bird.SceneObject.Active = false;
    }

    /// <param name="awayDistance">From the camera, at which a bird is out of play.</param>
    /// <param name="OnAway">Called when the first of them is.</param>
    public void Init(SceneObject camera, float awayDistance, Action<BirdFlock> OnAway)
    {
        foreach (var bird in birdAIs)
        {
            bird.Init(camera, awayDistance);
            bird.OnAway = OnAway;
        }
    }

    public void OnTriggerEnter(Collider other)
    {
        if (birdAIs.Length == 0 || other.SceneObject.Tag != _playerTag)
            return;
        _collider.Enabled = false;
        if (PlaneData.instance?.currentPlaneController is not { } plane)
            return;
        plane.currentBirdFlock = this;
        if (plane.anchorPoint is { } anchors)
            Follow(anchors);
    }

    /// <summary>They let go of the plane at once.</summary>
    public void FlyAwayImmediately()
    {
        foreach (var bird in birdAIs)
            bird.FlyAwayImmediately();
    }

    public void ResetTarget() => FlyAwayImmediately();

    /// <summary>A random place in the flock, but not in its middle.</summary>
    public Vector3 GetPosition()
    {
        var (sin, cos) = MathF.SinCos(Chance.Range(0, 2 * MathF.PI));
        return Transform.Position + new Vector3(cos, sin) * Chance.Range(0.1f * _flockRadius, _flockRadius);
    }

    public bool IsInRange(Vector3 position) => position.Y <= _cameraMaxYPosition;

    /// <summary>Lets the flock join the plane again once all of its birds are home.</summary>
    public void BirdStateChanged()
    {
        foreach (var bird in birdAIs)
            if (!bird.atHome)
                return;
        _collider.Enabled = true;
    }

    /// <summary>Sends each bird to a place of its own beside the plane. Birds without a place stay.</summary>
    private void Follow(Transform anchors)
    {
        var count = Math.Min(anchors.Children.Count, birdAIs.Length);
        for (var i = 0; i < count; i++)
        {
            var bird = birdAIs[i];
            bird.birdIndexInFlock = i;
            bird.atHome = false;
            bird.Target = anchors.Children[i];
        }
        _joined.Raise();
    }
}
