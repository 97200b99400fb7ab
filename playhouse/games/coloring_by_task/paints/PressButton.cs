namespace Playhouse.Games.ColoringByTask;

/// <summary>Counts as clicked as soon as a finger lands on it: small hands slip off before they lift.</summary>
internal sealed class PressButton : Button
{
    public override void OnPointerDown(PointerEvent pointer)
    {
        base.OnPointerDown(pointer);
        Click();
    }

    public override void OnPointerClick(PointerEvent pointer) { }
}
