namespace Playhouse.Games.MagicSchool;

/// <summary>All sounds of the school by their groups.</summary>
public sealed class SoundConfiguration : Configuration
{
    internal SoundGroup[] _soundGroups = [];

    public SoundGroupName[] SoundGroupsNames => Array.ConvertAll(_soundGroups, static group => group.GroupName);

    public SoundGroup[] SoundGroups => _soundGroups;
}
