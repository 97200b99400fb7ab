/*
 * Checks when trigger listeners hear of entering, staying and leaving. The constructor sets up a
 * listening zone at the origin and a car out of reach at 5, both of radius 1, and takes one step
 * so that both are known before a test moves them. Move and Step drive the collider system
 * directly, without frames; the test that needs component callbacks plays the host instead. All
 * listeners share one list, which TakeHeard empties.
 */
namespace Stage.Tests;

public sealed class TriggerTests : IDisposable
{
    private readonly TestHost _host = new();
    private readonly List<string> _heard = [];
    private readonly SceneObject _zone;
    private readonly SceneObject _car;

    public TriggerTests()
    {
        _zone = _host.Root.Add("Zone", new CircleCollider { Radius = 1, IsTrigger = true }, new Listener(_heard));
        _car = _host.Root.Add("Car", (5, 0), new CircleCollider { Radius = 1 });
        Step();
    }

    public void Dispose() => _host.Dispose();

    [Fact]
    public void Both_hear_of_entering_staying_and_leaving_in_disabled_components_too()
    {
        // The car's collider is no trigger, but the zone's is, and that is enough for both sides
        // to hear.
        _car.Add(new Listener(_heard) { Enabled = false });
        Move(1);
        Assert.Equal(["Zone enter Car", "Car enter Zone"], TakeHeard());
        Step();
        Assert.Equal(["Zone stay Car", "Car stay Zone"], TakeHeard());
        Move(5);
        Assert.Equal(["Zone exit Car", "Car exit Zone"], TakeHeard());
        Step();
        Assert.Empty(_heard);
    }

    [Fact]
    public void A_pair_of_which_nothing_ever_moved_stays_silent()
    {
        var placed = _host.Root.Add("Placed", new CircleCollider());
        // A position set before the object's first step counts as placing it, not as a move, so
        // the overlap with the zone stays silent.
        placed.Transform.Position = (0.5f, 0, 0);
        Step();
        Step();
        Assert.Empty(_heard);

        // Any later move, even one that changes nothing about the overlap, wakes the pair: the
        // first step enters, the second stays.
        placed.Transform.Position = (0.6f, 0, 0);
        Step();
        Step();
        Assert.Equal(["Zone enter Placed", "Zone stay Placed"], TakeHeard());
    }

    [Fact]
    public void Parts_of_what_moves_as_a_whole_do_not_meet()
    {
        var ground = _host.Root.Add("Ground", (20, 0));
        ground.Add("Food", new CircleCollider { IsTrigger = true }, new Listener(_heard));
        var stone = ground.Add("Stone", (0.5f, 0), new CircleCollider());
        Step();
        // Both parts change their world position but not their place relative to each other, so
        // their overlap is no meeting.
        ground.Transform.Position = (19, 0, 0);
        Step();
        Assert.Empty(_heard);

        // Now one part moves against the other, and the overlap that was there all along is
        // reported.
        stone.Transform.LocalPosition = (0.4f, 0, 0);
        Step();
        Assert.Equal(["Food enter Stone"], TakeHeard());
    }

    [Theory]
    [InlineData("collider off")]
    [InlineData("object off")]
    [InlineData("destroyed")]
    public void What_vanishes_inside_has_left(string how)
    {
        Move(1);
        TakeHeard();
        switch (how)
        {
            case "collider off": _car.Get<Collider>()!.Enabled = false; break;
            case "object off": _car.Active = false; break;
            default: _car.DestroyNow(); break;
        }
        Step();
        // The second step shows that the exit is told once and not repeated.
        Step();
        Assert.Equal(["Zone exit Car"], TakeHeard());
    }

    [Fact]
    public void Switched_off_and_on_between_two_steps_it_enters_anew()
    {
        Move(1);
        TakeHeard();
        _car.Active = false;
        _car.Active = true;
        Step();
        // The car is back by the time of the step, yet being away ends the old contact, so one
        // step tells both the exit and the new entry.
        Assert.Equal(["Zone exit Car", "Zone enter Car"], TakeHeard());
    }

    [Fact]
    public void What_the_first_one_took_is_not_there_for_the_second()
    {
        var taker = new Listener(_heard) { Entered = other => other.Enabled = false };
        _host.Root.Add("Taker", new CircleCollider { Radius = 1, IsTrigger = true }, taker);
        // Both triggers switch off whatever enters them, so whichever is told first takes the car
        // from the other. The order between them is left open.
        _zone.Get<Listener>()!.Entered = other => other.Enabled = false;
        Move(1);
        Step();
        // The two lines are the entry and the exit of the same trigger. Had the second one heard
        // of the car too, there would be four.
        Assert.Equal(2, TakeHeard().Count(h => h.EndsWith("Car")));
    }

    [Fact]
    public void Nothing_is_touched_before_it_has_started()
    {
        _car.Add(new Spawner(_heard));
        _host.Play(0.1f);
        // The coin appears on top of a moving car, so it is touched as early as possible, and its
        // start must still come first. More lines follow, as the car stays in it.
        Assert.Equal(["Coin start", "Coin enter Car"], _heard.Take(2));
    }

    [Fact]
    public void Whoever_comes_in_a_crowd_meets_all_that_it_touches()
    {
        _car.Transform.Position = (5, 0.1f, 0);
        var crowd = Enumerable.Range(0, 200)
            .Select(i => _host.Root.Add($"Ball {i}", (Chance.Range(-9f, 9), Chance.Range(-5f, 5)), new CircleCollider()))
            .ToArray();
        // This step makes the balls known as placed, so what is heard afterwards comes from the
        // zone's move.
        Step();
        _zone.Transform.Position = (2, 0, 0);
        Step();
        // The expected lines come from testing each ball on its own, so the check holds for
        // whatever places chance gives. Both sides are sorted because the order of events is not
        // at issue. The car, 3 away from the zone, stays out of it.
        var touched = crowd.Where(b => b.Get<Collider>()!.Overlaps(_zone.Get<Collider>()!)).Select(b => "Zone enter " + b.Name);
        Assert.Equal(touched.Order(), TakeHeard().Order());
    }

    [Fact]
    public void Steady_steps_and_questions_make_no_garbage()
    {
        for (var i = 0; i < 50; i++)
            _host.Root.Add("Ball", (i * 0.3f, 0), new CircleCollider { IsTrigger = i % 5 == 0 });
        var found = new Collider[4];
        var hits = new ColliderHit[4];
        // The listener builds a string for each event, which would count as garbage. The buffers
        // are made before measuring for the same reason.
        _zone.Get<Listener>()!.DestroyComponentNow();

        Assert.Equal(0, Garbage.Of(() =>
        {
            for (var i = 0; i < 100; i++)
            {
                _zone.Transform.Position = (i * 0.1f, 0, 0);
                Step();
                ColliderQuery.OverlapPoint((3, 0), found);
                ColliderQuery.Raycast((0, 0), (1, 0), hits);
                ColliderQuery.Overlap((3, 0), 1, found);
            }
        }));
    }

    private void Move(float x)
    {
        _car.Transform.Position = (x, 0, 0);
        Step();
    }

    /// <summary>
    /// Runs one collider step without the clock, so no component gets its OnStart or OnStep from
    /// it.
    /// </summary>
    private void Step() => _host.Host.Colliders.Step();

    private string[] TakeHeard()
    {
        // The copy has to be made before the list is cleared, as the listeners go on writing into
        // the same list.
        string[] heard = [.. _heard];
        _heard.Clear();
        return heard;
    }

    /// <summary>Drives on, and drops one coin on its way.</summary>
    private sealed class Spawner(List<string> heard) : Component
    {
        private SceneObject? _coin;

        protected internal override void OnStep()
        {
            // Moving in each step keeps the car a moving partner for the coin, since a pair at
            // rest would stay silent.
            Transform.LocalPosition += (0.01f, 0, 0);
            _coin ??= SceneObject.Scene!.Root.Add("Coin", Transform.Position, new CircleCollider { IsTrigger = true },
                new Listener(heard) { Starts = true });
        }
    }

    private sealed class Listener(List<string> heard) : Component, ITriggerEnter, ITriggerStay, ITriggerExit
    {
        public bool Starts { get; init; }

        /// <summary>
        /// Runs after the line is noted and while the step is still telling others, so a test can
        /// change colliders in the middle of it.
        /// </summary>
        public Action<Collider>? Entered { get; set; }

        protected internal override void OnStart()
        {
            if (Starts)
                heard.Add($"{SceneObject.Name} start");
        }

        public void OnTriggerEnter(Collider other)
        {
            Hear("enter", other);
            Entered?.Invoke(other);
        }

        public void OnTriggerStay(Collider other) => Hear("stay", other);

        public void OnTriggerExit(Collider other) => Hear("exit", other);

        private void Hear(string what, Collider other) => heard.Add($"{SceneObject.Name} {what} {other.SceneObject.Name}");
    }
}
