/*
 * Moves a pepper mill by shifting the target of its joint, so that the body swings after it. A
 * drag and a tap share this: both raise the mill through Leave and end in Return, and the shakes
 * are detected on each step whoever causes them.
 */
using Playhouse.Gameplay;

namespace Playhouse.Games.Cooking;

/// <summary>Hangs on a joint, and loves to be shaken. A tap sends it to the guest who is wishing.</summary>
internal sealed class PepperMill : Component, IBeginDrag, IDrag, IEndDrag
{
    internal TargetJoint _joint = null!;
    internal ShakeDetector _shakes = null!;
    internal ClipPlayer _moves = null!;

    /// <summary>It is held or flies.</summary>
    internal DefaultFilter _isAway = null!;
    internal SortingGroup _group = null!;
    internal Wishes _wishes = null!;

    private const float FlightTime = 0.45f;

    /// <summary>Over a guest's head, from its seat.</summary>
    private static readonly Vector2 _overHead = (0.5f, 4.5f);

    private Vector2 _home;
    private Vector2 _grip;

    protected override void OnWake() => _home = _joint.Target;

    protected override void OnStep() => _shakes.DetectShake();

    public void OnBeginDrag(PointerEvent pointer)
    {
        StopRoutines();
        Leave();
        // Keeps the distance to the finger, so the mill doesn't jump: with the target at (2, 1)
        // and the finger at (2.5, 1), the grip is (-0.5, 0), and a finger at (4, 3) leads the
        // target to (3.5, 3).
        _grip = _joint.Target - (Vector2)pointer.PointAt();
    }

    public void OnDrag(PointerEvent pointer) => _joint.Target = (Vector2)pointer.PointAt() + _grip;

    public void OnEndDrag(PointerEvent pointer) => StartRoutine(Return());

    public void FlyToGuest()
    {
        if (_isAway.IsPermitted())
            return;
        Leave();
        StartRoutine(Season(_wishes.Guest.Transform.Position));
    }

    private void Leave()
    {
        _isAway.SetState(true);
        _group.Order = SoupOrders.Ladle + 1;
    }

    private IEnumerator<Wait> Season(Vector2 guest)
    {
        // Shifted towards the middle of the room: a guest at (-3, 0) gets the mill at (-2.5, 4.5),
        // one at (3, 0) at (2.5, 4.5).
        var place = guest + (guest.X < 0 ? _overHead.X : -_overHead.X, _overHead.Y);
        yield return Lead(place, FlightTime);
        for (var i = 0; i < 6; i++)
        {
            _joint.Target = place + (0, i % 2 == 0 ? 0.35f : -0.35f);
            yield return Wait.Seconds(0.09f);
        }
        StartRoutine(Return());
    }

    private IEnumerator<Wait> Return()
    {
        _isAway.SetState(false);
        yield return Lead(_home, FlightTime);
        // Only on arrival, so that it passes in front of things on its way home.
        _group.Order = SoupOrders.Mill;
    }

    private Tween Lead(Vector2 place, float seconds) =>
        Tweens.To(_joint, static joint => joint.Target, static (joint, at) => joint.Target = at, place, seconds).Ease(Ease.InOutSine).BoundTo(this);
}
