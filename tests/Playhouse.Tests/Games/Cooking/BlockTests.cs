using Playhouse.Gameplay;
using Playhouse.Games.Cooking;
using TweenKiller = Playhouse.Games.Cooking.TweenKiller;

namespace Playhouse.Tests.Games.Cooking;

/// <summary>The small blocks of which the rooms are wired.</summary>
public sealed class BlockTests : IDisposable
{
    private readonly TestHost _host = new();
    private readonly List<string> _told = [];

    public void Dispose() => _host.Dispose();

    [Theory]
    [InlineData("", "-----")]
    [InlineData("A", "AAAAA")]
    [InlineData("AB", "BABAB")]
    public void A_bag_of_few_items_hands_them_out_in_turn(string items, string drawn)
    {
        var bag = new ShuffleBag<char?>([.. items.Select(static item => (char?)item)]);
        Assert.Equal(drawn, string.Concat(Enumerable.Range(0, 5).Select(_ => bag.Next(false) ?? '-')));
    }

    [Fact]
    public void A_shuffle_bag_hands_out_each_item_once_in_a_round_and_in_another_order_each_time()
    {
        var bag = new ShuffleBag<char>([.. "ABCD"]);
        List<string> rounds = [.. Enumerable.Range(0, 20).Select(_ => Draw(4))];
        Assert.All(rounds, round => Assert.Equal("ABCD", string.Concat(round.Order())));
        Assert.True(rounds.Distinct().Count() > 5);
        Assert.Equal(20, _host.Entries.Count(static entry => entry.Text == "Autoreset"));

        // Whatever changes begins a new round.
        Draw(2);
        bag.Add('E');
        Assert.Equal("ABCDE", string.Concat(Draw(5).Order()));
        Draw(2);
        bag.RemoveAt(bag.IndexOf('E'));
        Assert.Equal("ABCD", string.Concat(Draw(4).Order()));

        string Draw(int count) => string.Concat(Enumerable.Range(0, count).Select(_ => bag.Next(true)));
    }

    [Fact]
    public void A_release_destroys_one_thing_after_the_other_and_then_tells()
    {
        SceneObject[] things = [_host.Root.Add("A"), _host.Root.Add("B"), _host.Root.Add("C")];
        var release = _host.Root.Add(new SequencedRelease { _objectsToRelease = things, _waitStep = 0.2f });
        release._releaseCompleted.Add(() => _told.Add("done"));
        release.Begin();
        _host.Play(0.1f);
        Assert.Equal([true, false, false], things.Select(static thing => thing.IsGone));
        _host.Play(0.2f);
        Assert.Equal([true, true, false], things.Select(static thing => thing.IsGone));
        _host.Play(0.2f);
        Assert.All(things, static thing => Assert.True(thing.IsGone));
        Assert.Empty(_told);
        _host.Play(0.2f);
        Assert.Equal(["done"], _told);
    }

    [Fact]
    public void In_a_menu_the_chosen_item_acts_and_any_other_answers()
    {
        TaskActionInvoker[] items = [new(), new(), new()];
        foreach (var (i, item) in items.Index())
            _host.Root.Add($"{i}", item);
        var menu = new ScrollEffectHandler
        {
            _invokersToTarget = items.ToDictionary(static IActionInvoker (item) => item, static item => item.SceneObject),
        };
        menu._randomInvoked.Add(other => _told.Add(other.Name));
        menu._targetInvoked.Add(target => _told.Add($"!{target.Name}"));
        _host.Root.Add(menu);
        for (var i = 0; i < 30; i++)
            items[1].DoAction();
        Assert.Equal(["!1", "0", "2"], _told.Distinct().Order());
        Assert.Equal("!1", _told[^1]);
    }

    [Fact]
    public void A_mover_that_is_sent_elsewhere_on_its_way_arrives_once()
    {
        var mover = _host.Root.Add("Glass").Add(new TweenMover { _duration = 1 });
        mover._target = mover.Transform;
        mover._moveStarted.Add(() => _told.Add("go"));
        mover._completed.Add(() => _told.Add("there"));
        mover.SetPosition((5, 0));
        _host.Play(0.5f);
        mover.SetPosition((0, 3));
        _host.Play(1.1f);
        Assert.Equal(["go", "go", "there"], _told);
        Assert.Equal(new Vector3(0, 3, 0), mover.Transform.Position);
    }

    [Theory]
    [InlineData(0, 5, 0)]
    [InlineData(5, 0, 270)]
    [InlineData(-3, -3, 135)]
    public void It_turns_its_upper_side_to_the_target(float x, float y, float angle)
    {
        var bottle = _host.Root.Add("Bottle");
        var rotator = bottle.Add(new RotatorToTarget
        {
            _selfTransform = bottle.Transform,
            _targetData = new() { _targetPosition = (x, y), _speed = 10 },
        });
        for (var i = 0; i < 120; i++)
        {
            _host.Frame();
            rotator.Rotate();
        }
        Assert.Equal(angle, bottle.Transform.Angle, tolerance: 0.1f);
    }

    [Theory]
    [InlineData(0, false)]
    [InlineData(2, true)]
    public void Only_a_shaken_mill_is_noticed(float way, bool isShaken)
    {
        var mill = _host.Root.Add("Mill", new CircleCollider { Radius = 0.5f });
        var detector = mill.Add(new ShakeDetector
        {
            _filter = mill.Add(new DefaultFilter { _permissionState = true }),
            _rigidBody2D = mill.Add(new Body { Mass = 1 }),
            _targetJoint2D = mill.Add(new TargetJoint()),
            _thresholdShakeVelocity = 100,
        });
        detector._onShake.Add(() => _told.Add("shaken"));
        for (var i = 0; i < 60; i++)
        {
            detector._targetJoint2D.Target = (i / 6 % 2 * way, 0);
            _host.Frame();
            detector.DetectShake();
        }
        Assert.Equal(isShaken, _told.Count > 0);
    }

    [Fact]
    public void What_stays_in_a_trigger_is_told_of_in_each_step_that_the_filters_permit()
    {
        var face = _host.Root.Add("Face", new CircleCollider { IsTrigger = true });
        var stay = face.Add(new TriggerStay { _filters = [face.Add(new DefaultFilter())] });
        face.Add(new TriggerStayProxy())._stay.Add(stay.OnStay);
        stay._conditionSettingEvent.Add(ball => face.Get<DefaultFilter>()!.SetState(ball.SceneObject.Transform.Position.X > 0));
        stay._stay.Add(ball => _told.Add(ball.SceneObject.Name));
        var cream = _host.Root.Add("Cream", at: (-0.2f, 0), new CircleCollider { IsTrigger = true });
        _host.Play(0.2f);
        Assert.Empty(_told);
        cream.Transform.Position = (0.2f, 0);
        _host.Play(0.2f);
        Assert.InRange(_told.Count, 8, 11);
    }

    [Fact]
    public void Relays_hand_on_what_they_were_given()
    {
        var box = _host.Root.Add("Box", new BoxCollider());
        var once = box.Add(new CallActionOnce());
        once._actionInvoked.Add(() => _told.Add("once"));
        once.DoAction();
        once.DoAction();

        var holder = box.Add(new SceneObjectHolder());
        holder._sceneObjectInvoked.Add(thing => _told.Add($"held {thing.Name}"));
        holder.DispatchSceneObject();
        holder.SetValue(box);
        holder.DispatchSceneObject();

        var transmitter = box.Add(new ObjectTransmitter());
        transmitter._transmitted.Add(thing => _told.Add($"cached {thing.Name}"));
        transmitter.Cache(box);
        transmitter.Transmit();

        var spawner = box.Add(new SimpleSpawner { _spawnableObject = new Template("pea", static () => new SceneObject("Pea")) });
        spawner._onObjectSpawned.Add(pea => _told.Add(pea.Name));
        spawner.SpawnObject(2);
        Assert.Equal(["once", "held Box", "cached Box", "pea(copy)", "pea(copy)"], _told);

        box.Add(new TriggerStateToggler { _currentCollider = box.Get<Collider>()! }).SetValue(true);
        Assert.True(box.Get<Collider>()!.IsTrigger);
        box.Transform.MoveTo((1, 0), 0.1f);
        box.Add(new TweenKiller()).KillAllTweens();
        _host.Play(0.2f);
        Assert.Equal(Vector3.Zero, box.Transform.Position);
        _host.Root.Add(new SceneObjectDestroyerByCollider2D()).DestroySceneObject(box.Get<Collider>()!);
        _host.Frame();
        Assert.True(box.IsGone);
    }
}
