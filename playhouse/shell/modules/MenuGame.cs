using Playhouse.Services;

namespace Playhouse.Shell;

/// <summary>A game that can be played: its island, the scene that this opens, and its pack.</summary>
internal sealed record MenuGame(GamesType Type, string Scene, string Pack);
