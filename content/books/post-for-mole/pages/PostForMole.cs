namespace Books.PostForMole;

/// <summary>Snail brings a birthday letter across the garden, so slowly that a year goes by, and arrives on the very day.</summary>
internal sealed class PostForMole : Book
{
    public override int Number => 1;

    public override DateOnly Edition => new(2027, 1, 3);

    public override CoverTitle CoverTitle => new()
    {
        Middle = (256, 92),
        Width = 410,
        Height = 150,
        Colors = ["#fff6e3"],
        Edge = "#c9433f",
    };

    public override IEnumerable<Page> Pages =>
    [
        new Hud(Does.Open<Menu>()), new Menu(),
        new Spring(), new Rain(), new Log(), new Strawberries(),
        new Autumn(), new Winter(), new Door(), new Party(),
    ];
}
