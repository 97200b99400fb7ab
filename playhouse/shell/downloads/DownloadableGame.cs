using Playhouse.Services;

namespace Playhouse.Shell;

/// <summary>A game and what it needs. Games with the same <see cref="Key"/> are downloaded as one.</summary>
/// <param name="LabelReference">The label of its packs.</param>
public sealed record DownloadableGame(string? LabelReference, GamesType GamesType, MiniGamesType MiniGamesType = MiniGamesType.MainMenu)
{
    public string Key => LabelReference.GetRuntimeKey();
}
