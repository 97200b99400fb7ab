using Director;
using Playhouse.Games.Cars;

namespace Playhouse.Tests.Games.Cars;

public class CarWheelTests
{
    [Theory]
    [InlineData("Ghost", 39, 43)]
    [InlineData("SkiCar", 39, 43)]
    [InlineData("Taxi", 39, 43)]
    [InlineData("FireEngine", 39, 43)]
    [InlineData("Snail", 16, 19)]
    [InlineData("FrogTruck", 46, 50)]
    [InlineData("TigerTruck", 46, 50)]
    public void A_finger_at_the_edge_brings_it_to_full_speed_without_a_hop_at_seams(string car, float least, float most)
    {
        using var rig = new RoadRig(car);
        var height = rig.Body.Position.Y;
        rig.HoldRight();
        rig.Watch(10, () =>
        {
            Assert.Equal(height, rig.Body.Position.Y, 0.1f);
            Assert.True(rig.Car.CheckWheelOnRoad());
        });
        Assert.InRange(rig.Body.Velocity.X, least, most);
        Assert.Empty(rig.Errors);
    }

    [Theory]
    [InlineData("Ghost")]
    [InlineData("SkiCar")]
    [InlineData("Taxi")]
    [InlineData("FireEngine")]
    [InlineData("Snail")]
    [InlineData("FrogTruck")]
    [InlineData("TigerTruck")]
    public void Over_hills_and_off_a_ramp_it_stays_upright(string car)
    {
        using var rig = new RoadRig(car, RoadRig.HillsAndRamp);
        rig.HoldRight();
        rig.PlayUntil(() =>
        {
            Assert.InRange(rig.Body.Angle, -50, 50);
            return rig.Body.Position.X > 600;
        }, seconds: 50);
        rig.Release();
        rig.HoldLeft();
        rig.Play(4);
        Assert.InRange(rig.Body.Angle, -2, 2);
        Assert.Equal(0, rig.Body.Velocity.Length, 0.1f);
    }

    [Fact]
    public void The_nearer_the_finger_is_to_the_edge_the_faster_it_may_go()
    {
        using var rig = new RoadRig();
        rig.Press((0.9f * Screen.Width, 200));
        rig.Play(4);
        Assert.Equal(0.8f * -rig.Car.maxSpeed, rig.Car.curSpeed, 1f);
        rig.Move((0.6f * Screen.Width, 200), seconds: 0.1f);
        Assert.Equal(0.2f * -rig.Car.maxSpeed, rig.Car.curSpeed, 1f);
        rig.Release();
        rig.Frame();
        Assert.DoesNotContain(rig.Car.wheels, wheel => wheel.UsesMotor);
    }

    [Fact]
    public void The_brakes_hold_until_the_finger_lifts_then_the_same_side_leads_back()
    {
        using var rig = new RoadRig();
        rig.HoldRight();
        rig.Play(3);
        rig.Release();
        rig.HoldLeft();
        rig.Play(0.2f);
        Assert.True(rig.Car.breaks);
        rig.Move((Screen.Width - 10, 200));
        rig.Play(3);
        Assert.Equal(0, rig.Body.Velocity.X, 0.1f);

        rig.Release();
        rig.HoldLeft();
        rig.Play(1);
        Assert.InRange(rig.Body.Velocity.X, -15, -4);
    }

    [Fact]
    public void The_next_finger_drives_as_soon_as_the_one_that_braked_lifts()
    {
        using var rig = new RoadRig();
        // There are frames in which the car takes no step.
        for (var moment = 0; moment < 6; moment++)
        {
            rig.HoldRight();
            rig.PlayUntil(() => rig.Body.Velocity.X > 10);
            rig.Release();
            rig.HoldLeft();
            rig.PlayUntil(() => rig.Car.breaks);
            rig.Play(moment * HostClock.SteadyFrame);
            rig.Press((Screen.Width - 10, 200), finger: 1);
            rig.Release();
            rig.Play(0.1f);
            Assert.True(rig.Car.accelerate, $"At moment {moment}");
            rig.Release(finger: 1);
        }
    }

    [Fact]
    public void A_car_that_still_swings_back_from_the_finger_that_carried_it_drives_on_with_the_next_one()
    {
        using var rig = new RoadRig();
        rig.PutCar(200);
        rig.Play(1);
        rig.Press(rig.OnCar);
        rig.Move((1400, 600), seconds: 0.5f);
        rig.Play(1);
        rig.Move((300, 500));
        rig.PlayUntil(() => rig.Body.Velocity.X < -15);
        rig.Release();
        rig.Play(0.1f);
        rig.HoldRight();
        rig.PlayUntil(() => rig.Body.Velocity.X > 10);
    }

    [Theory]
    [InlineData("Taxi", 0, 1.3f)]               // the arch above a wheel
    [InlineData("FrogTruck", -2.5f, 0.8f)]      // an axle
    [InlineData("Aquarium", 0, 1.3f)]           // a spring
    [InlineData("Digger", -2.5f, 0)]            // a track
    public void Whatever_looks_like_the_car_takes_hold(string car, float x, float y)
    {
        using var rig = new RoadRig(car);
        rig.Press(Camera.Main!.ToScreen(rig.Car.wheels[0].Connected!.Position + (x, y)));
        rig.Play(0.1f);
        Assert.True(rig.Car.isDragging);
    }

    [Theory]
    [InlineData(false, true, true)]
    [InlineData(true, false, true)]
    [InlineData(true, true, false)]
    public void It_obeys_no_finger_before_the_engine_runs_nor_while_something_else_has_it(bool hasStarted, bool isInteractive, bool canDrag)
    {
        using var rig = new RoadRig(hasStarted: hasStarted);
        (rig.Car.isInteractive, rig.Car.canDragCar) = (isInteractive, canDrag);
        rig.HoldRight();
        rig.Play(1);
        rig.Release();
        rig.Press(rig.OnCar);
        rig.Play(0.2f);
        Assert.False(rig.Car.isDragging);
        Assert.Equal(0, rig.Body.Velocity.X, 0.1f);
    }

    [Fact]
    public void It_hangs_still_on_a_finger_that_lifts_it_and_is_set_down_softly()
    {
        using var rig = new RoadRig();
        var suspension = rig.Car.wheels[0].Suspension;
        var start = rig.Body.Position;
        var finger = rig.OnCar;
        rig.Press(finger);
        rig.Play(2);
        Assert.True(rig.Car.isDragging);
        Assert.Equal(0, Vector2.Distance(start, rig.Body.Position), 1f);

        rig.Move(finger + (200, 300), seconds: 0.5f);
        rig.Play(1);
        Assert.InRange(rig.Body.Position.Y - start.Y, 7, 12);
        Assert.InRange(rig.Body.Position.X - start.X, 4, 8);
        rig.Watch(1, () => Assert.InRange(rig.Body.Velocity.Length, 0, 0.3f));

        rig.Release();
        rig.Play(3);
        Assert.Equal(start.Y, rig.Body.Position.Y, 0.1f);
        Assert.Equal(0, rig.Body.Angle, 0.5f);
        Assert.All(rig.Car.wheels, wheel => Assert.Equal(suspension, wheel.Suspension));
    }

    [Theory]
    [InlineData("Ghost", 90)]
    [InlineData("SkiCar", -60)]
    [InlineData("Taxi", -90)]
    [InlineData("FireEngine", 90)]
    [InlineData("FrogTruck", -90)]
    [InlineData("Snail", 0)]
    public void A_finger_below_the_road_pulls_no_wheel_out_of_its_place(string car, float aside)
    {
        using var rig = new RoadRig(car);
        var places = rig.Car.wheels.Select(wheel => wheel.Connected!.Transform.LocalPosition).ToArray();
        var finger = rig.OnCar + (aside, -30);
        rig.Press(finger);
        rig.Move(finger with { Y = 20 }, seconds: 0.2f);
        rig.Watch(3, () => Assert.All(rig.Car.wheels.Zip(places), pair =>
            Assert.Equal(0, Vector2.Distance(pair.First.Connected!.Transform.LocalPosition, pair.Second), 0.4f)));
    }

    [Theory]
    [InlineData(60, 1040)]
    [InlineData(1910, 1070)]
    [InlineData(10, 700)]
    public void Carried_to_an_edge_it_stays_in_the_picture_and_out_of_its_corner(float x, float y)
    {
        using var rig = new RoadRig();
        rig.Carry(rig.OnCar, (x, y), seconds: 1);
        rig.Watch(4, () =>
        {
            var car = rig.Car.Get<Collider>()!.WorldBounds;
            Vector2 min = Camera.Main!.ToScreen(car.Min), max = Camera.Main.ToScreen(car.Max);
            Assert.True(min.X > 0 && min.Y > 0 && max.X < Screen.Width && max.Y < Screen.Height, $"from {min} to {max}");
            Assert.False(Corner.Contains((min.X, max.Y)), $"from {min} to {max}");
        });
    }

    [Fact]
    public void Switched_off_while_it_is_carried_it_lets_go()
    {
        using var rig = new RoadRig();
        var suspension = rig.Car.wheels[0].Suspension;
        rig.Press(rig.OnCar);
        rig.Car.Enabled = false;
        Assert.False(rig.Car.isDragging);
        Assert.Equal(suspension, rig.Car.wheels[0].Suspension);
    }

    [Fact]
    public void From_below_the_road_it_comes_back_to_where_it_stood()
    {
        using var rig = new RoadRig();
        rig.HoldRight();
        rig.Play(2);
        rig.Release();
        var stood = rig.Body.Position;
        rig.Body.Position = (stood.X + 30, -20);
        rig.Play(2);
        Assert.InRange(rig.Body.Position.X, stood.X - 5, stood.X + 5);
        Assert.Equal(stood.Y, rig.Body.Position.Y, 0.1f);
    }

    [Fact]
    public void Only_driven_wheels_raise_dust_when_it_pulls_away_and_all_when_it_brakes()
    {
        using var rig = new RoadRig();
        bool[] Dusty() => [.. rig.Car.smokeParticles.Select(smoke => smoke.RatePerUnit > 0)];
        rig.HoldRight();
        rig.Play(0.5f);
        Assert.Equal([false, true], Dusty());
        rig.Play(3);
        Assert.Equal([false, false], Dusty());
        rig.Release();
        rig.HoldLeft();
        rig.Play(0.2f);
        Assert.Equal([true, true], Dusty());
    }

    [Fact]
    public void The_driver_enjoys_speed_is_stunned_by_a_fall_and_bored_after_fifteen_seconds()
    {
        using var rig = new RoadRig(hasDriver: true);
        var mood = rig.Car.heroAnimation!.heroAnimator!;
        rig.HoldRight();
        rig.Play(3);
        Assert.True(mood.GetBool("Speed"));
        rig.Release();
        rig.Play(14.8f);
        Assert.False(mood.IsIn("Yawns") || mood.IsIn("Whistles"));
        rig.Play(0.4f);
        Assert.True(mood.IsIn("Yawns") || mood.IsIn("Whistles"));

        rig.Body.Position += (0, 40);
        rig.PlayUntil(() => mood.IsIn("Stun"));
        Assert.True(rig.Car.CheckWheelOnRoad());
    }

    [Fact]
    public void A_fall_that_a_finger_has_caught_stuns_nobody()
    {
        using var rig = new RoadRig(hasDriver: true);
        rig.Body.Position += (0, 8);
        rig.Body.Velocity = (0, -30);
        rig.Frame();
        rig.Press(rig.OnCar);
        rig.Play(0.1f);
        Assert.True(rig.Car.isDragging);
        rig.Move(rig.OnCar with { Y = 200 }, seconds: 0.5f);
        rig.Play(1);
        rig.Release();
        rig.Play(0.1f);
        Assert.True(rig.Car.CheckWheelOnRoad());
        Assert.False(rig.Car.heroAnimation!.heroAnimator.IsIn("Stun"));
    }

    [Theory]
    [InlineData("Taxi")]
    [InlineData("Ghost")]
    [InlineData("SkiCar")]
    public void Its_drive_makes_no_garbage(string car)
    {
        using var rig = new RoadRig(car, hasDriver: true);
        // In the air: the solver makes some wherever a body comes to another edge.
        rig.Body.Position += (0, 30);
        foreach (var body in rig.Car.SceneObject.GetAllBelow<Body>())
            body.GravityFactor = 0;
        rig.HoldRight();
        rig.Play(3);
        Assert.Equal(0, Garbage.Of(() => rig.Play(0.2f)));
        rig.Release();
        rig.Press(rig.OnCar);
        rig.Play(1);
        Assert.Equal(0, Garbage.Of(() => rig.Play(0.2f)));
    }

    [Theory]
    [InlineData(ConstantsCars.CityScene, 1)]
    [InlineData(ConstantsCars.XmasScene, 0)]
    public void Quick_wheels_are_heard_on_the_towns_road_alone(string scene, float volume)
    {
        using var rig = new RoadRig(scene: scene);
        rig.HoldRight();
        rig.Play(5);
        Assert.All(rig.Car.wheels, wheel => Assert.Equal(volume, wheel.Connected!.Get<SoundSource>()!.Volume, 0.01f));
    }

    [Fact]
    public void Wheels_forget_a_road_that_goes_while_their_car_is_hidden()
    {
        using var kept = new KeptCar();
        kept.Drive.SetUp();
        var road = Scenes.Active.Root.Add("Road", at: (0, -5), new BoxCollider { Size = (40, 2) });
        kept.Play(2);
        Hide(seconds: 0);
        Assert.True(kept.Drive.CheckWheelOnRoad());
        road.DestroyNow();
        Hide(seconds: 0.2f);
        Assert.False(kept.Drive.CheckWheelOnRoad());

        void Hide(float seconds)
        {
            kept.View.SceneObject.Active = false;
            kept.Play(seconds);
            kept.View.SceneObject.Active = true;
            kept.Play(0.1f);
        }
    }

    [Fact]
    public void Blossoms_fly_off_their_wheel_while_it_turns_in_a_race()
    {
        using var rig = new RoadRig();
        var car = rig.Car.Get<CarView>()!;
        car.SetWheel(WheelPosition.Front, WheelTemplates.AsTemplates.Single(wheel => wheel.Key.EndsWith("flower")).Make());
        car.WheelParticleEnable(true);
        var place = car.SceneObject.Child(ConstantsCars.FrontWheelName)!;
        var (idle, trail) = (place.Child(0), place.Child(1).Get<ParticleEmitter>()!);
        rig.Play(1);
        Assert.Equal((false, 0), (idle.Active, trail.Count));

        rig.HoldRight();
        rig.Play(3);
        Assert.True(trail.Count > 5);
    }
}
