using Director;
using Playhouse.Games.Cars;

namespace Playhouse.Tests.Games.Cars;

public sealed class SkiCarTests : GameTests
{
    private static readonly string[] _places = [ConstantsCars.FrontWheelName, ConstantsCars.RearWheelName];

    private static SceneObject Car => CarView.instance!.SceneObject;

    private static Transform Sledge => Car.Find("sledge")!.Transform;

    [Fact]
    public void Skis_and_sledge_lie_on_the_road_over_hills_and_off_a_ramp_and_carry_nothing()
    {
        using var rig = new RoadRig("SkiCar", RoadRig.HillsAndRamp);
        var skis = _places.Select(place => Car.Child(place)!.Transform).ToArray();
        Assert.DoesNotContain(Car.Child("Trolley")!.GetAllBelow<Collider>(), collider => !collider.IsTrigger);
        rig.HoldRight();
        rig.PlayUntil(() =>
        {
            Assert.All([.. skis, Sledge], thing => Assert.InRange(Tilt(thing) - Tilt(Car.Transform), -30, 30));
            if (!rig.Car.wheels.All(wheel => wheel.Connected!.Get<GetOnRoad>()!.onRoad) || rig.Body.Position.X > 400)
                return rig.Body.Position.X > 600;
            foreach (var ski in skis)
            {
                Assert.Equal(0.7f, ski.Position.Y - RoadRig.HillsAndRamp(ski.Position.X), 0.15f);
                Assert.Equal(Slope(ski.Position.X), Tilt(ski), 2f);
            }
            Assert.InRange(Sledge.Position.Y - RoadRig.HillsAndRamp(Sledge.Position.X), -0.1f, 0.8f);
            return false;
        }, seconds: 50);

        rig.Release();
        rig.HoldLeft();
        rig.Play(4);
        Assert.Equal(0, Sledge.Position.Y, 0.02f);
        Assert.All([.. skis, Sledge], thing => Assert.Equal(0, Tilt(thing), 0.2f));
        Assert.Empty(rig.Errors);

        static float Slope(float x) => MathF.Atan(RoadRig.HillsAndRamp(x + 0.5f) - RoadRig.HillsAndRamp(x - 0.5f)) * Calc.ToDegrees;
    }

    [Theory]
    [InlineData("City", true)]
    [InlineData("City_Xmas", false)]
    public void Skis_raise_dust_on_the_road_but_not_in_the_snow_nor_in_the_garage(string race, bool isDusty)
    {
        using var kept = new KeptCar("SkiCar");
        kept.ComeTo("Garage_Standart");
        kept.ComeTo(race);
        Scenes.Active.Root.Add("Road", at: (0, -4), new BoxCollider { Size = (40, 2) });
        kept.Drive.SetUp();
        kept.Play(1.5f);
        var spray = Car.Child("SmokeFront")!.Get<ParticleEmitter>()!;
        Assert.Equal((isDusty, true), (spray.Emits, kept.Drive.isSkiing));

        kept.Body.Position += (0, 10);
        kept.Play(0.3f);
        Assert.False(spray.Emits);

        kept.ComeTo("Garage_Standart");
        Assert.False(spray.SceneObject.Active);
    }

    [Fact]
    public void Its_garage_offers_skis_which_lie_flat_on_the_car_while_it_rocks()
    {
        Running.Games = [FittingRoom.Module("Cars/SkiCar")];
        Open(FittingRoom.Key);
        Running.Play(2.5f);
        var offered = Scenes.FindAll<DraggableWheel>();
        Assert.Equal((9, 3), (offered.Count, offered.DistinctBy(ski => ski.wheelKey).Count()));

        var ski = offered.First(ski => ski.wheelKey == "candy");
        var rear = Car.Child(ConstantsCars.RearWheelName)!;
        Running.Drag(At(ski.Transform.Position), At(rear.Transform.Position - (0, 0.3f, 0)));
        Watch(3, () => Assert.Equal(0, Tilt(rear.Transform), 1f));

        Assert.Equal(Content.Art("cars/ski-candy"), rear.Get<SpriteRenderer>()!.Sprite);
        Assert.Equal(Content.Art("cars/ski-wood"), Car.Child(ConstantsCars.FrontWheelName)!.Get<SpriteRenderer>()!.Sprite);
        Assert.Equal(("", "candy"), (CarView.instance!.frontWheelKey, CarView.instance.rearWheelKey));
        Assert.Equal(9, Scenes.FindAll<DraggableWheel>(Search.All).Count);
        var (car, sledge) = (Car.Transform.Position, Sledge.Position);
        Watch(1, () => Assert.Equal(0, Vector3.Distance(car, Car.Transform.Position) + Vector3.Distance(sledge, Sledge.Position), 0.01f));
        AssertNothingFailed();
    }

    [Fact]
    public void An_upgrade_sticks_to_a_ski_and_not_in_the_air_above_it()
    {
        Running.Games = [FittingRoom.Module("Cars/SkiCar")];
        Open(FittingRoom.Key);
        Running.Play(2.5f);
        var upgrade = Scenes.FindAll<DragableUpgrade>()[0];
        var ski = Car.Child(ConstantsCars.FrontWheelName)!.Transform.Position;
        Assert.True(upgrade.Raycast(ski + (1.4f, 0.3f, 0), out _, out var point));
        Assert.Equal(ski.Y, point.Y, 0.1f);
    }

    [Fact]
    public void The_sledge_comes_into_the_garage_as_it_left_it()
    {
        using var kept = new KeptCar("SkiCar");
        kept.ComeTo("Garage_Standart");
        var resting = Sledge.LocalPosition;
        kept.ComeTo("City");
        kept.Play(1);
        Assert.NotEqual(resting.Y, Sledge.LocalPosition.Y, 0.1f);
        Sledge.Get<TrolleyReset>()!.ResetTrolley();
        kept.Frame();
        Assert.Equal(resting.Y, Sledge.LocalPosition.Y, 0.1f);
    }

    /// <summary>In the world.</summary>
    private static float Tilt(Transform thing) => Calc.AngleBetween(0, thing.Angles.Z);
}
