namespace Playhouse.Games.Boats;

/// <summary>The crown of water that a boat throws up as it falls into the sea: the harder the fall, the higher the crown.</summary>
public sealed class BoatSplash : Component
{
    internal WaterSplash[] _crown = [];

    /// <summary>The height above the water from which on the boat counts as in the air.</summary>
    private const float AirHeight = 0.2f;

    // Units a second. A slower boat slips in, and a faster one throws up no more.
    private const float MinFall = 2;
    private const float HardestFall = 12;

    /// <summary>The share of the boat's way ahead that the water takes over.</summary>
    private const float TakenAlong = 0.5f;

    private Body _body = null!;
    private bool _wasInAir;

    protected override void OnWake() => _body = SceneObject.GetAbove<Body>()!;

    protected override void OnStep()
    {
        var height = BoatFloat.HeightAboveWater(Transform.Position);
        var velocity = _body.Velocity;
        if (_wasInAir && height < 0 && -velocity.Y > MinFall)
            Throw(velocity);
        _wasInAir = height > AirHeight || (_wasInAir && height >= 0);
    }

    private void Throw(Vector2 velocity)
    {
        var fall = MathF.Min(-velocity.Y, HardestFall);
        foreach (var splash in _crown)
        {
            splash.SetSpeed(fall);
            splash.Throw(takenAlong: velocity.X * TakenAlong);
        }
    }
}
