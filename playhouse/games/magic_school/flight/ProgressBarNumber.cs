namespace Playhouse.Games.MagicSchool;

/// <summary>A number on a canvas that pops up beside the raccoon and flies to the progress bar.</summary>
public sealed class ProgressBarNumber : Component
{
    internal LayoutRect _rectTransform = null!;
    internal Image _image = null!;
    internal TrailRenderer _trail = null!;

    /// <summary>It makes its sparks by the way that it goes.</summary>
    internal ParticleEmitter _particle = null!;

    /// <summary>Multiplies the sparks while it flies.</summary>
    internal float _defaultEmissionRate = 1;

    private Sequence? _sequence;
    private Action? _onAnimationComplete;

    protected override void OnStart()
    {
        _image.Color = _image.Color.WithAlpha(0);
        DisableObject();
    }

    /// <param name="finalPosition">Between its anchors.</param>
    public void StartAnimation(Vector3 finalPosition, Action? onAnimationComplete)
    {
        _sequence?.Kill();
        // What it still had to tell of its last flight must not get lost.
        Land();
        _onAnimationComplete = onAnimationComplete;
        _image.Enabled = true;
        _sequence = new Sequence()
            .Append(_rectTransform.ScaleTo(2, 0.25f))
            .Join(_image.FadeTo(1, 0.25f))
            .Call(EnableEffect)
            .Append(_rectTransform.ScaleTo(1, 0.25f))
            .Append(_rectTransform.JumpAnchoredTo(finalPosition, height: 1, count: 1, seconds: 1))
            .Append(_image.FadeTo(0, 1))
            .Ease(Ease.InCirc)
            .OnDone(() =>
            {
                Land();
                DisableObject();
            });
    }

    public void ChangesRectPosition(Vector3 newPosition) => _rectTransform.Position = newPosition;

    public void EnableEffect()
    {
        _trail.Clear();
        _trail.Emits = true;
        _particle.RateFactor = _defaultEmissionRate;
    }

    public void DisableObject()
    {
        _image.Enabled = false;
        _trail.Emits = false;
        _trail.Clear();
        _particle.RateFactor = 0;
    }

    private void Land()
    {
        var landed = _onAnimationComplete;
        _onAnimationComplete = null;
        landed?.Invoke();
    }
}
