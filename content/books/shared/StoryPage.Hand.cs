namespace Books;

internal abstract partial class StoryPage
{
    /// <summary>
    /// A hand shows what to do: it comes, presses, and draws along these points. For <see cref="Page.Beckon"/>. Stop it when the child does
    /// it too.
    /// </summary>
    /// <param name="seconds">From each point to the next.</param>
    protected Chain Gesture(float seconds, params Spot[] way) => Gesture(null, seconds, way);

    /// <summary>The same within a thing, such as <see cref="Page.OnScreen"/>.</summary>
    protected Chain Gesture(Thing? inside, float seconds, params Spot[] way)
    {
        // Above the paper too.
        var hand = Put("hand", at: way[0], scale: 0.9f, inside: inside).InLayer(12).Hidden();
        var press = Resize(hand, 0.78f, 0.2f);
        // Whoever stops it ends its own fades too, so this one comes a moment later.
        var away = Wait(0.05f).Then(Hide(hand, 0.15f));
        return OneByOne(
        [
            Move(hand, way[0], 0).With(Show(hand, 0.3f)), Wait(0.5f), press, Wait(0.2f),
            .. way.Skip(1).Select(Cue (point) => Move(hand, point, seconds, way.Length > 2 ? Ease.Linear : Ease.InOutSine)),
            Resize(hand, 0.9f, 0.2f), Wait(0.7f), Hide(hand, 0.3f),
        ]).IfStopped(away);
    }
}
