using Playhouse.Gameplay;

namespace Playhouse.Games.ColoringByTask;

/// <summary>Says what there is to say when a picture opens: its own sound, a greeting, and what to do.</summary>
internal sealed class EntrySoundPlayer : Component
{
    internal SoundPlayer _soundPlayer = null!;

    /// <summary>Waits for the end of a line of the same player.</summary>
    internal SoundPlayerWaiter _waiter = null!;
    internal PaintSoundPlayer _paintSoundPlayer = null!;
    internal IFilterBehaviour? _paintSoundFilter;
    internal RandomSoundItem _greetingSound = null!;
    internal IFilterBehaviour? _greetingSoundFilter;
    internal IProvider<ISoundIdentifier?> _strategySoundProvider = null!;

    private CancellationTokenSource? _playing;

    protected override void OnDestroy() => Stop();

    /// <summary>Speaks all lines from the first one on.</summary>
    public void Play()
    {
        Stop();
        _playing = new CancellationTokenSource();
        PlayInTurn(_playing.Token).Forget();
    }

    public void Stop()
    {
        _playing?.Cancel();
        _soundPlayer.Stop();
    }

    private async Task PlayInTurn(CancellationToken stopped)
    {
        if (_paintSoundFilter.Permits())
            await Hear(_paintSoundPlayer.Play(), stopped);
        if (!stopped.IsCancellationRequested && _greetingSoundFilter.Permits())
            await Hear(_soundPlayer.Play(_greetingSound.GetIdentifier()), stopped);
        if (!stopped.IsCancellationRequested && _strategySoundProvider.Get() is { } sound)
            await _soundPlayer.Play(sound);
    }

    private Task Hear(Task sound, CancellationToken stopped)
    {
        // One that fails is told in the log, and the next one comes all the same.
        sound.Forget();
        return _waiter.WaitTargets(stopped, sound);
    }
}
