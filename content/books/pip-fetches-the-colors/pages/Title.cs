/*
 * Sets up the title page, with two buttons for the way of reading, the title itself, a waving Pip
 * and some neighbors to touch. Direct puts the board first, then calls DirectNeighbors, and only
 * then adds the buttons, the title and Pip. The neighbors wire their own answers, so nothing has
 * to be handed back.
 */
namespace Books.PipFetchesTheColors;

/// <summary>The title, two ways to read, and two languages. The buttons above all pages are here too.</summary>
internal sealed class Title : PolarPage
{
    protected override void Direct()
    {
        Backdrop();
        TurnBySwipe();
        WhenAnyOpened(Music("polar", volume: 0.5f));
        Put("title-board", at: (0.5f, 3.75f));
        DirectNeighbors();

        var readToMe = Button("read-to-me", Does.ReadToMe, at: (-1.2f, 0.35f), active: "read-to-me-pressed");
        var readMyself = Button("read-myself", Does.ReadMyself, at: (2.65f, 0.35f), active: "read-myself-pressed");
        InviteToRead(readToMe, readMyself);
        PutTitle("title", at: (0.5f, 3.48f), width: 6.8f, flags: (5.9f, 1.15f));
        Shadow((-5.3f, -4.62f), 4.6f);
        var pip = PutPip(at: (-5.3f, -4.7f), scale: 0.88f, colors: Colors.Length);
        // The arm is raised at once on opening, and the wave below swings it from there.
        WhenAnyOpened(TurnTo(pip["arm-right"], 62, 0));
        Every(5, For(1.2f, Turn(pip["arm-right"], 26, 0.15f).AndBack()));
    }

    private void DirectNeighbors()
    {
        var air = Place("Air", (-8.4f, 1.9f)).Drift(1.2f, 5);
        PutGull(at: (0, 0), scale: 0.6f, inside: air);

        var hole = Put("ice-hole", at: (0.4f, -3.5f), scale: 1.1f);
        var window = Window("Above-the-ice", at: (0.4f, -1.5f), width: 4, height: 4);
        // Its place counts from the middle of the window, so it waits at y = -4.9, under the
        // window's lower edge at -3.5, and is cut off there. The jump lifts it by 3.1 to -1.8.
        var fish = Put("jumper", at: (0, -3.4f), turn: 60, scale: 0.75f, inside: window).Clipped();
        fish["tail"].Sway(14, 0.2f);
        Put("ice-rim", at: (0.4f, -3.5f), scale: 1.1f);
        // The turn from 60 to -60 lasts as long as the leap up and back, so the fish rises and
        // dives head first.
        var jump = Together(Play("splash"), MoveBy(fish, 0, 3.1f, 0.5f, Ease.OutQuad).AndBack(), Turn(fish, -120, 1).HomeIfStopped());
        Tap((Thing[])[hole, fish], bounce: 0.03f).With(jump);

        Shadow((3.2f, -4.55f), 2);
        var wool = Put("wool", at: (3.5f, -4.6f));
        wool.Answers("hop", Turn(wool["ball"], -360, 0.8f), MoveBy(wool["ball"], 0, 0.6f, 0.25f).AndBack());
        Shadow((6.2f, -4.65f), 2.6f);
        PutSnowman(at: (6.2f, -4.7f), scale: 0.78f);
    }
}
