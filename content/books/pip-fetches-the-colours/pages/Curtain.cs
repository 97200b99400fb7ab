/*
 * Lays out the bedroom at night, where the things answer a touch independently of each other.
 * Direct works from the wall and the window to the sleeper, then to the paints, and puts Pip last.
 * Curtain, rod and bench all take their middle from WindowX, so they move together if it changes.
 */
namespace Books.PipFetchesTheColours;

/// <summary>Pip paints Grandma Seal's white curtain while she sleeps, and what is left over goes on her quilt.</summary>
internal sealed class Curtain : Bedroom
{
    protected override void Direct()
    {
        Open("polar-night");
        DirectWall();
        var portrait = Put("portrait", at: (-8.15f, 3), scale: 0.72f).Sway(2, 2.3f);
        portrait.Answers("great-days", MoveBy(portrait["ball"], 0, 0.22f, 0.2f).AndBack(), Turn(portrait["seal"], 10, 0.2f).AndBack());

        var curtain = Put("curtain", at: (WindowX, 1.74f), scale: 0.95f);
        curtain.Answers("swish", Turn(curtain, 1.5f, 0.25f).AndBack());
        Put("rod", at: (WindowX, 4.82f), scale: 0.95f);
        DirectSleeper();
        DirectPaint();
        // With the full number of colours, PutPip has no stripes left to hide, so his whole cap is
        // coloured.
        PutPip(at: (-8.1f, -2.45f), scale: 0.46f, colours: Colours.Length);
    }

    private void DirectSleeper()
    {
        PutBed();
        // Head and blanket breathe with the same period of 1.9; change both or they drift apart.
        var grandma = Put("grandma-head", at: (7.25f, -0.35f), scale: 0.5f, turn: -10).Breathe(0.015f, 1.9f);
        var blanket = PutBlanket(x: 5.05f).Breathe(0.02f, 1.9f);
        PutQuilt("quilt");
        Tap((Thing[])[grandma, blanket], "seal-snore", bounce: 0.02f).With(
            Turn(grandma, 4, 0.5f).AndBack(), Turn(grandma["bun"], 14, 0.3f).AndBack());
    }

    private void DirectPaint()
    {
        Put("bench", at: (WindowX, -2.1f));
        foreach (var (i, colour) in Colours.Index())
        {
            // The colour's name picks the picture. Six colours at steps of 1.3 reach from x = -5.6
            // to 0.9.
            var pot = Put("pot-" + colour, at: (-5.6f + 1.3f * i, -2));
            pot.Answers("pot-plop", MoveBy(pot, 0, 0.35f, 0.15f).AndBack());
        }
        Put("pegs", at: (3.6f, 3.2f));
        foreach (var (brush, x) in ((string, float)[])[("small", 2.55f), ("middle", 3.45f), ("large", 4.5f)])
        {
            var hanging = Put("brush-" + brush, at: (x, 3.2f));
            hanging.Answers("brush-pick", Turn(hanging, 14, 0.2f).AndBack());
        }
    }
}
