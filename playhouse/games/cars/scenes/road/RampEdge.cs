using Playhouse.Games.Garage;

namespace Playhouse.Games.Cars;

/// <summary>The top of a ramp, with a striped board beside the road, where the driver cheers. Its origin is the road's level.</summary>
internal static class RampEdge
{
    public static SceneObject Make()
    {
        var edge = new SceneObject("Ramp's edge",
            RoadScenery.Picture("ramp-board", (0, RoadGround.Verge - 0.5f), RoadSortingOrders.Scenery),
            new BoxCollider { Size = (0.5f, 12), IsTrigger = true },
            new Sound { clips = [Content.Sound("garage/raccoon-joy-1"), Content.Sound("garage/raccoon-joy-2")] },
            new HeroJoySound { tilt = 0.05f });
        return edge;
    }
}
