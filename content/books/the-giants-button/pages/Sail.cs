/*
 * Cuts a picture into three by two pieces; when it is whole, a sound plays, and the win follows
 * 1.5 seconds later.
 */
namespace Books.TheGiantsButton;

/// <summary>The captain's portrait, in six pieces.</summary>
internal sealed class Sail : JigsawPage
{
    protected override void Direct()
    {
        Cut("sail-picture", columns: 3, rows: 2, isAround: true);
        Sounds(pick: "pick-up", fits: "snap-in", misses: "slide-back");
        this.ShowNext();
        WhenWon(Play("right-big"), Wait(1.5f).Then(Win()));
    }
}
