namespace Playhouse.Gameplay;

/// <summary>Plays a sequence once, without gaps but those that it asks for: a sentence made of pieces.</summary>
public class SequencedSoundPlayer : BaseSequencePlayer
{
    /// <summary>Plays a sequence in place of the one before. The task ends with the last sound, or when it is stopped.</summary>
    public async Task PlaySoundItems(IProvider<SequenceSoundItem[]> soundItemsProvider)
    {
        if (!await GetsReady())
            return;
        Stop();
        await PlayInTurn(soundItemsProvider.Get(), Stopped);
    }

    /// <summary>Plays a sequence in place of the one before.</summary>
    public void Play(SequenceSoundItems soundItems) => PlaySoundItems(soundItems).Forget();

    /// <summary>Plays a sequence only when it has started and plays nothing.</summary>
    public void TryToPlay(SequenceSoundItems soundItems)
    {
        if (IsReady && !IsPlaying)
            Play(soundItems);
    }

    private async Task PlayInTurn(SequenceSoundItem[] items, CancellationToken stopped)
    {
        var end = Now + Lead;
        foreach (var item in items)
        {
            PlayingSound = item.GetIdentifier();
            if (await Borrow(PlayingSound, stopped) is not { } clip)
                break;
            // A clip that took too long to load begins at once.
            var start = Math.Max(end + item.StartDelay, Now);
            end = Schedule(item, clip, start);
            await Until(end - Math.Max(Lead, (end - start) / 10), stopped);
            if (stopped.IsCancellationRequested)
                return;
        }
        await Wait.While(() => IsPlaying).Or(stopped, OnCancel.Continue);
        if (!stopped.IsCancellationRequested)
            HandBackAll();
    }
}
