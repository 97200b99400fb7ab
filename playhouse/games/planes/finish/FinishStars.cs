namespace Playhouse.Games.Planes;

/// <summary>A star that pops up beside the pilot after a landing.</summary>
public sealed class FinishStars : RotatingStar
{
    /// <summary>Seconds in which it grows and shrinks.</summary>
    internal float _scaleTime = 0.3f;
    internal SoundClip? _sound;

    /// <summary>How much higher than recorded it sounds.</summary>
    internal float _pitch;

    protected override void OnStart() => star.Transform.Scale = Vector3.Zero;

    public void ShowStar(float delay) => Delay(Animate, delay);

    public void HideStar()
    {
        _scaleTween?.Kill();
        _scaleTween = star.Transform.ScaleTo(0, _scaleTime).Ease(Ease.InBack).OnDone(() => _rotateTween?.Kill());
    }

    public void DisableStar()
    {
        CancelDelays(Animate);
        _scaleTween?.Kill();
        _rotateTween?.Kill();
        Tweens.Kill(star.Transform);
        particle?.Stop();
        star.Transform.Scale = Vector3.Zero;
    }

    private void Animate()
    {
        InitStar();
        _sound?.PlayOnce(pitch: _pitch);
        _scaleTween = star.Transform.ScaleTo(1, _scaleTime).Ease(Ease.OutBack).OnDone(ScaleAnimation);
        particle?.Play();
    }
}
