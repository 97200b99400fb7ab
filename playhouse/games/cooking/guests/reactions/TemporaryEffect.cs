namespace Playhouse.Games.Cooking;

/// <summary>Something on a guest that is hidden, seen for a while after a meal, and fades.</summary>
internal sealed class TemporaryEffect : Component
{
    internal SpriteRenderer _sprite = null!;

    /// <summary>Seconds for which it is seen before it fades.</summary>
    internal float _rest = 12;
    internal float _coming = 0.2f;
    internal float _fading = 1.5f;

    private Tween? _change;

    protected override void OnWake() => Hide();

    public void Show()
    {
        _change?.Kill();
        if (!_sprite.SceneObject.Active)
            _sprite.Color = _sprite.Color.WithAlpha(0);
        _sprite.SceneObject.Active = true;
        _change = new Sequence()
            .Append(_sprite.FadeTo(1, _coming))
            .Interval(_rest)
            .Append(_sprite.FadeTo(0, _fading))
            .Call(Hide);
    }

    /// <summary>
    /// Hides the picture but keeps it opaque, since movements that tint a whole head begin with the colors that they find.
    /// </summary>
    private void Hide()
    {
        _sprite.SceneObject.Active = false;
        _sprite.Color = _sprite.Color.WithAlpha(1);
    }
}
