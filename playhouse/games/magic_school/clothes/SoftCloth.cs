namespace Playhouse.Games.Dressing;

/// <summary>A cloth gives way under the finger, before it is known whether that taps or drags.</summary>
internal sealed class SoftCloth : Component, IPointerDown
{
    internal Transform _picture = null!;

    private Tween? _squeeze;

    public void OnPointerDown(PointerEvent pointer)
    {
        _squeeze?.Finish();
        _squeeze = _picture.PunchScale((0.12f, -0.12f), 0.5f, swings: 4);
        DressingRoom.Play("cloth-up");
    }
}
