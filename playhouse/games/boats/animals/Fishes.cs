/*
 * Runs a shoal as a state machine: in OnFrame, StateSwitch advances the state, Movement turns and
 * moves the shoal, and its height is clamped last. A touch by the boat leads from Waiting to
 * Attaching, in which a tween raises _lerpCoef from 0 to 1; Following then pins the shoal to its
 * place at the boat until it is too far from home. Returning runs on a delay and a tween that ends
 * in ShoalReset, which leads back to Waiting from any state.
 */
namespace Playhouse.Games.Boats;

/// <summary>A shoal that joins a boat that touches it, swims along below, and goes home when it has come far.</summary>
public sealed class Fishes : Component, ITriggerEnter
{
    /// <summary>One for each fish.</summary>
    internal Animator[] _fish = [];

    // It stays between these heights.
    internal float _waterLevel = -4;
    internal float _sandLevel = -8;

    // Its place, seen from the boat.
    internal float _offsetX = -3;
    internal float _offsetY = -3;

    /// <summary>The distance from its home at which it turns back.</summary>
    internal float _floatDistance = 30;
    internal float _sailBackTime = 2;
    internal readonly SceneEvent _onJoin = new();

    private const float AttachSeconds = 2;
    private const float TurnDelay = 0.7f;
    private const float SailBackDelay = 0.5f;
    private const float TurningSpeed = 1;

    private static readonly NameId TurnLeft = "TurnLeft";
    private static readonly NameId TurnRight = "TurnRight";

    private Transform? _boat;
    private Transform? _parent;
    private Tween? _tween;

    /// <summary>The share of the way to the boat that it has come, while it joins it.</summary>
    private float _lerpCoef;
    private Vector3 _startPosition;
    private bool _looksLeft;

    public FishState currentFishState { get; private set; }

    /// <summary>
    /// Needs a living boat; in each frame StateSwitch comes before its use and resets the shoal if
    /// the boat is gone.
    /// </summary>
    private Vector3 PlaceAtBoat => (Vector2)_boat!.Position + (_offsetX, _offsetY);

    protected override void OnStart()
    {
        (_parent, _startPosition) = (Transform.Parent, Transform.Position);
        foreach (var fish in _fish)
            fish.KeepsState = true;
    }

    protected override void OnEnable() => ListenUntilDisabled(Island.onOpenAction, ShoalReset);

    protected override void OnFrame()
    {
        StateSwitch();
        Movement();
        // Comes last to overrule the boat's depth: with the boat at y = 0 and the default offset
        // the place is at -3, which becomes -4. A waiting shoal may lie outside the limits.
        if (currentFishState != FishState.Waiting)
            Transform.SetPositionXY(Transform.Position.X, Calc.Clamp(Transform.Position.Y, _sandLevel, _waterLevel));
    }

    public void OnTriggerEnter(Collider other)
    {
        if (currentFishState != FishState.Waiting || !other.IsBoat())
            return;
        _boat = BoatDrag.instance?.Transform;
        if (_boat == null)
            return;
        currentFishState = FishState.Attaching;
        _onJoin.Raise();
    }

    public void StateSwitch()
    {
        if (_boat.Alive() == null && currentFishState != FishState.Waiting)
            ShoalReset();
        switch (currentFishState)
        {
            case FishState.Following:
                Follow();
                break;
            case FishState.Attaching:
                Attach();
                break;
        }
    }

    public void Movement()
    {
        if (currentFishState is not (FishState.Following or FishState.Attaching))
            return;
        TurnFishShoal();
        // Each step starts from the present position, not from where the shoal joined, so the gap
        // closes faster than the share grows: a gap of 10 becomes 9 at a share of 0.1, then 7.2 at
        // 0.2.
        if (currentFishState == FishState.Attaching)
            Transform.Position = Calc.Lerp(Transform.Position, PlaceAtBoat, _lerpCoef) with { Z = 0 };
    }

    public void Attach()
    {
        // Zero means that the tween has not moved yet. ShoalReset has to restore it, or the next
        // joining would skip the approach.
        if (_lerpCoef == 0)
        {
            Transform.SetParent(SceneObject.Scene!.Root.Transform);
            _tween?.Kill();
            _tween = Tweens.Between(0, 1, AttachSeconds, share => _lerpCoef = share).Ease(Ease.InOutCubic).BoundTo(this);
        }
        else if (_lerpCoef == 1)
        {
            currentFishState = FishState.Following;
        }
    }

    public void Follow()
    {
        Transform.Position = PlaceAtBoat;
        DistanceToStart();
    }

    public void DistanceToStart()
    {
        if (Vector2.Distance(Transform.Position, _startPosition) >= _floatDistance)
            ReturnShoal();
    }

    public void ReturnShoal()
    {
        // From here on the boat neither moves nor turns the shoal. With the default sail time it
        // is home after 0.7 + 0.5 + 2 = 3.2 seconds.
        currentFishState = FishState.Returning;
        Turn(left: Transform.Position.X > _startPosition.X);
        Delay(SailBack, TurnDelay);
    }

    public void SailBack()
    {
        if (currentFishState != FishState.Returning)
            return;
        _tween?.Kill();
        _tween = Transform.MoveTo(_startPosition, _sailBackTime).Delay(SailBackDelay).OnDone(ShoalReset).BoundTo(this);
    }

    public void TurnFishShoal()
    {
        var speed = BoatData.instance?.CurrentBoatDrag?.rigid.Velocity.X ?? 0;
        // Slower drifting keeps the last direction, so the fish do not flip back and forth around
        // a standstill.
        if (MathF.Abs(speed) > TurningSpeed)
            Turn(left: speed < 0);
    }

    /// <summary>It is at home at once.</summary>
    public void ShoalReset()
    {
        _tween?.Kill();
        // A delayed SailBack may still be pending and must not set off a shoal that is home again.
        CancelDelays(SailBack);
        if (_parent.Alive() is { } home)
            Transform.SetParent(home);
        Transform.Position = _startPosition;
        currentFishState = FishState.Waiting;
        _lerpCoef = 0;
        // Goes together with the reset of the animators below; a stale value would make Turn skip
        // a turn that is needed.
        _looksLeft = false;
        foreach (var fish in _fish)
            fish.Reset();
    }

    private void Turn(bool left)
    {
        if (left == _looksLeft)
            return;
        _looksLeft = left;
        foreach (var fish in _fish)
            fish.Set(left ? TurnLeft : TurnRight);
    }
}
