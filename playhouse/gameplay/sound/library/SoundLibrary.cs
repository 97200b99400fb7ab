namespace Playhouse.Gameplay;

/// <summary>All sounds that a scene's players know by name, and the mix that has their tracks.</summary>
public sealed class SoundLibrary : Asset
{
    internal MixGroup _audioMixer = MixGroup.Master;
    internal List<SoundGroup> _groups = [];

    public MixGroup GetAudioMixer() => _audioMixer;

    /// <summary>Null when it has none of this id.</summary>
    public SoundGroup? GetSoundGroup(string groupId) => _groups.Find(group => group.GetGroupId() == groupId);
}
