/*
 * Lets the child paint the eight areas of the curtain and, as an extra, the quilt, and keeps the
 * colors as scores. DirectPaint returns a counter holding the place of the chosen color, which
 * Direct and Remember read whenever something is painted. Painting all areas finishes the toy and
 * raises Toys; the quilt has only a small feast of its own. DirectSleeper puts Grandma Seal and
 * returns the quilt to be painted.
 */
namespace Books.PipFetchesTheColors;

/// <summary>Pip paints Grandma Seal's white curtain while she sleeps, and what is left over goes on her quilt.</summary>
internal sealed class Curtain : Bedroom
{
    /// <summary>
    /// The paint at each place belongs to the name at the same place in Colors, so both lists must
    /// keep the same order and length.
    /// </summary>
    private static readonly string[] _paints = ["#f2645a", "#ff9d4d", "#ffd34e", "#7ccb62", "#4fa9e8", "#b08ce8"];

    /// <summary>How wide they paint, and how well they cover.</summary>
    private static readonly (string Name, float X, float Width, float Covers)[] _brushes =
        [("small", 2.55f, 30, 9), ("middle", 3.45f, 70, 8), ("large", 4.5f, 110, 7)];

    /// <summary>What a hand shows: each area, where to tap it, and with which color.</summary>
    private static readonly (string Area, float X, float Y, string Color)[] _idea =
    [
        ("star", -5, 3.8f, "yellow"), ("moon", -0.4f, 3.9f, "yellow"), ("sky-1", -2.6f, 4.2f, "blue"), ("sky-3", -2.6f, 2.1f, "blue"),
        ("sky-2", -2.6f, 3.1f, "violet"), ("sky-4", -3, 1, "violet"), ("hill-left", -4.9f, 0.1f, "green"),
        ("hill-right", -0.5f, 0.3f, "green"),
    ];

    private static readonly (float X, float Y) _firstPot = (-5.6f, -2);
    private const float PotsApart = 1.3f;

    protected override void Direct()
    {
        Open("polar-night");
        DirectWall();
        var portrait = Put("portrait", at: (-8.15f, 3), scale: 0.72f).Sway(2, 2.3f);
        portrait.Answers("great-days", MoveBy(portrait["ball"], 0, 0.22f, 0.2f).AndBack(), Turn(portrait["seal"], 10, 0.2f).AndBack());

        var curtain = Put("curtain", at: (WindowX, 1.74f), scale: 0.95f);
        Put("rod", at: (WindowX, 4.82f), scale: 0.95f);
        var quilt = DirectSleeper();
        var chosen = DirectPaint();
        var pip = PutPip(at: (-8.1f, -2.45f), scale: 0.46f, colors: Colors.Length);

        var tip = TipAfterRest();
        // Counts areas, not strokes: each area adds to it only when its own counter reaches 1.
        // Painting the moon three times counts once.
        var painted = Counter().With(tip.Off, Laugh(pip));
        // The hints are nested from the last to the first, so the star is asked about first. An
        // area already painted passes on to the next. For an unpainted one, the hand shows the
        // area if its color is chosen, or else the pot: number 2 is at -5.6 + 2.6 = -3. Each area
        // must occur once in _idea, as this loop also makes it paintable.
        Order next = Together();
        foreach (var (area, x, y, color) in _idea.Reverse())
        {
            var strokes = Counter().Reaches(1, painted, Progress);
            Paint(curtain[area]).With([Play("paint-fill"), strokes, .. Remember(area, chosen)]);
            var number = Array.IndexOf(Colors, color);
            var pick = Gesture(0, (_firstPot.X + PotsApart * number, _firstPot.Y + 0.6f));
            next = Is(strokes, 0).Yes(Is(chosen, number).Yes(Gesture(0, (x, y))).No(pick)).No(next);
        }
        var beckon = Beckon(by: next, after: 4);
        painted.Reaches(Areas.Length, beckon.Off, Raise(Toys), Play("pip-hurray"), Flap(pip), Feast((WindowX, 2)));
        // One condition for each color, of which just the chosen one holds at a stroke. So a
        // stroke raises the score for all strokes and that of its color.
        var used = Colors.Select(Order (color, i) => Is(chosen, i).Yes(Raise(Quilt + color)));
        var quilted = Counter().Reaches(6, Laugh(pip), Play("star"), Feast((5.2f, -1.2f)));
        PaintByBrush(quilt).With([Play("brush", volume: 0.5f), tip.Off, Raise(Quilt), quilted, .. used]);
    }

    /// <summary>
    /// Stores the place of the chosen color plus 1, by raising from zero. With 3 chosen, the score
    /// is cleared, raised once, then three times more, and ends at 4. With 0 chosen it ends at 1,
    /// which keeps 0 free for an unpainted area.
    /// </summary>
    private Order[] Remember(string area, Counter chosen)
    {
        Order one = Raise(area);
        var others = Enumerable.Range(1, Colors.Length - 1).Select(Order (i) => Is(chosen, i).Yes([.. Enumerable.Repeat(one, i)]));
        return [Clear(area), one, .. others];
    }

    /// <summary>She snores a little. Returns her quilt.</summary>
    private Thing DirectSleeper()
    {
        PutBed();
        var grandma = Put("grandma-head", at: (7.25f, -0.35f), scale: 0.5f, turn: -10).Breathe(0.015f, 1.9f);
        var blanket = PutBlanket(x: 5.05f).Breathe(0.02f, 1.9f);
        var quilt = PutQuilt("quilt");

        var bubble = Put("snore-bubble", at: (7.35f, -0.15f), scale: 0.3f).Hidden();
        // The bubble is made small again after it has popped and is out of sight. Without that,
        // the next snore would begin with a full-sized bubble.
        var snore = Together(Turn(grandma, 4, 0.7f).AndBack(), OneByOne(
            Show(bubble, 0.1f), Resize(bubble, 0.85f, 0.7f, Ease.OutQuad), Resize(bubble, 0.6f, 0.4f), Resize(bubble, 1, 0.6f),
            Hide(bubble, 0.08f).With(Play("pop-small", volume: 0.3f)), Resize(bubble, 0.3f, 0)));
        Every(8, snore);
        Tap((Thing[])[grandma, blanket], "seal-snore", bounce: 0.02f).With(snore, Turn(grandma["bun"], 14, 0.3f).AndBack());
        return quilt;
    }

    /// <summary>The brushes take on the color that is chosen. Returns its place among all.</summary>
    private Counter DirectPaint()
    {
        Put("bench", at: (WindowX, -2.1f));
        var pots = Colors.Select((color, i) =>
            (Put("pot-" + color, at: (_firstPot.X + PotsApart * i, _firstPot.Y)), _paints[i])).ToArray();
        Put("pegs", at: (3.6f, 3.2f));
        var brushes = Array.ConvertAll(_brushes, brush => Put("brush-" + brush.Name, at: (brush.X, 3.2f)));
        Brushes("brush-pick", [.. _brushes.Select((brush, i) => (brushes[i], brush.Width, brush.Covers))]);
        var chosen = Counter();
        foreach (var (i, pot) in PaintPots("pot-plop", pots).Index())
        {
            pot.With([.. brushes.Select(Order (brush) => Change(brush["hair." + Colors[i]]))]);
            // A counter can only be cleared or raised, so the fourth pot sets it to zero and
            // raises it three times. Without the zero, choosing place 2 and then 3 would give 5.
            pot.With([chosen.Zero, .. Enumerable.Repeat((Order)chosen, i)]);
        }
        return chosen;
    }
}
