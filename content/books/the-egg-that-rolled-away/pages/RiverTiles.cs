namespace Books.TheEggThatRolledAway;

/// <summary>The river in squares. When it flows again, the egg floats down it.</summary>
internal sealed class RiverTiles : TilesPage
{
    /// <summary>From the spring to where the water is widest, between the frog and the fish.</summary>
    private static readonly (float X, float Y)[] _bends = [(2.1f, -1.6f), (0.9f, -2.25f), (-0.95f, -2.75f), (0.05f, -3.55f)];

    protected internal override string? Replay => "strip-river";

    protected override string Tiles =>
        """
        oooo
        oooo
        oooo
        """;

    protected override void Direct()
    {
        Picture("river-squares");
        Sounds(turn: "tile-turn", found: "snap-in", won: "right");
        this.ShowNext();

        var egg = Put("egg", at: (1.45f, -0.8f), scale: 0.22f).Hidden();
        var hop = MoveBy(egg, 0, 1.2f, 0.25f, Ease.OutQuad).AndBack();
        WhenWon(Play("right-big"), Play("water"), Show(egg, 0.2f), Resize(egg, 0.48f, 2), Turn(egg["egg"], 20, 0.25f).AndBack().Forever(),
            OneByOne([.. _bends.Select(bend => Move(egg, bend, 0.5f, Ease.Linear)), hop.With(Play("splash")), Wait(0.7f)]).Then(Win()));
    }
}
