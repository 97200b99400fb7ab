using Playhouse.Gameplay;

namespace Playhouse.Games.Boats;

/// <summary>Floats at its place in the sky. It gives way to the helicopter, answers it as it does a finger, and comes back.</summary>
public class FloatingSkyObject : Component, IContactEnter
{
    /// <summary>Seconds between two answers: one push is often several contacts.</summary>
    private const float AnswerPause = 0.4f;

    // Pushed so far from where it wants to be, it lets the helicopter through until it is back: nothing is pressed to the ground.
    private const float FarAway = 2;
    private const float Near = 0.5f;

    // It sways around its place.
    private const float SwaySeconds = 7;
    private static readonly Vector2 _sway = (0.35f, 0.2f);

    private TouchReaction _touch = null!;
    private TargetJoint _joint = null!;
    private Collider _shape = null!;
    private Vector2 _home;
    private float _phase;
    private float _answeredTime;

    private protected Body Body { get; private set; } = null!;

    private protected virtual Vector2 Goal
    {
        get
        {
            var turn = MathF.Tau * (_phase + Clock.Time / SwaySeconds);
            return _home + (_sway.X * MathF.Sin(turn), _sway.Y * MathF.Sin(2 * turn));
        }
    }

    protected override void OnWake()
    {
        (Body, _shape) = (Get<Body>()!, Get<Collider>()!);
        (_touch, _joint) = (Get<TouchReaction>()!, Get<TargetJoint>()!);
    }

    protected override void OnFrame()
    {
        _joint.Target = Goal;
        var distance = Vector2.Distance(Body.Position, _joint.Target);
        if (_shape.IsTrigger ? distance < Near : distance > FarAway)
            _shape.IsTrigger = !_shape.IsTrigger;
    }

    public void OnContactEnter(Contact contact)
    {
        if (contact.Other.Get<HelicopterDrag>() is not { } helicopter || Clock.Time - _answeredTime < AnswerPause)
            return;
        _answeredTime = Clock.Time;
        _touch.React();
        Meet(helicopter, contact);
    }

    public virtual void Place(Vector2 home)
    {
        _home = home;
        _phase = Chance.Share();
        Transform.SetPositionXY(home);
        Body.Velocity = Vector2.Zero;
        _joint.Target = home;
    }

    private protected virtual void Meet(HelicopterDrag helicopter, Contact contact) { }
}
