namespace Playhouse.Gameplay;

/// <summary>Sounds of one purpose, such as all answers, with a playlist for each language that has its own.</summary>
public sealed class SoundGroup : Asset, IGroupIdentifier
{
    internal SoundPlayList _defaultPlayList = new();
    internal List<SoundPlayList> _localizedPlayLists = [];
    internal string _groupId = "";

    public string GetGroupId() => _groupId;

    public SoundPlayList GetDefaultPlayList() => _defaultPlayList;

    /// <summary>The default one for a language without its own.</summary>
    public SoundPlayList GetPlayList(string localization) =>
        _defaultPlayList.Localization == localization
            ? _defaultPlayList
            : _localizedPlayLists.Find(list => list.Localization == localization) ?? _defaultPlayList;
}
