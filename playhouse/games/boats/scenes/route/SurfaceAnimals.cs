namespace Playhouse.Games.Boats;

/// <summary>Who lives at the water line.</summary>
internal static class SurfaceAnimals
{
    /// <summary>Places for gulls on buoys, and as many on the water between them.</summary>
    private const int PlaceCount = 12;

    private const float First = 50;
    private const float Distance = 72;

    /// <summary>To both sides, so that no two trips are alike.</summary>
    private const float Shift = 12;

    private static readonly string[] _withHamster = [ConstantsBoat.portSeaport, ConstantsBoat.portNorway, ConstantsBoat.portPirate];

    public static IEnumerable<GenerablObjects> OnTheWay() =>
    [
        SeaRoute.Everywhere([Whale.AsTemplate()], count: 1),
        SeaRoute.Everywhere([BubbleCrater.AsTemplate()], count: 1),
        SeaRoute.Everywhere([SeaBuoys.WithBell()], count: 2),
        SeaRoute.Everywhere([SnackRing.AsTemplate()], count: 1),
        SeaRoute.To(_withHamster, [KetchupBarrel.AsTemplate()], count: 2),
    ];

    /// <summary>Those with places of their own. They keep clear of islands by themselves.</summary>
    public static void Add(SceneObject root)
    {
        root.Add(SeaGulls.MakeVisitor());
        var buoys = root.Add("Buoys");
        SeaGulls.AddToBuoys(root, PlacesFrom(First, x => SeaBuoys.AddRed(buoys, x)));
        SeaGulls.AddToWater(root, PlacesFrom(First + Distance / 2, x => AddOnWater(buoys, x)));
        root.Add(SeaCake.Make(), at: (First + Chance.Range(2, PlaceCount - 1) * Distance + Distance / 4, SeaScene.WaterLine));
    }

    private static Transform[] PlacesFrom(float first, Func<float, Transform> add) =>
        [.. Enumerable.Range(0, PlaceCount).Select(i => add(first + i * Distance + Chance.Range(-Shift, Shift)))];

    private static Transform AddOnWater(SceneObject to, float x)
    {
        var place = to.Add(Anchored.Make("Gull's place", width: 1.2f, new Buoy()));
        place.Transform.LocalPosition = (x, SeaScene.WaterLine);
        return place.Transform;
    }
}
