using Director;
using Playhouse;
using Playhouse.Games.Boats;
using Playhouse.Shell;
using Stage;

namespace Bench.Walks;

/// <summary>
/// The way through the app: round the wheel into every open island, from there into each further scene of its game, and home again.
/// </summary>
/// <param name="keys">The scenes to be played; others are only passed through.</param>
internal sealed class Route(Driver driver, string[] keys)
{
    private const float RestSeconds = 1;
    private const int StormInputs = 120;

    private static readonly string _sea = ConstantsBoat.GetScenePathByName(ConstantsBoat.BoatsScene);
    private static readonly string _seaMap = ConstantsBoat.GetScenePathByName(ConstantsBoat.MapScene);

    /// <param name="names">As <see cref="EntryPoints.Filter"/> takes them.</param>
    public static string[] KeysFor(string[] names) =>
        EntryPoints.Filter([GlobalSceneManager.Menu, .. EntryPoints.All.Select(entry => entry.Key)], names);

    public void Walk()
    {
        driver.WaitForWheel();
        if (keys.Contains(GlobalSceneManager.Menu))
            PlayMenu();

        var games = App.Games;
        var wheel = Array.ConvertAll(Scenes.Find<MenuScroll>()!._platformObjects, spoke => spoke.Name);
        foreach (var island in games.SelectMany(game => game.Islands).OrderBy(island => Array.IndexOf(wheel, $"{island.Type}")))
        {
            var game = games.Single(game => game.Islands.Contains(island));
            Visit(island, further: island == game.Islands[0] ? FurtherIn(game) : []);
        }
    }

    private void PlayMenu()
    {
        foreach (var (from, to) in ((float, float)[])[(1700, 300), (300, 1700)])
        {
            driver.Drag((from, 900), (to, 900));
            driver.WaitForWheel();
        }
        // A look at the gate.
        driver.Tap("Settings");
        driver.Play(RestSeconds);
        driver.Back();
        driver.Play(RestSeconds);
    }

    private string[] FurtherIn(GameModule game) =>
        [.. game.EntryPoints.Select(entry => entry.Key).Except(game.Islands.Select(island => island.Scene)).Intersect(keys)];

    private void Visit(MenuGame island, string[] further)
    {
        if (further is [] && !keys.Contains(island.Scene))
            return;
        driver.Enter(island.Type);
        if (keys.Contains(island.Scene))
            Play();
        foreach (var key in further)
        {
            // From a sister scene half of what it needs would be there already.
            if (!driver.IsIn(island.Scene))
                driver.JumpTo(island.Scene);
            // Nothing else leads there, and it brings most of the drawings along.
            if (key == _sea)
                driver.JumpTo(_seaMap);
            driver.JumpTo(key);
            Play();
        }
        driver.GoHome();
    }

    private void Play()
    {
        driver.Play(RestSeconds);
        driver.Storm(StormInputs, until: () => GlobalSceneManager.IsChangingScenes);
        // They are off from the choice of a card until its scene is there.
        driver.TryPlayUntil(() => Pointers.Enabled, seconds: 2);
        driver.PlayUntil(() => !GlobalSceneManager.IsChangingScenes);
    }
}
