using Playhouse.Games.Boats;

namespace Playhouse.Tests.Games.Boats;

/// <summary>What stands along the way, and how it answers a boat.</summary>
public sealed class SceneryTests : IDisposable
{
    private readonly TestHost _host = new();

    public void Dispose() => _host.Dispose();

    [Theory]
    [InlineData("Port", 100, 2, 10, 10, 50)]
    [InlineData("Port", 100, 0, 0, 1, 1100)]
    [InlineData("PortDino(copy)_Finish", 100, 2, 10, 0, 0)]
    [InlineData("Port", 0, 2, 10, 0, 0)]
    public void Copies_stand_along_the_stretch_but_for_the_finish_port(
        string parent, float distance, float least, float most, int fewest, int atMost)
    {
        var row = _host.Root.Add(parent).Add("Row", at: (7, 2), new RandomGeneration
        {
            _templates = [new("Rock", () => new SceneObject("Rock")), new("Palm", () => new SceneObject("Palm"))],
            _distance = distance,
            _intervalMinMax = (least, most),
            _verticalOffsetMinMax = 0.5f,
        });
        _host.Frame();
        var copies = row.Transform.Children;
        Assert.InRange(copies.Count, fewest, atMost);
        Assert.All(copies, copy => Assert.True(copy.Position is { X: >= 7 and < 107, Y: >= 1.5f and <= 2.5f }));
        Assert.Equal(distance > 0 ? 0 : 1, _host.Errors.Count());
        if (copies.Count > 0)
            Assert.Equal(7, copies[0].Position.X);
    }

    [Theory]
    [InlineData("", 3, "0 10 20")]
    [InlineData("15:45 55:75", 99, "0 10 50 80 90")]
    [InlineData("-5:200", 99, "")]
    public void Things_stand_between_the_islands_if_the_port_allows_them(string islands, int count, string expected)
    {
        const string port = ConstantsBoat.portDino;
        var ports = new BoatsManager { _portDatas = [new(new Template(port, () => new SceneObject("Port")), default)] };
        _host.Root.Add("Port", ports).Get<BoatsManager>()!.Init();
        var edges = _host.Root.Add("Islands", new IslandsPositionsAndSizes()).Get<IslandsPositionsAndSizes>()!.IslandsInfo;
        foreach (var island in islands.Split(' ', StringSplitOptions.RemoveEmptyEntries))
            edges[edges.Count] = new IslandEdges(float.Parse(island.Split(':')[0]), float.Parse(island.Split(':')[1]));
        Template[] rocks = [new("Rock", () => new SceneObject("Rock"))];
        var row = _host.Root.Add("Row", new RandomGenerationOffIslands
        {
            _generablObjects =
            [
                SeaRoute.To([port], rocks, count),
                SeaRoute.Everywhere([], count: 5),
                SeaRoute.Everywhere(rocks, count: -1),
                SeaRoute.To([ConstantsBoat.portPirate], rocks, count: 5),
                new GenerablObjects { templates = rocks, maxCountOnTrack = 5 },
            ],
            _intervalMinMax = (10, 10),
        });
        row.Get<RandomGenerationOffIslands>()!.GenerateOffIslands();
        Assert.Equal(expected, string.Join(' ', row.Transform.Children.Select(rock => rock.Position.X)));
    }

    [Fact]
    public void A_find_stirs_while_a_boat_is_above_it_and_no_other_thing()
    {
        var animator = new Animator(new AnimatorMachine { Parameters = [Parameter.Bool("stirred")], States = ["idle"] });
        var bubbles = new ParticleEmitter();
        _host.Root.Add("Clam", animator, bubbles, new BoxCollider { IsTrigger = true },
            new BoatCollisionDetector { _animator = animator, parameterName = "stirred", _particles = [bubbles] });
        _host.Frame();
        Assert.Equal((false, false), (bubbles.Emits, animator.GetBool("stirred")));

        foreach (var (tag, stirs) in (ReadOnlySpan<(string, bool)>)[(ConstantsBoat.objectsDownTag, false), (ConstantsBoat.boatTag, true)])
        {
            var boat = _host.Root.Add("Visitor", at: (50, 0), new BoxCollider(), new Body { GravityFactor = 0 });
            boat.Tag = tag;
            _host.Play(0.1f);
            boat.Get<Body>()!.Position = (0, 0);
            _host.Play(0.1f);
            Assert.Equal((stirs, stirs), (bubbles.Emits, animator.GetBool("stirred")));
            boat.Get<Body>()!.Position = (50, 0);
            _host.Play(0.1f);
            Assert.Equal((false, false), (bubbles.Emits, animator.GetBool("stirred")));
        }
    }

    [Fact]
    public void Stronger_particles_calm_down_after_the_last_call_even_asleep()
    {
        var (drops, water) = (new ParticleEmitter { Rate = 5 }, new ParticleSystemEmission());
        var spout = _host.Root.Add("Spout", drops, water);
        _host.Frame();
        water.SetFor(1);
        _host.Play(0.6f);
        water.SetFor(1);
        _host.Play(0.6f);
        Assert.Equal(water._toEmission, drops.Rate);

        spout.Active = false;
        _host.Play(0.6f);
        Assert.Equal(5, drops.Rate);
    }

    [Fact]
    public void A_delayed_event_is_raised_even_if_its_object_is_asleep_by_then()
    {
        var (raised, later) = (0, new DelayEvent { _delay = 1 });
        later._onStart.Add(() => raised++);
        var thing = _host.Root.Add("Thing", later);
        _host.Play(0.5f);
        thing.Active = false;
        Assert.Equal(0, raised);
        _host.Play(2);
        Assert.Equal(1, raised);
    }

    [Fact]
    public void A_remembered_picture_is_built_again_without_what_is_locked_or_removed()
    {
        var tree = _host.Root.Add("Tree", at: (3, 2),
            new SpriteRenderer { Sprite = new Sprite(new Bitmap(1, 1)), Order = 7, FlipX = true }, new SortingGroup { Order = 4 });
        tree.Add("Lock").Add("Key");
        tree.Add("Nest").Add("Egg");
        tree.Add("Leaf", at: (1, 0));
        var decor = new Decor(tree.Transform);
        decor.RemoveByName("Egg");

        var copy = decor.Create(_host.Root.Add("Meadow").Transform).SceneObject;
        Assert.Equal(["Nest", "Leaf"], copy.Transform.Children.Select(part => part.SceneObject.Name));
        Assert.Empty(copy.Child("Nest")!.Transform.Children);
        Assert.Equal((new Vector3(3, 2, 0), 4), (copy.Transform.LocalPosition, copy.Get<SortingGroup>()!.Order));
        Assert.True(copy.Get<SpriteRenderer>() is { Sprite: not null, Order: 7, FlipX: true });
    }

    [Fact]
    public void Buttons_that_nobody_presses_remind_of_themselves_once()
    {
        var animator = new Animator(new AnimatorMachine { Parameters = [Parameter.Bool("Play")], States = ["idle"] });
        var waiter = new WaiterButtons { _islandButtonsAnimator = animator };
        _host.Root.Add("Buttons", animator, waiter);
        _host.Play(8);
        Assert.False(animator.GetBool("Play"));

        waiter.ButtonClicked();
        _host.Play(6.9f);
        Assert.False(animator.GetBool("Play"));
        _host.Play(0.2f);
        Assert.True(animator.GetBool("Play"));
        waiter.ResetTimer();
        _host.Play(8);
        Assert.False(animator.GetBool("Play"));
    }

    [Fact]
    public void Only_rubber_toys_are_lifted_and_heavy_ones_by_a_force_of_their_own()
    {
        _host.Root.Add("Spring", new BoxCollider { Size = (20, 4), IsTrigger = true },
            new ToyForce { _value = (0, 5), _valueForSubmarines = (0, 12) });
        var (light, heavy, stone) = (Add(-5, Layers.RubberToys, mass: 1), Add(0, Layers.RubberToys, mass: 3), Add(5, layer: 0, mass: 1));
        _host.Play(0.2f);
        Assert.InRange(light.Velocity.Y, 0.5f, 1);
        Assert.Equal(1.25f, light.Velocity.Y / heavy.Velocity.Y, 0.05f);
        Assert.Equal(0, stone.Velocity.Y);

        Body Add(float x, int layer, float mass)
        {
            var toy = _host.Root.Add("Toy", at: (x, 0), new BoxCollider(), new Body { GravityFactor = 0, Mass = mass });
            toy.Layer = layer;
            var body = toy.Get<Body>()!;
            body.Velocity = (0.5f, 0);
            return body;
        }
    }
}
