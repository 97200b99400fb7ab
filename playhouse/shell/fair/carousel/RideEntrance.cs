namespace Playhouse.Shell;

/// <summary>A tap on the ride in the middle opens it; one that stands at a side comes to the middle.</summary>
internal sealed class RideEntrance : Component, IPointerClick
{
    internal Attraction _attraction = null!;
    internal CustomInfinityScrollSnap _row = null!;

    public void OnPointerClick(PointerEvent pointer)
    {
        UIController.PlayClickSound();
        if (_attraction.isInFocus)
            _attraction.OnClick();
        else
            _row.Fetch(_attraction.Transform.Position.X * Screen.PixelsPerUnit);
    }
}
