using Stage;

namespace Director.Trials;

/// <summary>Leans after the finger that drags it, and swings back.</summary>
internal sealed class BendingPlant : Component, IBeginDrag, IDrag, IEndDrag
{
    // So far to a side it can't bend any more.
    private const float Reach = 4;

    private float _bend = 0.5f;
    private float _grip;
    private Tween? _swing;

    public void OnBeginDrag(PointerEvent pointer)
    {
        _swing?.Kill();
        _grip = pointer.PointAt().X - (_bend - 0.5f) * 2 * Reach;
    }

    public void OnDrag(PointerEvent pointer) => Bend(0.5f + (pointer.PointAt().X - _grip) / Reach / 2);

    public void OnEndDrag(PointerEvent pointer) =>
        _swing = Tweens.To(this, static b => b._bend, static (b, v) => b.Bend(v), 0.5f, 1.4f).Ease(Ease.OutElastic);

    private void Bend(float bend)
    {
        _bend = Calc.Clamp01(bend);
        Get<Animator>()!.Set("Bend", _bend);
    }
}
