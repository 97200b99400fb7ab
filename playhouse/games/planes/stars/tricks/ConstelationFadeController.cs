/*
 * Holds one color for its lines and sprites, of which only the alpha changes after Init has set
 * the start color. Fade tweens that alpha, and each step writes the color to all of them.
 */
namespace Playhouse.Games.Planes;

/// <summary>Shows lines and pictures of a figure more and more clearly, all of them alike.</summary>
public sealed class ConstelationFadeController : Component
{
    internal List<LineRenderer> _lineRenderers = [];
    internal SpriteRenderer[] _spriteRenderers = [];
    internal Color _startColor;

    /// <summary>Seconds of a change.</summary>
    internal float _tweenDuration = 0.6f;

    private Color _currentColor;
    private float _currentAlpha;
    private Tween? _colorTween;

    public void Init()
    {
        // A tween still running would write its own alpha over the start color.
        _colorTween?.Kill();
        _currentColor = _startColor;
        _currentAlpha = _startColor.A;
        UpdateColors();
    }

    public void Fade(float to)
    {
        // The new tween sets out from the alpha reached so far, so a fade cut short at 0.3 goes on
        // from 0.3 without a jump.
        _colorTween?.Kill();
        _colorTween = Tweens.To(this, static fade => fade._currentAlpha, static (fade, alpha) => fade.Show(alpha), to, _tweenDuration);
    }

    public void UpdateColors()
    {
        _currentColor = _currentColor.WithAlpha(_currentAlpha);
        foreach (var line in _lineRenderers)
            line.Color = _currentColor;
        foreach (var sprite in _spriteRenderers)
            sprite.Color = _currentColor;
    }

    private void Show(float alpha)
    {
        _currentAlpha = alpha;
        UpdateColors();
    }
}
