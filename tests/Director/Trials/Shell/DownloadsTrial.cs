using Playhouse;
using Playhouse.Services;
using Playhouse.Shell;
using Stage;

namespace Director.Trials;

/// <summary>
/// The menu with games that must be fetched: one is on its way, one waits behind it, the others are there for a tap. Nothing is really
/// fetched. "run Refuse" lets what is asked for be refused, until it is run again.
/// </summary>
internal sealed class DownloadsTrial : SceneDefinition
{
    /// <summary>Neighbors on the wheel.</summary>
    private static readonly GamesType[] _requested = [GamesType.CarsGame, GamesType.ColoringGame];

    protected internal override string Pack => "menu";

    protected internal override void Build(SceneObject root)
    {
        NumberStore.Set(ReadyToPlayScreen.AcceptedKey, 1);
        MenuGame[] games = [.. App.Games.SelectMany(module => module.Islands).OrderBy(game => game.Type != _requested[0]).Select(LeaveOut)];
        root.Add(new PretendedDownloads { _requested = [.. _requested.Select(type => new DownloadableGame(LabelOf(type), type))] });
        new MenuScene(games).Build(root);
    }

    private static MenuGame LeaveOut(MenuGame game)
    {
        ContentPacks.Label(LabelOf(game.Type), ["left-out"]);
        return game with { Pack = LabelOf(game.Type) };
    }

    private static string LabelOf(GamesType type) => $"trial-{type}";
}
