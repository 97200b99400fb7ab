using Playhouse.Games.Garage;
using Playhouse.Shell;

namespace Playhouse.Games.Cars;

/// <summary>
/// A strand of goo between two ends, one of which is sticky. It clings to a wheel of the car or to the road, stretches, and snaps
/// back.
/// </summary>
[HookOrder(1)] // Behind whoever moves its ends.
public sealed partial class GooSegment : Component
{
    internal GooStickTrigger _startStickTrigger = null!;
    internal GooStickTrigger _endStickTrigger = null!;

    /// <summary>The end of the strand that is sticky now.</summary>
    internal GooStickTrigger? stickTrigger;

    /// <summary>It is half of a band, which tears instead of snapping back.</summary>
    internal bool _isConnected;

    /// <summary>How thick the strand is, and up to which length it is slack.</summary>
    internal float _width;

    /// <summary>The length at which the strand lets go.</summary>
    internal float _unstickDistance = 5;

    /// <summary>How often it lets go before it puts itself back to how it was at first; below 1, it never does.</summary>
    internal int _unsticksToDestroy = -1;
    internal SoundClip? stickSound;
    internal SoundClip? unstickSound;

    /// <summary>Called when the strand is back to how it was at first.</summary>
    internal Action<GooSegment>? resetSignalAction;

    private TrackPiece? _trackPieceParent;
    private GooStickTrigger? _originStickTrigger;
    private bool _originIsConnected;
    private float _originWidth;

    /// <summary>It clings to a wheel that it has touched.</summary>
    public bool IsOnCar { get; private set; }

    public bool IsConnected { get => _isConnected; set => _isConnected = value; }

    public float Width { get => _width; set => _width = value; }

    /// <summary>The start is the sticky end.</summary>
    public bool StartStickTriggerActive
    {
        get => _startStickTrigger.IsActive;
        set => SetSticky(_startStickTrigger, value);
    }

    /// <summary>The end is the sticky end.</summary>
    public bool EndStickTriggerActive
    {
        get => _endStickTrigger.IsActive;
        set => SetSticky(_endStickTrigger, value);
    }

    protected override void OnEnable()
    {
        FindStickyEnd();
        _startStickTrigger.OnEnter += Stick;
        _endStickTrigger.OnEnter += Stick;
        BeginLine();
        _trackPieceParent ??= SceneObject.GetAbove<TrackPiece>();
        _originStickTrigger = stickTrigger;
        _originIsConnected = _isConnected;
        _originWidth = _width;
        ListenUntilDisabled(GlobalSceneManager.Instance?.AnySceneLoadStarted, LeaveCar);
    }

    protected override void OnLateFrame()
    {
        if (ShowStretched() > _unstickDistance && !_isConnected)
            UnStick();
    }

    protected override void OnDisable()
    {
        _startStickTrigger.OnEnter -= Stick;
        _endStickTrigger.OnEnter -= Stick;
        StopListening();
    }

    /// <summary>Clings to what an end has touched, and goes along with it.</summary>
    public void Stick(Transform point, Collider collider)
    {
        if (CarView.instance is { isSkiingCar: true })
            return;
        point.SetParent(collider.Transform);
        var touched = collider.ClosestPoint(point.Position);
        if (collider is CircleCollider wheel)
        {
            var way = touched - (Vector2)wheel.Transform.Position;
            point.LocalPosition = wheel.Transform.DirectionToLocal(way).Normalized * wheel.Radius;
        }
        else
        {
            point.Position = new Vector3(touched.X, touched.Y, point.Position.Z);
            SoundsPlayer.instance?.PlaySoundOneShot(stickSound);
        }
        IsOnCar = collider.SceneObject.GetAbove<CarWheel>() != null;
        Listen();
        stickTrigger?.IsActive = false;
    }

    private void FindStickyEnd()
    {
        if (_startStickTrigger.IsActive && _endStickTrigger.IsActive)
            Log.Warn("There is should be only one active stick trigger");
        else if (_startStickTrigger.IsActive)
            stickTrigger = _startStickTrigger;
        else if (_endStickTrigger.IsActive)
            stickTrigger = _endStickTrigger;
    }

    private void SetSticky(GooStickTrigger end, bool isSticky)
    {
        if (isSticky)
            stickTrigger = end;
        end.IsActive = isSticky;
    }
}
