namespace Playhouse.Games.Cars;

/// <summary>Gives the car a push, for a child who taps where it should hold.</summary>
internal sealed class PushOnTouch : Component, IPointerDown
{
    public void OnPointerDown(PointerEvent pointer) => CarWheel.instance?.Push();
}
