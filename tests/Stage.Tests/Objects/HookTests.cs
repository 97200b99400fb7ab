/*
 * Checks when and in what order the hooks of components run as objects are added, switched, moved
 * and destroyed, and when the host closes. Each test builds a small tree under the host's root out
 * of Tellers, which write their object's name and the hook into one shared list. Wake and enable
 * run during the adding itself, while start, frame and late wait for the next call of Frame. Tests
 * therefore often clear the list after setting up, then act, step a frame and compare the joined
 * list with one line of text.
 */
namespace Stage.Tests;

public sealed class HookTests : IDisposable
{
    /// <summary>
    /// xUnit makes a new instance of the class for each test, so neither the host nor the list
    /// carries anything over.
    /// </summary>
    private readonly TestHost _host = new();
    private readonly List<string> _calls = [];

    public void Dispose() => _host.Dispose();

    [Fact]
    public void A_tree_wakes_as_a_whole_by_order_number_then_from_the_top()
    {
        _host.Root.Add("A", new Teller(_calls), new Teller(_calls) { HookOrder = -1, Word = "first" })
            .Add("B", new Teller(_calls));

        // D lies below C but has the lower HookOrder, so it comes first in each phase. A phase
        // goes through the whole tree before the next begins: C wakes before D is enabled.
        var tree = new SceneObject("C", new Teller(_calls), new SceneObject("D", new Teller(_calls) { HookOrder = -1 }));
        _calls.Clear();
        _host.Root.Add(tree);
        _host.Frame();

        Assert.Equal("D wake, C wake, D enable, C enable, D start, C start, D frame, C frame, D late, C late",
            Told(c => c[0] is 'C' or 'D'));
    }

    [Fact]
    public void What_one_start_shows_starts_in_the_same_pass()
    {
        var hidden = _host.Root.Add("Hidden", new Teller(_calls));
        // Switched off before any frame, Hidden has been awake and enabled but has not started.
        // Its first start is thus still to come when Shower's start switches it on, and it comes
        // before any object gets its frame.
        hidden.Active = false;
        _calls.Clear();
        _host.Root.Add("Shower", new Teller(_calls) { AtStart = () => hidden.Active = true });
        _host.Frame();

        Assert.Equal("Shower start, Hidden enable, Hidden start, Shower frame, Hidden frame",
            Told(c => !c.Contains("late") && c != "Shower wake" && c != "Shower enable"));
    }

    [Fact]
    public void Destruction_waits_for_the_end_of_the_frame_and_is_answered()
    {
        var thing = _host.Root.Add("Thing", new Teller(_calls));
        _host.Frame();
        _calls.Clear();

        thing.Destroy();
        // Destroy only announces the end. Until the frame is over the object still answers as
        // alive, and it gets its frame and late calls once more.
        Assert.Same(thing, thing.Alive());
        _host.Frame();

        Assert.Equal("Thing frame, Thing late, Thing disable, Thing destroy", Told());
        Assert.Null(thing.Alive());
        Assert.Null(thing.Get<Teller>().Alive());
        Assert.Empty(_host.Root.Transform.Children);
    }

    [Fact]
    public void What_a_component_listens_to_ends_with_its_run_or_with_itself()
    {
        SceneEvent<string> shown = new(), known = new();
        var listener = new Listener { Shown = shown, Known = known };
        var thing = _host.Root.Add("Thing", listener);
        // The listener subscribes to Known in its start, which needs a frame to have run.
        _host.Frame();

        thing.Active = false;
        Assert.Equal((0, 1), (shown.Count, known.Count));
        // Enabling subscribes to Shown anew at once, without a frame. Known was never let go, so
        // "still" is heard exactly once.
        thing.Active = true;
        shown.Raise("again");
        known.Raise("still");
        Assert.Equal(["again", "still"], listener.Heard);

        thing.Destroy();
        _host.Frame();
        Assert.Equal((0, 0), (shown.Count, known.Count));
    }

    [Theory]
    [InlineData(30)]
    [InlineData(241)]
    public void Destruction_with_a_delay_comes_in_the_very_frame_in_which_it_is_over(int frames)
    {
        var thing = _host.Root.Add("Thing");
        // With 30 frames the delay is 0.5 s: after 29 frames the object lives, and the next one
        // ends it. 241 / 60 has no exact float, so that row shows whether rounding shifts the end
        // by a frame.
        thing.Destroy(frames / 60f);
        _host.Play((frames - 1) / 60f);
        Assert.NotNull(thing.Alive());
        _host.Frame();
        Assert.Null(thing.Alive());
    }

    [Fact]
    public void Switched_off_in_its_own_wake_it_is_not_enabled()
    {
        _host.Root.Add("Component", new Teller(_calls) { AtWake = t => t.Enabled = false });
        _host.Root.Add("Object", new Teller(_calls) { AtWake = t => t.SceneObject.Active = false });
        // The first Teller destroys the object before the second has its turn. The second never
        // woke and so hears of no destroy either, and nobody is disabled who was not enabled.
        _host.Root.Add("Gone", new Teller(_calls) { AtWake = t => t.SceneObject.DestroyNow() }, new Teller(_calls) { Word = "second" });
        _host.Frame();

        Assert.Equal("Component wake, Object wake, Gone wake, Gone destroy", Told());
    }

    [Fact]
    public void An_error_ends_only_its_own_callback()
    {
        _host.Root.Add("Bad", new Teller(_calls) { AtWake = _ => throw new InvalidOperationException("oops") });
        _host.Root.Add("Good", new Teller(_calls));
        _host.Frame();

        Assert.Contains("Good frame", _calls);
        Assert.Equal("Bad:Teller failed in OnWake: oops", Assert.Single(_host.Errors));
    }

    [Fact]
    public void Components_may_come_and_go_while_frames_are_called()
    {
        var second = new SceneObject("Second", new Teller(_calls));
        // Second goes while the frame calls are under way: it must not be called any more, and
        // Third behind it must not be skipped.
        _host.Root.Add("First", new Teller(_calls) { AtFrame = () => second.DestroyNow() });
        _host.Root.Add(second);
        _host.Root.Add("Third", new Teller(_calls));
        _host.Frame();

        Assert.Equal("First frame, Third frame", Told(c => c.EndsWith("frame")));
    }

    [Fact]
    public void What_a_wake_switches_on_is_enabled_when_all_are_awake()
    {
        // Late's own wake is over when Waker switches it on. Enabling waits until the whole tree
        // is awake and then follows the tree's order, so Late still comes before Waker.
        var late = new Teller(_calls) { Enabled = false };
        _host.Root.Add(new SceneObject("All",
            new SceneObject("Late", late), new SceneObject("Waker", new Teller(_calls) { AtWake = _ => late.Enabled = true })));

        Assert.Equal("Late wake, Waker wake, Late enable, Waker enable", Told());
    }

    [Fact]
    public void What_a_disable_switches_on_again_stays_on()
    {
        var top = new SceneObject("Top");
        // Top is on again before the switching off reaches Below, which therefore gets neither a
        // disable nor an enable. Both start only now, as no frame has run before.
        top.Add(new Teller(_calls) { AtDisable = () => top.Active = true });
        top.Add("Below", new Teller(_calls));
        _host.Root.Add(top);
        _calls.Clear();
        top.Active = false;
        _host.Frame();

        Assert.Equal("Top disable, Top enable, Top start, Below start, Top frame, Below frame, Top late, Below late", Told());
    }

    [Fact]
    public void Everything_is_disabled_and_destroyed_once_whatever_is_destroyed_or_moved_meanwhile()
    {
        var top = new SceneObject("Top");
        var saved = new SceneObject("Saved", new Teller(_calls));
        // The actions disturb the destruction from within: Saved moves out and must survive, New
        // is added too late to wake, and Low and Middle destroy or move objects that are already
        // on their way out.
        top.Add(new Teller(_calls) { AtDisable = () => saved.SetParent(null), AtDestroy = () => top.Add("New", new Teller(_calls)) });
        var middle = top.Add("Middle", new Teller(_calls) { AtDestroy = top.DestroyNow });
        middle.Add("Low", new Teller(_calls) { AtDisable = middle.DestroyNow, AtDestroy = () => middle.SetParent(null) });
        top.Add(saved);
        _host.Root.Add(top);
        _calls.Clear();
        top.DestroyNow();

        // Sorting leaves the order open and checks only that each hook ran once for each object.
        Assert.Equal("Low destroy, Low disable, Middle destroy, Middle disable, Top destroy, Top disable",
            string.Join(", ", _calls.Order()));
        Assert.Equal([saved], _host.Root.Transform.Children.Select(c => c.SceneObject));
        Assert.Null(middle.Alive());
    }

    [Fact]
    public void A_handler_may_destroy_what_it_sits_on()
    {
        var thing = _host.Root.Add("Thing", new Teller(_calls), new Teller(_calls) { Word = "second" });
        _calls.Clear();
        // The first Teller's handler destroys the object, so the second, on the same object, must
        // not get the news.
        Handlers.Tell<Teller, string>(_host.Host, thing, "hit", (teller, news) =>
        {
            _calls.Add(news);
            teller.SceneObject.DestroyNow();
        }, Search.Active);

        Assert.Equal("hit", _calls[0]);
        Assert.Single(_calls, "hit");
    }

    [Fact]
    public void Closing_lets_everything_save_before_anything_goes()
    {
        _host.Root.Add("A", new Teller(_calls));
        _host.Root.Add("B", new Teller(_calls));
        _host.Frame();
        _calls.Clear();
        // Dispose of the test class closes the host a second time, so closing has to bear being
        // repeated.
        _host.Dispose();

        Assert.Equal("A pause, B pause, A quit, B quit, A disable, B disable, A destroy, B destroy", Told());
    }

    /// <summary>
    /// Without a filter the comparison is null != false, which is true, so all entries are kept.
    /// </summary>
    private string Told(Predicate<string>? which = null) => string.Join(", ", _calls.Where(c => which?.Invoke(c) != false));

    /// <summary>
    /// Each hook writes its entry before it runs its action, so whatever the action sets off stands
    /// behind it in the list.
    /// </summary>
    private sealed class Teller(List<string> calls) : Component
    {
        /// <summary>
        /// Stands directly before the hook's name, with no space: "second" gives "Gone secondwake".
        /// That tells two Tellers on one object apart.
        /// </summary>
        public string? Word { get; init; }
        public Action<Teller>? AtWake { get; init; }
        public Action? AtStart { get; init; }
        public Action? AtFrame { get; init; }
        public Action? AtDisable { get; init; }
        public Action? AtDestroy { get; init; }

        protected internal override void OnWake() { Tell("wake"); AtWake?.Invoke(this); }
        protected internal override void OnEnable() => Tell("enable");
        protected internal override void OnStart() { Tell("start"); AtStart?.Invoke(); }
        protected internal override void OnFrame() { Tell("frame"); AtFrame?.Invoke(); }
        protected internal override void OnLateFrame() => Tell("late");
        protected internal override void OnDisable() { Tell("disable"); AtDisable?.Invoke(); }
        protected internal override void OnDestroy() { Tell("destroy"); AtDestroy?.Invoke(); }
        protected internal override void OnPause(bool paused) => Tell("pause");
        protected internal override void OnQuit() => Tell("quit");

        private void Tell(string what) => calls.Add($"{SceneObject.Name} {Word}{what}");
    }

    private sealed class Listener : Component
    {
        public required SceneEvent<string> Shown;
        public required SceneEvent<string> Known;
        public readonly List<string> Heard = [];

        protected internal override void OnEnable() => ListenUntilDisabled(Shown, Heard.Add);

        protected internal override void OnStart() => ListenUntilDestroyed(Known, Heard.Add);
    }
}
