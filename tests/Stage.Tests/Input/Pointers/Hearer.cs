namespace Stage.Tests;

/// <summary>Writes down the calls that it gets, and does what a test tells it to.</summary>
internal abstract class Hearer(List<string> heard) : Component
{
    public Dictionary<string, Action<PointerEvent>> On { get; } = [];

    protected void Hear(string what, PointerEvent pointer)
    {
        heard.Add($"{SceneObject.Name} {what}");
        if (On.TryGetValue(what, out var act))
            act(pointer);
    }
}

internal sealed class PressHearer(List<string> heard) : Hearer(heard), IPointerDown, IPointerUp, IPointerClick, IPointerHold
{
    public void OnPointerDown(PointerEvent pointer) => Hear("down", pointer);
    public void OnPointerUp(PointerEvent pointer) => Hear("up", pointer);
    public void OnPointerClick(PointerEvent pointer) => Hear("click", pointer);
    public void OnPointerHold(PointerEvent pointer) => Hear("hold", pointer);
}

internal sealed class DragHearer(List<string> heard) : Hearer(heard), IBeforeDrag, IBeginDrag, IDrag, IEndDrag
{
    public void OnBeforeDrag(PointerEvent pointer) => Hear("before", pointer);
    public void OnBeginDrag(PointerEvent pointer) => Hear("begin", pointer);
    public void OnDrag(PointerEvent pointer) => Hear("drag", pointer);
    public void OnEndDrag(PointerEvent pointer) => Hear("end", pointer);
}

internal sealed class OverHearer(List<string> heard) : Hearer(heard), IPointerEnter, IPointerExit, IPointerReleasedOver, IPointerWheel
{
    public void OnPointerEnter(PointerEvent pointer) => Hear("enter", pointer);
    public void OnPointerExit(PointerEvent pointer) => Hear("exit", pointer);
    public void OnPointerReleasedOver(PointerEvent pointer) => Hear("receive", pointer);
    public void OnPointerWheel(PointerEvent pointer) => Hear($"wheel {pointer.Wheel.Y}", pointer);
}
