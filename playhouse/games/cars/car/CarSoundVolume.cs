namespace Playhouse.Games.Cars;

/// <summary>Makes a sound of the car the louder, the faster it drives.</summary>
public sealed class CarSoundVolume : Component
{
    internal SoundSource _audio = null!;
    internal float _maxAudio = 1;
    internal float _minAudio = 0.05f;

    private CarWheel _drive = null!;
    private Body _body = null!;

    protected override void OnWake()
    {
        _drive = SceneObject.GetAbove<CarWheel>()!;
        _body = _drive.Get<Body>()!;
    }

    protected override void OnStep()
    {
        if (ScenesManager.instance is { IsTrack: true })
            _audio.Volume = _drive.isDragging ? _minAudio : VolumeAt(_body.Velocity.X);
    }

    private float VolumeAt(float speed)
    {
        var volume = MathF.Abs(speed / (_drive.maxSpeed / 100) * 0.5f);
        return volume < 0.2f ? _minAudio : volume > 1 ? _maxAudio : volume;
    }
}
