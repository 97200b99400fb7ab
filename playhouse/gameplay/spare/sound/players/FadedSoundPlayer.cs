namespace Playhouse.Gameplay;

/// <summary>A sound player that can end its sounds softly.</summary>
public class FadedSoundPlayer : SoundPlayer
{
    /// <summary>Seconds of a fade.</summary>
    internal float _fadeDuration = 1;

    private Tween? _fade;

    public bool IsFading => _fade is { IsRunning: true };

    /// <summary>Moves the volume there, and then stops. What is played later is as loud as before.</summary>
    public void Fade(float endValue)
    {
        if (!IsReady || IsFading)
            return;
        var volume = Source.Volume;
        _fade = Source.VolumeTo(endValue, _fadeDuration)
            .OnUpdate(EndFadeInSilence).OnDone(Source.Stop).OnKill(() => Source.Volume = volume);
    }

    public override void Stop()
    {
        _fade?.Kill();
        base.Stop();
    }

    /// <summary>A fade that went on without a sound would swallow the next one.</summary>
    private void EndFadeInSilence()
    {
        if (!IsPlaying)
            _fade?.Kill();
    }
}
