namespace Playhouse.Games.AnimalMixing;

/// <summary>A dragged thing answers the very touch, long before that is a drag, and has stars when it lands where it belongs.</summary>
internal sealed class DragFeedback : Component, IPointerDown
{
    /// <summary>The part that is squeezed: a child that nothing else scales.</summary>
    internal Transform _squeezed = null!;
    internal SoundClip? _touchSound;

    /// <summary>The pool whose effect is shown at its goal; none for a thing that shows its own.</summary>
    internal string? _landingEffect;

    private const float Squeeze = 0.86f;

    private DragToZone _thing = null!;
    private Tween? _swing;

    protected override void OnWake()
    {
        _thing = Get<DragToZone>()!;
        _thing.Pasted.Add(() => Delay(Land, DragToZone.TimeTween));
    }

    public void OnPointerDown(PointerEvent pointer)
    {
        if (!_thing.IsOnOffer)
            return;
        _touchSound?.PlayOnce(pitch: Get<SoundSource>()!.Pitch);
        _swing?.Kill();
        _squeezed.Scale = (Squeeze, Squeeze, 1);
        _swing = _squeezed.ScaleTo(1, 0.6f).Ease(Ease.OutElastic);
    }

    private void Land()
    {
        if (_landingEffect != null)
            PoolObject.instance?.SpawnObject(_landingEffect, Transform.Position);
    }
}
