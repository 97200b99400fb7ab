/*
 * Tests SceneTransition, which leads from one scene to another by way of a ship scene. The
 * constructor registers the ship and three plain scenes, opens "One" and adds a permanent Watcher,
 * whose list of what was on screen serves as evidence. Each test then asks for a scene, plays
 * enough time for the ship's minimum stay and looks at the active scene, the events or the log.
 */
namespace Playhouse.Tests.Core;

public sealed class SceneTransitionTests : IDisposable
{
    private readonly TestHost _host = new();
    private readonly Watcher _watcher = new();
    private readonly SceneTransition _transition;

    public SceneTransitionTests()
    {
        Scenes.Register<ShipScene>(ConstantScenes.TransitionScene);
        // Scenes.Load takes the key, such as "scene One", while the transition takes the plain
        // name "One". The order here is also the one that LoadPreviousScene steps back through.
        foreach (var name in (string[])["One", "Two", "Three"])
            Scenes.Register("scene " + name, () => new PlainScene(name), name, $"games/{name}.scene");
        Scenes.Load("scene One");
        _host.Frame();
        _transition = SceneTransition.Instance!;
        // The watcher must outlive the scene it starts in, or it would miss the change.
        _host.Root.Add("Watcher", _watcher).MakePermanent();
    }

    public void Dispose() => _host.Dispose();

    [Fact]
    public void Every_frame_shows_the_old_scene_the_ship_or_the_new_one()
    {
        var (progress, done90, done100) = (0f, 0, 0);
        _transition.SceneLoadProgress.Add(p => progress = p);
        _transition.SceneLoadDone90.Add(() => done90++);
        _transition.SceneLoadDone100.Add(() => done100++);

        new SceneObject("Button", new SceneLoader()).Get<SceneLoader>()!.LoadScene("Two");
        _host.Play(0.9f);
        // The ship stays for at least one second, so at 0.9 the progress is held at 0.9: the first
        // event has come and the last has not.
        Assert.Equal((0.9f, 1, 0), (progress, done90, done100));
        _host.Play(1);
        Assert.Equal((1, 1), (done90, done100));
        _transition.LoadScene("One", 0.5f);
        _host.Play(3);

        // Two scenes in one frame would read "One and Ship" and a bare frame would leave an empty
        // entry, so this text rules out both.
        Assert.Equal("One, Ship, Two, Ship, One", string.Join(", ", _watcher.Seen));
        Assert.Same(Scenes.Active, Assert.Single(Scenes.Present));
        Assert.Empty(_host.Errors);
    }

    [Fact]
    public void An_unknown_scene_is_refused_before_anything_goes_and_the_next_one_still_comes()
    {
        _transition.LoadScene("Nowhere", 0);
        _host.Play(1);
        Assert.Contains("Scene with name: Nowhere not found in the scene list", _host.Errors);
        Assert.Equal(["One"], _watcher.Seen);

        _transition.LoadScene("Two", 0);
        // A request made during a transition is dropped, not queued, so "Three" never follows.
        _transition.LoadScene("Three", 0);
        Assert.Equal("Scene load already in progress. Will not load.", _host.Entries.Last().Text);
        _host.Play(2);
        Assert.Equal("Two", Scenes.Active.Name);
    }

    [Fact]
    public void The_next_scene_comes_even_when_another_took_the_place_of_the_ship()
    {
        void Meddle() => Scenes.Load("scene Three");
        // The handler loads a scene of its own just as the transition starts, which takes the
        // ship's place; "Two" must still arrive and be the only scene present.
        _transition.SceneLoadStart.Add(Meddle);
        _transition.LoadScene("Two", 0);
        _host.Play(1);
        Assert.Equal("Two", Assert.Single(Scenes.Present).Name);

        _transition.SceneLoadStart.Remove(Meddle);
        _transition.LoadScene("One", 0);
        _host.Play(2);
        Assert.Equal("One", Assert.Single(Scenes.Present).Name);
        Assert.Empty(_host.Errors);
    }

    /// <summary>
    /// From "Three" the way leads one step back to "Two"; from "One" it leads to "One" again.
    /// </summary>
    [Theory]
    [InlineData("One", "One")]
    [InlineData("Three", "Two")]
    public void The_way_back_leads_to_the_scene_before_in_the_list_but_never_to_its_first(string from, string to)
    {
        Scenes.Load("scene " + from);
        _host.Frame();
        _transition.LoadPreviousScene();
        _host.Play(2);
        Assert.Equal(to, Scenes.Active.Name);
        Assert.Equal(to, _transition.GetSceneNameFromBuildIndex(Scenes.Active.Entry.Index));
    }

    /// <summary>Notes what each frame shows, when it is something else than before.</summary>
    private sealed class Watcher : Component
    {
        public List<string> Seen { get; } = [];

        protected override void OnLateFrame()
        {
            var seen = string.Join(" and ", Scenes.FindAll<SpriteRenderer>().Select(r => r.SceneObject.Name));
            // The list is empty at first and LastOrDefault gives null, so the first frame is noted
            // even when it shows nothing.
            if (Seen.LastOrDefault() != seen)
                Seen.Add(seen);
        }
    }

    private sealed class PlainScene(string name) : EmptyScene
    {
        protected override void Build(SceneObject root) => root.Add(name, new SpriteRenderer());
    }

    private sealed class ShipScene : EmptyScene
    {
        protected override void Build(SceneObject root)
        {
            var camera = root.Add("Camera", new Camera()).Get<Camera>()!;
            var ship = root.Add("Ship", new SpriteRenderer()).Transform;
            root.Add(new SceneTransitionAnimation { _floatingShipGroup = ship, _camera = camera, _minTime = 1 });
        }
    }
}
