namespace Playhouse.Gameplay;

/// <summary>Plays one sound after the other until it is stopped: endless chatter.</summary>
public class LoopedSequencedSoundPlayer : BaseSequencePlayer
{
    /// <summary>Repeats the sounds in their order. The task ends when it is stopped.</summary>
    public async Task PlaySoundItems(IProvider<SequenceSoundItem[]> soundItemsProvider)
    {
        if (!await GetsReady())
            return;
        Stop();
        var (items, next) = (soundItemsProvider.Get(), 0);
        if (items.Length > 0)
            await PlayOn(() => items[next++ % items.Length], Stopped);
    }

    /// <summary>Asks for each sound when the one before it has ended. The task ends when it is stopped.</summary>
    public async Task PlaySoundItems(IProvider<SequenceSoundItem> soundItemsProvider)
    {
        if (!await GetsReady())
            return;
        Stop();
        await PlayOn(soundItemsProvider.Get, Stopped);
    }

    /// <summary>Repeats the sounds in their order.</summary>
    public void Play(SequenceSoundItems soundItems) => PlaySoundItems(soundItems).Forget();

    private async Task PlayOn(Func<SequenceSoundItem> getSound, CancellationToken stopped)
    {
        while (!stopped.IsCancellationRequested)
        {
            var item = getSound();
            // Its provider had enough.
            if (stopped.IsCancellationRequested)
                return;
            PlayingSound = item.GetIdentifier();
            if (await Borrow(PlayingSound, stopped) is not { } clip)
                break;
            await Until(Schedule(item, clip, Now + Lead + item.StartDelay), stopped);
        }
        if (!stopped.IsCancellationRequested)
            HandBackAll();
    }
}
