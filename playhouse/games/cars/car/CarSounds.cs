namespace Playhouse.Games.Cars;

/// <summary>The voice of the engine.</summary>
public sealed class CarSounds : Component
{
    /// <summary>Until then the car doesn't obey.</summary>
    internal bool _startedEngine;

    /// <summary>A hard landing.</summary>
    internal SoundSource? _audioFall;

    public void EnableAudio() => throw new NotImplementedException();

    public void DisableAudio() => throw new NotImplementedException();
}
