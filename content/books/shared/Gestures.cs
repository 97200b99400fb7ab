namespace Books;

/// <summary>
/// How a hand shows a game to a child who rests, again and again. It goes as soon as a finger comes down, and
/// never comes again once what feels the fingers is stopped.
/// </summary>
internal static class Gestures
{
    private const float Rest = 5;

    /// <summary>It taps at each of these points.</summary>
    public static Fingers ShowTaps(this Page page, params ReadOnlySpan<Spot> points)
    {
        var hand = PutHand(page);
        List<Cue> taps = [];
        foreach (var point in points)
            taps.AddRange(
            [
                page.Move(hand, point, 0.4f), page.Wait(0.15f), page.Change(hand["hand.down"]), page.Wait(0.25f),
                page.Change(hand["hand.up"]), page.Wait(0.35f),
            ]);
        return ShowAfterRest(page, hand, points[0], taps);
    }

    /// <summary>It takes hold of something, and drags it along these points.</summary>
    public static Fingers ShowDrag(this Page page, Spot from, params Spot[] way)
    {
        var hand = PutHand(page);
        return ShowAfterRest(page, hand, from,
        [
            page.Wait(0.3f), page.Change(hand["hand.down"]), page.Wait(0.3f),
            .. way.Select(point => page.Move(hand, point, 1.3f / way.Length)), page.Wait(0.2f),
            page.Change(hand["hand.up"]), page.Wait(0.4f),
        ]);
    }

    /// <summary>Above the pieces of every game.</summary>
    private static Thing PutHand(Page page) => page.Put("hand").InLayer(12).Hidden();

    private static Fingers ShowAfterRest(Page page, Thing hand, Spot from, IEnumerable<Cue> gesture)
    {
        var show = page.OneByOne(
            [page.Change(hand["hand.up"]), page.Move(hand, from, 0), page.Show(hand, 0.3f), .. gesture, page.Hide(hand, 0.3f)]);
        var rest = page.Wait(Rest).FromTheStart().Then(show);
        show.Then(rest);
        // Whatever stops the hand ends its own fades too, so this one comes a moment later.
        Order[] goes = [rest.Off, show.Off, page.Wait(0.05f).Then(page.Hide(hand, 0.1f))];
        return page.Fingers().With(goes).IfStopped(goes).Then(rest);
    }
}
