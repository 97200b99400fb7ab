/*
 * Builds the main menu in one pass: backdrop and music, the title board, the buttons, the title,
 * then the garden with its animals, and Snail at the end. The two reading buttons are kept because
 * the invitation needs both. The garden's things answer touches on their own and share nothing
 * with the buttons.
 */
namespace Books.PostForMole;

/// <summary>The title, two ways to read, and two languages, of which the chosen one shows at once.</summary>
internal sealed class Menu : GardenPage
{
    protected internal override PageKind Kind => PageKind.MainMenu;

    protected override void Direct()
    {
        Backdrop();
        WhenAnyOpened(Music("garden", volume: 0.5f));
        Put("title-board", at: (3.15f, 3.75f));

        var readToMe = Button("read-to-me", Does.ReadToMe, at: (1.3f, -0.7f), active: "read-to-me-pressed");
        var readMyself = Button("read-myself", Does.ReadMyself, at: (5.05f, -0.7f), active: "read-myself-pressed");
        Button("home", Does.LeaveBook, at: (-8.5f, 4.35f), active: "home-pressed", anchored: true);
        // Needs both reading buttons, so it comes after them. The home button isn't part of the
        // invitation.
        InviteToRead(readToMe, readMyself);
        PutTitle("menu", at: (3.15f, 3.55f), width: 6.8f, flags: (8.08f, 0.1f));

        DirectGarden();
        // By default she carries a letter and doesn't look worried, so she needs no more than a
        // place and a size here.
        PutSnail(at: (-5.72f, -4.92f), scale: 1.15f);
    }

    private void DirectGarden()
    {
        // Held to the left edge, as the sunflower is to the right one.
        var mailbox = Put("mailbox", at: (-8.56f, -3.05f)).Anchored(Edge.Left);
        mailbox.Answers("letter-flutter",
            Together(Turn(mailbox["lid"], 70, 0.3f).AndBack(), MoveBy(mailbox["letter"], 0, 0.5f, 0.4f).AndBack(), Laugh(mailbox)),
            Together(Turn(mailbox["flag"], -40, 0.2f).AndBack(), Turn(mailbox["box"], 8, 0.15f).AndBack()));

        var robin = Put("robin", at: (-1.47f, -0.41f));
        robin["tail"].Sway(8, 0.9f);
        Blink(robin["lids.closed"], every: 3.1f);
        robin.Answers("chirp",
            Briefly(robin["beak.open"], robin["beak.closed"], seconds: 0.6f),
            Together(MoveBy(robin, 0, 0.9f, 0.35f).AndBack(), Turn(robin["wing"], -60, 0.12f).AndBack()));

        // The air drifts slowly with the butterfly inside, which floats, turns and jumps by
        // itself. Its wings sway by opposite angles, so they beat against each other.
        var air = Place("Air", (-5.6f, 0.8f)).Drift(2.4f, 5);
        var butterfly = Put("menu-butterfly", inside: air).Float(0.5f, 1.3f);
        butterfly["wing-left"].Sway(24, 0.22f);
        butterfly["wing-right"].Sway(-24, 0.22f);
        butterfly.Answers("swish", Turn(butterfly, 360, 0.8f), MoveBy(butterfly, 1, 1.4f, 0.6f).AndBack());

        var apple = Put("apple", at: (1.15f, -4.82f));
        apple["worm"].Sway(8, 1.2f);
        // The worm hides for 0.6 seconds by shrinking to a hundredth, and grows back to full size.
        // The steps must run one by one, as they change the same size.
        apple.Answers("pop-small",
            OneByOne(Resize(apple["worm"], 0.01f, 0.2f), Wait(0.6f), Resize(apple["worm"], 1, 0.25f)),
            Laugh(apple));

        var sunflower = Put("sunflower", at: (8.15f, -5.25f)).Anchored(Edge.Right);
        sunflower["stem"].Sway(4, 2.4f);
        Blink(sunflower["lids.closed"], every: 4.3f);
        sunflower.Answers("flower-giggle", Laugh(sunflower), Turn(sunflower["head"], 360, 0.9f));
    }
}
