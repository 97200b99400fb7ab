namespace Books.CompCantSleep;

/// <summary>Comp tries to sleep as his friends do. His own bed is still warm when he comes back.</summary>
internal sealed class CompCantSleep : Book
{
    public override int Number => 5;

    public override DateOnly Edition => new(2027, 1, 3);

    public override CoverTitle CoverTitle => new()
    {
        Middle = (176, 178),
        Width = 290,
        Height = 280,
        Edge = "#272a54",
    };

    public override IEnumerable<Page> Pages =>
        [new Hud(Does.Open<Title>()), new Title(), new Bed(), new Race(), new Lake(), new Rock(), new Home()];
}
