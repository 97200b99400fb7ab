namespace Books;

/// <summary>
/// How a hand shows what to do. Games show it to a child who rests, again and again: the hand goes as soon as a finger comes down, and
/// never comes again once what feels the fingers is stopped.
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
    public static Fingers ShowTaps(this Page page, params Spot[] points)
    {
        var hand = PutHand(page);
        return ShowAfterRest(page, hand, [page.Move(hand, points[0], 0)],
            [.. points.SelectMany(point => Tap(page, hand, [page.Move(hand, point, 0.4f)]))]);
    }

    /// <summary>It taps what can be turned next, wherever that lies.</summary>
    public static Fingers ShowNext(this TurningGamePage page)
    {
        var (hand, next) = (PutHand(page, scale: 0.85f), page.NextStep);
        return ShowAfterRest(page, hand, Into(page, hand, next.From),
            [.. Tap(page, hand, Into(page, hand, next.From, 0.4f)), .. Tap(page, hand, Into(page, hand, next.To, 0.4f))]);
    }

    /// <summary>It drags a loose piece to where it belongs.</summary>
    public static Fingers ShowNext(this JigsawPage page)
    {
        var (hand, next) = (PutHand(page, scale: 0.85f), page.NextStep);
        return ShowAfterRest(page, hand, Into(page, hand, next.From), Drag(page, hand, Into(page, hand, next.To, 1.3f)));
    }

    /// <summary>It leads the hero of a maze on its way, from wherever that has come to rest.</summary>
    public static Fingers ShowNext(this MazePage page, Thing hero)
    {
        var (hand, next) = (PutHand(page, scale: 0.85f), page.NextStep);
        Cue[] way = [.. Into(page, hand, page.NextCorner, 0.65f), .. Into(page, hand, next.To, 0.65f)];
        return ShowAfterRest(page, hand, Into(page, hand, next.From), Drag(page, hand, way), hero);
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

    private static Chain Show(Page page, Thing hand, Cue[] from, Cue[] gesture) =>
        page.OneByOne([page.Change(hand["hand.up"]), .. from, page.Show(hand, 0.3f), .. gesture, page.Hide(hand, 0.3f)])
            // Whatever stops the hand ends its own fades too, so this one comes a moment later.
            .IfStopped(page.Wait(0.05f).Then(page.Hide(hand, 0.1f)));

    /// <param name="walker">While it walks, nobody rests.</param>
    private static Fingers ShowAfterRest(Page page, Thing hand, Cue[] from, Cue[] gesture, Thing? walker = null)
    {
        var show = Show(page, hand, from, gesture);
        var rest = page.Wait(Rest).FromTheStart().Then(show);
        show.Then(rest);
        Order[] goes = [rest.Off, show.Off];
        var fingers = page.Fingers().With(goes).IfStopped(goes).Then(rest);
        if (walker == null)
            return fingers;
        Order[] again = [.. goes, rest];
        var watch = page.Every(0.2f, page.DirectionOf(walker).Left(again).Right(again).Up(again).Down(again));
        return fingers.With(watch.Off).IfStopped(watch.Off).Then(watch);
    }
}
