/*
 * Checks scenes that are present beside the active one: how they come, go, take over and use their
 * own packs. The constructor loads "main" with its object A and only then starts to listen; most
 * tests add "extra" with its object B. Teller components and the two listeners write to one list,
 * which Told joins and empties, so each comparison covers only what happened since the one before.
 * Loads and unloads take effect in frames, so the tests step the host between asking and checking.
 */
using static Stage.Tests.PackedFolder;

namespace Stage.Tests;

public sealed class ScenesBesideTests : IDisposable
{
    private static readonly PerRun<List<string>> _told = new(() => []);
    private readonly TestHost _host = new();

    public ScenesBesideTests()
    {
        Scenes.Register("main", () => new Small("A"), "Main");
        Scenes.Register("extra", () => new Small("B"), "Extra", "extras/Extra");
        Scenes.Load("main");
        _host.Frame();
        Scenes.Loaded.Add(s => _told.Value.Add("loaded " + s.Name));
        Scenes.Unloaded.Add(s => _told.Value.Add("unloaded " + s.Entry.Path));
        // A has already told of its waking and starting while "main" was loaded.
        _told.Value.Clear();
    }

    public void Dispose() => _host.Dispose();

    [Fact]
    public void A_scene_beside_the_others_comes_goes_and_is_reported_like_any_other()
    {
        var load = Scenes.LoadAdditive("extra");
        Assert.Same(load, Scenes.LoadAdditive("extra"));
        load.Completed += _ => _told.Value.Add("completed");
        _host.Frame();
        // Scenes.Active is the new scene while B wakes, but Main again afterwards, as checked
        // below.
        Assert.Equal("B wakes in Extra, B starts, loaded Extra, completed", Told());
        Assert.Equal("Extra Main", string.Join(' ', Scenes.Present));
        Assert.Equal("Main", Scenes.Active.Name);
        Assert.Equal(("A", "B"), (Scenes.Find("A")?.Name, Scenes.Find("B")?.Name));

        var unload = Scenes.Unload(load.Scene!);
        // Unload only asks: B is there until the next frame.
        Assert.NotNull(Scenes.Find("B"));
        Wait(unload);
        _host.Frame();
        Assert.Equal("B goes, unloaded extras/Extra", Told());
        _host.Frame();
        // Whoever awaits the unload goes on one frame after the scene has been reported as
        // unloaded.
        Assert.Equal("gone", Told());
        Assert.Null(Scenes.Find("B"));
        Assert.Equal("Main", Assert.Single(Scenes.Present).Name);
    }

    [Fact]
    public void A_single_load_replaces_all_scenes()
    {
        Scenes.LoadAdditive("extra");
        _host.Frame();
        Told();
        Scenes.Load("main");
        _host.Frame();
        // Both old scenes go, the added one first, before the new Main wakes, although it has the
        // same key as one of them.
        Assert.Equal("B goes, unloaded extras/Extra, A goes, unloaded Main, A wakes in Main, A starts, loaded Main", Told());
        Assert.Same(Scenes.Active, Assert.Single(Scenes.Present));
    }

    [Fact]
    public void Another_scene_becomes_the_active_one_when_chosen_or_left_over()
    {
        var (main, load) = (Scenes.Active, Scenes.LoadAdditive("extra"));
        _host.Frame();
        Scenes.Active = load.Scene!;
        // A template puts what it makes into the active scene, which is now the added one.
        Assert.Same(load.Scene, new Template("thing", () => new SceneObject("")).Make().Scene);

        Scenes.Unload(load.Scene!);
        _host.Frame();
        Assert.Same(main, Scenes.Active);
        // A scene that has been unloaded can't be made active again.
        Assert.Throws<ArgumentException>(() => Scenes.Active = load.Scene!);
    }

    [Fact]
    public void The_last_scene_stays()
    {
        Wait(Scenes.Unload(Scenes.Active));
        _host.Play(0.1f);
        // The unload is refused, but its wait still ends, so nobody waits forever. A tells
        // nothing, as it wasn't destroyed.
        Assert.Equal("gone", Told());
        Assert.NotNull(Scenes.Find("A"));
        Assert.Contains("\"Main\" stays", _host.Errors.Last());
    }

    [Fact]
    public void Fingers_stay_switched_off_when_a_scene_beside_the_active_one_goes()
    {
        var load = Scenes.LoadAdditive("extra");
        _host.Frame();
        Gestures.Enabled = false;
        Scenes.Unload(load.Scene!);
        _host.Frame();
        Assert.False(Gestures.Enabled);
    }

    [Fact]
    public void A_scene_is_built_from_its_own_pack_and_changes_no_name_of_the_active_one()
    {
        // The folder opens a host of its own, so the usual one ends first. Dispose ends it once
        // more after the test, so TestHost must bear a second call.
        _host.Dispose();
        using var folder = new PackedFolder(("meadow/cloud.svg", Drawn(Box("white"))), ("pond/cloud.svg", Drawn(Box("gray"))),
            ("pond/fish.svg", Drawn(Box("red"))));
        using var host = folder.Open();
        Scenes.Register("meadow", () => new Small("A", "meadow"));
        Scenes.Register("pond", () => new Small("B", "pond"));
        Scenes.Load("meadow");
        host.Play(0.1f);
        var load = Scenes.LoadAdditive("pond");
        host.Play(0.1f);

        // Both packs have a "cloud". B got the one from its own pack, while the same name asked
        // for from outside still means that of the active scene.
        Assert.Equal("pond 1", Scenes.Find("B")!.Get<SpriteRenderer>()!.Sprite!.Texture.Name);
        // Only "pond" has a "fish", which is found as long as that scene is present and is
        // "missing" once it has gone.
        Assert.Equal(("meadow 1", "fish"), (Content.Art("cloud").Texture.Name, Content.Art("fish").Name));
        Assert.Empty(host.Errors);
        Scenes.Unload(load.Scene!);
        host.Frame();
        Assert.Equal("missing", Content.Art("fish").Name);
    }

    private static string Told()
    {
        // Reading empties the list, so a second call in a row gives an empty text.
        var told = string.Join(", ", _told.Value);
        _told.Value.Clear();
        return told;
    }

    /// <summary>
    /// Returns to the test at the first await; "gone" is noted whenever the wait ends, during a
    /// later frame.
    /// </summary>
    private static async void Wait(Wait wait)
    {
        await wait;
        _told.Value.Add("gone");
    }

    private sealed class Teller : Component
    {
        protected internal override void OnWake() => _told.Value.Add($"{SceneObject.Name} wakes in {Scenes.Active}");
        protected internal override void OnStart() => _told.Value.Add($"{SceneObject.Name} starts");
        protected internal override void OnDestroy() => _told.Value.Add($"{SceneObject.Name} goes");
    }

    private sealed class Small(string name, string? pack = null) : SceneDefinition
    {
        protected internal override string Pack => pack ?? base.Pack;

        /// <summary>
        /// Art is asked for only when there is a pack, so "main" and "extra" need no pictures.
        /// </summary>
        protected internal override void Build(SceneObject root) =>
            root.Add(name, new Teller(), new SpriteRenderer { Sprite = pack == null ? null : Art("cloud") });
    }
}
