/*
 * Drives a car through the snow and checks the figures and props on its way: Santa, elves,
 * penguins, icicles and a cub. Most tests put a prop at Place or nearby, let Drive bring the car
 * up to it, and then look at positions and animator states. Several call the same method twice,
 * because triggers can fire again and the prop must not start over. Dispose fails a test whose rig
 * has recorded errors.
 */
using Playhouse.Games.Cars;

namespace Playhouse.Tests.Games.Cars;

/// <summary>Whom and what the car meets in the snow.</summary>
public sealed class WinterPropTests : IDisposable
{
    /// <summary>
    /// Lies on the plain: the waves of the road end at 60π, about 188.5, so props placed here stand
    /// at height 0.
    /// </summary>
    private const float Place = 240;

    // On a road that goes down, too.
    private const float PenguinsFly = 130;

    /// <summary>
    /// The waves are 3 high and end where the sine of 3π is 0, so the plain joins them without a
    /// step.
    /// </summary>
    private readonly RoadRig _rig = new(height: HeightAt);

    private static SceneObject Root => Scenes.Active.Root;

    public WinterPropTests() =>
        _rig.LoadArt("cars_winter/figures", "cars_winter/props", "cars_winter/road", "cars/toys", "shared/particles");

    public void Dispose()
    {
        Assert.Empty(_rig.Errors);
        _rig.Dispose();
    }

    [Fact]
    public void One_Santa_at_a_time_keeps_the_car_company_and_climbs_away_ahead_of_it()
    {
        var point = AddFollowPoint();
        // Both stand at the same place, so the car reaches them together: the first takes the
        // follow point and the second is switched off.
        var (first, second) = (AddSanta(), AddSanta());
        Drive(to: Place);

        Assert.True(point.isTaken);
        Assert.False(second.SceneObject.Active);
        _rig.Play(1.5f);
        Assert.InRange(first.Transform.Position.X - _rig.Body.Position.X, 0, 30);

        // The finish and his own clock end it too.
        first.StopFollow();
        // The second call must do no harm, as more than one cause can end the ride.
        first.StopFollow();
        Assert.False(point.isTaken);
        _rig.Play(2);
        Assert.True(first.Transform.Position.X - _rig.Body.Position.X > 40);
        Assert.True(first.Transform.Position.Y > 40);
        _rig.Play(2);
        // Within four seconds of his leave Santa has climbed out of view and is destroyed.
        Assert.Null(first.Alive());
    }

    [Fact]
    public void Santa_takes_his_leave_without_a_jerk()
    {
        var point = AddFollowPoint();
        var santa = AddSanta().Transform;
        // Drives on well past Place, so that the end of the ride falls into the three seconds
        // watched below.
        Drive(to: Place + 60);
        Assert.True(point.isTaken);
        var places = new List<float>();
        _rig.Watch(3, () => places.Add(santa.Position.X));
        Assert.False(point.isTaken);
        // The steps between neighbouring places stand for his speed, and the differences between
        // neighbouring steps for a jerk. Places 0, 1 and 2.1 give steps 1 and 1.1, a change of
        // 0.1, which would fail.
        var ways = places.Zip(places.Skip(1), static (from, to) => to - from).ToArray();
        Assert.InRange(ways.Zip(ways.Skip(1), static (last, way) => MathF.Abs(way - last)).Max(), 0, 0.05f);
    }

    [Fact]
    public void Each_race_in_the_snow_has_its_ice_loop()
    {
        // Repeated because one draw alone would say little about a choice that can differ from
        // race to race.
        for (var race = 0; race < 20; race++)
        {
            var pieces = RaceKind.Snow.ChoosePieces().ToArray();
            Assert.Equal(6, pieces.Distinct().Count());
            Assert.Single(pieces, static piece => piece.IsInEachRace);
        }
    }

    [Fact]
    public void Who_flies_or_rides_ahead_is_neither_in_a_loop_nor_at_the_finish()
    {
        // Each toy is moved to 2000, and whoever flies or rides must end its way between there and
        // 20 beyond the end of its piece, where the road is still free.
        const float begin = 2000, free = begin + RoadPiece.Length + 20;
        foreach (var toy in SnowPieces.All.SelectMany(static piece => piece.Toys).SelectMany(static toys => toys))
        {
            // A level curve as long as the piece stands in for the road, so only the distances
            // along it matter.
            var made = Root.Add(toy.Make(RoadStyle.Snow, new Curve((0, 0), (RoadPiece.Length, 0))));
            made.Transform.LocalPosition += new Vector3(begin, 0);
            Assert.All(made.GetAllBelow<ElfController>(), static elf => Assert.InRange(elf.Transform.Position.X + elf.way, begin, free));
            Assert.All(made.GetAllBelow<Penguin>(),
                static penguin => Assert.InRange(penguin.Transform.Position.X + PenguinsFly, begin, free));
            made.Destroy();
        }
    }

    [Fact]
    public void Santa_lets_a_slow_car_be_until_it_overtakes_him()
    {
        var point = AddFollowPoint();
        var santa = AddSanta();
        santa.EnableSanta();
        // Enabling him twice must not add up: he goes on at a speed of 2, and the follow point
        // stays free until the car has come.
        santa.EnableSanta();
        Assert.False(point.isTaken);
        AssertFlies(santa, speed: 2);

        Drive(to: Place + 60);
        _rig.Play(1);
        Assert.True(santa.Transform.Position.X > _rig.Body.Position.X);
    }

    [Fact]
    public void A_touched_Santa_dashes_on_and_hears_the_next_touch_when_he_is_calm_again()
    {
        var santa = AddSanta();
        santa.EnableSanta();
        var animator = santa.Get<Animator>()!;
        var dashes = 0;
        // A touch picks an answer at random, so the test takes what came and checks that the rest
        // agrees with it.
        for (var touch = 0; touch < 8; touch++)
        {
            var start = santa.Transform.Position.X;
            santa.PlayRandomAnim();
            _rig.Play(0.3f);
            var isDashing = animator.IsIn("Dashes");
            // A touch 0.3 seconds after the first must be ignored: he goes on dashing or goes on
            // not dashing.
            santa.PlayRandomAnim();
            _rig.Play(0.5f);
            Assert.Equal(isDashing, animator.IsIn("Dashes"));
            // In these 0.8 seconds his usual speed of 2 would bring him only 1.6 ahead, so more
            // than 4 can only be a dash.
            Assert.Equal(isDashing, santa.Transform.Position.X - start > 4);
            dashes += isDashing ? 1 : 0;
            _rig.Play(2);
        }
        // Of eight touches at least one must be a dash and at least one something else.
        Assert.InRange(dashes, 1, 7);
    }

    [Fact]
    public void An_elf_rides_along_on_the_road_at_one_speed_however_often_the_car_comes()
    {
        Root.Add(ElfRide.Make(), at: (60, 0));
        var elf = Scenes.Find<ElfController>()!;
        elf.Enable();
        // A second Enable must not double his pace, which the distance after two seconds would
        // show.
        elf.Enable();
        var start = elf.Transform.Position.X;
        _rig.Watch(2, () => Assert.Equal(HeightAt(elf.Transform.Position.X), elf.Transform.Position.Y, 2f));
        Assert.Equal(elf.speed * 2, elf.Transform.Position.X - start, 1f);
    }

    [Fact]
    public void An_elf_cheers_once_as_the_car_overtakes_him()
    {
        Root.Add(ElfRide.Make(), at: (Place, 0));
        var elf = Scenes.Find<ElfController>()!.Get<Animator>()!;
        Drive(to: Place);
        _rig.PlayUntil(() => elf.IsIn("Happy"));
        var start = Clock.Time;
        _rig.PlayUntil(() => !elf.IsIn("Happy"));
        // The cheer lasts about 2.1 seconds, measured from its first frame to its last.
        Assert.Equal(2.1f, Clock.Time - start, 0.2f);
    }

    [Fact]
    public void Penguins_fly_once_ahead_of_a_quick_car_and_land_on_their_feet_in_view()
    {
        const int count = 5;
        for (var i = 0; i < count; i++)
            Root.Add(PenguinOnLane.Make(), at: (Place + i * 10, 0));
        var penguins = Scenes.FindAll<Penguin>().ToArray();
        var road = Scenes.Find(ConstantsCars.Road)!.Get<EdgeCollider>()!;
        Drive(to: Place);
        // Each penguin is caught in flight and then told to fly again and pressed against the
        // road. Neither may start a new flight or end this one early.
        foreach (var penguin in penguins)
        {
            _rig.PlayUntil(() => penguin.Get<Animator>()!.IsIn("Flies"));
            penguin.PenguinFly();
            // The bump presses him against it.
            penguin.OnTriggerEnter(road);
        }
        foreach (var (i, penguin) in penguins.Index())
        {
            // A penguin loses its body when it has landed, so a missing body marks the end of the
            // flight.
            _rig.PlayUntil(() => penguin.Get<Body>() == null);
            // The index gives the start back: the third penguin, i = 2, stood at 260. This relies
            // on the penguins being found in the order in which they were added.
            Assert.InRange(penguin.Transform.Position.X - Place - i * 10, 0, PenguinsFly);
            Assert.InRange(penguin.Transform.Position.X - _rig.Body.Position.X, 10, 45);
        }
        _rig.PlayUntil(() => penguins.All(static penguin => penguin.Get<Animator>()!.IsIn("Waves")));
        Assert.All(penguins, static penguin =>
        {
            Assert.Equal(0, penguin.Transform.Position.Y, 1f);
            // Up.Y is the cosine of the tilt, so 0.001 allows about two and a half degrees.
            Assert.Equal(1, penguin.Transform.Up.Y, 0.001f);
        });
    }

    [Fact]
    public void An_icicle_shatters_once_it_was_knocked_down_and_hangs_there_again()
    {
        var icicle = Root.Add(Icicle.Make(size: 1), at: _rig.Body.Position + (0, 20)).Get<IceloopIcicleFallAndBreak>()!;
        var home = icicle.Transform.Position;
        // Breaking and resetting an icicle that still hangs must leave it whole.
        icicle.Break();
        icicle.ResetIce();
        Assert.False(icicle.isBroken);

        // The second round shows that a reset icicle can fall and break again.
        for (var time = 0; time < 2; time++)
        {
            icicle.Fall();
            _rig.PlayUntil(() => icicle.isBroken);
            Assert.False(icicle.Get<SpriteRenderer>()!.Enabled);
            icicle.ResetIce();
            _rig.Play(0.5f);
            // Half a second after the reset it must still hang at home, so the reset has to stop
            // the fall and not only move it back.
            Assert.Equal((home, false, true), (icicle.Transform.Position, icicle.isFalling, icicle.Get<SpriteRenderer>()!.Enabled));
        }
    }

    [Fact]
    public void All_icicles_of_the_loop_fall_and_none_stays_in_the_air()
    {
        var icicles = Root.Add(IceLoop.Make(), at: (Place, 0)).GetAllBelow<IceloopIcicleFallAndBreak>();
        Drive(to: Place + 70);
        Assert.All(icicles, static icicle => Assert.True(icicle.isBroken));
    }

    [Fact]
    public void A_cub_jumps_lands_and_slides_away_for_good()
    {
        // The three points are passed in turn by Jump, Fall and Move, and each step is given
        // enough time to arrive before the next begins.
        var kid = new SnowKidsAnimation { jumpPoint = (2, 3), fallPoint = (5, 0), movePoint = (9, 0), shouldRotate = true };
        var cub = Root.Add("Cub", kid);
        kid.Jump();
        _rig.Play(0.6f);
        Assert.Equal((2, 3, 0), cub.Transform.Position);
        kid.Fall();
        _rig.Play(1.3f);
        Assert.Equal((5, 0, 0), cub.Transform.Position);
        kid.Move();
        _rig.Play(9);
        // A second Move nine seconds after the first must not put off the end: 1.2 seconds later
        // the cub is gone.
        kid.Move();
        _rig.Play(1.2f);
        Assert.Null(cub.Alive());
    }

    [Fact]
    public void What_lives_in_the_snow_makes_no_garbage()
    {
        AddFollowPoint();
        AddSanta().EnableSanta();
        Root.Add(Snowfall.Make(Camera.Main!.Transform));
        foreach (var make in (Func<SceneObject>[])
            [ElfRide.Make, static () => SledgeRun.Make(drop: 0), WavingSnowman.Make, ChristmasTree.Make, SnowHeap.Make, PenguinOnLane.Make])
            Root.Add(make(), at: (45, 4));
        // All of them run for three seconds first, so that only what they allocate while running
        // is measured.
        _rig.Play(3);
        Assert.Equal(0, Garbage.Of(() => _rig.Play(0.5f)));
    }

    /// <summary>Waves, and then a plain.</summary>
    private static float HeightAt(float x) => x < 60 * MathF.PI ? 3 * MathF.Sin(x / 20) : 0;

    private FollowPoint AddFollowPoint()
    {
        var point = Root.Add("Beside the car", at: _rig.Car.Transform.Position, new FollowPoint()).Get<FollowPoint>()!;
        // Santa's place is a child of the point, 40 ahead of it and 11 above.
        point.followPoint = point.SceneObject.Add("Santa's place", at: (40, 11)).Transform;
        // A frame passes so that the new component has started before a test uses it.
        _rig.Frame();
        return point;
    }

    private SantaController AddSanta()
    {
        var santa = Root.Add(SantaSleigh.Make(), at: (Place, 0)).GetBelow<SantaController>()!;
        _rig.Frame();
        return santa;
    }

    private void Drive(float to)
    {
        _rig.HoldRight();
        // Returns 10 short of the goal with the side still held, so the car keeps driving while
        // the test goes on: Drive to 240 ends at 230.
        _rig.PlayUntil(() => _rig.Body.Position.X > to - 10, seconds: 20);
    }

    private void AssertFlies(SantaController santa, float speed)
    {
        var start = santa.Transform.Position.X;
        // Exactly one second is played, so the distance covered equals the speed.
        _rig.Play(1);
        Assert.Equal(speed, santa.Transform.Position.X - start, 0.2f);
    }
}
