namespace Playhouse.Games.ColoringBook;

/// <summary>The sound of the chosen tool: a loop for as long as something is drawn, or once at each touch.</summary>
internal sealed class PaintingSoundOfDrag : Component
{
    internal SoundSource soundOfPaint = null!;
    internal float volume = 1;
    internal bool isPlayOnTap;

    private const float FadeDuration = 0.3f;

    private bool _isPlaing;
    private Tween? _soundTween;

    /// <summary>A loop that plays goes on until its stroke ends, as the stroke keeps its tool.</summary>
    public SoundClip? Audio
    {
        get;
        set
        {
            field = value;
            if (!_isPlaing)
                soundOfPaint.Clip = value;
        }
    }

    public void SoundPlay()
    {
        if (Audio == null || _isPlaing || isPlayOnTap)
            return;
        _isPlaing = true;
        Play(loops: true, startVolume: 0);
        _soundTween = soundOfPaint.VolumeTo(volume, FadeDuration);
    }

    public void EndSoundOnDrag()
    {
        if (!_isPlaing)
            return;
        _isPlaing = false;
        _soundTween?.Kill();
        _soundTween = soundOfPaint.VolumeTo(0, FadeDuration).OnDone(soundOfPaint.Stop);
    }

    public void OnClick()
    {
        if (!isPlayOnTap)
            return;
        _isPlaing = false;
        Play(loops: false, startVolume: volume);
    }

    public void PlayDefaultTapSound() => SoundController.instance?.OnDefaultTapSound();

    private void Play(bool loops, float startVolume)
    {
        _soundTween?.Kill();
        soundOfPaint.Clip = Audio;
        soundOfPaint.Loops = loops;
        soundOfPaint.Volume = startVolume;
        soundOfPaint.Play();
    }
}
