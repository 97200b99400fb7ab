namespace Books.TheEggThatRolledAway;

/// <summary>His second picture has all friends in it, and the best part in the middle: twelve pieces, which wait in a row.</summary>
internal sealed class MendFamily : JigsawPage
{
    protected internal override string Replay => "button";

    protected override void Direct()
    {
        Cut("family-picture", columns: 4, rows: 3);
        Sounds(pick: "pick-up", fits: "snap-in", misses: "slide-back");
        this.ShowNext();
        WhenWon(Play("right-big"), Wait(1.5f).Then(Win()));
    }
}
