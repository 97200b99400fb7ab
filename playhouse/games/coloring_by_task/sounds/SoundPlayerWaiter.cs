using Playhouse.Gameplay;

namespace Playhouse.Games.ColoringByTask;

/// <summary>Tells when a player has fallen silent.</summary>
internal sealed class SoundPlayerWaiter : Component
{
    internal SoundPlayer _player = null!;

    /// <summary>Waits for the sound to begin first, for a player that was asked to play only just before.</summary>
    internal bool _waitForStartPlaying;

    /// <summary>Seconds of silence that still belong to the sound.</summary>
    internal float _waitAfterPlayed;
    internal readonly SceneEvent _played = new();

    private CancellationTokenSource? _waiting;

    protected override void OnDestroy() => StopWaiting();

    /// <summary>Waits for the end of the sound, in place of an earlier wait.</summary>
    public void WaitForPlayEnd()
    {
        StopWaiting();
        _waiting = new CancellationTokenSource();
        TellPlayEnd(_waiting.Token).Forget();
    }

    public void StopWaiting() => _waiting?.Cancel();

    /// <summary>Waits for the end of the sound. Ends at once, without an exception, when it is canceled.</summary>
    /// <param name="request">
    /// What the player was asked for. One that ends without a sound, as its clip is missing, isn't waited for.
    /// </param>
    public async Task WaitTargets(CancellationToken cancelled, Task? request = null)
    {
        if (_waitForStartPlaying)
            await Wait.Until(() => _player.IsPlaying || _player.IsGone || request is { IsCompleted: true })
                .Or(cancelled, OnCancel.Continue);
        await Wait.While(() => _player.IsPlaying).Or(cancelled, OnCancel.Continue);
        await Wait.Seconds(_waitAfterPlayed).Or(cancelled, OnCancel.Continue);
    }

    private async Task TellPlayEnd(CancellationToken cancelled)
    {
        await WaitTargets(cancelled);
        if (!cancelled.IsCancellationRequested)
            _played.Raise();
    }
}
