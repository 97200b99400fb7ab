using Playhouse.Games.Cars;

namespace Playhouse.Tests.Games.Cars;

/// <summary>Toys on the road that push the car, and what it knocks about.</summary>
public sealed class RoadToyTests : IDisposable
{
    private const float Place = 120;
    private const float Gap = 60;

    private static readonly Func<SceneObject>[] _toys =
    [
        RoadTrampoline.Make, Pudding.Make, SpeedStrip.Make, JumpRamp.Make, Cobbles.Make, Skittles.Make, ToyWall.Make, Playthings.Make,
    ];

    private RoadRig _rig = new();

    public void Dispose() => _rig.Dispose();

    [Theory]
    [MemberData(nameof(RoadRig.CarsAndWheels), MemberType = typeof(RoadRig))]
    public void Each_car_rides_the_loop_once_from_a_standstill_and_at_full_speed(string car, float wheels)
    {
        TakeCar(car, wheels);
        var loop = Add(LoopRide.Make).Get<LoopScript>()!;
        foreach (var start in (float[])[Place - 31, 20])
        {
            _rig.PutCar(start);
            _rig.HoldRight();
            _rig.PlayUntil(() => loop._inLoop);
            var top = 0f;
            _rig.Watch(5, () =>
            {
                top = MathF.Max(top, _rig.Body.Position.Y);
                if (_rig.Body.Position.X > Place + 16)
                    Assert.InRange(_rig.Body.Angle, -10, 10);
            });
            _rig.Release();

            Assert.InRange(top, 16, 24);
            Assert.True(_rig.Body.Position.X > Place + 30);
            AssertIsChilds(loop);
        }
    }

    [Theory]
    [InlineData(30, -20, false)]        // backward
    [InlineData(-30, 20, true)]         // on the finger
    public void Neither_backward_nor_on_the_finger_does_the_loop_take_the_car(float from, float speed, bool isCarried)
    {
        var loop = Add(LoopRide.Make).Get<LoopScript>()!;
        _rig.PutCar(Place + from);
        if (isCarried)
            _rig.Press(_rig.OnCar);
        _rig.Watch(3, () =>
        {
            _rig.Body.Velocity = _rig.Body.Velocity with { X = speed };
            Assert.False(loop._inLoop);
        });
        AssertIsChilds(loop);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_car_that_rolls_back_out_or_stalls_is_the_childs_again(bool rollsBack)
    {
        var loop = Add(LoopRide.Make).Get<LoopScript>()!;
        _rig.PutCar(Place - 30);
        _rig.HoldRight();
        _rig.PlayUntil(() => loop._inLoop);
        Assert.False(_rig.Car.Enabled);
        _rig.Release();

        if (!rollsBack)
            _rig.Body.Frozen = BodyAxes.X | BodyAxes.Y;
        _rig.Watch(3.2f, () => _rig.Body.Velocity = (rollsBack ? -30 : 0, 0));

        AssertIsChilds(loop);
    }

    [Theory]
    [MemberData(nameof(RoadRig.CarsAndWheels), MemberType = typeof(RoadRig))]
    public void Each_car_comes_past_all_toys_upright(string car, float wheels)
    {
        TakeCar(car, wheels);
        AddRow();
        foreach (var finger in (float[])[1910, 1400])
        {
            _rig.PutCar(20);
            _rig.Press((finger, 200));
            _rig.PlayUntil(() =>
            {
                Assert.InRange(_rig.Body.Angle, -50, 50);
                return _rig.Body.Position.X > Place + Gap * _toys.Length;
            }, seconds: 120);
            _rig.Release();
        }
        Assert.Empty(_rig.Errors);
    }

    [Theory]
    [InlineData("Taxi")]
    [InlineData("SkiCar")]
    public void Cobbles_shake_every_driver(string car)
    {
        _rig.Dispose();
        _rig = new RoadRig(car, hasDriver: true);
        Add(Cobbles.Make);
        _rig.HoldRight();
        _rig.PlayUntil(() => HeroAnimation.instance!.heroAnimator.IsIn("BadRoad"));
    }

    [Theory]
    [InlineData(1910, true)]
    [InlineData(1250, false)]
    public void The_driver_cheers_when_his_car_jumps_off_planks_quickly(float finger, bool cheers)
    {
        _rig.Dispose();
        _rig = new RoadRig(hasDriver: true);
        Add(JumpRamp.Make);
        var voice = HeroAnimation.instance!.Get<SoundSource>()!;
        _rig.Press((finger, 200));
        _rig.PlayUntil(() => _rig.Body.Position.X > Place + 5, seconds: 30);
        voice.Clip = null;
        _rig.PlayUntil(() => _rig.Body.Position.X > Place + 20, seconds: 30);
        Assert.Equal(cheers, voice.Clip != null);
    }

    [Theory]
    [InlineData("Taxi")]
    [InlineData("Ghost")]
    public void Wherever_on_planks_a_car_is_set_down_it_drives_on(string car)
    {
        TakeCar(car, wheels: 1);
        Add(JumpRamp.Make);
        for (var x = 6; x < 16; x++)
        {
            _rig.Car.Transform.Position = (Place + x, 7.5f);
            _rig.Body.Stop();
            _rig.Play(2);
            _rig.HoldRight();
            _rig.PlayUntil(() => _rig.Body.Position.X > Place + 20, seconds: 8);
            _rig.Release();
        }
    }

    [Fact]
    public void A_trampoline_throws_again_after_its_road_was_switched_off_in_mid_bounce()
    {
        var trampoline = Add(RoadTrampoline.Make);
        for (var bounce = 0; bounce < 3; bounce++)
        {
            _rig.PutCar(Place - 12);
            _rig.Body.Velocity = (20, 0);
            _rig.PlayUntil(() => _rig.Body.Velocity.Y > 10, seconds: 2);
            if (bounce == 0)
                trampoline.Active = false;
            trampoline.Active = true;
        }
    }

    [Theory]
    [InlineData("Snail", false, true)]
    [InlineData("Snail", false, false)]
    [InlineData("Snail", true, true)]
    [InlineData("FireEngine", false, true)]
    [InlineData("FireEngine", true, false)]
    public void What_throws_a_standing_car_up_also_carries_it_on(string car, bool isTrampoline, bool isHeld)
    {
        TakeCar(car, wheels: 1);
        Add(isTrampoline ? RoadTrampoline.Make : Pudding.Make);
        if (isHeld)
            _rig.HoldRight();
        _rig.PutCar(Place);
        _rig.PlayUntil(() => MathF.Abs(_rig.Body.Position.X - Place) > 7, seconds: 6);
    }

    [Fact]
    public void A_strip_pushes_once_a_second_and_never_a_car_that_rolls_back()
    {
        Add(SpeedStrip.Make);
        _rig.PutCar(Place + 12);
        _rig.Body.Velocity = (-10, 0);
        _rig.Watch(3, () => Assert.True(_rig.Body.Velocity.X < 0));

        var (pushes, before) = (0, 15f);
        _rig.Body.Velocity = (before, 0);
        _rig.Watch(3, () =>
        {
            pushes += _rig.Body.Velocity.X > before + 10 ? 1 : 0;
            before = _rig.Body.Velocity.X;
        });
        Assert.Equal(1, pushes);
    }

    [Fact]
    public void A_wall_falls_apart_before_a_car_that_keeps_its_speed_and_goes_when_its_road_has_gone()
    {
        var wall = Add(ToyWall.Make);
        var blocks = wall.Transform.Children.Select(child => child.SceneObject).ToArray();
        _rig.HoldRight();
        _rig.PlayUntil(() => _rig.Body.Position.X > Place - 10);
        var speed = _rig.Body.Velocity.X;
        _rig.PlayUntil(() => _rig.Body.Position.X > Place + 30);
        Assert.True(_rig.Body.Velocity.X > speed * 0.9f);
        Assert.Contains(blocks, block => block.Parent == Scenes.Active.Root);

        while (Scenes.Find(ConstantsCars.Road) is { } road)
            road.DestroyNow();
        _rig.Play(8);
        Assert.DoesNotContain(blocks, block => block.Alive() != null && block.Parent == Scenes.Active.Root);
    }

    [Fact]
    public void A_ball_under_a_wheel_doesnt_lift_the_car()
    {
        var front = _rig.Car.wheels[0].Connected!.Position;
        Scenes.Active.Root.Add(LooseRoadThing.Ball("basketball", 64, front - (1.6f, 1.2f), mass: 0.4f, new Basketball()));
        _rig.HoldRight();
        _rig.Play(0.2f);
        _rig.Watch(2, () => Assert.InRange(_rig.Body.Angle, -10, 10));
        Assert.True(_rig.Body.Velocity.X > 15);
    }

    [Fact]
    public void What_a_quick_car_has_knocked_away_soon_lies_behind_it()
    {
        Transform[] things = [.. Add(Playthings.Make).Transform.Children];
        _rig.HoldRight();
        _rig.PlayUntil(() => _rig.Body.Position.X > Place + 200);
        Assert.All(things, thing => Assert.True(thing.Position.X < _rig.Body.Position.X));
    }

    [Fact]
    public void A_finger_beside_a_ball_throws_it_and_the_car_waits_until_it_lets_go()
    {
        var ball = TakeBall();
        Assert.True(DraggableObjects.instance!.isDragging);

        _rig.Move((1500, 800), seconds: 0.3f);
        _rig.Play(0.5f);
        Assert.False(_rig.Car.isPressedInCamera);
        Assert.Equal(0, _rig.Body.Velocity.X, 0.5f);
        Assert.True(ball.Position.Y > 5);

        _rig.Release();
        _rig.Play(0.1f);
        Assert.True(_rig.Car.isInteractive);
        Assert.Null(ball.Get<TargetJoint>());
        _rig.HoldRight();
        _rig.Play(1);
        Assert.True(_rig.Body.Velocity.X > 5);
    }

    [Fact]
    public void A_finger_on_a_button_takes_no_ball_behind_it()
    {
        Scenes.Active.Root.Add(GoButton.Make());
        TakeBall();
        _rig.Release();
        Scenes.Find("beach-ball")!.Transform.Position = Camera.Main!.ToWorld(RaceHint.Place);
        _rig.Press(RaceHint.Place);
        _rig.Play(1);
        Assert.False(DraggableObjects.instance!.isDragging);
        Assert.True(_rig.Body.Velocity.X > 5);
    }

    [Fact]
    public void A_finger_on_the_lane_before_a_ball_doesnt_pull_it_through_the_road()
    {
        var ball = TakeBall(beside: (0, -1.8f));
        Assert.True(DraggableObjects.instance!.isDragging);
        _rig.Play(1);
        Assert.True(ball.Position.Y > 1);
    }

    [Theory]
    [InlineData(true)]                  // the ball falls out of the world under the finger
    [InlineData(false)]                 // the finish
    public void However_a_drag_ends_the_car_listens_again(bool isBallGone)
    {
        var ball = TakeBall();
        if (isBallGone)
            ball.SceneObject.Destroy();
        else
            DraggableObjects.instance!.Enabled = false;
        _rig.Play(0.1f);
        Assert.True(_rig.Car.isInteractive);
        Assert.False(DraggableObjects.instance!.isDragging);
    }

    [Fact]
    public void Toys_that_wait_make_no_garbage()
    {
        AddRow();
        Add(LoopRide.Make).Transform.LocalPosition += (-60, 0);
        _rig.Play(3);
        Assert.Equal(0, Garbage.Of(() => _rig.Play(0.5f)));
    }

    private Transform TakeBall() => TakeBall(beside: (-1.8f, 0));

    private Transform TakeBall(Vector3 beside)
    {
        Scenes.Active.Root.Add("Loose things", new DraggableObjects());
        var ball = Add(Playthings.Make).Child("beach-ball")!.Transform;
        _rig.PutCar(Place - 15);
        _rig.Play(1);
        _rig.Press(Camera.Main!.ToScreen(ball.Position + beside));
        _rig.Play(0.1f);
        return ball;
    }

    private void AssertIsChilds(LoopScript loop)
    {
        Assert.False(loop._inLoop || loop.firstPc.Enabled || loop.secondPc.Enabled);
        Assert.True(_rig.Car.Enabled && _rig.Car.cameraTrack!.Enabled);
        Assert.Empty(_rig.Errors);
    }

    private SceneObject Add(Func<SceneObject> make)
    {
        _rig.LoadArt("cars/road", "cars/toys");
        return Scenes.Active.Root.Add(make(), at: (Place, 0));
    }

    private void AddRow()
    {
        for (var i = 0; i < _toys.Length; i++)
            Add(_toys[i]).Transform.LocalPosition += (i * Gap, 0);
    }

    private void TakeCar(string car, float wheels)
    {
        _rig.Dispose();
        _rig = new RoadRig(car, wheels: wheels);
    }
}
