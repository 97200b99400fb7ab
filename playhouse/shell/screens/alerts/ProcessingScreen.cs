/*
 * Enabling starts two endless tweens for each dot, one for size and one for opacity, and disabling
 * kills them all.
 */
namespace Playhouse.Shell;

/// <summary>Asks for patience, with dots that swell one after the other.</summary>
public sealed class ProcessingScreen : BaseScreen
{
    /// <summary>
    /// Dots 0, 1 and 2 start at 0, 0.33 and 0.67 seconds; with a swell and return of 2 × 0.5
    /// seconds, three dots are spread evenly.
    /// </summary>
    private const float SecondsBetweenDots = 1 / 3f;

    internal Image[] _dots = [];
    internal Color _downScaleColor = Color.White.WithAlpha(0.3f);
    internal Vector3 _targetScale = (1.3f, 1.3f, 1);
    internal Vector3 _initialScaleFactor = (0.4f, 0.4f, 1);
    internal float _upScaleColorAlpha = 0.7f;

    /// <summary>Seconds from small to big.</summary>
    internal float _duration = 0.5f;

    private readonly List<Tween> _pulses = [];

    protected override void OnEnable()
    {
        // Killed tweens can leave a dot half swollen, so each starts over from small and faint.
        foreach (var (index, dot) in _dots.Index())
        {
            (dot.Transform.Scale, dot.Color) = (_initialScaleFactor, _downScaleColor);
            Pulse(dot.Transform.ScaleTo(_targetScale, _duration), index);
            Pulse(dot.FadeTo(_upScaleColorAlpha, _duration), index);
        }
    }

    protected override void OnDisable()
    {
        // Endless tweens don't finish by themselves, and would pile up with each enabling.
        foreach (var pulse in _pulses)
            pulse.Kill();
        _pulses.Clear();
    }

    protected override void OnShow() => SceneObject.Active = true;

    private void Pulse(Tween tween, int index) =>
        _pulses.Add(tween.Delay(index * SecondsBetweenDots).Ease(Ease.InOutSine).Endless(Loop.BackAndForth).InRealTime());
}
