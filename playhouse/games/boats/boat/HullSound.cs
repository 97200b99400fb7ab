namespace Playhouse.Games.Boats;

/// <summary>The water along the hull, louder the faster the boat goes. Its animator can silence it.</summary>
public sealed class HullSound : Component
{
    internal Animator _animator = null!;
    internal BoatAnimatorSync _boat = null!;
    internal float _restVolume = 0.12f;
    internal float _fullVolume = 0.6f;

    private const float VolumeEasing = 5;

    private SoundSource _water = null!;

    protected override void OnWake() => _water = Get<SoundSource>()!;

    protected override void OnFrame()
    {
        var volume = _animator.GetBool(BoatSoundOnWater.SilenceParameter) ? 0 : Calc.Lerp(_restVolume, _fullVolume, _boat.Pace);
        _water.Volume = Calc.Lerp(_water.Volume, volume, Clock.FrameTime * VolumeEasing);
    }
}
