/*
 * Lets the reader open one of six parts by its button, or goes on to Coat by itself some time
 * after a spoken invitation. The figures in the backdrop only answer when they are touched.
 */
namespace Books.TheGiantsButton;

/// <summary>A thread leads along the button's way.</summary>
internal sealed class Contents : PrintedPage
{
    /// <summary>
    /// Printed pages are of the kind ReadPage unless they say otherwise.
    /// </summary>
    protected internal override PageKind Kind => PageKind.Contents;

    protected override void Direct()
    {
        Backdrop();
        WhenAnyOpened(Music("tiptoe", volume: 0.4f));
        // Nobody invites those who read by themselves. To the others the story comes anyway.
        var begins = Wait(9).Then(GoTo<Coat>());
        // The 9 seconds start when the invitation has ended, not when the page opens, so Coat
        // comes more than 10 seconds after the opening.
        Wait(1).Then(Say("contents-invite").Then(begins, Fingers().With(begins)));
        Button("part-coat", Does.Open<Coat>(), at: (-5.32f, 3.26f));
        Button("part-pop", Does.Open<Pop>(), at: (-2.28f, 0.56f));
        Button("part-table", Does.Open<Table>(), at: (-5.32f, -2.74f));
        Button("part-raft", Does.Open<Raft>(), at: (2.42f, 3.26f));
        Button("part-moon", Does.Open<Moon>(), at: (5.42f, 0.46f));
        Button("part-twelve", Does.Open<Twelve>(), at: (2.42f, -2.74f));
        Wake("Bird", "chirp", at: (-1.75f, 4.35f), width: 1.6f, height: 1.2f, Note);
        Wake("Snail", "snail-squeak", at: (-2.05f, -3.4f), width: 1.6f, height: 1.2f);
        Wake("Grey mouse", "mouse-giggle", at: (5.9f, 3.7f), width: 2.2f, height: 2.6f, Heart);
        Wake("Owlet", "owlet-hoot", at: (5.8f, -3.3f), width: 2.3f, height: 2.5f, Note);
    }
}
