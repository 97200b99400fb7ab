namespace Playhouse.Games.Boats;

/// <summary>What floats in the sea, lies in it, and falls into it.</summary>
internal static class LooseThings
{
    /// <summary>Nearer to a finger than the boat, and than what lies in it.</summary>
    public const float Depth = -0.5f;

    // Beyond what is seen at both ends of the way.
    private const float EndDistance = 36;
    private const float EndWidth = 4;

    private static readonly string[] _food =
    [
        "food-watermelon", "food-pineapple", "food-strawberry", "food-donut",
        "food-cheese", "food-pretzel", "food-ice-lolly", "food-cupcake",
    ];

    private static readonly string[] _toys = ["toy-beach-ball", "toy-paper-boat", "toy-teddy", "toy-drum", "toy-top", "toy-train"];

    public static Template[] Food { get; } = [.. _food.Select(food => new LooseThing(food) { IsEatable = true }.AsTemplate())];

    public static Template[] Toys { get; } = [.. _toys.Select(toy => new LooseThing(toy).AsTemplate())];

    /// <summary>All loose things of a trip.</summary>
    public static IEnumerable<GenerablObjects> OnTheWay() =>
    [
        SeaRoute.Everywhere(Food, count: 24),
        SeaRoute.Everywhere(Toys, count: 12),
        SeaRoute.Everywhere([new("Crate", MakeCrate)], count: 4),
        SeaRoute.Everywhere(SunkenThing.All, count: 4),
        SeaRoute.Everywhere(Spring.All, count: 4),
        SeaRoute.Everywhere(FallingThing.All, count: 4),
        SeaRoute.With(SeaGuest.Waterspout, new("Whirl", Waterspout.Make), count: 2),
    ];

    /// <summary>Takes away what drifts out of the sea at either end.</summary>
    public static void AddEnds(SceneObject root)
    {
        foreach (var x in (float[])[-EndDistance, SeaScene.Length + EndDistance])
            root.Add("End for things", at: (x, 0),
                new BoxCollider { Size = (EndWidth, 4 * SeaScene.Ceiling), IsTrigger = true },
                new ObjectsDestroyField { _event = DestroyEvent.OnEnter });
    }

    /// <summary>The food and toys that have one of these drawings.</summary>
    public static Template[] Named(params string[] drawings) =>
        [.. Food.Concat(Toys).Where(thing => drawings.Contains(thing.Name))];

    /// <summary>It rests until the boat is near.</summary>
    private static SceneObject MakeCrate()
    {
        var crate = new LooseThing("lifebuoy-crate").Make();
        crate.Add(new ChangeRigidbodyType { targetIsNull = true });
        return crate;
    }
}
