/*
 * Serves as the main menu: it puts the title and the buttons for being read to, reading alone and
 * leaving the book over a bedroom where Comp sits awake and yawns when touched.
 */
namespace Books.CompCantSleep;

/// <summary>Everybody yawns. Only Comp sits up in his bed.</summary>
internal sealed class Title : BedtimePage
{
    protected internal override PageKind Kind => PageKind.MainMenu;

    protected override void Direct()
    {
        Backdrop();
        WhenAnyOpened(Music("wide-awake", volume: 0.5f));
        PutGlowworm(at: (-3.2f, 1.2f), seconds: 6);

        var quilt = Put("quilt", at: (1.55f, 4.75f), scale: 0.9f);
        quilt["quilt"].Sway(0.6f, 2.4f);
        PutTitle("title", at: (1.55f, 3.28f), width: 7, flags: (8.2f, 0.1f), size: 66);
        var readToMe = Button("read-to-me", Does.ReadToMe, at: (-0.15f, -1), active: "read-to-me-pressed", scale: 1.05f);
        var readMyself = Button("read-myself", Does.ReadMyself, at: (3.65f, -1), active: "read-myself-pressed", scale: 1.05f);
        Button("home", Does.LeaveBook, at: (-8.5f, 4.35f), active: "home-pressed", anchored: true);
        // Only the two ways of reading are passed on here; the button that leaves the book is not
        // part of the invitation.
        InviteToRead(readToMe, readMyself);

        PutSleepwalker(at: (6.2f, -4.9f), scale: 0.8f);
        var (comp, _, blanket) = PutBed(at: (-5.45f, -4.9f), scale: 1.02f);
        // Comp is sitting up, so nobody lies under the blanket and its lump must not show.
        blanket["lump"].Hidden();
        comp.Answers("comp-yawn",
            Briefly(comp["mouth.open"], comp["mouth.smile"], 0.7f), MoveBy(comp, 0, 0.5f, 0.25f, Ease.OutQuad).AndBack());
    }
}
