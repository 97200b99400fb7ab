namespace Playhouse.Games.MagicSchool;

/// <summary>Each notch of the mouse wheel over a ring of clothes, or over its arrows, presses an arrow.</summary>
internal sealed class RingWheel : Component, IPointerWheel
{
    private WheelNotches _notches;

    public void OnPointerWheel(PointerEvent pointer)
    {
        var arrows = Get<DressingButtons>()!;
        var notches = _notches.Add(pointer.WheelForward);
        for (var i = 0; i < Math.Abs(notches); i++)
            (notches < 0 ? arrows.buttonLeft : arrows.buttonRight).Click();
    }
}
