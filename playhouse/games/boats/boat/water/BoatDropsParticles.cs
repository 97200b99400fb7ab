namespace Playhouse.Games.Boats;

/// <summary>Water runs off the hull while the boat is in the air. Each drop lives until it has fallen back into the sea.</summary>
public sealed class BoatDropsParticles : BoatWaterEffect
{
    internal ParticleEmitter[] _airParticles = [];

    /// <summary>The height above the water from which on the boat counts as in the air.</summary>
    internal float _waterPeakOffset = 0.2f;

    /// <summary>Seconds until all water has run off.</summary>
    internal float _driesIn = 2.5f;

    private bool _isPlayed;
    private float _wetness;

    private protected override ReadOnlySpan<ParticleEmitter> Emitters => _airParticles;

    protected override void OnStart()
    {
        foreach (var drops in _airParticles)
            (drops.PlayOnEnable, drops.Emits) = (false, false);
        base.OnStart();
    }

    protected override void OnFrame()
    {
        if (!CanPool)
            return;
        var height = BoatFloat.HeightAboveWater(Transform.Position);
        var isOnAir = height > _waterPeakOffset;
        if (isOnAir && !_isPlayed)
            _airParticles[0].Play();
        _isPlayed = isOnAir;
        _wetness = isOnAir ? MathF.Max(0, _wetness - Clock.FrameTime / _driesIn) : 1;
        foreach (var drops in _airParticles)
        {
            drops.Emits = isOnAir;
            drops.RateFactor = _wetness;
            if (isOnAir)
                drops.Life = height / MathF.Max(0.1f, drops.Speed.To);
        }
    }
}
