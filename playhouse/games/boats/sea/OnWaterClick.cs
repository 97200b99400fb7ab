namespace Playhouse.Games.Boats;

/// <summary>Taps on the sea raise waves and throw drops.</summary>
public sealed class OnWaterClick : TouchTarget
{
    internal WaterSurface water = null!;
    internal ParticleEmitter _drops = null!;
    internal SoundClip? _sound;

    private const float WaveWidth = 1.5f;
    private const float WaveSpeed = 3.5f;
    private const float _yPosOffset = 0.5f;
    private const float _particleSpeed = 5;
    private const int DropCount = 12;

    private protected override int Priority => 10;

    protected override void OnWake() => _drops.Speed = (_particleSpeed / 2, _particleSpeed);

    public override bool TouchBegan(Vector2 screenPosition, int fingerId) => true;

    public override void TouchClick(Vector2 screenPosition, int fingerId)
    {
        var place = Camera.Main!.ToWorld(screenPosition);
        water.Wave(place, WaveWidth, WaveSpeed);
        _sound?.PlayOnce(volume: 0.6f);
        _drops.EmitAt((place.X, water.Line + _yPosOffset), DropCount);
    }
}
