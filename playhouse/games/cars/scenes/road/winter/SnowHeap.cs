namespace Playhouse.Games.Cars;

/// <summary>A heap of fresh snow on the lane, which scatters as the car ploughs through it. It lies on its origin.</summary>
internal static class SnowHeap
{
    // The snow flies up about the car's front.
    private const float Notices = 7;

    private const float Flattened = 0.35f;
    private const float Seconds = 0.25f;

    public static SceneObject Make()
    {
        var snow = SnowPuff.Make(count: 26);
        var drift = RoadScenery.Picture("cars_winter/snow-drift", (0, -0.9f), RoadSortingOrders.BeforeCar)
            .Swells("cars_winter/snow-crunch", by: 0.15f);
        var crunch = new SoundSource { Clip = Content.Sound("cars_winter/snow-crunch") };
        var place = new SceneObject("Snow heap", crunch, drift, new SceneObject("Snow", snow));
        place.Add(CarTriggerZone.Make(-Notices, 0, () =>
        {
            snow.Play();
            crunch.Play();
            drift.Transform.ScaleYTo(RoadScenery.Scale * Flattened, Seconds);
        }));
        return place;
    }
}
