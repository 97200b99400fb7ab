namespace Playhouse.Games.Cars;

/// <summary>Throws up a car that is right above its middle.</summary>
public sealed class Trampline : Bouncer, ITriggerStay
{
    /// <summary>The force that throws the car up. It acts for one physics step.</summary>
    internal float force = 20000;

    /// <summary>The finger loses the car, and can't take it again at once.</summary>
    internal bool shouldDisableCarDrag;

    private const float HalfMiddle = 0.5f;
    private const float SecondsWithoutDrag = 0.5f;

    private Tween? _delay;

    public void OnTriggerStay(Collider other)
    {
        if (!other.SceneObject.IsOfCar() || CarWheel.instance is not { } car
            || MathF.Abs(other.WorldBounds.Center.X - Transform.Position.X) >= HalfMiddle)
            return;
        if (shouldDisableCarDrag)
            LoseFinger(car);
        StopFall(car);
        car.rb2d.AddForce((0, force));
        Bounce();
    }

    private void LoseFinger(CarWheel car)
    {
        car.StopDragCar();
        car.canDragCar = false;
        _delay?.Kill();
        _delay = Tweens.Call(SecondsWithoutDrag, () => car.canDragCar = true).InRealTime().BoundTo(car);
    }
}
