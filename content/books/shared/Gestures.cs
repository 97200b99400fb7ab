namespace Books;

/// <summary>How a hand shows a game to a child who has never seen it.</summary>
internal static class Gestures
{
    /// <summary>After a while it comes, taps at each of these points, and goes.</summary>
    public static void ShowTaps(this Page page, float after, params ReadOnlySpan<Spot> points)
    {
        var hand = page.Put("hand").InLayer(5).Hidden();
        List<Cue> taps = [];
        foreach (var point in points)
            taps.AddRange(
            [
                page.Move(hand, point, 0.4f), page.Wait(0.15f), page.Change(hand["hand.down"]), page.Wait(0.25f),
                page.Change(hand["hand.up"]), page.Wait(0.35f),
            ]);
        page.Wait(after).Then(page.Show(hand, 0.3f), page.OneByOne([.. taps, page.Hide(hand, 0.3f)]));
    }
}
