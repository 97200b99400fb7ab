using Playhouse.Services;

namespace Playhouse.Shell;

/// <summary>Something that may be new: its game and its name tell it apart in the store.</summary>
public sealed class NewContentData
{
    internal GamesType _gameType;

    public string AssetName { get; set; } = "";

    public bool IsNew { get; set; }
}
