/*
 * Pairs each ingredient's id with the color it gives to a dish, and groups the ids into lists by
 * kind. The table is the one source of colors: Of searches it by id, and Colors calls Of for each
 * id to build the data of a coloring task. The lists hold ids alone, so an id that is added to one
 * of them needs a row in the table too.
 */
using Playhouse.Gameplay;

namespace Playhouse.Games.Cooking;

/// <summary>Something to cook with.</summary>
/// <param name="Color">What it gives to a dish.</param>
internal sealed record Taste(CafeId Id, Color Color)
{
    /// <summary>
    /// Each id may have one row, since a lookup stops at the first match and would never reach a
    /// second. Boot has a color but stands in none of the lists below.
    /// </summary>
    private static readonly Taste[] _all =
    [
        new(CafeId.Banana, Color.Parse("#ffe9a0")),
        new(CafeId.Strawberry, Color.Parse("#ff6f7d")),
        new(CafeId.Blueberry, Color.Parse("#7f86ea")),
        new(CafeId.Kiwi, Color.Parse("#a3dc5c")),
        new(CafeId.Lemon, Color.Parse("#fff04d")),
        new(CafeId.Watermelon, Color.Parse("#ffa3b5")),
        new(CafeId.Grapes, Color.Parse("#b98be6")),
        new(CafeId.Pineapple, Color.Parse("#ffc23d")),
        new(CafeId.Carrot, Color.Parse("#ffa04d")),
        new(CafeId.Corn, Color.Parse("#ffdc52")),
        new(CafeId.Broccoli, Color.Parse("#74c365")),
        new(CafeId.Peas, Color.Parse("#b9e36b")),
        new(CafeId.Tomato, Color.Parse("#ff7a5c")),
        new(CafeId.Onion, Color.Parse("#dcb3ec")),
        new(CafeId.Chilli, Color.Parse("#ff5a6e")),
        new(CafeId.Mushroom, Color.Parse("#f6ddb4")),
        new(CafeId.Vanilla, Color.Parse("#fff2c9")),
        new(CafeId.Chocolate, Color.Parse("#a8704e")),
        new(CafeId.Honey, Color.Parse("#ffc04a")),
        new(CafeId.Sprinkles, Color.Parse("#ff9fb6")),
        new(CafeId.Boot, Color.Parse("#6fd3b5")),
    ];

    public static IReadOnlyList<CafeId> Fruits =>
        [CafeId.Banana, CafeId.Strawberry, CafeId.Blueberry, CafeId.Kiwi, CafeId.Lemon, CafeId.Watermelon, CafeId.Grapes, CafeId.Pineapple];

    public static IReadOnlyList<CafeId> Vegetables =>
        [CafeId.Carrot, CafeId.Corn, CafeId.Broccoli, CafeId.Peas, CafeId.Tomato, CafeId.Onion, CafeId.Chilli, CafeId.Mushroom];

    /// <summary>
    /// Strawberry, blueberry and kiwi are among the fruits as well, so joining both lists and
    /// passing them to Colors gives two entries for each of the three.
    /// </summary>
    public static IReadOnlyList<CafeId> Flavors =>
        [CafeId.Vanilla, CafeId.Chocolate, CafeId.Strawberry, CafeId.Blueberry, CafeId.Kiwi];

    /// <summary>What comes onto pancakes.</summary>
    public static IReadOnlyList<CafeId> Toppings => [CafeId.Chocolate, CafeId.Strawberry, CafeId.Honey, CafeId.Sprinkles];

    /// <summary>Name of its drawing, such as "banana".</summary>
    public string Name => $"{Id}".ToLowerInvariant();

    /// <summary>
    /// The id must have a row in the table: without one, Find gives null, and reading the color
    /// from it, as Colors does, throws.
    /// </summary>
    public static Taste Of(CafeId id) => Array.Find(_all, taste => taste.Id == id)!;

    /// <summary>Data for a task in which each taste has its color.</summary>
    public static ColorIdentifierData Colors(IEnumerable<CafeId> tastes) => new()
    {
        _objectColorIdentifiers =
            [.. tastes.Select(id => new ObjectColorIdentifier { _identifiersData = new IdentifiersData((int)id), _color = Of(id).Color })],
    };
}
