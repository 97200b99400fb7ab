namespace Playhouse.Games.Vehicles;

/// <summary>Changes what a source plays, sharply or by fades.</summary>
public static class AudioSourceExtension
{
    /// <summary>Null when it is as loud already.</summary>
    public static Tween? ChangeVolume(this SoundSource source, float target, float duration) =>
        source.Volume == target ? null : source.VolumeTo(target, duration);

    public static void ChangeSoundSharply(this SoundSource source, SoundClip? clip)
    {
        source.Stop();
        source.Clip = clip;
        source.Play();
    }

    public static void ChangeSoundSharply(this SoundSource source, SoundClip? clip, bool loop)
    {
        source.Loops = loop;
        source.ChangeSoundSharply(clip);
    }

    public static void ChangeSoundWithIncreasedVolume(this SoundSource source, SoundClip? clip, bool loop, float duration)
    {
        source.ChangeSoundSharply(clip, loop);
        source.ChangeVolume(1, duration);
    }

    /// <summary>The old clip fades out before the new one fades in. A silent source changes at once.</summary>
    /// <param name="action">Runs between the two.</param>
    /// <returns>The way down, or null.</returns>
    public static Tween? ChangeSoundSmoothly(this SoundSource source, SoundClip? clip, bool loop, float duration, Action? action = null) =>
        source.FadeOut(duration, () =>
        {
            action?.Invoke();
            source.ChangeSoundWithIncreasedVolume(clip, loop, duration);
        });

    /// <inheritdoc cref="ChangeSoundSmoothly"/>
    public static Tween? StopSoundSmoothly(this SoundSource source, float duration, Action? action = null) =>
        source.FadeOut(duration, () =>
        {
            action?.Invoke();
            source.Stop();
        });

    private static Tween? FadeOut(this SoundSource source, float duration, Action then)
    {
        if (source.ChangeVolume(0, duration) is { } fade)
            return fade.OnDone(then);
        then();
        return null;
    }
}
