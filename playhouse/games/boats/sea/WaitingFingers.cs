namespace Playhouse.Games.Boats;

/// <summary>A finger that rests on the water steers the boat as soon as it is out of its port, or as another finger lets it go.</summary>
internal sealed class WaitingFingers : Component
{
    protected override void OnFrame()
    {
        var isWaiting = Touches.Count > 0 && BoatDrag.instance is { isTouchable: true, isDraging: false };
        if (isWaiting && BoatFloat.instance is { Floating: false } sea)
            TouchTargetDispatcher.Instance?.OfferAgain(sea);
    }
}
