namespace Stage.Tests;

public sealed class CopyTests : IDisposable
{
    private readonly TestHost _host = new();

    public void Dispose() => _host.Dispose();

    [Fact]
    public void A_copy_keeps_its_settings_and_refers_to_its_own_parts()
    {
        var outside = _host.Root.Add("Outside");
        var bear = new SceneObject("Bear");
        var nose = bear.Add("Nose", at: (0, 1));
        nose.Active = false;
        var settings = new Settings
        {
            _size = 3,
            _nose = nose,
            _outside = outside,
            _spots = { nose, outside },
            _facts = { Place = nose },
            _set = { nose },
        };
        settings._pile.Push(1);
        settings._pile.Push(2);
        settings._pressed.Add(() => nose.Name = "Red nose");
        settings._pressed.Add(settings.Count);
        bear.Add(settings);
        _host.Root.Add(bear);
        settings.Count();

        var copy = bear.Copy();
        var copied = copy.Get<Settings>()!;
        copied._pressed.Raise();

        Assert.Equal("Bear(copy)", copy.Name);
        Assert.Equal([outside, bear, copy], _host.Root.Transform.Children.Select(c => c.SceneObject));
        Assert.True(copy.ActiveInTree);
        Assert.Equal(3, copied._size);
        Assert.Equal("Red nose", copy.Child(0).Name);
        Assert.False(copy.Child(0).Active);
        Assert.Equal((0, 1), (Vector2)copy.Child(0).Transform.LocalPosition);
        Assert.Equal("Nose", nose.Name);
        Assert.Same(copy.Child(0), copied._nose);
        Assert.Same(outside, copied._outside);
        Assert.Equal([copy.Child(0), outside], copied._spots);
        Assert.Same(copy.Child(0), copied._facts.Place);
        Assert.Equal([copy.Child(0)], copied._set);
        Assert.Equal([2, 1], copied._pile);
        Assert.Equal((1, 1), (settings.Counted, copied.Counted));
        Assert.Equal("Bear(copy)(copy)", copy.Copy().Name);
    }

    [Fact]
    public void A_copy_hears_an_event_once_when_its_own_wake_listens()
    {
        var bell = _host.Root.Add("Bell", new Listening()).Copy().Copy().Get<Listening>()!;
        bell._rung.Raise();
        Assert.Equal(1, bell.Heard);
    }

    [Fact]
    public void An_event_can_go_back_to_what_the_scene_has_bound()
    {
        var (bell, rings) = (new Listening(), 0);
        bell._rung.Add(() => rings++);
        _host.Root.Add("Bell", bell);
        bell._rung.KeepBound();
        bell._rung.Raise();
        Assert.Equal((1, 0), (rings, bell.Heard));
    }

    [Fact]
    public void Templates_make_a_new_one_each_time_and_wake_it_in_place()
    {
        var template = Templates.Register("forest/Bear", () => new SceneObject("Figure", new Waker()));
        var parent = _host.Root.Add("Parent", at: (10, 0));

        Assert.Equal((1, 2), (Vector2)template.Make((11, 2), parent: parent).Get<Waker>()!.WokeAt);
        parent.Transform.Angle = 90;
        Assert.Equal(30, template.Make((11, 2), Quaternion.AboutZ(30), parent).Transform.Angles.Z, 0.01f);
        var asleep = template.MakeAsleep();
        Assert.False(asleep.ActiveInTree);

        var instance = Templates.Request("forest/Bear");
        Assert.False(instance.Done);
        _host.Frame();
        Assert.Equal("Bear(copy)", instance.Result?.Name);
        instance.Release();
        _host.Frame();
        Assert.False(instance.Valid);

        var unwanted = Templates.Request("forest/Bear", asker: parent.Add<Waker>());
        parent.DestroyNow();
        _host.Frame();
        Assert.Equal((true, false), (unwanted.Done, unwanted.Succeeded));

        var broken = Templates.Request(new Template("broken", () => throw new InvalidOperationException("no")));
        _host.Frame();
        Assert.Equal((true, false), (broken.Done, broken.Succeeded));
        Assert.Equal("Template \"broken\" failed: no", Assert.Single(_host.Errors));
    }

    [Fact]
    public void A_request_is_valid_until_its_release_or_until_the_scene_goes()
    {
        Templates.Register("bear", () => new SceneObject("Bear"));
        Scenes.Register<Empty>("next");
        var (kept, lost, destroyed) = (Templates.Request("bear"), Templates.Request("bear"), Templates.Request("bear"));
        _host.Frame();
        kept.Result!.MakePermanent();
        destroyed.Result!.Destroy();
        Scenes.Load("next");
        _host.Frame();

        Assert.Equal((true, false, true), (kept.Valid, lost.Valid, destroyed.Valid));
        destroyed.Release();
        Assert.False(destroyed.Valid);
    }

    [Fact]
    public void What_is_released_is_gone_before_the_next_one_wakes()
    {
        Templates.Register("bear", () => new SceneObject("Bear", new Waker { Before = _host.Root.Find("bear(copy)")?.Get<Waker>() }));
        var old = Templates.Request("bear");
        _host.Frame();
        old.Release();
        Assert.NotNull(old.Result.Alive());
        var next = Templates.Request("bear");
        _host.Frame();

        Assert.Null(old.Result.Alive());
        Assert.Null(next.Result!.Get<Waker>()!.Before);
    }

    [Fact]
    public void Nothing_is_made_in_what_is_released()
    {
        var made = 0;
        Templates.Register("cave", () => new SceneObject("Cave"));
        Templates.Register("bear", () => new SceneObject($"Bear {++made}"));
        var cave = Templates.Request("cave");
        _host.Frame();
        Templates.Request("bear", parent: cave.Result);
        cave.Release();
        _host.Frame();
        Assert.Equal(0, made);
    }

    private sealed class Empty : SceneDefinition
    {
        protected internal override void Build(SceneObject root) { }
    }

    private sealed class Waker : Component
    {
        public Waker? Before { get; init; }
        public Vector3 WokeAt { get; private set; }

        protected internal override void OnWake() => WokeAt = Transform.LocalPosition;
    }

    private sealed class Listening : Component
    {
        internal readonly SceneEvent _rung = new();

        public int Heard { get; private set; }

        protected internal override void OnWake() => _rung.Add(() => Heard++);
    }

    private sealed class Settings : Component
    {
        internal float _size = 1;
        internal SceneObject? _nose;
        internal SceneObject? _outside;
        internal readonly List<SceneObject> _spots = [];
        internal readonly Facts _facts = new();
        internal readonly HashSet<SceneObject> _set = [];
        internal readonly Stack<int> _pile = [];
        internal readonly SceneEvent _pressed = new();

        public int Counted { get; private set; }

        public void Count() => Counted++;
    }

    private sealed class Facts
    {
        public SceneObject? Place { get; set; }
    }
}
