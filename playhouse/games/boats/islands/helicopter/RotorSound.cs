namespace Playhouse.Games.Boats;

/// <summary>The hum of the helicopter: the faster it flies, the higher and louder.</summary>
public sealed class RotorSound : Component
{
    internal HelicopterDrag _helicopter = null!;

    /// <summary>Plays the hum, which loops.</summary>
    internal SoundSource _source = null!;

    private const float MinVolume = 0.25f;
    private const float VolumeBySpeed = 0.05f;
    private const float HighestVolume = 0.6f;
    private const float MinPitch = 0.85f;
    private const float PitchBySpeed = 0.05f;
    private const float HighestPitch = 1.35f;

    /// <summary>How fast volume and pitch follow the speed, in shares a second.</summary>
    private const float Easing = 3;

    private Body _body = null!;

    protected override void OnWake() => _body = _helicopter.Get<Body>()!;

    protected override void OnEnable()
    {
        (_source.Volume, _source.Pitch) = (0, MinPitch);
        _source.Play();
    }

    protected override void OnDisable() => _source.Stop();

    protected override void OnFrame()
    {
        var speed = _body.Velocity.Length;
        var volume = _helicopter.IsRotorOn ? MathF.Min(MinVolume + speed * VolumeBySpeed, HighestVolume) : 0;
        var share = Calc.Clamp01(Easing * Clock.FrameTime);
        _source.Volume = Calc.Lerp(_source.Volume, volume, share);
        _source.Pitch = Calc.Lerp(_source.Pitch, MathF.Min(MinPitch + speed * PitchBySpeed, HighestPitch), share);
    }
}
