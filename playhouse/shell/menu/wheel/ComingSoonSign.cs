namespace Playhouse.Shell;

/// <summary>Stands in for the game of an island that has none yet: tapped, the island comes to the front and puts up a sign.</summary>
internal sealed class ComingSoonSign : Component
{
    private const float ShownSeconds = 2.5f;

    internal MenuContentView _island = null!;

    /// <summary>Switched off, and of no size.</summary>
    internal Transform _sign = null!;
    internal SoundClip _sound = null!;

    private Tween? _showing;

    public void Tap()
    {
        if (!_island.CanTap)
            return;
        _island.OnClick(null, goNextScene: false);
        _sound.PlayOnce();
        _sign.SceneObject.Active = true;
        _showing?.Kill();
        _showing = new Sequence()
            .Append(_sign.ScaleTo(1, 0.4f).Ease(Ease.OutBack))
            .Interval(ShownSeconds)
            .Append(_sign.ScaleTo(0, 0.3f).Ease(Ease.InBack))
            .Call(() => _sign.SceneObject.Active = false)
            .BoundTo(this);
    }
}
