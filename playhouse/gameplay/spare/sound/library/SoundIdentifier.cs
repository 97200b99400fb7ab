namespace Playhouse.Gameplay;

/// <summary>A named sound that many components refer to.</summary>
public sealed class SoundIdentifier : Component, ISoundIdentifier
{
    internal string _groupId = "";
    internal string _soundId = "";

    public string GetGroupId() => _groupId;

    public string GetSoundId() => _soundId;
}
