using Playhouse.Games.Cars;

namespace Playhouse.Tests.Games.Cars;

public class RoadReturnTests
{
    [Fact]
    public void A_lost_car_comes_back_to_where_its_wheels_last_stood()
    {
        using var host = new TestHost();
        host.Root.Add("Road", at: (0, -1), new BoxCollider { Size = (100, 2) });
        host.Root.Add("Bush", at: (80, -1), new BoxCollider { Size = (60, 2) });
        var car = host.Root.Add("Car", at: (0, 3), new BoxCollider(), new Body { GravityFactor = 0 }).Get<Body>()!;
        host.Frame();
        var way = new RoadReturn(car);
        way.Begin();

        Assert.False(IsLostAt((10, 3), isOnRoad: true));
        Assert.False(IsLostAt((20, 9), isOnRoad: false));
        Assert.True(IsLostAt((60, 3), isOnRoad: false));
        way.SetBack([]);
        Assert.Equal((10, 5), car.Position);

        bool IsLostAt(Vector2 place, bool isOnRoad)
        {
            car.Position = place;
            return Enumerable.Range(0, 10).Count(_ => way.WatchForFall(isOnRoad)) > 0;
        }
    }
}
