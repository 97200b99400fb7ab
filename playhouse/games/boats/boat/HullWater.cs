namespace Playhouse.Games.Boats;

/// <summary>The water along the hull, louder the faster the boat goes, unless her animator says that there is none.</summary>
public sealed class HullWater : Component
{
    internal Animator _animator = null!;
    internal BoatCourse _course = null!;
    internal float _restVolume = 0.12f;
    internal float _fullVolume = 0.6f;

    private const float Fades = 5;

    private static readonly NameId _noSound = "NoSound";

    private SoundSource _water = null!;

    protected override void OnWake() => _water = Get<SoundSource>()!;

    protected override void OnFrame()
    {
        var volume = _animator.GetBool(_noSound) ? 0 : Calc.Lerp(_restVolume, _fullVolume, _course.Pace);
        _water.Volume = Calc.Lerp(_water.Volume, volume, Clock.FrameTime * Fades);
    }
}
