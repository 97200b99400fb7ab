namespace Playhouse.Games.Cars;

/// <summary>Leaves a track in the snow, a new stretch whenever its object comes down again or turns round.</summary>
public sealed class SleighTrack : Component
{
    /// <summary>How far a released stretch must be to go.</summary>
    internal float _destroyDistance = 20;

    private SleighTrackSegmentDescriptor _segmentDescriptor = null!;
    private SleighOnGround _sleighOnGround = null!;
    private SleighDirection _sleighDirection = null!;
    private SleighTrackSegment? _currentSegment;
    private MovementDirrection _lastDirection;

    /// <summary>Where the strip before the object runs while it moves forward.</summary>
    internal Transform ForwardFrontPoint { get; set; } = null!;

    /// <summary>Where the strip behind the object runs while it moves forward.</summary>
    internal Transform ForwardBackPoint { get; set; } = null!;
    internal Transform BackwardFrontPoint { get; set; } = null!;
    internal Transform BackwardBackPoint { get; set; } = null!;
    internal Material TrailMaterial { get; set; } = null!;
    internal Color BackgroundTrailColor { get; set; } = Color.White;
    internal Color ForegroundTrailColor { get; set; } = Color.White;
    internal int BackgroundSortingOrder { get; set; }
    internal int ForegroundSortingOrder { get; set; }
    internal float TrackWidth { get; set; } = 2;

    protected override void OnStart()
    {
        _sleighOnGround = Get<SleighOnGround>()!;
        _sleighDirection = Get<SleighDirection>()!;
        _segmentDescriptor = new SleighTrackSegmentDescriptor()
            .SetContainer(Transform)
            .SetMaterial(TrailMaterial)
            .SetTrackWidth(TrackWidth)
            .SetColors(BackgroundTrailColor, ForegroundTrailColor)
            .SetSortingOrder(BackgroundSortingOrder, ForegroundSortingOrder)
            .SetForwardPoints(ForwardFrontPoint, ForwardBackPoint)
            .SetBackwardPoints(BackwardFrontPoint, BackwardBackPoint);
    }

    protected override void OnLateFrame()
    {
        var direction = _sleighDirection.Direction;
        if (!_sleighOnGround.IsOnGround() || direction != _lastDirection)
            Release();
        else
            _currentSegment = _currentSegment.Alive() ?? Begin();
        if (direction == MovementDirrection.forward)
            _currentSegment?.ForwardMove();
        else
            _currentSegment?.BackwardMove();
        _lastDirection = direction;
    }

    protected override void OnDisable() => Release();

    public void OnSegmentAway(SleighTrackSegment segment) => segment.SceneObject.Destroy();

    private SleighTrackSegment Begin()
    {
        var segment = Scenes.Active.Root.Add("Track").Add(new SleighTrackSegment());
        segment.CreateSegment(_segmentDescriptor, OnSegmentAway);
        return segment;
    }

    private void Release()
    {
        // It may be going with its scene.
        if (_currentSegment is { SceneObject.ActiveInTree: true } segment)
            segment.DestroyWhenAway(_destroyDistance, Transform);
        _currentSegment = null;
    }
}
