namespace Playhouse.Gameplay;

/// <summary>Tells how far the mouse wheel turns over its object, in notches, down or to the right positive.</summary>
public sealed class PointerWheelProxy : Component, IPointerWheel
{
    internal readonly SceneEvent<float> _wheelTurned = new();

    public void OnPointerWheel(PointerEvent pointer) => _wheelTurned.Raise(pointer.WheelForward);
}
