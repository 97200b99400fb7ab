namespace Books.TheEggThatRolledAway;

/// <summary>The river in squares. When it flows again, the egg rolls right across the picture.</summary>
internal sealed class RiverTiles : TilesPage
{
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
        Sounds(turn: "tile-turn", found: "snap-in", won: "right-big");
        this.ShowNext();

        var egg = Put("egg", at: (-5.2f, -4.2f), scale: 0.9f).Hidden();
        WhenWon(Play("egg-roll"), Show(egg), Turn(egg["egg"], -1080, 2.2f, Ease.Linear),
            Move(egg, (5.2f, -4.2f), 2.2f, Ease.Linear).Then(Hide(egg).Then(Win())));
    }
}
