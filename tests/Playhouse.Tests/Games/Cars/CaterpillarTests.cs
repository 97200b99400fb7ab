using Playhouse.Games.Cars;

namespace Playhouse.Tests.Games.Cars;

public class CaterpillarTests
{
    [Theory]
    [InlineData("wood", "wood")]
    [InlineData("monster", "monster")]
    [InlineData("snail", "monster")]
    [InlineData("monster", "snail")]
    public void The_belt_lies_on_the_road_and_hugs_any_mix_of_wheels_on_bumps(string front, string rear)
    {
        using var rig = new RoadRig("Digger", static x => x < 50 ? 0 : 0.3f * MathF.Max(0, MathF.Sin(x)));
        var belt = rig.Car.SceneObject.Child("Belt")!.Get<LineRenderer>()!;
        rig.Fit("ball");
        rig.Fit(front, rear);
        Assert.Equal(0, belt.WorldBounds.Min.Y, 0.04f);

        rig.HoldRight();
        rig.PlayUntil(() =>
        {
            foreach (var joint in rig.Car.wheels)
            {
                var wheel = joint.Connected!.Transform;
                var size = wheel.Get<CircleCollider>()!.Radius * wheel.Scale.X;
                var nearest = belt.Points.Min(point => Vector2.Distance(point, wheel.LocalPosition));
                Assert.Equal(size - belt.Width / 2, nearest, 0.02f);
            }
            return rig.Body.Position.X > 150;
        });
        Assert.Equal(belt.Points[0], belt.Points[^1]);
        Assert.Empty(rig.Errors);
    }

    [Fact]
    public void In_races_it_runs_with_the_motor_and_coasting_with_the_wheels_which_then_turn_as_one()
    {
        using var kept = new KeptCar("Digger");
        var (track, wheels) = (kept.View.Get<MoveTrack>()!, kept.Drive.wheels);
        track.moveOffset = 0.01f;
        kept.ComeTo("City");
        kept.Body.GravityFactor = 0;
        kept.Drive.accelerate = true;
        foreach (var joint in wheels)
            (joint.Motor, joint.Connected!.GravityFactor) = (new WheelMotor(-0.5f * kept.Drive.maxSpeed, 100), 0);
        Assert.Equal(0.25f, WayIn(seconds: 1), 0.01f);

        kept.Drive.accelerate = false;
        (wheels[0].Connected!.AngularVelocity, wheels[1].Connected!.AngularVelocity) = (-170, -20);
        Assert.Equal(2.5f * 0.01f * 0.1f * 5, WayIn(seconds: 0.1f), 0.002f);
        Assert.Equal(wheels[0].Connected!.AngularVelocity, wheels[1].Connected!.AngularVelocity, 1f);

        kept.ComeTo("Garage_Standart");
        Assert.Equal(0, WayIn(seconds: 0.5f));

        float WayIn(float seconds)
        {
            var before = Offset(track);
            kept.Play(seconds);
            return Offset(track) - before;
        }
    }

    [Fact]
    public void In_the_street_it_runs_the_way_that_the_row_goes()
    {
        using var kept = new KeptCar("Digger");
        kept.ComeTo("OutDoorHD");
        var simulator = kept.View.Get<CarMovementSimulator>()!;
        simulator.Initialize();
        simulator.DriveTrack(CarSimulationDirection.Front, -0.02f);
        Assert.Equal(0.06f, Offset(kept.View.Get<MoveTrack>()!), 0.001f);
        simulator.DriveTrack(CarSimulationDirection.Back, 0.01f);
        Assert.Equal(0.03f, Offset(kept.View.Get<MoveTrack>()!), 0.001f);
    }

    [Fact]
    public void Between_the_wheels_it_rises_as_far_as_the_larger_one_asks()
    {
        using var kept = new KeptCar();
        var car = kept.View.SceneObject;
        var point = car.Add("Point", at: (1, 1)).Transform;
        TrackAttributes Group(WheelPosition position, bool isMiddle, params Transform[] points) =>
            new(position, points, car.Add("Pivot").Transform,
                wheel: isMiddle ? null : car.Child(CarView.GetWheelName(position))!.Transform, isMiddle);
        var track = car.Add(new FixSizeTrack
        {
            trackAttributeses =
            [
                Group(WheelPosition.Front, isMiddle: false),
                Group(WheelPosition.Rear, isMiddle: false),
                Group(WheelPosition.MiddleFront, isMiddle: true, point),
            ],
        });

        track.SetNewPointsPositionByWheelSize(WheelPosition.Front, 0.1f);
        Assert.Equal(1, point.LocalPosition.Y, 0.001f);
        track.SetNewPointsPositionByWheelSize(WheelPosition.Rear, 0.3f);
        Assert.Equal(1, point.LocalPosition.X, 0.001f);
        Assert.Equal(1.3f, point.LocalPosition.Y, 0.001f);
    }

    private static float Offset(MoveTrack track) => track.trackMaterial.GetOffset("_MainTex").X;
}
