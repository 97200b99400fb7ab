namespace Playhouse.Shell;

/// <summary>A book gives way under the very touch.</summary>
internal sealed class BookDip : Component, IPointerDown
{
    /// <summary>A child that nothing else scales.</summary>
    internal Transform _held = null!;
    internal SoundClip _sound = null!;

    private const float Dip = 0.93f;

    private Tween? _spring;

    public void OnPointerDown(PointerEvent pointer)
    {
        _sound.PlayOnce();
        _spring?.Kill();
        _held.Scale = (Dip, Dip, 1);
        _spring = _held.ScaleTo(1, 0.35f).Ease(Ease.OutBack).Delay(0.06f);
    }
}
