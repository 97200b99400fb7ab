namespace Playhouse.Games.Vehicles;

/// <summary>A button that swells and shrinks until it is told to rest.</summary>
public sealed class ButtonAnimation : Component
{
    /// <summary>How much it swells on both axes, in pixels.</summary>
    internal float delta = 100;

    private const float SwellSeconds = 0.7f;
    private const float RestSeconds = 0.3f;

    private LayoutRect _rect = null!;
    private Vector2 _size;
    private Sequence? _pulse;

    protected override void OnWake()
    {
        _rect = Get<LayoutRect>()!;
        _size = _rect.Size;
    }

    public void ScaleAnimation()
    {
        _pulse?.Kill();
        Tweens.Kill(_rect);
        _pulse = new Sequence()
            .Append(_rect.SizeTo(_size + (delta, delta), SwellSeconds).Ease(Ease.InSine))
            .Append(_rect.SizeTo(_size, SwellSeconds).Ease(Ease.OutSine))
            .Loops(-1)
            .BoundTo(this);
    }

    public void StopAnimation()
    {
        _pulse?.Kill();
        Tweens.Kill(_rect);
        _rect.SizeTo(_size, RestSeconds);
    }
}
