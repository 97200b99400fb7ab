namespace Playhouse.Games.Cooking;

/// <summary>A room of the café, which a trolley unfolds into.</summary>
/// <param name="Kind">The dish that is made in it.</param>
/// <param name="Trolley">Name of the trolley's drawing.</param>
/// <param name="View">What is seen behind the guests meanwhile.</param>
/// <param name="Color">Color of its worktop.</param>
/// <param name="Make">Makes everything on the worktop. Called on entering; the result is destroyed on leaving.</param>
internal sealed record CookingRoom(CafeId Kind, string Trolley, string View, Color Color, Func<Cafe, SceneObject> Make)
{
    public static IReadOnlyList<CookingRoom> All =>
    [
        new(CafeId.Juice, "trolley-juice", "view-beach", Color.Parse("#8fd8f0"), JuiceRoom.Make),
        new(CafeId.Soup, "trolley-soup", "view-cottage", Color.Parse("#ffc98f"), SoupRoom.Make),
        new(CafeId.IceCream, "trolley-ice-cream", "view-snow", Color.Parse("#ffd0db"), IceCreamRoom.Make),
        new(CafeId.Pancakes, "trolley-pancakes", "view-garden", Color.Parse("#c4ec93"), PancakeRoom.Make),
    ];

    public Template Template(Cafe cafe) => new($"{Kind}", () => Make(cafe));
}
