/*
 * Checks the players that string sounds together: sequences, loops of sequences, cross-fades and
 * routines. Sounds come either from items in the room or from a Provider, whose function the
 * player calls when it wants them. The rig's frames drive the playing, and the runs of levels in
 * Heard show order, gaps and lengths to a fraction of a millisecond. A sequence and its loop begin
 * after 100 ms of silence, hence the "-100" in front.
 */
using Playhouse.Gameplay;

namespace Playhouse.Tests.Gameplay;

public sealed class SoundSequenceTests : IDisposable
{
    private readonly SoundRig _rig = new();

    public void Dispose() => _rig.Dispose();

    [Theory]
    [InlineData("abcabc", 1)]
    [InlineData("cdcdaeb", 1)]
    [InlineData("edcb", 40)]
    [InlineData("de", 60)]
    public void A_sequence_has_neither_gap_nor_overlap(string sounds, int rounds)
    {
        // Heard joins neighbours of equal level, so no sound may follow itself, not even where one
        // round meets the next. The tones d and e last only 1 ms and 5 ms, so "de" packs 120
        // sounds into 360 ms.
        sounds = string.Concat(Enumerable.Repeat(sounds, rounds));
        var player = _rig.Start(new SequencedSoundPlayer());

        var playing = player.PlaySoundItems(Given(sounds));
        _rig.PlayToEnd(playing);

        Assert.Equal($"-100 {string.Join(' ', sounds.Select(sound => $"{sound}{SoundRig.LengthOf(sound)}"))}", _rig.Heard);
        Assert.Equal(0, _rig.Clips.Lent);
    }

    [Fact]
    public void Sounds_of_a_sequence_have_pauses_and_volumes_of_their_own()
    {
        var sequence = _rig.Room.AddSoundSequence(
            new("test", "a"), new("test", "b") { _startDelay = 0.25, _volume = 0.5f }, new("test", "c"));
        _rig.Start(new SequencedSoundPlayer()).Play(sequence);
        _rig.Play(1);
        // The 200 ms after the pause are b: at half volume its level of 2 becomes 1, which Heard
        // names a. With the silence in front, the whole takes 950 ms of the second played.
        Assert.Equal("-100 a100 -250 a200 c300", _rig.Heard);
    }

    [Fact]
    public void A_new_sequence_takes_the_place_of_one_that_plays_and_an_attempt_does_not()
    {
        var (first, second) = (_rig.Room.AddSoundSequence(SoundRig.Sequence("ccc")), _rig.Room.AddSoundSequence(SoundRig.Sequence("ab")));
        var player = _rig.Start(new SequencedSoundPlayer());
        player.Play(first);
        _rig.Play(0.2f);
        // At 0.2 s the first c is half over. The attempt changes nothing, so at 0.4 s all 300 ms
        // of it have been heard.
        player.TryToPlay(second);
        _rig.Play(0.2f);
        Assert.Equal("-100 c300", _rig.Heard);

        player.Play(second);
        _rig.Play(1);

        Assert.EndsWith("a100 b200", _rig.Heard);
        Assert.Equal(0, _rig.Clips.Lent);
        Assert.Empty(_rig.Faults);
    }

    [Fact]
    public void A_clip_that_loads_too_long_comes_late_and_whole_and_not_at_all_after_a_stop()
    {
        var player = _rig.Start(new SequencedSoundPlayer());
        _rig.Clips.Gate = new TaskCompletionSource();
        var playing = player.PlaySoundItems(Given("ab"));
        _rig.Play(0.5f);
        // The gate opens at 0.5 s, long after the 100 ms at which a was due. The sequence shifts
        // instead of skipping, so a and b keep their full lengths.
        _rig.Clips.Gate.SetResult();
        _rig.PlayToEnd(playing);
        Assert.Equal("-500 a100 b200", _rig.Heard);

        _rig.Clips.Gate = new TaskCompletionSource();
        playing = player.PlaySoundItems(Given("ab"));
        player.Stop();
        _rig.Clips.Gate.SetResult();
        _rig.PlayToEnd(playing);
        _rig.Play(0.5f);
        Assert.Equal(("", 0), (_rig.Heard, _rig.Clips.Lent));
    }

    [Fact]
    public void A_loop_begins_with_its_first_sound_and_cuts_none_off()
    {
        var player = _rig.Start(new LoopedSequencedSoundPlayer());
        player.Play(_rig.Room.AddSoundSequence(SoundRig.Sequence("abc")));
        _rig.Play(2);
        // Unlike a plain sequence, the loop leaves a pause of 100 to 119 ms after each sound, so
        // the pattern allows for both the pause and its fraction.
        Assert.Matches("^-100 a100 -1[01].* b200 -1[01].* c300 -1[01].* a100 -1[01].* b200 ", _rig.Heard);
        Assert.Equal(1, _rig.Clips.Lent);
    }

    [Fact]
    public void A_loop_asks_its_provider_for_each_sound_until_it_is_stopped_or_gone()
    {
        var asked = 0;
        var items = SoundRig.Sequence("a");
        var (stopped, gone) = (_rig.Start(new LoopedSequencedSoundPlayer()), _rig.Start(new LoopedSequencedSoundPlayer()));
        // ToArray starts both loops here, once. Left lazy, the query would call PlaySoundItems
        // only when the endings are checked.
        var endings = new[] { stopped, gone }.Select(player => player.PlaySoundItems(new Provider<SequenceSoundItem>(() =>
        {
            asked++;
            return items[0];
        }))).ToArray();
        _rig.Play(0.7f);
        // Both loops raise the same counter. Each needs a little over 0.2 s for a sound and its
        // pause, which makes three or four requests each in 0.7 s.
        Assert.InRange(asked, 6, 8);

        stopped.Stop();
        gone.DestroyComponent();
        _rig.Frame();
        asked = 0;
        _rig.Play(1);

        Assert.Equal((0, 0), (asked, _rig.Clips.Lent));
        Assert.All(endings, ending => Assert.True(ending.IsCompletedSuccessfully));
        Assert.Empty(_rig.Faults);
    }

    [Fact]
    public void A_loops_provider_can_end_it()
    {
        var player = _rig.Start(new LoopedSequencedSoundPlayer());
        var (items, left) = (SoundRig.Sequence("a"), 3);
        var ending = player.PlaySoundItems(new Provider<SequenceSoundItem>(() =>
        {
            // The fourth request finds 0 and stops the player from inside its own call. That
            // leaves -1, and a fifth request would make it -2; the item returned after the stop
            // must not sound.
            if (left-- == 0)
                player.Stop();
            return items[0];
        }));
        _rig.Play(1);
        Assert.Equal((true, -1, null, 0), (ending.IsCompletedSuccessfully, left, player.PlayingSound, _rig.Clips.Lent));
        Assert.Empty(_rig.Faults);
    }

    [Fact]
    public void Empty_sequences_end_quietly()
    {
        var (once, loop) = (_rig.Start(new SequencedSoundPlayer()), _rig.Start(new LoopedSequencedSoundPlayer()));
        Task[] playing = [once.PlaySoundItems(Given("")), loop.PlaySoundItems(Given(""))];
        _rig.Start(new CrossFadingSoundPlayer()).Play(_rig.Room.AddSoundItems("test"));
        _rig.Start(new SoundPlayerRoutine()).Play(_rig.Room.AddSoundSequence());
        _rig.Play(0.1f);
        Assert.All(playing, ending => Assert.True(ending.IsCompletedSuccessfully));
        Assert.Empty(_rig.Faults);
    }

    [Theory]
    [InlineData(0.1f, "cbc", "43210121012340")]
    [InlineData(0.15f, "abc", "1012012340")]
    public void Sounds_fade_in_and_out_but_for_the_first_beginning_and_the_last_end(float fade, string sounds, string volumes)
    {
        var items = _rig.Room.AddSoundItems("test", [.. sounds.Select(sound => $"{sound}")]);
        _rig.Start(new CrossFadingSoundPlayer { _fadeDuration = fade }).Play(items);

        var heard = "";
        for (var frame = 0; frame < 90; frame++)
        {
            _rig.Frame();
            var volume = $"{_rig.Loudness:0}";
            heard += heard.EndsWith(volume) ? "" : volume;
        }

        Assert.Equal(volumes, heard);
        Assert.Equal(0, _rig.Clips.Lent);
        Assert.Empty(_rig.Faults);
    }

    [Fact]
    public void A_routine_repeats_its_sequence_until_it_is_switched_off()
    {
        var player = _rig.Start(new SoundPlayerRoutine());
        player.Play(_rig.Room.AddSoundSequence(new("test", "a"), new("test", "b") { _startDelay = 0.1 }));
        _rig.Play(1);
        // A round takes 400 ms, so 1 s holds two rounds, another a, and 100 ms of the pause before
        // b, which Heard leaves out as silence at the end.
        Assert.Equal("a100 -100 b200 a100 -100 b200 a100", _rig.Heard);

        player.Enabled = false;
        _rig.Play(0.1f);
        _ = _rig.Heard;
        _rig.Play(1);

        Assert.Equal(("", 0), (_rig.Heard, _rig.Clips.Lent));
    }

    private static Provider<SequenceSoundItem[]> Given(string sounds) => new(() => SoundRig.Sequence(sounds));

    private sealed class Provider<T>(Func<T> get) : IProvider<T>
    {
        public T Get() => get();
    }
}
