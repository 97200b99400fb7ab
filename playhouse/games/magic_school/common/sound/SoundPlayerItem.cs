namespace Playhouse.Games.MagicSchool;

/// <summary>A sound, and how it is played.</summary>
/// <param name="Volume">Share of the group's own.</param>
/// <param name="Delay">In seconds.</param>
public readonly record struct SoundPlayerItem(SoundItem Sound, float Volume = 1, float Pitch = 1, float Delay = 0)
{
    public void Play() => Sound.Play(Volume, Pitch, Delay);
}
