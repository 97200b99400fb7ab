namespace Playhouse.Games.Boats;

/// <summary>The crown of water that a boat throws up as she falls into the sea: the harder she falls, the higher it is.</summary>
public sealed class BoatSplash : Component
{
    /// <summary>Each with as many particles as the hardest fall makes.</summary>
    internal (ParticleEmitter Water, int Most)[] _crown = [];

    private const float InAir = 0.2f;
    private const float SlipsIn = 2;
    private const float HardestFall = 12;

    /// <summary>Of the boat's speed that the water takes along.</summary>
    private const float TakenAlong = 0.5f;

    private Body _body = null!;
    private bool _wasInAir;

    protected override void OnWake() => _body = SceneObject.GetAbove<Body>()!;

    protected override void OnStep()
    {
        var height = Transform.Position.Y - BoatFloat.instance?.water.HeightAt(Transform.Position.X) ?? 0;
        var velocity = _body.Velocity;
        if (_wasInAir && height < 0 && -velocity.Y > SlipsIn)
            Throw(velocity);
        _wasInAir = height > InAir || (_wasInAir && height >= 0);
    }

    private void Throw(Vector2 velocity)
    {
        var fall = MathF.Min(-velocity.Y, HardestFall);
        foreach (var (water, most) in _crown)
        {
            water.Speed = (0.25f * fall, 0.85f * fall);
            water.Velocity = (velocity.X * TakenAlong, 0);
            water.Emit((int)(most * fall / HardestFall));
        }
    }
}
