using System.Runtime.CompilerServices;
using Director;
using Playhouse.Gameplay;
using Playhouse.Services;
using Playhouse.Shell;
using Playhouse.Tests.Shell;

namespace Playhouse.Tests.Games;

/// <summary>The base of every game's tests: the app without a window, and the ways into a game and out of it.</summary>
public abstract class GameTests : IDisposable
{
    private const string EmptyRoom = "Room A";

    /// <summary>In pixels: the button, and as much around it as lies between it and the picture's edges.</summary>
    private protected static Rect AroundCornerButton => Rect.Around(Corner.Button, (208, 208));

    private protected static bool IsCelebrating => Scenes.Find<Celebration>(Search.All) is { IsShown: true };

    private protected RunningApp Running { get; } = new();

    public void Dispose()
    {
        Running.Dispose();
        GC.SuppressFinalize(this);
    }

    private protected static Place At(Vector2 world) => new(Camera.Main!.ToScreen(world));

    private protected GameModule GameOf(string key) =>
        (Running.Games ?? App.Games).Single(game => game.EntryPoints.Any(own => own.Key == key));

    /// <summary>Starts the app anew, straight in a scene or a template, by its key.</summary>
    private protected void Open(string key)
    {
        Running.Start(key);
        PlayUntil(() => !Running.IsCovered);
    }

    /// <summary>As a child comes in: by the wheel, where the app starts anew unless it is there already.</summary>
    private protected void Enter(GamesType island)
    {
        if (!Running.IsStarted || Scenes.Active.Name != GlobalSceneManager.Menu)
            Running.Start();
        Running.Enter(island);
    }

    private protected void GoHome() => Running.GoHome();

    /// <summary>From now on, in all scenes.</summary>
    private protected static SoundLog LogSounds() => Scenes.Permanent.Root.Add(new SoundLog());

    private protected void PlayUntil(Func<bool> condition, float seconds = 15,
        [CallerArgumentExpression(nameof(condition))] string awaited = "") => Running.PlayUntil(condition, seconds, awaited);

    /// <summary>Waits for the celebration's button, and taps it.</summary>
    private protected void Replay()
    {
        PlayUntil(() => IsCelebrating && Scenes.Find("Replay") is { ActiveInTree: true });
        Running.Play(0.4f);
        Running.Tap("Replay");
    }

    /// <summary>From the celebration. Nothing on the whole way was missing or failed.</summary>
    private protected void LeaveForMenu()
    {
        PlayUntil(() => IsCelebrating);
        Running.Play(2.2f);
        GoHome();
        AssertNothingFailed();
    }

    /// <summary>Several small children at once, until the game is won.</summary>
    private protected void Storm(int inputs, int seed = 1)
    {
        Running.Storm(inputs, seed, until: () => IsCelebrating);
        Running.Play(0.8f);
    }

    /// <summary>Lets the child rest, and checks ten times a second.</summary>
    private protected void Watch(float seconds, Action check)
    {
        for (var waited = 0f; waited < seconds; waited += 0.1f)
        {
            Running.Play(0.1f);
            check();
        }
    }

    /// <summary>Nothing that answers a finger lies around the corner's buttons or under them, but for what fills the picture.</summary>
    private protected static void AssertCornerIsFree()
    {
        float[] steps = [-0.5f, -0.17f, 0.17f, 0.5f];
        var buttons = Corner.Buttons.ToArray();
        var places = from button in buttons from x in steps from y in steps select button + new Vector2(x, y) * AroundCornerButton.Width;
        AssertNone(places.SelectMany(AnsweringAt)
            .Except([.. buttons.SelectMany(button => AnsweringAt(button).Take(1)), .. AnsweringAt((Screen.Width - 1, 1))])
            .Select(thing => $"{thing.Path} is in the corner"));
    }

    /// <summary>Nothing since the start was missing or went wrong.</summary>
    private protected void AssertNothingFailed() => AssertNone(Running.Host.Entries.Where(static entry => entry.IsFault()));

    /// <summary>
    /// In one run of the app, visits a scene once for each of the plays, and leaves by the corner button or the back key at the moment
    /// when that play returns, with its fingers still down. No visit may leave anything behind, and the last must open as the first.
    /// </summary>
    private protected void AssertLeavesNothing(string key, params Action[] plays)
    {
        Running.Start();
        Running.WaitForWheel();
        Running.JumpTo(EmptyRoom);
        Running.JumpTo(GlobalSceneManager.Menu);
        var (menu, held) = (LeaveMenu(), Census.OfEverything());
        var first = Visit(key);
        Running.GoHome();
        if (GameOf(key).LeavesPersistentObjects)
        {
            var without = menu;
            (menu, held) = (LeaveMenu(), Census.OfEverything());
            AssertNone(menu.Beyond(without).Where(line => !line.StartsWith("object", StringComparison.Ordinal)));
        }

        foreach (var (visit, play) in plays.Index())
        {
            Running.JumpTo(key);
            play();
            Running.GoHome(byKey: visit % 2 == 1);
            Running.ReleaseAll();
            AssertNone(LeaveMenu().Beyond(menu).Concat(HeldBeyond(held)));
        }

        var last = Visit(key);
        AssertNone(last.Beyond(first).Select(line => $"not at the first visit: {line}"));
        AssertNone(first.Beyond(last).Select(line => $"no longer at the last visit: {line}"));
        AssertNothingFailed();
    }

    /// <summary>
    /// In one run of the app, leaves each scene at some moment, such as in a celebration, with fingers still down, and opens the next as
    /// soon as the menu has come. That must find nothing of the one before.
    /// </summary>
    private protected void AssertLeavesNothingToTheNext(IEnumerable<string> openings, Random chance)
    {
        Running.Start();
        Running.WaitForWheel();
        var switches = Census.OfSwitches();
        foreach (var game in App.Games.Where(static game => game.LeavesPersistentObjects))
            Running.JumpTo(game.EntryPoints.First().Key);
        Running.JumpTo(GlobalSceneManager.Menu);
        LeaveMenu();
        var held = Census.OfEverything();
        var last = EmptyRoom;
        foreach (var opening in openings)
        {
            EntryPoints.Find(GlobalSceneManager.Menu).Load(LoadingFade.Rest);
            PlayUntil(() => Scenes.Active.Name == GlobalSceneManager.Menu);
            Running.Play(chance.NextSingle() / 2);
            var switched = Census.OfSwitches().Beyond(switches);
            var before = Census.Held;
            Running.JumpTo(opening);
            Running.ReleaseAll();
            Running.Play(1);
            AssertNone(switched.Concat(Census.OfRest(before).Beyond(held)).Select(line => $"{line}, after {last}, in {opening}"));
            Assert.Empty(Census.Packs.Except(["shared", "loading", "menu", .. GameOf(opening).Packs]));

            last = opening;
            if (chance.Next(3) == 0)
                Scenes.Find<Celebration>(Search.All)?.Begin();
            Running.Play(chance.NextSingle() * 3);
            Running.BeginStorm(chance.Next(100), chance.Next(), until: () => GlobalSceneManager.IsChangingScenes);
        }
        AssertNothingFailed();
    }

    /// <summary>
    /// A line for each thing that there is more of than before, once workers had time to end: they may still unpack a picture that nobody
    /// waits for any more.
    /// </summary>
    private protected string[] HeldBeyond(Census before)
    {
        for (var patience = 20; ; patience--)
        {
            string[] more = [.. Census.OfEverything().Beyond(before)];
            if (more.Length == 0 || patience == 0)
                return more;
            Thread.Sleep(100);
            Running.Play(0.1f);
        }
    }

    /// <summary>
    /// Leaves the game at moments that no storm reaches, with the winning move and in the celebration, and fails if anything stays.
    /// </summary>
    private protected void AssertEndingLeavesNothing(string key, Action win) => AssertLeavesNothing(key, win, () =>
    {
        win();
        PlayUntil(() => IsCelebrating);
        Running.Play(1);
    });

    /// <summary>
    /// Frames in which something begins may make garbage, and so may the physics package in each of its steps, which one frame in six
    /// doesn't have. It is a fault when all frames of half a second make some, or most of them more than that package ever does.
    /// </summary>
    /// <param name="frame">By default one in which the child rests.</param>
    private protected void AssertNoSteadyGarbage(float seconds, Action? frame = null)
    {
        const int Frames = 30;
        const int MostOfPhysics = 4000;
        frame ??= Running.Frame;
        var latest = new long[Frames];
        for (var i = 0; i < seconds / HostClock.SteadyFrame; i++)
        {
            var before = GC.GetAllocatedBytesForCurrentThread();
            frame();
            latest[i % Frames] = GC.GetAllocatedBytesForCurrentThread() - before;
            if (latest.All(static bytes => bytes > 0) || latest.Count(static bytes => bytes > MostOfPhysics) > Frames / 2)
                Assert.Fail($"After {i * HostClock.SteadyFrame:0.0} s each frame makes garbage: {string.Join(", ", latest)} bytes");
        }
    }

    /// <summary>Unlike <c>Assert.Empty</c> it shows every line whole.</summary>
    private static void AssertNone<T>(IEnumerable<T> faults)
    {
        if (string.Join('\n', faults) is not "" and var lines)
            Assert.Fail(lines);
    }

    /// <summary>From top to bottom.</summary>
    private static IEnumerable<SceneObject> AnsweringAt(Vector2 pixel)
    {
        var hits = new List<PointerHit>();
        Pointers.FindAll(pixel, hits);
        return hits.Where(hit => hit.Blocks).Select(hit => hit.Object).Where(thing =>
            thing.GetAbove<IPointerDown>() != null || thing.GetAbove<IPointerClick>() != null || thing.GetAbove<IDrag>() != null);
    }

    private Census Visit(string key)
    {
        RunningApp.RepeatChance();
        Running.JumpTo(key);
        Running.Play(3);
        return Census.OfVisit();
    }

    /// <summary>For an empty room. Returns what was there.</summary>
    private Census LeaveMenu()
    {
        Running.Play(0.1f);
        var menu = Census.OfSurface();
        Running.Play(1.4f);
        Running.JumpTo(EmptyRoom);
        Running.Play(0.3f);
        return menu;
    }
}
