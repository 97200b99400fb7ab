using Playhouse.Services;

namespace Playhouse.Shell;

/// <summary>A game, and the pack that it needs. Packs are told apart by their <see cref="Key"/>.</summary>
/// <param name="LabelReference">The pack's name.</param>
public sealed record DownloadableGame(string? LabelReference, GamesType GamesType, MiniGamesType MiniGamesType = MiniGamesType.MainMenu)
{
    public string Key => LabelReference.GetRuntimeKey();
}
