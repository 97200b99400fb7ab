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

    /// <summary>The end that sticks.</summary>
    internal GooStickTrigger? stickTrigger;

    /// <summary>It is half of a band, which tears instead of snapping back.</summary>
    internal bool _isConnected;

    /// <summary>Also the length up to which it is slack.</summary>
    internal float _width;

    /// <summary>Longer, it lets go.</summary>
    internal float _unstickDistance = 5;

    /// <summary>After letting go so many times it is as at first; below 1 never.</summary>
    internal int _unsticksToDestroy = -1;
    internal SoundClip? stickSound;
    internal SoundClip? unstickSound;

    /// <summary>Told when it has become as at first.</summary>
    internal Action<GooSegment>? resetSignalAction;

    private const float SnapSeconds = 0.1f;

    private TrackPiece? _trackPieceParent;
    private GooStickTrigger? _originStickTrigger;
    private bool _originIsConnected;
    private float _originWidth;
    private bool _isListening;

    public int unsticksCounter { get; private set; }

    /// <summary>It isn't snapping back just now.</summary>
    public bool isUnstickComplete { get; private set; } = true;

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

    internal bool IsEndOnCar => _endStickTrigger.SceneObject.GetAbove<CarWheel>() != null;

    protected override void OnEnable()
    {
        FindStickyEnd();
        _startStickTrigger.OnEnter += Stick;
        _endStickTrigger.OnEnter += Stick;
        BeginLine();
        _trackPieceParent ??= SceneObject.GetAbove<TrackPiece>();
        (_originStickTrigger, _originIsConnected, _originWidth) = (stickTrigger, _isConnected, _width);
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
            var way = (touched - (Vector2)wheel.Transform.Position).Normalized;
            point.LocalPosition = wheel.Transform.DirectionToLocal(way).Normalized * wheel.Radius;
        }
        else
        {
            point.Position = new Vector3(touched.X, touched.Y, point.Position.Z);
            SoundsPlayer.instance?.PlaySoundOneShot(stickSound);
        }
        Listen();
        stickTrigger?.IsActive = false;
    }

    /// <summary>Snaps back, and is sticky again.</summary>
    public void UnStick()
    {
        if (!isUnstickComplete || stickTrigger is not { } end)
            return;
        isUnstickComplete = false;
        end.ResetParent();
        Tweens.Kill(end.Transform);
        end.Transform.MoveLocalTo(_startStickTrigger.Transform.LocalPosition, SnapSeconds).OnDone(() =>
        {
            end.MoveToLastPosition(EndUnStick, SnapSeconds);
            SoundsPlayer.instance?.PlaySoundOneShot(unstickSound);
        });
    }

    /// <summary>Where the sticky end is now, it comes back to.</summary>
    public void Break() => stickTrigger?.Init();

    public void ToStartPoint(Action onComplete) => Glide(_endStickTrigger, _startStickTrigger, onComplete);

    public void ToEndPoint(Action onComplete) => Glide(_startStickTrigger, _endStickTrigger, onComplete);

    /// <summary>Back to how it was at first, with a splash.</summary>
    public void ReturnYourGooSegmants()
    {
        _startStickTrigger.ShowParticle();
        ResetSignal();
        unsticksCounter = 0;
        StopListening();
    }

    public void ResetSignal()
    {
        ResetSegment();
        resetSignalAction?.Invoke(this);
    }

    public void ResetSegment()
    {
        _startStickTrigger.ResetTrigger();
        _endStickTrigger.ResetTrigger();
        (stickTrigger, _isConnected, _width) = (_originStickTrigger, _originIsConnected, _originWidth);
        isUnstickComplete = true;
    }

    private static void Glide(GooStickTrigger end, GooStickTrigger to, Action onComplete) =>
        end.Transform.MoveLocalTo(to.Transform.LocalPosition, SnapSeconds).OnDone(onComplete);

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

    private void EndUnStick()
    {
        unsticksCounter++;
        if (_unsticksToDestroy < 1 || unsticksCounter < _unsticksToDestroy)
            stickTrigger!.IsActive = true;
        else
            ReturnYourGooSegmants();
        isUnstickComplete = true;
    }

    private void Listen()
    {
        if (_isListening)
            return;
        _isListening = true;
        CarWheel.instance?.onCarInLoop.Add(ReturnYourGooSegmants);
        _trackPieceParent?.OnDisabledScene += ReturnYourGooSegmants;
        GlobalSceneManager.Instance?.AnySceneLoadStarted += Leave;
    }

    private void StopListening()
    {
        if (!_isListening)
            return;
        _isListening = false;
        CarWheel.instance?.onCarInLoop.Remove(ReturnYourGooSegmants);
        _trackPieceParent?.OnDisabledScene -= ReturnYourGooSegmants;
        GlobalSceneManager.Instance?.AnySceneLoadStarted -= Leave;
    }

    /// <summary>The car outlives the scene, and would take an end along.</summary>
    private void Leave()
    {
        ReturnYourGooSegmants();
        Enabled = false;
    }
}
