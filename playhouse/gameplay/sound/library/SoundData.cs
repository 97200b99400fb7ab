namespace Playhouse.Gameplay;

/// <summary>A sound of a playlist.</summary>
/// <param name="sound">The clip's name in a pack.</param>
public sealed class SoundData(string sound, string groupId, string soundId) : ISoundData
{
    public string GetAssetReference() => sound;

    public string GetGroupId() => groupId;

    public string GetSoundId() => soundId;
}
