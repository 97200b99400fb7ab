/*
 * Checks the order and timing in which one scene replaces another. Scenes are registered by key,
 * Load only asks for a change, and the change happens in a later frame of the test host. Reporter
 * components and the Loaded and Unloaded listeners write what happens to the shared list Told,
 * which the tests then compare. The list is static because scene definitions build their reporters
 * without knowing the test.
 */
namespace Stage.Tests;

public sealed class SceneChangeTests : IDisposable
{
    private static readonly PerRun<List<string>> _told = new(() => []);
    private readonly TestHost _host = new();

    internal static List<string> Told => _told.Value;

    public SceneChangeTests()
    {
        Scenes.Register<First>("first");
        Scenes.Register<Second>("second", "Second", "world/second");
        Scenes.Loaded.Add(s => Told.Add("loaded " + s.Name));
        Scenes.Unloaded.Add(s => Told.Add("unloaded " + s.Name));
    }

    public void Dispose() => _host.Dispose();

    [Fact]
    public void The_old_scene_is_gone_before_the_new_one_wakes_and_started_before_it_is_reported()
    {
        Scenes.Load("first");
        _host.Frame();
        // Drops what loading the first scene has told, so that only the change itself is compared.
        Told.Clear();

        var load = Scenes.Load("second");
        load.Completed += _ => Told.Add("completed");
        // Load alone changes nothing yet: the old scene is active until the next frame.
        Assert.Equal("first", Scenes.Active.Name);
        _host.Frame();

        // A is wholly gone before B wakes, and B has started before Loaded and then Completed are
        // told. The first scene was registered without a name and goes by its key.
        Assert.Equal("A disable, A destroy, unloaded first, B wake, B enable, B start, loaded Second, completed", string.Join(", ", Told));
        Assert.Equal(1, load.Progress);
        Assert.Equal("world/second", Scenes.Active.Entry.Path);
    }

    [Fact]
    public void What_survives_lives_on_with_all_below_it()
    {
        // Adding the reporter tells of its waking at once or soon, so the list is cleared below
        // before the change.
        var kept = _host.Root.Add("Kept", new Reporter());
        var below = kept.Add("Below");
        kept.MakePermanent();
        var lost = _host.Root.Add("Lost");
        Told.Clear();
        Scenes.Load("first");
        _host.Frame();

        Assert.DoesNotContain("Kept disable", Told);
        Assert.NotNull(below.Alive());
        Assert.Null(lost.Alive());
        // The new scene brings a Reporter of its own on A, yet the search finds the surviving one.
        Assert.Same(kept.Get<Reporter>(), Scenes.Find<Reporter>());

        // Without its permanent parent the object still belongs to the permanent scene and doesn't
        // fall to the active one.
        below.SetParent(null);
        Assert.Same(Scenes.Permanent, below.Scene);
    }

    [Fact]
    public void What_a_new_scene_gives_up_as_it_wakes_is_never_seen()
    {
        Scenes.Register<WithDouble>("double");
        Scenes.Load("double");
        _host.Frame();
        // The object destroys itself in OnWake and must be out of the tree by the end of the same
        // frame.
        Assert.Empty(Scenes.Active.Root.Transform.Children);
    }

    [Fact]
    public void An_unknown_scene_is_refused_and_a_held_one_waits()
    {
        var refused = Scenes.Load("nowhere");
        refused.Completed += l => Told.Add("refused " + l.Key);
        // The failure is known at once, but the load is done only in the next frame, so a listener
        // added after the call is still told.
        Assert.Equal((true, false), (refused.Failed, refused.Done));
        Assert.Contains("\"nowhere\"", Assert.Single(_host.Errors));
        _host.Frame();
        Assert.True(refused.Done);
        Assert.Equal("refused nowhere", Assert.Single(Told));

        var load = Scenes.Load("first");
        load.MayActivate = false;
        _host.Play(0.1f);
        // A held load stops at 0.9 and leaves the host's first scene, "Empty", active until it may
        // go on.
        Assert.Equal(0.9f, load.Progress);
        Assert.Equal("Empty", Scenes.Active.Name);
        load.MayActivate = true;
        _host.Frame();
        Assert.True(load.Done);
    }

    [Fact]
    public void A_held_scene_holds_back_no_other()
    {
        Scenes.Load("first").MayActivate = false;
        _host.Frame();
        Scenes.Load("second");
        _host.Play(0.1f);
        Assert.Equal("Second", Scenes.Active.Name);
    }

    [Fact]
    public void A_scene_that_is_asked_for_twice_comes_once_and_can_be_begun_anew()
    {
        var load = Scenes.Load("first");
        // While the first load is pending, a second call returns that same load. Once it is done,
        // as further below, the same key loads the scene anew and A wakes a second time.
        Assert.Same(load, Scenes.Load("first"));
        _host.Play(0.1f);
        Assert.Single(Told, "A wake");

        Scenes.Load("first");
        _host.Play(0.1f);
        Assert.Equal(2, Told.Count(t => t == "A wake"));
    }

    internal sealed class Reporter : Component
    {
        protected internal override void OnWake() => Tell("wake");
        protected internal override void OnEnable() => Tell("enable");
        protected internal override void OnStart() => Tell("start");
        protected internal override void OnDisable() => Tell("disable");
        protected internal override void OnDestroy() => Tell("destroy");
        /// <summary>
        /// The object's name comes first, so that reporters of different scenes can be told apart.
        /// </summary>
        private void Tell(string what) => Told.Add($"{SceneObject.Name} {what}");
    }

    private sealed class Double : Component
    {
        protected internal override void OnWake() => SceneObject.Destroy();
    }

    private sealed class WithDouble : SceneDefinition
    {
        protected internal override void Build(SceneObject root) => root.Add("A", new Double());
    }

    private sealed class First : SceneDefinition
    {
        protected internal override void Build(SceneObject root) => root.Add("A", new Reporter());
    }

    private sealed class Second : SceneDefinition
    {
        protected internal override void Build(SceneObject root) => root.Add("B", new Reporter());
    }
}
