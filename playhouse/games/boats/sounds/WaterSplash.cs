namespace Playhouse.Games.Boats;

/// <summary>A splash that is the larger the faster something falls in.</summary>
public sealed class WaterSplash : Component
{
    internal float durationMin = 0.5f;
    internal float durationFactor = 0.1f;
    internal float burstFactor = 1;

    private ParticleEmitter _psys = null!;

    protected override void OnWake() => _psys = Get<ParticleEmitter>()!;

    public void SetSpeed(float speed)
    {
        _psys.Speed = (0, speed);
        _psys.Life = durationMin + durationFactor * speed;
        _psys.Burst = (int)(burstFactor * speed);
    }
}
