using Playhouse.Services;

namespace Playhouse.Shell;

/// <summary>A game that can be played: its island, the scene that this opens, and its pack.</summary>
/// <param name="Pack">The first that it needs, and the label by which all of them are fetched and deleted.</param>
internal sealed record MenuGame(GamesType Type, string Scene, string Pack)
{
    /// <summary>All that its scenes need beside "shared", when that is less than its module names.</summary>
    public IReadOnlyList<string>? Packs { get; init; }

    /// <summary>A plainer scene that it opens on devices with little memory.</summary>
    public string? PlainScene { get; init; }

    /// <summary>A scene that readies the game first, and leads on by itself.</summary>
    public string? Via { get; init; }

    /// <summary>The id of a picture book that it opens at once: <see cref="Scene"/> is where that is read.</summary>
    public int? Book { get; init; }
}
