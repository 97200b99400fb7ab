namespace Playhouse.Gameplay;

/// <summary>The sounds of a group, as one language has them.</summary>
public sealed class SoundPlayList
{
    internal string _localization = "";
    internal List<SoundData> _soundMap = [];

    public SoundPlayList() { }

    /// <summary>Has the same sounds, to replace those that this language says in its own way.</summary>
    public SoundPlayList(string countryCode, SoundPlayList referencePlayList)
    {
        _localization = countryCode;
        var groupId = referencePlayList._soundMap[0].GetGroupId();
        foreach (var sound in referencePlayList._soundMap)
            _soundMap.Add(new SoundData(sound.GetAssetReference(), groupId, sound.GetSoundId()));
    }

    public string Localization => _localization;

    public List<SoundData> GetSoundMap() => _soundMap;

    /// <summary>Null when it has none of this id.</summary>
    public ISoundData? GetSound(string soundId) => _soundMap.Find(sound => sound.GetSoundId() == soundId);
}
