namespace Playhouse.Games.Cooking;

/// <summary>Something on a guest that is hidden, seen for a while after a meal, and fades.</summary>
internal sealed class WearsOff : Component
{
    internal SpriteRenderer _sprite = null!;

    /// <summary>Seconds before it fades.</summary>
    internal float _rest = 12;
    internal float _fading = 1.5f;

    private Tween? _fade;

    protected override void OnWake() => Hide();

    public void Show()
    {
        _fade?.Kill();
        _sprite.SceneObject.Active = true;
        _sprite.Color = _sprite.Color.WithAlpha(1);
        _fade = _sprite.FadeTo(0, _fading).Delay(_rest).OnDone(Hide);
    }

    public void Hide()
    {
        _fade?.Kill();
        _sprite.SceneObject.Active = false;
    }
}
