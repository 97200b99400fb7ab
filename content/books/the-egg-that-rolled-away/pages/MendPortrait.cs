namespace Books.TheEggThatRolledAway;

/// <summary>Igua's picture of himself, in six pieces that lie around it.</summary>
internal sealed class MendPortrait : JigsawPage
{
    protected internal override string Replay => "button";

    protected override void Direct()
    {
        Cut("igua-picture", columns: 3, rows: 2, isAround: true);
        Sounds(pick: "pick-up", fits: "snap-in", misses: "slide-back");
        this.ShowNext();
        WhenWon(Play("right-big"), Wait(1.5f).Then(Win()));
    }
}
