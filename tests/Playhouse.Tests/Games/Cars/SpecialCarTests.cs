/*
 * Tries out the cars with parts of their own: a mixer's drum, a drill, a bowl of water, spring
 * wheels. Some tests drive a RoadRig, some open the game's garages and races and tap on parts, and
 * some take a KeptCar from scene to scene, where it must change its behaviour with the place. The
 * last one measures that the parts allocate nothing while they run.
 */
using Playhouse.Games.Cars;

namespace Playhouse.Tests.Games.Cars;

public sealed class SpecialCarTests : CarsGameTests
{
    [Theory]
    [InlineData("Mixer", 36, 51)]
    [InlineData("Digger", 36, 51)]
    [InlineData("Aquarium", 35, 51)]
    public void It_drives_fast_and_upright_on_any_wheels(string car, float least, float most)
    {
        // The mixed pair is tried in both orders, as front and rear need not behave alike.
        foreach (var wheels in (string[][])[["snail"], ["monster"], ["snail", "monster"], ["monster", "snail"]])
        {
            // The hills are moved 140 to the right, so the car has a run-up: at x = 140 the road
            // has the height that HillsAndRamp gives for 0.
            using var rig = new RoadRig(car, static x => RoadRig.HillsAndRamp(x - 140));
            rig.Fit(wheels);
            foreach (var spring in rig.Car.SceneObject.GetAllBelow<MonkeyWheelAnimation>())
                spring._isRightScene = true;
            var fastest = 0f;
            rig.HoldRight();
            // The condition also does the measuring: each time it is asked it keeps the highest
            // speed so far and checks the tilt, so a car that tips over fails on the way and not
            // only at the end.
            rig.PlayUntil(() =>
            {
                fastest = MathF.Max(fastest, rig.Body.Velocity.X);
                Assert.InRange(rig.Body.Angle, -40, 40);
                return rig.Body.Position.X > 750;
            }, seconds: 40);
            Assert.InRange(fastest, least, most);
            rig.Release();
            // Five seconds of the other side must bring the car to a stand, but not yet send it
            // backward.
            rig.HoldLeft();
            rig.Play(5);
            Assert.Equal(0, rig.Body.Velocity.X, 0.5f);
            Assert.Empty(rig.Errors);
        }
    }

    [Theory]
    [InlineData("Garage_City", "chute")]
    [InlineData("Garage_City", "drum")]
    [InlineData("Garage_Special", "forearm")]
    [InlineData("Garage_Zoo", "water")]
    public void What_only_this_car_has_answers_a_finger_in_its_garage_and_in_a_race(string garage, string part)
    {
        Open(ConstantsCars.GetScenePathByName(garage));
        AssertAnswer();
        Running.JumpTo(_map);
        Running.JumpTo(_race);
        AssertAnswer();

        void AssertAnswer()
        {
            Running.Play(2);
            // The tap is checked 0.1 seconds later, while the animation is still in its tap state.
            Running.Tap(part);
            Running.Play(0.1f);
            Assert.Contains(CarView.instance!.SceneObject.GetAllBelow<Animator>(), animator => animator.IsIn(ConstantsCars.Tap));
        }
    }

    [Theory]
    [InlineData("Garage_Halloween", "lamps", "lights")]
    [InlineData("Garage_Halloween", "Top", "Top")]
    [InlineData("Garage_Special", "cover", "cover")]
    public void What_sticks_out_of_the_paint_answers_a_finger(string garage, string part, string answering)
    {
        Open(ConstantsCars.GetScenePathByName(garage));
        Running.Play(4);
        // The part that answers may be another than the one touched: a tap on the lamps changes
        // the lights.
        var thing = CarView.instance!.SceneObject.GetAllBelow<Transform>(Search.All).First(known => known.SceneObject.Name == answering);
        // The pose is compared three times: it must have changed 0.05 seconds after the tap and be
        // the old one again after two seconds. Rounding keeps small leftovers out, so a scale of
        // 1.004 counts as 1.
        var before = Pose();
        Running.Tap(part);
        Running.Play(0.05f);
        Assert.NotEqual(before, Pose());
        Running.Play(2);
        Assert.Equal(before, Pose());

        (bool, int, float) Pose() => (thing.SceneObject.Active, (int)MathF.Round(thing.Angles.Z), MathF.Round(thing.Scale.X, 2));
    }

    [Fact]
    public void The_drill_is_bare_in_the_snow_alone()
    {
        Open(ConstantsCars.GetScenePathByName("Garage_Special"));
        foreach (var (place, isBare) in new[] { ("Winter", true), ("Town", false) })
        {
            // Each round starts in the garage with the drill covered, so the second one also
            // proves that the cover comes back after the snow.
            AssertDrill(false);
            Running.JumpTo(_map);
            Running.Tap(place);
            PlayUntil(() => ScenesManager.instance!.IsTrack);
            Running.Play(1);
            AssertDrill(isBare);
            StepBack();
            PlayUntil(() => !ScenesManager.instance!.IsTrack);
        }

        static void AssertDrill(bool isBare)
        {
            var nose = CarView.instance!.SceneObject.Child("Nose")!;
            // Drill and cover exclude each other: just one of the two is active at a time.
            Assert.Equal((isBare, !isBare), (nose.Child("drill")!.Active, nose.Child("cover")!.Active));
        }
    }

    [Fact]
    public void Spring_wheels_bounce_in_races_but_are_still_on_the_finger_and_in_the_garage()
    {
        using var kept = new KeptCar("Aquarium");
        var springs = kept.View.SceneObject.GetAllBelow<MonkeyWheelAnimation>();
        kept.ComeTo("City");
        // The scene brings no ground of its own here, so the test lays a box under the car; its
        // top is at -4.
        Scenes.Active.Root.Add("Road", at: (0, -5), new BoxCollider { Size = (40, 2) });
        kept.Play(2);
        Assert.InRange(Swing(seconds: 2), 0.3f, 0.8f);

        kept.ComeTo("Garage_Standart");
        Scenes.Active.Root.Add("Floor", at: (0, -5), new BoxCollider { Size = (40, 2) });
        kept.Play(3);
        Assert.Equal(0, Swing(seconds: 2), 0.01f);
        Assert.All(springs, spring =>
        {
            // At rest the lowest edge of the spring, measured from the car's view, must lie at the
            // wheel's own local height, so that the wheel neither floats nor sinks.
            var foot = spring.WheelSpring!.WorldBounds.Min.Y - kept.View.Transform.Position.Y;
            Assert.Equal(spring.Transform.LocalPosition.Y, foot, 0.05f);
        });

        float Swing(float seconds)
        {
            float low = float.MaxValue, high = float.MinValue;
            // Samples the height of the body 30 times a second, 60 times for two seconds, and
            // returns the span between lowest and highest: near 0 for a car that stands still.
            for (var i = 0; i < seconds * 30; i++)
            {
                kept.Play(1 / 30f);
                (low, high) = (MathF.Min(low, kept.Body.Position.Y), MathF.Max(high, kept.Body.Position.Y));
            }
            return high - low;
        }
    }

    [Fact]
    public void The_drum_turns_everywhere_but_in_the_garage_and_water_is_stirred_by_driving()
    {
        using (var kept = new KeptCar("Mixer"))
        {
            var turning = kept.View.SceneObject.Find("Turning")!.Get<Animator>()!;
            // The garage comes between two other scenes, so the drum must stop there and also
            // start again afterwards.
            foreach (var (scene, turns) in new[] { ("OutDoorHD", true), ("Garage_Standart", false), ("City", true) })
            {
                kept.ComeTo(scene);
                Assert.Equal(turns, turning.Enabled);
            }
        }
        using (var kept = new KeptCar("Aquarium"))
        {
            var bowl = kept.View.Get<WaterCarScript>()!._animator;
            kept.ComeTo("City");
            // With the body switched off, the velocity of 3 is only a value for the water to read.
            // The water must still be calm after 1.8 seconds and stirred after 2.6, so a short
            // push does not stir it.
            kept.Body.Enabled = false;
            kept.Body.Velocity = (3, 0);
            kept.Play(1.8f);
            Assert.True(bowl.IsIn("Calm"));
            kept.Play(0.8f);
            Assert.True(bowl.IsIn("Stirred"));
            kept.ComeTo("Garage_Standart");
            kept.Frame();
            Assert.True(bowl.IsIn("Calm"));
        }
    }

    [Theory]
    [InlineData("Mixer")]
    [InlineData("Digger")]
    [InlineData("Aquarium")]
    public void Its_parts_make_no_garbage(string car)
    {
        using var rig = new RoadRig(car);
        // Only some of the cars have a MoveTrack; the others skip this call.
        rig.Car.Get<MoveTrack>()?.SetOnRoad();
        foreach (var spring in rig.Car.SceneObject.GetAllBelow<MonkeyWheelAnimation>())
            spring._isRightScene = true;
        // In the air: the solver makes some wherever a body comes to another edge.
        rig.Body.Position += (0, 30);
        foreach (var body in rig.Car.SceneObject.GetAllBelow<Body>())
            body.GravityFactor = 0;
        // Three seconds go by before the measuring, so that what is allocated once at the start
        // does not count.
        rig.Play(3);
        Assert.Equal(0, Garbage.Of(() => rig.Play(0.5f)));
    }
}
