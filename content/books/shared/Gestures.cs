namespace Books;

/// <summary>
/// How a hand shows a game to a child who rests, again and again. It goes as soon as a finger comes down, and
/// never comes again once what feels the fingers is stopped.
/// </summary>
internal static class Gestures
{
    private const float Rest = 5;

    /// <summary>Brings the hand somewhere.</summary>
    private delegate Cue[] Way(float seconds);

    /// <summary>It taps at each of these points.</summary>
    public static Fingers ShowTaps(this Page page, params Spot[] points)
    {
        var hand = PutHand(page);
        return ShowTaps(page, hand, Array.ConvertAll(points, point => To(page, hand, point)));
    }

    /// <summary>It takes hold of something, and drags it along these points.</summary>
    public static Fingers ShowDrag(this Page page, Spot from, params Spot[] way)
    {
        var hand = PutHand(page);
        return ShowDrag(page, hand, To(page, hand, from), Array.ConvertAll(way, point => To(page, hand, point)));
    }

    /// <summary>It taps what can be turned next, wherever that lies.</summary>
    public static Fingers ShowNext(this TurningGamePage page)
    {
        var (hand, next) = (PutHand(page, scale: 0.85f), page.NextStep);
        return ShowTaps(page, hand, Into(page, hand, next.From), Into(page, hand, next.To));
    }

    /// <summary>It drags a loose piece to where it belongs.</summary>
    public static Fingers ShowNext(this JigsawPage page)
    {
        var (hand, next) = (PutHand(page, scale: 0.85f), page.NextStep);
        return ShowDrag(page, hand, Into(page, hand, next.From), Into(page, hand, next.To));
    }

    /// <summary>It leads the hero of a maze on its way, from wherever that has come to rest.</summary>
    public static Fingers ShowNext(this MazePage page, Thing hero)
    {
        var (hand, next) = (PutHand(page, scale: 0.85f), page.NextStep);
        var from = Into(page, hand, next.From);
        return ShowAfterRest(page, hand, from, Drag(page, hand, Into(page, hand, page.NextCorner), Into(page, hand, next.To)), hero);
    }

    /// <summary>Above the pieces of every game.</summary>
    private static Thing PutHand(Page page, float scale = 1) => page.Put("hand", scale: scale).InLayer(12).Hidden();

    private static Way To(Page page, Thing hand, Spot point) => seconds => [page.Move(hand, point, seconds)];

    private static Way Into(Page page, Thing hand, Thing place) =>
        seconds => [page.PutInto(hand, place), page.Move(hand, (0, 0), seconds)];

    private static Fingers ShowTaps(Page page, Thing hand, params Way[] ways) => ShowAfterRest(page, hand, ways[0],
        ways.SelectMany(IEnumerable<Cue> (way) =>
        [
            .. way(0.4f), page.Wait(0.15f), page.Change(hand["hand.down"]), page.Wait(0.25f),
            page.Change(hand["hand.up"]), page.Wait(0.35f),
        ]));

    private static Fingers ShowDrag(Page page, Thing hand, Way from, params Way[] ways) =>
        ShowAfterRest(page, hand, from, Drag(page, hand, ways));

    private static Cue[] Drag(Page page, Thing hand, params Way[] ways) =>
    [
        page.Wait(0.3f), page.Change(hand["hand.down"]), page.Wait(0.3f), .. ways.SelectMany(way => way(1.3f / ways.Length)),
        page.Wait(0.2f), page.Change(hand["hand.up"]), page.Wait(0.4f),
    ];

    /// <param name="walker">While it walks, nobody rests.</param>
    private static Fingers ShowAfterRest(Page page, Thing hand, Way from, IEnumerable<Cue> gesture, Thing? walker = null)
    {
        var show = page.OneByOne([page.Change(hand["hand.up"]), .. from(0), page.Show(hand, 0.3f), .. gesture, page.Hide(hand, 0.3f)]);
        var rest = page.Wait(Rest).FromTheStart().Then(show);
        show.Then(rest);
        // Whatever stops the hand ends its own fades too, so this one comes a moment later.
        Order[] goes = [rest.Off, show.Off, page.Wait(0.05f).Then(page.Hide(hand, 0.1f))];
        var fingers = page.Fingers().With(goes).IfStopped(goes).Then(rest);
        if (walker == null)
            return fingers;
        Order[] again = [.. goes, rest];
        var watch = page.Every(0.2f, page.DirectionOf(walker).Left(again).Right(again).Up(again).Down(again));
        return fingers.With(watch.Off).IfStopped(watch.Off).Then(watch);
    }
}
