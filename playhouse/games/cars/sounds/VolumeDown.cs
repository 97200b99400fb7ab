/*
 * Switches the volume of the sound source on its own object between 0.4 and 1, once OnStart has
 * fetched that source.
 */
namespace Playhouse.Games.Cars;

/// <summary>Lets a source step back for others.</summary>
public sealed class VolumeDown : Component
{
    private const float Low = 0.4f;

    private SoundSource _mainSound = null!;

    protected override void OnStart() => _mainSound = Get<SoundSource>()!;

    public void ChangeVolume() => _mainSound.Volume = Low;

    public void ResetVolume() => _mainSound.Volume = 1;
}
