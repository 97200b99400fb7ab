namespace Playhouse.Games.MagicSchool;

/// <summary>Plays one sound.</summary>
public sealed class SoundPlayerFromGroup : Component
{
    internal string soundGroup = "";
    internal string _clipName = "";

    public void PlaySound() => SoundSet.Find(soundGroup)?.Play(_clipName);
}
