namespace Playhouse.Games.Boats;

/// <summary>What floats in the sea.</summary>
internal static class LooseThings
{
    /// <summary>Nearer to a finger than the boat, and than what lies in it.</summary>
    public const float Depth = -0.5f;

    public static Template[] Food { get; } =
        Templates("food-watermelon", "food-pineapple", "food-strawberry", "food-donut", "food-cheese", "food-pretzel", "food-ice-lolly", "food-cupcake");

    public static Template[] Toys { get; } =
        Templates("toy-beach-ball", "toy-paper-boat", "toy-teddy", "toy-drum", "toy-top", "toy-train");

    public static Template[] Heavy { get; } =
    [
        new LooseThing("heavy-anchor") { Mass = 2.3f }.AsTemplate(),
        new LooseThing("heavy-chest") { Mass = 2.5f }.AsTemplate(),
    ];

    /// <summary>Along the way, whatever port it leads to.</summary>
    public static IEnumerable<GenerablObjects> OnTheWay() =>
    [
        SeaRoute.Everywhere(Food, count: 26),
        SeaRoute.Everywhere(Toys, count: 14),
        SeaRoute.Everywhere(Heavy, count: 3),
    ];

    public static Template[] Named(params string[] drawings) =>
        [.. Food.Concat(Toys).Concat(Heavy).Where(thing => drawings.Contains(thing.Name))];

    private static Template[] Templates(params string[] drawings) =>
        [.. drawings.Select(drawing => new LooseThing(drawing) { IsEatable = drawing.StartsWith("food") }.AsTemplate())];
}
