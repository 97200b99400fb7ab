namespace Playhouse.Games.Boats;

/// <summary>A splash that is the larger the faster something falls in.</summary>
public sealed class WaterSplash : Component
{
    // Seconds that its drops live: at least, and more for each unit a second.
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

    /// <param name="takenAlong">Units a second to the right, with what fell in.</param>
    public void Throw(float takenAlong)
    {
        _psys.Velocity = (takenAlong, 0);
        _psys.Emit(_psys.Burst);
    }
}
