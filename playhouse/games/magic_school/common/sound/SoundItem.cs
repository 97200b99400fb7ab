namespace Playhouse.Games.MagicSchool;

/// <summary>A sound of a group.</summary>
public sealed record SoundItem(SoundGroupName SoundGroupName, SoundName SoundName)
{
    public SoundItem(string group, string sound) : this(new SoundGroupName(group), new SoundName(sound)) { }

    /// <param name="volume">Share of the group's own.</param>
    /// <param name="delay">In seconds.</param>
    public void Play(float volume = 1, float pitch = 1, float delay = 0) =>
        SoundSet.Find(SoundGroupName.Name)?.Play(SoundName.NameToPlay, volume, pitch, delay);
}
