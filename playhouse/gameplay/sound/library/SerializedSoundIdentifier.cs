namespace Playhouse.Gameplay;

/// <summary>A named sound inside the settings of the one component that uses it.</summary>
public sealed class SerializedSoundIdentifier(string groupId, string soundId) : ISoundIdentifier
{
    public string GetGroupId() => groupId;

    public string GetSoundId() => soundId;
}
