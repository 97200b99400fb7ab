using Playhouse.Games.Cars;

namespace Playhouse.Tests.Games.Cars;

public sealed class HedgeTests
{
    public static TheoryData<string> Cars => [.. CarTemplates.All.Select(static car => car.Name)];

    [Theory, MemberData(nameof(Cars))]
    public void A_car_that_backs_into_the_hedge_keeps_its_wheels_on_the_road(string car)
    {
        using var rig = new RoadRig(car);
        Scenes.Active.Root.Add(RaceStart.Make(RoadStyle.Day), at: (57, 0));
        rig.HoldRight();
        rig.Play(2);
        rig.Release();
        rig.PlayUntil(() => rig.Body.Velocity.X < 3, seconds: 30);
        rig.HoldLeft();
        rig.Watch(7, () => Assert.InRange(rig.Body.Angle, -4, 4));
        Assert.InRange(rig.Body.Position.X, 12, 22);
    }
}
