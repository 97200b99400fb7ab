namespace Playhouse.Games.Cars;

/// <summary>An unseen wheel on which a ski rides. The ski doesn't turn with it, but lies flat on the ground that the wheel touches.</summary>
public sealed class SkiWheel : Component, IContactEnter, IContactStay
{
    internal Transform _ski = null!;

    /// <summary>From the wheel's middle up to the ski's origin.</summary>
    internal float _height;

    // The share of the way to another slope that it turns in a second.
    private const float Quickness = 18;

    private Transform _car = null!;
    private Vector2 _up;
    private float _lastTouch = float.NegativeInfinity;

    protected override void OnWake() => _car = SceneObject.GetAbove<CarView>()!.Transform;

    protected override void OnLateFrame()
    {
        const float step = 0.05f;
        var up = Clock.Time - _lastTouch < step ? _up : (Vector2)_car.Up;
        var angle = MathF.Atan2(-up.X, up.Y) * Calc.ToDegrees;
        _ski.Angle += Calc.AngleBetween(_ski.Angle, angle) * Calc.Clamp01(Quickness * Clock.FrameTime);
        _ski.Position = Transform.Position + _ski.Up * (_height * _car.WorldScale.Y);
    }

    public void OnContactEnter(Contact contact) => Note(contact);

    public void OnContactStay(Contact contact) => Note(contact);

    private void Note(Contact contact)
    {
        if (contact.Other.Body == null)
            (_up, _lastTouch) = (contact.Normal, Clock.Time);
    }
}
