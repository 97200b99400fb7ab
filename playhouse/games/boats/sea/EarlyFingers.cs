namespace Playhouse.Games.Boats;

/// <summary>A finger that was on the water before the boat could sail steers it as soon as it can.</summary>
internal sealed class EarlyFingers : Component
{
    protected override void OnFrame()
    {
        if (BoatDrag.instance is not { isTouchable: true })
            return;
        TouchTargetDispatcher.Instance?.OfferAgain();
        Enabled = false;
    }
}
