namespace Books;

internal abstract partial class StoryPage
{
    /// <summary>A hand shows what to do: it comes, presses, and draws along these points. For <see cref="Page.Beckon"/>.</summary>
    /// <param name="seconds">From each point to the next.</param>
    protected Chain Gesture(float seconds, params Spot[] way)
    {
        var hand = Put("hand", at: way[0], scale: 0.9f).InLayer(5).Hidden();
        var press = Resize(hand, 0.78f, 0.2f);
        return OneByOne(
        [
            Move(hand, way[0], 0).With(Show(hand, 0.3f)), Wait(0.2f), press,
            .. way.Skip(1).Select(Cue (point) => Move(hand, point, seconds)),
            Resize(hand, 0.9f, 0.2f), Hide(hand, 0.3f),
        ]);
    }
}
