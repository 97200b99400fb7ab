/*
 * Checks spawners, their pools and the container of spawned objects in a TestHost scene, from
 * plain templates to content that arrives over time. Add gives a component its own scene object
 * and, for a spawner, records what it hands out in _spawned; the tests that use AddSpawner for
 * bubbles and toys fill that list themselves. Assertions go by index: an object that comes back
 * from a pool is listed a second time, so the same instance at two indices means reuse.
 */
using Director;
using Playhouse.Gameplay;
using Playhouse.Tests.Core;

namespace Playhouse.Tests.Gameplay;

public sealed class SpawnerTests : IDisposable
{
    private readonly TestHost _host = new();
    private readonly List<SceneObject> _spawned = [];

    private string Names => string.Join(' ', _spawned.Select(NameOf));

    public void Dispose() => _host.Dispose();

    [Fact]
    public void Templates_are_copied_in_turn_until_something_came_back()
    {
        var spawner = Add(new SceneObjectsSpawner { _spawnerData = Data("red", "green", "blue") });
        spawner.Spawn(5);
        Assert.Equal("red green blue red green", Names);

        // The object is handed back twice but may be given out once: the sixth spawn takes this
        // green one, and the seventh makes the blue copy whose turn it was after five. A double
        // entry in the pool would give green again.
        for (var twice = 0; twice < 2; twice++)
            _spawned[1].Get<SpawnableObject>()!.ResetToDefault();
        spawner.Spawn(2);
        Assert.Same(_spawned[1], _spawned[5]);
        Assert.Equal("red green blue red green green blue", Names);
    }

    [Fact]
    public void A_pool_forgets_what_was_destroyed()
    {
        var spawner = Add(new SceneObjectsSpawner { _spawnerData = Data("red") });
        spawner.Spawn(2);
        foreach (var spawned in _spawned)
            spawned.Get<SpawnableObject>()!.ResetToDefault();
        // This copy is destroyed while it waits in the pool, so one of the next two spawns reuses
        // _spawned[1] and the other has to make a new copy.
        _spawned[0].DestroyNow();
        spawner.Spawn(2);
        Assert.Same(_spawned[1], _spawned[2]);
        Assert.DoesNotContain(_spawned[3], _spawned[..3]);
    }

    [Fact]
    public void A_pool_of_single_copies_gives_each_once_and_gets_it_back_in_its_place()
    {
        var pool = Add(new AvailableSceneObjectsPool { _randomizer = new SequencedValueWithShuffleRandomizer() });
        pool.SetValue(Data("a", "b", "c"));
        var spawner = Add(new SpawnerWithPool { _poolBehaviour = pool });
        spawner.Spawn(3);
        Assert.Equal(["a", "b", "c"], _spawned.Select(NameOf).Order());

        // With a, b and c out, nothing is left to give. Two are asked for but a single error is
        // logged, so the spawning ends at the first failure.
        spawner.Spawn(2);
        Assert.Equal(3, _spawned.Count);
        Assert.Contains($"{pool} are out", Assert.Single(_host.Errors));

        pool.Return(_spawned[1]);
        // A return counts for a copy that is out: a second return and that of a foreign object
        // both throw. One copy is then free, so the next spawn is certain in spite of the shuffle.
        Assert.Throws<InvalidOperationException>(() => pool.Return(_spawned[1]));
        Assert.Throws<InvalidOperationException>(() => pool.Return(_host.Root.Add("stranger")));
        spawner.Spawn(1);
        Assert.Same(_spawned[1], _spawned[3]);
    }

    [Fact]
    public void A_pool_of_single_copies_makes_another_of_what_was_destroyed()
    {
        var pool = Add(new AvailableSceneObjectsPool { _randomizer = new SequencedValueRandomizer() });
        pool.SetValue(Data("a", "b"));
        var spawner = Add(new SpawnerWithPool { _poolBehaviour = pool });
        spawner.Spawn(2);
        _spawned[0].DestroyNow();
        // What comes back is already gone, so its place is filled by a new copy of the same
        // template, which makes the third name an a again.
        pool.Return(_spawned[0]);
        spawner.Spawn(1);
        Assert.Equal("a b a", Names);
        Assert.False(_spawned[2].IsGone);
        Assert.Empty(_host.Entries);
    }

    [Fact]
    public void Destroying_one_object_resets_a_pool_of_single_copies()
    {
        var pool = Add(new AvailableSceneObjectsPool { _randomizer = new SequencedValueRandomizer() });
        pool.SetValue(Data("a", "b"));
        var spawner = Add(new SpawnerWithPool { _poolBehaviour = pool });
        spawner.Spawn(2);
        spawner.DestroySpawnedObject(_spawned[0]);
        // Destroying one object takes the other along. The frame lets this take effect before
        // IsGone is read.
        _host.Frame();
        Assert.All(_spawned, spawned => Assert.True(spawned.IsGone));
        spawner.Spawn(2);
        Assert.Equal(4, _spawned.Distinct().Count());
        Assert.Empty(_host.Entries);
    }

    [Fact]
    public void Disposing_destroys_what_was_spawned_and_not_what_was_there()
    {
        var container = new SpawnerContainer<Component>();
        var (emitter, other) = (Add(new ParticleEmitter()), Add(new ParticleEmitter()));
        container.SetValue(emitter);
        // Setting the same component twice keeps one entry, and a component that was not set, like
        // other, is left alone.
        container.SetValue(emitter);
        container.DestroySpawnedObject(other);
        Assert.Single(container.GetSpawnedObjects());
        container.Dispose();
        _host.Frame();
        Assert.Empty(container.GetSpawnedObjects());
        Assert.Equal((true, false), (emitter.SceneObject.IsGone, other.SceneObject.IsGone));
    }

    [Fact]
    public void What_no_spawner_made_says_that_it_has_no_pool()
    {
        var placed = Add(new SpawnableObject());
        Assert.Contains($"{placed} has no pool", Assert.Throws<InvalidOperationException>(placed.ResetToDefault).Message);
    }

    [Fact]
    public void A_failed_take_ends_the_spawning()
    {
        var broken = new Template("broken", () => throw new IOException());
        var spawner = new Spawner<SceneObject>(new Pooler([broken], owner: Add(new SpawnableObject())));
        // Exception is read with no frame in between, so the failure must already be there when
        // BeginSpawning returns.
        Assert.IsType<IOException>(spawner.BeginSpawning(null).Exception!.InnerException);
        Assert.False(spawner.IsSpawning());
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Content_arrives_one_after_the_other_also_while_the_spawner_is_hidden(bool isActive)
    {
        RegisterContent("red", "green");
        var spawner = Add(new ContentSpawner { _spawnerData = new ContentSpawnerData { _objects = ["red", "green"] } });
        spawner.Spawn(3);
        // This happens after the request and before the first arrival, and the wait must go on
        // either way. Three are asked of two names, so red comes round again.
        spawner.SceneObject.Active = isActive;
        Assert.Empty(_spawned);
        _host.Play(0.5f);
        Assert.Equal("red green red", Names);
    }

    [Theory]
    [InlineData("scene")]
    [InlineData("spawner")]
    [InlineData("pool")]
    public void Nothing_more_is_spawned_once_one_part_is_gone(string gone)
    {
        RegisterContent("red");
        Scenes.Register<EmptyScene>("Next");
        var pool = Add(new RandomizerContentReferencesPool
        {
            _spawnerData = new ContentSpawnerData { _objects = ["red"] },
            _randomizer = new SequencedValueRandomizer(),
        });
        var spawner = Add(new SpawnerWithPool { _poolBehaviour = pool });
        spawner.Spawn(100);
        if (gone == "scene")
            Scenes.Load("Next");
        else
            (gone == "pool" ? pool.SceneObject : spawner.SceneObject).DestroyNow();
        _host.Play(0.5f);
        spawner.Spawn(1);
        _host.Play(0.5f);

        // An empty list passes too, as what matters is that no copy survives. The search through
        // the children also catches copies that were made but not recorded.
        Assert.All(_spawned, spawned => Assert.True(spawned.IsGone));
        Assert.DoesNotContain(_host.Root.Transform.Children, child => child.SceneObject is { Active: true, Name: "red(copy)" });
        Assert.Empty(_host.Entries);
    }

    [Fact]
    public void A_bubble_pops_and_comes_back_elsewhere()
    {
        var camera = Add(new Camera());
        var places = Add(new ConfigurePositionByDistance { _distancePosition = (2, 0) });
        // Each prepared bubble stands 2 further along x: the three get 0, 2 and 4, and the one
        // that comes back gets 6.
        var bubbles = _host.Root.AddSpawner("bubble", MakeBubble, prepare: places.ConfigurePosition, comesBackAfter: 2);
        bubbles._onInstantiatedObject.Add(_spawned.Add);
        bubbles.Spawn(3);
        _host.Frame();

        new Driver().Tap(camera.ToScreen((2, 0)));
        Assert.Equal([true, false, true], _spawned.Select(bubble => bubble.Active));
        _host.Play(2.1f);
        Assert.Same(_spawned[1], _spawned[3]);
        Assert.Equal((true, (Vector3)(6, 0)), (_spawned[1].Active, _spawned[1].Transform.Position));

        // Handed back twice, the bubble may come back once; a second comeback would find no
        // waiting copy and add a fourth distinct object.
        for (var twice = 0; twice < 2; twice++)
            _spawned[0].Get<SpawnableObject>()!.ResetToDefault();
        _host.Play(2.1f);
        Assert.Equal(3, _spawned.Distinct().Count());

        static SceneObject MakeBubble()
        {
            var spawnable = new SpawnableObject();
            return new("bubble", new CircleCollider(), spawnable, new TapGesture { Tapped = new SceneEvent(spawnable.ResetToDefault) });
        }
    }

    [Fact]
    public void Things_that_are_there_once_each_come_again_only_when_they_went_back()
    {
        var toys = _host.Root.AddSpawner(["bear", "car", "car"], MakeToy, prepare: _spawned.Add);
        toys.Spawn(3);
        Assert.Equal(["bear", "car", "car"], _spawned.Select(NameOf).Order());
        _spawned[1].Get<SpawnableObject>()!.ResetToDefault();
        Assert.Equal([true, false, true], _spawned.Select(toy => toy.Active));
        // Each entry stands for one copy, so there are two separate cars, and _spawned[1] is the
        // sole toy that can be given out now.
        toys.Spawn(1);
        Assert.Same(_spawned[1], _spawned[3]);
        Assert.True(_spawned[3].Active);

        static SceneObject MakeToy(string name) => new(name, new SpawnableObject());
    }

    [Fact]
    public void A_scene_may_spawn_while_it_is_built()
    {
        Scenes.Register<PondScene>("Pond");
        Scenes.Load("Pond");
        _host.Play(0.1f);
        // A frog that is not found gives null and fails as well. The 1 is the x of _beginPosition,
        // so prepare ran even for a spawn during Build.
        Assert.Equal(1, _host.Root.Find("frog(copy)")?.Transform.Position.X);
        Assert.Empty(_host.Entries);
    }

    private static string NameOf(SceneObject spawned) => spawned.Name.Replace("(copy)", "");

    private static SceneObjectsSpawnerData Data(params string[] names) =>
        new() { _objects = [.. names.Select(name => new Template(name, () => new SceneObject(name, new SpawnableObject())))] };

    private static void RegisterContent(params string[] names)
    {
        foreach (var name in names)
            Templates.Register(name, () => new SceneObject(name));
    }

    /// <summary>
    /// The listener is attached before the component enters the scene, so no early spawn is missed.
    /// Separate scene objects let a test destroy a spawner without its pool, and the reverse.
    /// </summary>
    private T Add<T>(T component) where T : Component
    {
        if (component is SpawnerBehaviour spawner)
            spawner._onInstantiatedObject.Add(_spawned.Add);
        return _host.Root.Add(typeof(T).Name).Add(component);
    }

    private sealed class PondScene : EmptyScene
    {
        protected override void Build(SceneObject root)
        {
            var row = root.Add(new ConfigurePositionByDistance { _beginPosition = (1, 0) });
            root.AddSpawner("frog", () => new SceneObject("frog"), prepare: row.ConfigurePosition).Spawn(1);
        }
    }
}
