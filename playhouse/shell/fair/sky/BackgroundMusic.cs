using Playhouse.Gameplay;

namespace Playhouse.Shell;

/// <summary>Plays a tune without end, and lets it come and go softly.</summary>
public sealed class BackgroundMusic : Component
{
    private const float Seconds = 0.5f;

    internal SoundClip audioClip = null!;

    /// <summary>Made when it first plays.</summary>
    internal SoundSource? audioSource;

    /// <summary>The volume once the tune has faded in.</summary>
    internal float _loudness = 1;

    private float volume;

    protected override void OnEnable() => Play();

    protected override void OnDestroy() => TweenUI.Stop(this);

    public void Play()
    {
        audioSource ??= SceneObject.Add(new SoundSource { Clip = audioClip, Loops = true, Volume = 0, Group = Music.Tunes });
        if (!audioSource.IsPlaying)
        {
            Show(0);
            audioSource.Play();
        }
        FadeTo(_loudness, null);
    }

    public void Stop()
    {
        if (audioSource != null)
            FadeTo(0, audioSource.Stop);
    }

    private void FadeTo(float loudness, Action? then)
    {
        TweenUI.Stop(this);
        TweenUI.Value(Seconds).From(volume).To(loudness).OnUpdate(Show).OnComplete(then).Start(this);
    }

    private void Show(float loudness) => audioSource!.Volume = volume = loudness;
}
