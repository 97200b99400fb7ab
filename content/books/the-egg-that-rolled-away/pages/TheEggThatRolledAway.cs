/*
 * Describes the book to the program: its number, its edition, the lettering on the cover and its
 * pages, from the title through the story scenes to the games they open.
 */
namespace Books.TheEggThatRolledAway;

/// <summary>Ovi runs after her egg, and each friend on the way needs a hand first.</summary>
internal sealed class TheEggThatRolledAway : Book
{
    public override int Number => 3;

    public override DateOnly Edition => new(2027, 1, 3);

    public override CoverTitle CoverTitle => new()
    {
        Middle = (248, 94),
        Width = 448,
        Height = 174,
        Arch = 6,
        Colors = ["#fff6e3"],
        Edge = "#5b3a9c",
    };

    /// <summary>
    /// Each reading of this property makes new pages, so two readings don't give the same objects.
    /// </summary>
    public override IEnumerable<Page> Pages =>
    [
        new Hud(Does.Open<Title>()), new PopupHud(), new Title(),
        new River(), new Twins(), new Picture(), new Home(), new Hatching(),
        new RiverTiles(), new FindPink(), new FindBlue(),
        new MendPortrait(), new MendFamily(), new HedgeMaze(), new EggHatches(),
    ];
}
