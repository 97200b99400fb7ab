/*
 * Checks a container that binds objects to types, alone as DependencesBuilder and as a scene
 * component through DependencesBuilderProxy. A type is looked up directly, or a callback waits
 * until a dynamic binding answers it. The first tests use the builder alone and read its log or
 * the words collected in _heard. The later ones open scenes to see when bindings end, with small
 * private types standing in as services.
 */
namespace Playhouse.Tests.Core;

public sealed class DependenceTests : IDisposable
{
    private readonly TestHost _host = new();
    private readonly DependencesBuilder _builder = new();
    private readonly List<string> _heard = [];

    public void Dispose() => _host.Dispose();

    /// <summary>
    /// The log is filtered anew at each use, so a test sees the warnings up to that moment.
    /// </summary>
    private IEnumerable<string> Warnings => _host.Entries.Where(e => e.Level == LogLevel.Warning).Select(e => e.Text);

    [Fact]
    public void The_first_binding_of_a_type_stays()
    {
        Assert.Null(_builder.ResolveDependence<IVoice>());
        var first = new Cat();
        _builder.BindDependence<IVoice>(first, null);
        _builder.BindDependence<IVoice>(new Dog(), null);
        _builder.BindDynamicDependence<IVoice>(new Dog());
        Assert.Same(first, _builder.ResolveDependence<IVoice>());
        // Lookup goes by the type named in the binding: the cat is bound as IVoice and is not
        // found as Cat.
        Assert.Null(_builder.ResolveDependence<Cat>());

        // The first call removes the binding silently. The second finds nothing and causes the
        // last warning in the list.
        _builder.UnbindDependence<IVoice>();
        _builder.UnbindDependence<IVoice>();
        Assert.Equal(
        [
            "[IOC] Not find dependence by type IVoice",
            "[IOC] Already binded dependence for IVoice (Current: Cat)",
            "[IOC] Already binded dynamic dependence for IVoice (Current: Cat)",
            "[IOC] Not find dependence by type Cat",
            "[IOC] UnbindDependence fail: non find dependence for IVoice",
        ], Warnings);
    }

    [Fact]
    public void A_binding_ends_with_its_object()
    {
        var singer = _host.Root.Add(new Singer());
        _builder.BindDependence<IVoice>(singer, ["Stage"]);
        // No unbinding is called. The destroyed component must count as absent, and its place must
        // be free for the next binding without a warning or a refusal.
        singer.DestroyComponentNow();
        Assert.Null(_builder.ResolveDependence<IVoice>());

        var next = new Cat();
        _builder.BindDependence<IVoice>(next, ["Stage"]);
        Assert.Same(next, _builder.ResolveDependence<IVoice>());
    }

    [Fact]
    public void Whoever_waits_is_answered_by_the_next_dynamic_binding()
    {
        _builder.ResolveDynamicDependence<IVoice>(voice =>
        {
            _heard.Add($"first {voice.Sound}");
            // A request made inside a callback is answered at once, as the binding is in place by
            // then. So "again" is heard between "first" and "second".
            _builder.ResolveDynamicDependence<IVoice>(again => _heard.Add($"again {again.Sound}"));
        });
        _builder.ResolveDynamicDependence<IVoice>(voice => _heard.Add($"second {voice.Sound}"));

        // An ordinary binding does not answer those who wait. They stay in the queue until the
        // dynamic one.
        _builder.BindDependence<IVoice>(new Dog(), null);
        Assert.Empty(_heard);
        _builder.UnbindDependence<IVoice>();
        _builder.BindDynamicDependence<IVoice>(new Cat());
        Assert.Equal(["first meow", "again meow", "second meow"], _heard);

        _builder.UnbindDependence<IVoice>();
        _builder.BindDynamicDependence<IVoice>(new Dog());
        // Callbacks that were answered have left the queue, so the dog adds nothing to the three
        // entries.
        Assert.Equal(3, _heard.Count);
    }

    [Fact]
    public void A_failure_of_one_who_waits_keeps_the_binding_and_the_queue()
    {
        var cat = new Cat();
        _builder.ResolveDynamicDependence<IVoice>(voice => _heard.Add(voice.Sound));
        // A named method is used because its name is part of the expected message.
        _builder.ResolveDynamicDependence<IVoice>(Refuse);

        var failure = Assert.Throws<InjectCallbackException>(() => _builder.BindDynamicDependence<IVoice>(cat));
        Assert.Equal($"Exception then invoking {typeof(IVoice).FullName} to Refuse", failure.Message);
        Assert.Equal("too loud", failure.InnerException!.Message);
        Assert.Same(cat, _builder.ResolveDependence<IVoice>());

        _builder.UnbindDependence<IVoice>();
        Assert.Throws<InjectCallbackException>(() => _builder.BindDynamicDependence<IVoice>(new Dog()));
        // The cat was heard before Refuse threw. As a failure leaves the whole queue in place, the
        // same listener is called again with the dog, although it had been answered.
        Assert.Equal(["meow", "woof"], _heard);
    }

    [Fact]
    public void A_type_that_binds_what_needs_it_is_refused()
    {
        // This passes because the field of Choir asks for IVoice. The check compares the type
        // named in the Binder attribute, not the types that implement it.
        _builder.CheckCircularDependency(typeof(Cat), typeof(Choir));
        var failure = Assert.Throws<CircularDependencyException>(() => _builder.CheckCircularDependency(typeof(IVoice), typeof(Choir)));
        Assert.Equal("[IOC] Fail BindDependence for Choir: Circular Dependency find in field _lead", failure.Message);
    }

    [Fact]
    public void Bindings_outlive_the_scenes_that_they_name()
    {
        foreach (var key in "ABC")
            Scenes.Register<EmptyScene>($"{key}", path: $"Rooms/{key}");
        _host.Root.Add("Services", new DependencesBuilderProxy());
        var services = DependencesBuilderProxy.Instance;
        // The cat survives leaving A and B, which it names, and goes when C is left, even though A
        // comes next. The dog names no scene and goes as soon as A is left.
        services.BindDependenceRealization<Cat>(new Cat(), ["Rooms/A", "Rooms/B"]);
        services.BindDependenceRealization<Dog>(new Dog(), null);

        Open("A");
        Assert.NotNull(services.ResolveDependence<Dog>());
        Open("B");
        Assert.NotNull(services.ResolveDependence<Cat>());
        Assert.Null(services.ResolveDependence<Dog>());
        Open("C");
        Assert.NotNull(services.ResolveDependence<Cat>());
        Open("A");
        Assert.Null(services.ResolveDependence<Cat>());
    }

    [Fact]
    public void A_second_container_takes_over_empty_and_alone()
    {
        Scenes.Register<EmptyScene>("Room");
        // A scene must be open already, so that opening it again at the end unloads one.
        Open("Room");
        Assert.Throws<InvalidOperationException>(() => DependencesBuilderProxy.Instance);
        _host.Root.Add("First", new DependencesBuilderProxy());
        DependencesBuilderProxy.Instance.BindDependenceRealization<Cat>(new Cat(), null);

        var second = _host.Root.Add("Second", new DependencesBuilderProxy()).Get<DependencesBuilderProxy>();
        Assert.Same(second, DependencesBuilderProxy.Instance);
        Assert.Null(DependencesBuilderProxy.Instance.ResolveDependence<Cat>());
        Open("Room");
        // Both proxies were added, but a single entry shows that the replaced one no longer
        // listens for scenes.
        Assert.Single(_host.Entries, e => e.Text.StartsWith("OnSceneUnloaded"));
    }

    private void Refuse(IVoice voice) => throw new InvalidOperationException("too loud");

    private void Open(string scene)
    {
        // Loading takes effect with the next frame, so the scene is not there before it.
        Scenes.Load(scene);
        _host.Frame();
    }

    private interface IVoice
    {
        string Sound { get; }
    }

    private sealed class Cat : IVoice
    {
        public string Sound => "meow";
    }

    private sealed class Dog : IVoice
    {
        public string Sound => "woof";
    }

    private sealed class Singer : Component, IVoice
    {
        public string Sound => "la";
    }

    private sealed class Choir
    {
        [Binder(typeof(IVoice))]
        internal IVoice? _lead = null;
    }
}
