using Playhouse;
using Playhouse.Shell;
using Stage;

namespace Director;

/// <summary>
/// The whole app in one run, by pointer alone: its first start in a family, every island and what lies behind it, home again each time,
/// and its end. It fails on any fault in the log, and on whatever is still there when all games have been left.
/// </summary>
internal sealed class Journey
{
    private const string EmptyRoom = "Empty room";

    /// <summary>Taps on each island. Half as many lead to the last scene of most games.</summary>
    private const int Taps = 50;

    private const float SecondsATap = 2.5f;
    private const int StormInputs = 120;

    private readonly string _folder;
    private readonly Show _show = new();
    private int _pictures;
    private int _toldFaults;
    private bool _hasFailed;

    private Journey(string folder)
    {
        _folder = folder;
        Host.Current.Log.ToConsole = false;
        Scenes.Register<EmptyScene>(EmptyRoom);
    }

    /// <returns>The exit code of the program.</returns>
    public static int Play(string folder)
    {
        var journey = new Journey(folder);
        using (journey._show)
        {
            try
            {
                journey.Travel();
            }
            catch (Exception error) when (error is TimeoutException or InvalidOperationException)
            {
                journey.Fail($"in {EntryPoints.Current}", error.Message);
                journey.TakePicture("failed");
            }
        }
        journey.TellFaults("as the app ended");
        Console.WriteLine($"The journey {(journey._hasFailed ? "FAILED" : "went well")}");
        return journey._hasFailed ? 1 : 0;
    }

    private void Travel()
    {
        StartInFamily();
        string[] textures = [.. Census.Textures];
        var held = TakeCensus();
        var wheel = Array.ConvertAll(Scenes.Find<MenuScroll>()!._platformObjects, static spoke => spoke.Name);
        foreach (var game in App.Games.OrderBy(game => Array.IndexOf(wheel, $"{game.Islands[0].Type}")))
        {
            Visit(game);
            // Its first visit makes what stays for the run.
            if (game.LeavesPersistentObjects)
                held = TakeCensus();
        }
        foreach (var line in TakeCensus().Beyond(held))
            Fail("after all games", line);
        foreach (var texture in Census.Textures.Except(textures))
            Fail("in the last menu", $"texture {texture}, which the first had not");
    }

    private void StartInFamily()
    {
        TakePicture("Welcome");
        _show.Tap("Accept");
        _show.Play(1);
        TakePicture("Presentation");
        _show.WaitForWheel();
        TakePicture("Menu");
        TellFaults("at the first start");
    }

    /// <summary>Counts what the app holds, in a scene where nothing moves. Ends in the menu.</summary>
    private Census TakeCensus()
    {
        _show.JumpTo(EmptyRoom);
        _show.Play(0.5f);
        var census = Census.OfEverything();
        _show.JumpTo(GlobalSceneManager.Menu);
        _show.WaitForWheel();
        return census;
    }

    private void Visit(GameModule game)
    {
        var isLedOn = false;
        foreach (var island in game.Islands)
        {
            _show.Enter(island.Type);
            var scenes = Explore(island);
            _show.GoHome();
            TellFaults($"on the way home from {island.Type}");
            Console.WriteLine($"{island.Type}: {string.Join(" > ", scenes)}");
            isLedOn |= scenes.Count > 1;
        }
        if (!isLedOn && HasFurtherScenes(game))
            Fail($"on {game.Islands[0].Type}", $"{Taps} taps led into no further scene");
    }

    /// <summary>Returns the scenes in which it came, in their order.</summary>
    private List<string> Explore(MenuGame island)
    {
        var explorer = new Explorer(_show);
        var scenes = new List<string>();
        for (var taps = 0; taps < Taps && !_show.IsIn(GlobalSceneManager.Menu); taps++)
        {
            var scene = Scenes.Active.Name;
            if (!scenes.Contains(scene))
            {
                scenes.Add(scene);
                _show.Play(1);
                TakePicture($"{island.Type}-{scene}");
            }
            var tapped = explorer.Tap();
            if (_show.TryPlayUntil(() => _show.IsCovered, SecondsATap))
                _show.PlayUntil(() => !_show.IsCovered);
            TellFaults($"on {island.Type}, in {scene}, after a tap on {tapped?.Path ?? "nothing"}");
        }
        TakePicture($"{island.Type}-played");
        _show.Storm(StormInputs, until: () => GlobalSceneManager.IsChangingScenes);
        TellFaults($"on {island.Type}, in {Scenes.Active.Name}, after a storm");
        return scenes;
    }

    /// <summary>Several scenes of one kind are one place, in which a child goes from room to room.</summary>
    private static bool HasFurtherScenes(GameModule game)
    {
        var entries = game.Islands.SelectMany(static island => (string?[])[island.Scene, island.Via]);
        return game.Scenes.Select(KindOf).Except(game.Scenes.Where(scene => entries.Contains(scene.Key)).Select(KindOf)).Any();

        static Type KindOf(GameScene scene) => scene.Make().GetType();
    }

    private void TakePicture(string name) => _show.Shot(Path.Combine(_folder, $"{++_pictures:00}-{name}.png"));

    private void TellFaults(string where)
    {
        foreach (var fault in _show.Faults.Skip(_toldFaults).ToArray())
            Fail(where, $"{fault}");
        _toldFaults = _show.Faults.Count;
    }

    private void Fail(string where, string what)
    {
        _hasFailed = true;
        Console.WriteLine($"FAILED {where}: {what}");
    }

    private sealed class EmptyScene : SceneDefinition
    {
        protected internal override void Build(SceneObject root)
        {
        }
    }
}
