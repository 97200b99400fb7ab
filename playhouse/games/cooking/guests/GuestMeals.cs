using Playhouse.Gameplay;

namespace Playhouse.Games.Cooking;

/// <summary>The triggers of what guests do with certain meals.</summary>
internal static class GuestMeals
{
    public static EatAnimationState[] Eating =>
    [
        On(GuestActions.Drink, CafeId.Juice),
        On(GuestActions.Slurp, CafeId.Soup),
    ];

    /// <summary>The reactions to certain meals. Favorites come first, so that a guest is glad even of a sour one.</summary>
    public static EatAnimationState[] AfterEating(CafeId guest) =>
    [
        On(GuestActions.Dance, FavoritesOf(guest)),
        On(GuestActions.Sour, CafeId.Lemon),
        On(GuestActions.Steam, CafeId.Chilli),
        On(GuestActions.Tears, CafeId.Onion),
    ];

    /// <summary>The guest's favorites: a fruit and a vegetable.</summary>
    private static CafeId[] FavoritesOf(CafeId guest) => guest switch
    {
        CafeId.Fox => [CafeId.Grapes, CafeId.Mushroom],
        CafeId.Raccoon => [CafeId.Strawberry, CafeId.Corn],
        CafeId.Hippo => [CafeId.Watermelon, CafeId.Broccoli],
        CafeId.Rabbit => [CafeId.Banana, CafeId.Carrot],
        _ => throw new ArgumentOutOfRangeException(nameof(guest), guest, "No guest of the café"),
    };

    private static EatAnimationState On(string trigger, params CafeId[] meals) =>
        new() { _eatState = trigger, _mealId = new IdentifiersData([.. meals.Select(meal => (int)meal)]) };
}
