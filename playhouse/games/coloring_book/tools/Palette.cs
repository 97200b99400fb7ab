/*
 * Holds the paints as an ordered list, in which a color's position serves as its index. IndexOf
 * turns a name into that position, so moving, adding or removing an entry shifts the index of
 * those after it.
 */
namespace Playhouse.Games.ColoringBook;

/// <summary>The colors of a strip, from top to bottom. Their names are never spoken: lemon is green.</summary>
internal static class Palette
{
    /// <summary>White paint is the eraser.</summary>
    public const string Eraser = "white";

    /// <summary>
    /// The list is built and its codes are parsed anew at each access, so keep the result when
    /// reading it in a loop. Names must be unique, since IndexOf stops at the first match.
    /// </summary>
    public static IReadOnlyList<(string Name, Color Color)> Colors =>
    [
        ("snow", Color.Parse("#f65761")),
        ("spindrift", Color.Parse("#363636")),
        ("honeydew", Color.Parse("#585858")),
        ("cantaloupe", Color.Parse("#9e9e9e")),
        ("mercury", Color.Parse("#dfdfdf")),
        ("lead", Color.Parse("#482e1f")),
        ("bubblegum", Color.Parse("#743e13")),
        ("orchid", Color.Parse("#ba703c")),
        ("ice", Color.Parse("#f4ba8c")),
        ("flora", Color.Parse("#be202e")),
        ("banana", Color.Parse("#ffff66")),
        ("salmon", Color.Parse("#ef3535")),
        ("silver", Color.Parse("#cccccc")),
        ("tungsten", Color.Parse("#ff5244")),
        ("strawberry", Color.Parse("#ff0080")),
        ("grape", Color.Parse("#fd785c")),
        ("aqua", Color.Parse("#e86335")),
        ("seafoam", Color.Parse("#fa8c30")),
        ("lime", Color.Parse("#fa9b4e")),
        ("magnesium", Color.Parse("#f7cb4b")),
        ("iron", Color.Parse("#fcec3c")),
        ("magenta", Color.Parse("#dcf343")),
        ("blueberry", Color.Parse("#aed059")),
        ("turquoise", Color.Parse("#7fc153")),
        ("spring", Color.Parse("#4fc223")),
        ("lemon", Color.Parse("#158711")),
        ("marascino", Color.Parse("#0e8255")),
        ("aluminum", Color.Parse("#19a579")),
        ("steel", Color.Parse("#34ccae")),
        ("maroon", Color.Parse("#6ce3e3")),
        ("eggplant", Color.Parse("#32d2ed")),
        ("ocean", Color.Parse("#1da0df")),
        ("moss", Color.Parse("#457caf")),
        ("fern", Color.Parse("#897ee0")),
        ("mocha", Color.Parse("#d997ff")),
        ("nickel", Color.Parse("#ba5ed5")),
        ("tin", Color.Parse("#8f3ba7")),
        ("plum", Color.Parse("#c447a6")),
        ("midnight", Color.Parse("#f161c6")),
        ("teal", Color.Parse("#ff55aa")),
        ("clover", Color.Parse("#ff7cb0")),
        ("asparagus", Color.Parse("#ffa1bc")),
        ("cayenne", Color.Parse("#f57a91")),
        (Eraser, Color.White),
    ];

    /// <summary>
    /// Counts from zero and compares names exactly, with case: "snow" gives 0, "honeydew" gives 2,
    /// and Eraser, the last of 44 entries, gives 43. An unknown name makes First throw an
    /// InvalidOperationException.
    /// </summary>
    public static int IndexOf(string name) => Colors.Index().First(entry => entry.Item.Name == name).Index;
}
