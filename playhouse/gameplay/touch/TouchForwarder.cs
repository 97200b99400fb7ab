namespace Playhouse.Gameplay;

/// <summary>Tells what is seen through its object of the fingers that land there. Drags and the mouse wheel stay with the object.</summary>
internal sealed class TouchForwarder : Component, IPointerDown
{
    private readonly List<PointerHit> _hits = [];

    public void OnPointerDown(PointerEvent pointer)
    {
        Pointers.FindAll(pointer.Position, _hits);
        foreach (var hit in _hits)
            if (hit.Blocks && hit.Object.GetAbove<TouchForwarder>() != this)
            {
                Pointers.Tell<IPointerDown>(hit.Object, pointer, static (handler, pointer) => handler.OnPointerDown(pointer));
                return;
            }
    }
}
