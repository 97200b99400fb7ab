/*
 * Checks that the signal for the last hidden screen stops the sound group named in
 * StopSoundGroupOnScreenHide and leaves a group of another name playing.
 */
using Playhouse.Shell;

namespace Playhouse.Tests.Shell;

public sealed class StopSoundGroupOnScreenHideTests : IDisposable
{
    private readonly TestHost _host = new();

    public void Dispose() => _host.Dispose();

    [Fact]
    public void The_last_screen_takes_its_own_sounds_along()
    {
        SoundSet[] sounds =
            [.. ((string[])["Screens", "Meadow"]).Select(name => _host.Root.Add(name).Add(new SoundSet { Variations = [Tone()] }))];
        _host.Root.Add("Silence", new StopSoundGroupOnScreenHide { _soundGroupName = "Screens" });
        _host.Frame();
        foreach (var set in sounds)
            set.Play();

        // No frame runs between Play and the check, so neither clip can have run out by itself.
        Signals.Get<LastActiveScreenHidedSignal>().Dispatch();
        Assert.Equal([false, true], sounds.Select(set => set.IsPlaying));
    }

    private static SoundClip Tone() => SoundClip.FromSamples("tone", new float[48000]);
}
