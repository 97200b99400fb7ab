namespace Books;

/// <summary>
/// How a hand shows what to do, one thing at a time. Games show it again and again to a child who rests or keeps trying in vain. It never
/// comes again once it is stopped.
/// </summary>
internal static class Gestures
{
    private const float Rest = 5;

    /// <summary>Once, it presses at the first of these points and draws along the others.</summary>
    /// <param name="seconds">From each point to the next.</param>
    public static Chain ShowOnce(this Page page, Thing? inside, float seconds, Spot[] way)
    {
        var (hand, ease) = (PutHand(page, scale: 0.9f, inside), way.Length > 2 ? Ease.Linear : Ease.InOutSine);
        return Show(page, hand, [page.Move(hand, way[0], 0)],
            Drag(page, hand, [.. way.Skip(1).Select(point => page.Move(hand, point, seconds, ease))]));
    }

    /// <summary>It taps at each of these points.</summary>
    public static Beckon ShowTaps(this Page page, params Spot[] points)
    {
        var hand = PutHand(page);
        return ShowAfterRest(page, Show(page, hand, [page.Move(hand, points[0], 0)],
            [.. points.SelectMany(point => Tap(page, hand, [page.Move(hand, point, 0.4f)]))]));
    }

    /// <summary>It taps what can be turned next, wherever that lies.</summary>
    public static Beckon ShowNext(this TurningGamePage page)
    {
        var (hand, next) = (PutHand(page, scale: 0.85f), page.NextStep);
        return ShowNext(page, hand, next.From,
            [.. Tap(page, hand, Into(page, hand, next.From, 0.4f)), .. Tap(page, hand, Into(page, hand, next.To, 0.4f))]);
    }

    /// <summary>It drags a loose piece to where it belongs.</summary>
    public static Beckon ShowNext(this JigsawPage page)
    {
        var (hand, next) = (PutHand(page, scale: 0.85f), page.NextStep);
        return ShowNext(page, hand, next.From, Drag(page, hand, Into(page, hand, next.To, 1.3f)));
    }

    /// <summary>It leads the hero of a maze on its way, from wherever that has come to rest.</summary>
    public static Beckon ShowNext(this MazePage page, Thing hero)
    {
        var (hand, next) = (PutHand(page, scale: 0.85f), page.NextStep);
        Cue[] way = [.. Into(page, hand, page.NextCorner, 0.65f), .. Into(page, hand, next.To, 0.65f)];
        Order walks = page.Progress;
        page.Every(0.2f, page.DirectionOf(hero).Left(walks).Right(walks).Up(walks).Down(walks));
        return ShowNext(page, hand, next.From, Drag(page, hand, way));
    }

    /// <summary>Above the paper, and the pieces of every game.</summary>
    private static Thing PutHand(Page page, float scale = 1, Thing? inside = null) =>
        page.Put("hand", scale: scale, inside: inside).InLayer(12).Hidden();

    private static Cue[] Into(Page page, Thing hand, Thing place, float seconds = 0) =>
        [page.PutInto(hand, place), page.Move(hand, (0, 0), seconds)];

    private static Cue[] Tap(Page page, Thing hand, Cue[] way) =>
    [
        .. way, page.Wait(0.15f), page.Change(hand["hand.down"]), page.Wait(0.25f),
        page.Change(hand["hand.up"]), page.Wait(0.35f),
    ];

    private static Cue[] Drag(Page page, Thing hand, Cue[] way) =>
    [
        page.Wait(0.3f), page.Change(hand["hand.down"]), page.Wait(0.3f), .. way,
        page.Wait(0.2f), page.Change(hand["hand.up"]), page.Wait(0.4f),
    ];

    private static Chain Show(Page page, Thing hand, Cue[] from, Cue[] gesture)
    {
        // Whatever stops the hand ends its own fades too, so this one comes a moment later.
        var goes = page.Wait(0.05f).Then(page.Hide(hand, 0.1f));
        return page.OneByOne([page.Change(hand["hand.up"]), .. from, page.Show(hand, 0.3f), .. gesture, page.Hide(hand, 0.3f)])
            .With(goes.Off).IfStopped(goes).Alone();
    }

    /// <param name="next">Hidden while there is nothing to do.</param>
    private static Beckon ShowNext(Page page, Thing hand, Thing next, Cue[] gesture)
    {
        var show = Show(page, hand, Into(page, hand, next), gesture);
        var isThere = page.IsVisible(page.Box("Next", default, 0.1f, 0.1f, "#ffffff00", inside: next));
        var soon = page.Wait(0.2f).Then(isThere);
        page.StopWithTouch(soon);
        return ShowAfterRest(page, show, isThere.Yes(show).No(soon));
    }

    private static Beckon ShowAfterRest(Page page, Chain show, Order? ask = null)
    {
        page.Fingers();
        return page.Beckon(by: ask ?? show, after: Rest).IfStopped(show.Off);
    }
}
