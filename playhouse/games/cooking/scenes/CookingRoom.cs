namespace Playhouse.Games.Cooking;

/// <summary>A room of the café, which a trolley unfolds into.</summary>
/// <param name="Kind">The dish that is made in it.</param>
/// <param name="View">What is seen behind the guests meanwhile.</param>
/// <param name="Color">Of its worktop.</param>
/// <param name="Make">All that stands on the worktop. It is made on entering, and destroyed on leaving.</param>
internal sealed record CookingRoom(CafeId Kind, string View, Color Color, Func<Cafe, SceneObject> Make)
{
    public static IReadOnlyList<CookingRoom> All =>
    [
        new(CafeId.Juice, "view-beach", Color.Parse("#8fd8f0"), JuiceRoom.Make),
        new(CafeId.Soup, "view-cottage", Color.Parse("#ffc98f"), SoupRoom.Make),
        new(CafeId.IceCream, "view-snow", Color.Parse("#ffd0db"), IceCreamRoom.Make),
        new(CafeId.Pancakes, "view-garden", Color.Parse("#c4ec93"), PancakeRoom.Make),
    ];
}
