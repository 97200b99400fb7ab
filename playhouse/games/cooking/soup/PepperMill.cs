using Playhouse.Gameplay;

namespace Playhouse.Games.Cooking;

/// <summary>
/// Hangs on a joint, and loves to be shaken. A tap sends it to the guest who is wishing. It permits pepper while it moves to and fro:
/// none falls on those past whom it is only carried.
/// </summary>
internal sealed class PepperMill : Component, IBeginDrag, IDrag, IEndDrag, IFilterBehaviour
{
    internal Body _body = null!;
    internal TargetJoint _joint = null!;
    internal ShakeDetector _shakes = null!;
    internal SortingGroup _group = null!;
    internal Wishes _wishes = null!;

    private const float FlightTime = 0.4f;
    private const int Shakes = 6;
    private const float ShakeTime = 0.09f;
    private const float ShakeWidth = 0.35f;

    /// <summary>Torque that turns the mill upright again, for each degree of its tilt.</summary>
    private const float Righting = 1.6f;

    /// <summary>Speed in units a second below which a turn is no shake.</summary>
    private const float MinSpeed = 0.3f;

    /// <summary>Seconds for which pepper falls after a turn.</summary>
    private const float PepperTime = 0.4f;

    /// <summary>Place over a guest's head, counted from its seat.</summary>
    private static readonly Vector2 _overHead = (0.4f, 4.8f);

    private Vector2 _home;
    private Vector2 _grip;
    private bool _isAway;
    private Tween? _lead;
    private Vector2 _way;
    private float _turnedAt = float.NegativeInfinity;

    protected override void OnWake() => _home = _joint.Target;

    protected override void OnStep()
    {
        _body.AddTorque(Righting * Calc.AngleBetween(Transform.Angle, 0));
        NoteTurn();
        _shakes.DetectShake();
    }

    public bool IsPermitted() => _isAway && Clock.Time < _turnedAt + PepperTime;

    public void OnBeginDrag(PointerEvent pointer)
    {
        if (!Follows(pointer))
            return;
        Leave();
        _grip = _joint.Target - (Vector2)pointer.PointAt();
    }

    public void OnDrag(PointerEvent pointer)
    {
        if (Follows(pointer))
            _joint.Target = (Vector2)pointer.PointAt() + _grip;
    }

    public void OnEndDrag(PointerEvent pointer)
    {
        if (Follows(pointer))
            StartCoroutine(Return());
    }

    public void FlyToGuest()
    {
        if (_isAway)
            return;
        Leave();
        StartCoroutine(Season(_wishes.Guest.Transform.Position));
    }

    private void NoteTurn()
    {
        var velocity = _body.Velocity;
        if (velocity.Length < MinSpeed)
            return;
        if (Vector2.Dot(velocity, _way) < 0)
            _turnedAt = Clock.Time;
        _way = velocity;
    }

    private bool Follows(PointerEvent pointer) => Get<FirstFinger>()!.Accepts(pointer);

    /// <summary>Takes the mill from its place, or out of its flight.</summary>
    private void Leave()
    {
        StopCoroutines();
        _lead?.Kill();
        _isAway = true;
        _way = Vector2.Zero;
        _group.Order = SoupSortingOrders.Ladle + 1;
    }

    private IEnumerator<Wait> Season(Vector2 guest)
    {
        var place = guest + (guest.X < 0 ? _overHead.X : -_overHead.X, _overHead.Y);
        yield return Lead(place);
        for (var i = 0; i < Shakes; i++)
        {
            _joint.Target = place + (0, i % 2 == 0 ? ShakeWidth : -ShakeWidth);
            yield return Wait.Seconds(ShakeTime);
        }
        StartCoroutine(Return());
    }

    private IEnumerator<Wait> Return()
    {
        _isAway = false;
        yield return Lead(_home);
        _group.Order = SoupSortingOrders.Mill;
    }

    private Tween Lead(Vector2 place) => _lead = Tweens
        .To(_joint, static joint => joint.Target, static (joint, at) => joint.Target = at, place, FlightTime)
        .Ease(Ease.InOutSine).BoundTo(this);
}
