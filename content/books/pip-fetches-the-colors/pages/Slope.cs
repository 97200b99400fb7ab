/*
 * Lets the reader pull the sled along a winding track from the upper left to the lower right, with
 * marks, a waving flag and Pip's cheer at the end. Direct builds the scene and keeps the orders
 * that PutJudges and PutFinish return, which run only when the ride arrives. The ride holds the
 * position on the track, while the sledge inside it holds the load, the flip and the hop. The
 * track, the starting place and the hints share _way, and ShowOnward chooses by height alone, so
 * its limits must fit those points.
 */
namespace Books.PipFetchesTheColors;

/// <summary>The sled goes down the winding track, and Pip leans into each bend. Three lemmings give their marks.</summary>
internal sealed class Slope : PolarPage
{
    /// <summary>
    /// Upper run to the right, bend, run to the left, bend, last run to the right. The first point
    /// is also where the ride starts.
    /// </summary>
    private static readonly (float X, float Y)[] _way =
    [
        (-5.3f, 2.52f), (-3.4f, 2.74f), (0.4f, 2.66f), (3.5f, 2.42f), (4.9f, 1.95f), (4.85f, 1.15f), (3.1f, 0.66f), (0.4f, 0.6f),
        (-2.6f, 0.58f), (-4.6f, 0.2f), (-5, -0.68f), (-3.5f, -1.4f), (-0.6f, -1.58f), (2, -1.5f), (4.75f, -1.5f),
    ];

    private static readonly string[] _marks = ["9", "10", "3"];

    private static readonly (float X, float Y)[] _circle = [(-1, 4), (1, 4.7f), (3.4f, 4.4f), (4, 3.9f), (2, 3.5f), (-0.4f, 3.6f)];

    protected override void Direct()
    {
        Open();
        var gull = PutGull(at: _circle[0], scale: 0.36f);
        Travel(gull, Path("Circle", _circle, closed: true), seconds: 9).Forever();
        PutTrees();
        var judge = PutJudges();
        var finish = PutFinish();

        // Flip and hop act on the inner sledge, so they don't disturb the position of the ride,
        // which the track and the height checks work with.
        var ride = Place("Ride", at: _way[0]);
        var sledge = Place("Sledge", inside: ride);
        Put("sledge", scale: 0.42f, inside: sledge);
        var pip = PutPip(at: (-0.5f, 0.26f), scale: 0.28f, inside: sledge);
        pip["leg-left"].Hidden();
        pip["leg-right"].Hidden();
        Put("jar", at: (0.12f, 0.48f), scale: 0.34f, inside: sledge);
        Put("brush", at: (0.42f, 0.48f), scale: 0.34f, turn: -8, inside: sledge);
        Put("bun", at: (0.74f, 0.48f), scale: 0.32f, inside: sledge);
        Put("sledge-rail", scale: 0.42f, inside: sledge);

        // He leans to where it goes, and looks there too.
        Every(0.25f, DirectionOf(ride)
            .Left(FlipTo(sledge, 180, 0.2f), TurnTo(pip, -12, 0.2f)).Right(FlipTo(sledge, 0, 0.2f), TurnTo(pip, -12, 0.2f))
            .Still(TurnTo(pip, 0, 0.3f)));
        // The first eight points cover the upper run, the right bend and the start of the way
        // back. Each is shifted by 0.3, so the first, (-5.3, 2.52), becomes (-5, 2.82).
        var show = Gesture(0.17f, [.. _way[..8].Select(Spot (point) => (point.X + 0.3f, point.Y + 0.3f))]);
        // Wherever it was left on its way, it wants to go on.
        var onward = Together(
            Play("hop"), MoveBy(sledge, 0, 0.3f, 0.13f).AndBack(), Turn(pip["bobble"], 360, 0.7f), Wait(0.4f).Then(ShowOnward(ride)));
        // Within 1 of the start the hint shows the long way; anywhere else it shows only the next
        // stretch.
        var beckon = Beckon(by: IsAt(ride, _way[0], within: 1).Yes(show).No(onward), after: 5);
        // The ride can be pulled back and arrive again, so raising the score stands alone inside
        // ByTurns, while marks, flag and laughter stand outside it.
        PullAlong(ride, Path("Track", _way)).BothWays().With(TipAfterRest().Off).Moving(Progress)
            .AtTheEnd(beckon.Off, ByTurns(Raise(Toys)), judge, finish, Laugh(pip), Flap(pip), Play("pip-hurray"));
    }

    /// <summary>The hand pulls it on as the track goes: to the right, around the bend, to the left, around the other one.</summary>
    private Check ShowOnward(Thing ride)
    {
        var (lane, right) = ((0.3f, 0.3f), Gesture(ride, 0.8f, (0.3f, 0.3f), (3.6f, 0.3f)));
        var left = Gesture(ride, 0.8f, lane, (-3, 0.3f));
        var rightBend = Gesture(ride, 0.4f, lane, (0.3f, -0.7f), (-1.5f, -0.9f));
        var leftBend = Gesture(ride, 0.4f, lane, (-0.1f, -0.7f), (1.6f, -1.2f));
        // Tested from the top down, each step taking the heights the one before left over. At
        // (4.85, 1.15) the ride is below 2.1 but above 0.75, so the right bend is shown; at (-5,
        // -0.68) only the limit of -1.2 is passed, which gives the left bend.
        return IsAbove(ride, 2.1f).More(right)
            .Less(IsAbove(ride, 0.75f).More(rightBend)
                .Less(IsAbove(ride, 0.35f).More(left)
                    .Less(IsAbove(ride, -1.2f).More(leftBend).Less(right))));
    }

    private void PutTrees()
    {
        foreach (var (x, y, scale) in ((float, float, float)[])
            [(-8.9f, 0.7f, 0.62f), (-7.7f, 1.35f, 0.5f), (-8, -0.75f, 0.78f), (8.9f, 1.1f, 0.6f), (7.75f, 0.75f, 0.7f)])
        {
            Shadow((x, y), 1.7f * scale);
            // The place sets the pace, about 1.93 at x = -8.9 and 2.47 at x = 8.9, so the trees
            // don't sway in step.
            var tree = Put("tree", at: (x, y), scale: scale).Sway(1.5f, 2.2f + x * 0.03f);
            var snow = Put("snow-heap", scale: 0.4f * scale).Hidden();
            tree.Answers("rustle", Together(Turn(tree, 7, 0.1f).AndBack(),
                Fly(snow, from: (x - 0.3f, y + 1.4f * scale), to: (x - 0.6f, y + 0.1f), seconds: 0.5f, Ease.InQuad)));
        }
        PutSnowman(at: (-8.3f, -2.55f), scale: 0.52f);
        var sign = Put("sign-bend", at: (6.95f, 0.85f), scale: 0.5f);
        sign.Answers("knock", Turn(sign, 360, 0.7f));
    }

    /// <summary>Returns how they judge. Nobody knows beforehand who is hard to please.</summary>
    private Plain PutJudges()
    {
        var marks = new List<Order>();
        for (var i = 0; i < 3; i++)
        {
            var x = 6.7f + 1.05f * i;
            // Each lemming has a full set of cards of its own, so two of them can show the same
            // mark.
            var cards = Array.ConvertAll(_marks, mark => Put("card-" + mark, at: (x + 0.3f, -0.6f), scale: 0.62f).Hidden());
            var lemming = Put("lemming", at: (x, -0.72f), scale: 0.8f);
            Blink(lemming["lids.closed"], every: 2.7f + 0.6f * i);
            // One card is picked, rises by 0.8, stays for 5 seconds and sinks. Moving a card to
            // itself means back to where it was put, ready to be picked again.
            var show = AnyOf([.. cards.Select(Order (card) => OneByOne(
                Move(card, (x + 0.3f, 0.2f), 0.3f, Ease.OutQuad).With(Show(card, 0.1f)),
                Wait(5), Move(card, card, 0.3f).With(Hide(card))))]);
            marks.Add(Wait(0.5f * i).Then(show, Play("pop-small")));
            lemming.Answers("lemming", Together(MoveBy(lemming, 0, 0.25f, 0.13f).AndBack(), show));
        }
        Shadow((7.8f, -1.08f), 4);
        Put("judges-table", at: (7.8f, -1.05f), scale: 0.78f);
        return Together([.. marks]);
    }

    /// <summary>Returns how the hare waves the flag.</summary>
    private Plain PutFinish()
    {
        var flag = Put("flag", at: (7.55f, -2.5f), scale: 0.7f);
        flag["cloth"].Sway(5, 0.7f);
        var hare = PutHare(at: (8.6f, -2.55f), scale: 0.5f);
        return Together(For(2, Turn(flag, 18, 0.2f).AndBack()), Laugh(hare));
    }
}
