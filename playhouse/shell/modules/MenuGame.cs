using Playhouse.Services;

namespace Playhouse.Shell;

/// <summary>A game that can be played: its island, the scene that this opens, and its pack.</summary>
internal sealed record MenuGame(GamesType Type, string Scene, string Pack)
{
    /// <summary>A plainer scene that it opens on devices with little memory.</summary>
    public string? PlainScene { get; init; }

    /// <summary>A scene that readies the game first, and leads on by itself.</summary>
    public string? Via { get; init; }
}
