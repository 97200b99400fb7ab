namespace Playhouse.Games.Boats;

/// <summary>The animals and other things at the water line, and where they are.</summary>
internal static class SurfaceAnimals
{
    /// <summary>Places for gulls on buoys, and as many on the water between them.</summary>
    private const int PlaceCount = 12;

    private const float FirstPlace = 50;
    private const float Distance = 72;

    /// <summary>How far a place may lie to either side, so that no two trips are alike.</summary>
    private const float MaxShift = 12;

    public static IEnumerable<GenerablObjects> OnTheWay() =>
    [
        SeaRoute.Everywhere([Whale.AsTemplate()], count: 1, landing: Whale.Landing),
        SeaRoute.Everywhere([BubbleCrater.AsTemplate()], count: 1, landing: BubbleCrater.Landing),
        SeaRoute.Everywhere([SeaBuoys.WithBell()], count: 2),
        SeaRoute.Everywhere([SnackRing.AsTemplate()], count: 1),
        SeaRoute.With(SeaGuest.KetchupHamster, KetchupBarrel.AsTemplate(), count: 2),
    ];

    /// <summary>Adds those that have places of their own, and keep off islands by themselves.</summary>
    public static void AddTo(SceneObject root)
    {
        root.Add(SeaGulls.MakeVisitor());
        var buoys = root.Add("Buoys");
        SeaGulls.AddToBuoys(root, PlacesFrom(FirstPlace, x => SeaBuoys.AddRed(buoys, x)));
        SeaGulls.AddToWater(root, PlacesFrom(FirstPlace + Distance / 2, x => AddOnWater(buoys, x)));
        root.Add(SeaCake.Make(), at: (FirstPlace + Chance.Range(2, PlaceCount - 1) * Distance + Distance / 4, SeaScene.WaterLine));
    }

    private static Transform[] PlacesFrom(float first, Func<float, Transform> add) =>
        [.. Enumerable.Range(0, PlaceCount).Select(i => add(first + i * Distance + Chance.Range(-MaxShift, MaxShift)))];

    private static Transform AddOnWater(SceneObject to, float x)
    {
        var place = to.Add(Anchored.Make("Gull's place", width: 1.2f, new Buoy()));
        place.Transform.LocalPosition = (x, SeaScene.WaterLine);
        return place.Transform;
    }
}
