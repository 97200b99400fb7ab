namespace Books.TheGiantsButton;

/// <summary>
/// The button of a shy giant rolls away and becomes a table, a raft and a moon. He can't bring himself to take it back.
/// </summary>
internal sealed class TheGiantsButton : Book
{
    public override int Number => 4;

    public override DateOnly Edition => new(2027, 1, 3);

    public override CoverTitle CoverTitle => new()
    {
        Middle = (300, 102),
        Width = 450,
        Height = 174,
        Edge = "#3a5aa8",
        Trim = LetterTrim.Stitches,
    };

    public override bool LiesOnTable => true;

    public override IEnumerable<Page> Pages =>
    [
        new Hud(Does.Open<Contents>()), new PopupHud(),
        new Title(), new Contents(), new Coat(), new Pop(), new Table(), new Raft(), new Moon(), new Twelve(),
        new Sail(),
    ];
}
