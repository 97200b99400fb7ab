namespace Playhouse.Games.Cars;

/// <summary>Catches the car that rolls back behind its origin. It holds all of it alike: a wall would push it up on its nose.</summary>
internal sealed class SoftHedge : Component
{
    // For each unit that the car is inside, and for each unit a second by which it still goes on, in units a second squared.
    private const float Spring = 25;
    private const float Damping = 14;

    // Slower, it only leans on it.
    private const float Heard = 3;

    private bool _isInside;

    protected override void OnStep()
    {
        if (CarWheel.instance is not { isDragging: false } car)
            return;
        var depth = Transform.Position.X - car.wheels[^1].Connected!.Position.X;
        var speed = car.rb2d.Velocity.X;
        if (depth > 0 && !_isInside && speed < -Heard)
            Get<SoundSource>()!.Play();
        _isInside = depth > 0;
        if (!_isInside)
            return;
        var push = (depth * Spring - MathF.Min(speed, 0) * Damping) * Vector2.Right;
        car.rb2d.AddForce(push * car.rb2d.Mass);
        foreach (var wheel in car.wheels)
            wheel.Connected!.AddForce(push * wheel.Connected.Mass);
    }
}
