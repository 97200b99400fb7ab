namespace Playhouse.Games.ColoringByTask;

/// <summary>Lies above a zone and belongs to it: paint that is carried here is carried there.</summary>
internal sealed class ZoneOverlay : Component, IPointerReleasedOver
{
    internal ZoneTouches _zone = null!;

    public void OnPointerReleasedOver(PointerEvent pointer) => _zone.OnPointerReleasedOver(pointer);
}
