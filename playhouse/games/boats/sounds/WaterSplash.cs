namespace Playhouse.Games.Boats;

/// <summary>A splash that grows with the speed of what falls into the water.</summary>
public sealed class WaterSplash : Component
{
    // How many seconds the drops live, and how much longer for each unit a second.
    internal float durationMin = 0.5f;
    internal float durationFactor = 0.1f;

    /// <summary>Drops for each unit a second.</summary>
    internal float burstFactor = 1;

    private ParticleEmitter _psys = null!;

    protected override void OnWake() => _psys = Get<ParticleEmitter>()!;

    public void SetSpeed(float speed)
    {
        _psys.Speed = (0, speed);
        _psys.Life = durationMin + durationFactor * speed;
        _psys.Burst = (int)(burstFactor * speed);
    }

    /// <param name="takenAlong">Units a second at which the drops move to the right, with what fell in.</param>
    public void Throw(float takenAlong)
    {
        _psys.Velocity = (takenAlong, 0);
        _psys.Emit(_psys.Burst);
    }
}
