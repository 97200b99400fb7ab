namespace Playhouse.Games.MagicSchool;

/// <summary>A cloth gives way under the finger, before it is known whether that taps or drags.</summary>
internal sealed class ClothPressFeedback : Component, IPointerDown
{
    internal required Action _rustles;

    private Tween[] _squeezes = [];

    public void OnPointerDown(PointerEvent pointer)
    {
        foreach (var squeeze in _squeezes)
            squeeze.Finish();
        _squeezes = [.. Get<MovableCloth>()!.Pictures.Select(picture => picture.PunchScale((0.12f, -0.12f), 0.5f, swings: 4))];
        _rustles();
    }
}
