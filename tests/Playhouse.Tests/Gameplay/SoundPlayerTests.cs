/*
 * Plays requests on the sound players of a rig whose clips have steady levels, so that the mix can
 * be read back as text such as "ac100 c200". Players usually come in through the rig's Start,
 * which puts the room into the scene and runs a frame; time then passes only with Play or Frame.
 * The checks compare what was heard, how many clips were loaded or are still on loan, and the
 * logged faults. Reading Heard empties the mix, so a reading into a discard drops what came before
 * it.
 */
using System.Text.RegularExpressions;
using Playhouse.Gameplay;

namespace Playhouse.Tests.Gameplay;

public sealed class SoundPlayerTests : IDisposable
{
    private readonly SoundRig _rig = new();
    /// <summary>
    /// xUnit makes a new instance for each test, so the clip counts and the mix start afresh. The
    /// tones last 100 ms for a, 200 ms for b and 300 ms for c, and the times below are reckoned
    /// from that.
    /// </summary>
    private readonly SoundItem _a, _b, _c;

    public SoundPlayerTests()
    {
        _a = _rig.Room.AddSoundItem("test", "a");
        _b = _rig.Room.AddSoundItem("test", "b");
        _c = _rig.Room.AddSoundItem("test", "c");
    }

    public void Dispose() => _rig.Dispose();

    [Fact]
    public void A_play_ends_with_its_sound_when_it_is_over_stopped_paused_or_replaced()
    {
        var player = _rig.Start(new SoundPlayer());
        // Each ending meets a c that has sounded for 0.1 s of its 0.3 s: 0.25 s more carries it
        // past its end, the other three cut it short. The last one leaves a sounding.
        Action[] ends = [() => _rig.Play(0.25f), player.Stop, player.Pause, () => player.Play(_a)];
        foreach (var end in ends)
        {
            var playing = player.Play(_c.GetIdentifier());
            _rig.Play(0.1f);
            Assert.Equal((true, false), (player.IsPlaying, playing.IsCompleted));

            end();
            _rig.Frame();

            Assert.True(playing.IsCompletedSuccessfully);
        }
        _rig.Play(0.2f);
        Assert.Equal((false, 0), (player.IsPlaying, _rig.Clips.Lent));
        Assert.Empty(_rig.Faults);
    }

    [Fact]
    public void A_play_does_not_wait_for_what_sounds_over_it()
    {
        var player = _rig.Start(new SoundPlayer());
        var playing = player.Play(_a.GetIdentifier());
        player.PlayOneShot(_c);
        _rig.Play(0.15f);
        Assert.True(playing.IsCompletedSuccessfully);

        _rig.Play(0.25f);
        Assert.Equal("ac100 c200", _rig.Heard);
        Assert.Equal(0, _rig.Clips.Lent);
    }

    [Fact]
    public void One_shots_sound_over_each_other_and_an_attempt_only_in_silence()
    {
        var player = _rig.Start(new SoundPlayer());
        player.Play(_c);
        player.PlayOneShot(_a);
        player.TryToPlay(_b);
        _rig.Play(0.5f);
        player.TryToPlay(_b);
        player.TryToPlay(_a);
        _rig.Play(0.5f);

        // The clip of a is still loading behind the gate when b is tried. A sound on its way
        // already counts as playing, so b is refused and only a is heard once the gate opens.
        var gate = _rig.Clips.Gate = new TaskCompletionSource();
        player.TryToPlay(_a);
        player.TryToPlay(_b);
        gate.SetResult();
        _rig.Play(0.5f);

        Assert.Equal("ac100 c200 -200 b200 -300 a100", _rig.Heard);
        Assert.Equal(0, _rig.Clips.Lent);
        Assert.Empty(_rig.Faults);

        player.PlayOneShot(_c);
        player.Pause();
        Assert.False(player.IsPlaying);
    }

    [Theory]
    [InlineData("stop", "", "Can't play sound a")]
    [InlineData("replace", "b200", "")]
    [InlineData("destroy", "", "")]
    public void A_clip_that_comes_after_its_moment_stays_silent(string meanwhile, string heard, string warning)
    {
        foreach (var player in (BaseSoundPlayer[])[_rig.Start(new SoundPlayer()), _rig.Start(new LoopedSoundPlayer())])
        {
            var gate = _rig.Clips.Gate = new TaskCompletionSource();
            Play(player, _a);
            // The load of a already waits on the old gate's task, so clearing the property doesn't
            // free it. It only lets b load at once, so that a arrives after b has taken its place.
            _rig.Clips.Gate = null;
            if (meanwhile == "stop")
                player.Stop();
            else if (meanwhile == "destroy")
                player.DestroyComponentNow();
            else
                Play(player, _b);
            gate.SetResult();
            _rig.Play(0.2f);
            player.Stop();
            _rig.Play(0.2f);

            // The first run is b for 200 ms with either player: that is the whole length of a
            // single play, and the loop is stopped after 0.2 s.
            Assert.Equal((heard, 0), (_rig.Heard.Split(' ')[0], _rig.Clips.Lent));
        }
        Assert.All(_rig.Faults, fault => Assert.StartsWith(warning, fault));
        Assert.Equal(warning == "" ? 0 : 2, _rig.Faults.Count());
    }

    [Fact]
    public void A_stop_also_ends_what_waits_for_the_player_to_start()
    {
        _rig.Start(new SoundPlayer());
        // Added without a frame, unlike with Start, so this player hasn't started and its requests
        // have to wait. The Start above has already put the room into the scene.
        var player = _rig.Room.Add(new SoundPlayer());
        player.Play(_a);
        player.Stop();
        player.Play(_b);
        _rig.Play(0.5f);

        Assert.Equal("b200", _rig.Heard);
    }

    [Fact]
    public void Players_share_a_clip_and_the_first_to_end_leaves_the_other_alone()
    {
        var (first, second) = (_rig.Start(new SoundPlayer()), _rig.Start(new SoundPlayer()));
        first.Play(_c);
        _rig.Play(0.1f);
        second.Play(_c);
        _rig.Play(0.1f);
        first.Stop();
        _rig.Play(0.1f);
        Assert.True(second.IsPlaying);
        // Lent counts loans, not clips: the two plays borrowed the same clip, loaded once, and the
        // stop gave one loan back.
        Assert.Equal((1, 1), (_rig.Clips.Loads, _rig.Clips.Lent));

        _rig.Play(0.2f);
        // The second play ran from 0.1 s to 0.4 s, so at 0.5 s both loans are back. The clip isn't
        // kept after that, and this play loads it again.
        second.Play(_c);

        Assert.Equal(2, _rig.Clips.Loads);
        Assert.Empty(_rig.Faults);
    }

    [Fact]
    public void A_preloaded_clip_is_there_at_once_and_a_failed_load_is_tried_again()
    {
        var player = _rig.Start(new SoundPlayer());
        _rig.Start(new SoundPreloader()).Preload(_a);
        player.Play(_a);
        _rig.Play(0.2f);
        player.Play(_a);
        Assert.Equal(1, _rig.Clips.Loads);

        var missing = _rig.Room.AddSoundItem("test", "missing");
        // For this name the rig's Load returns null. Each request tries anew, which takes the
        // count from 1 to 3, and logs nothing.
        player.Play(missing);
        player.PlayOneShot(missing);
        Assert.Equal(3, _rig.Clips.Loads);
        Assert.Empty(_rig.Faults);
    }

    [Fact]
    public void Clips_that_are_loaded_after_a_change_of_language_are_those_of_its_playlist()
    {
        // In this playlist the item test/a has the sound b, so the same item is heard as a100
        // before the switch and as b200 after it.
        var german = new SoundPlayList { _localization = "de", _soundMap = [new SoundData(sound: "b", "test", "a")] };
        _rig.Library.GetSoundGroup("test")!._localizedPlayLists.Add(german);
        var player = _rig.Start(new SoundPlayer());
        foreach (var heard in (string[])["a100", "b200"])
        {
            player.Play(_a);
            _rig.Play(0.3f);
            Assert.Equal(heard, _rig.Heard);
            _rig.Clips.SetLocalization("de");
        }
    }

    [Fact]
    public void A_loop_goes_on_until_it_is_stopped_and_begins_anew_after_a_pause()
    {
        var player = _rig.Start(new LoopedSoundPlayer());
        player.Play(_a);
        _rig.Play(0.55f);
        Assert.Equal("a550", _rig.Heard);

        player.Pause();
        _rig.Play(0.1f);
        Assert.Equal(0, _rig.Clips.Lent);
        player.Play(_a);
        player.Stop();
        _rig.Play(0.1f);
        Assert.Equal((false, 0), (player.IsPlaying, _rig.Clips.Lent));
        Assert.Empty(_rig.Faults);
    }

    [Fact]
    public void Signals_stop_the_players_of_a_group_or_a_track_unless_they_are_switched_off()
    {
        var other = _rig.Room.AddSoundItem("other", "a");
        string[] tracks = ["Voice", "Voice", "Master/Effects", "Effects"];
        var players = tracks.Select(track => _rig.Start(new LoopedSoundPlayer { _track = track })).ToArray();
        // Player 0 gets the item of another group but shares its track with player 1. So a stop by
        // group spares it, while a stop by track ends both.
        void PlayAll()
        {
            foreach (var player in players)
                player.Play(player == players[0] ? other : _a);
        }
        PlayAll();
        players[3].Enabled = false;
        _rig.Start(new StopSoundGroupDispatcher { _groupId = "test" }).StopSound();
        Assert.Equal([true, false, false, true], players.Select(player => player.IsPlaying));

        PlayAll();
        var signal = Bus.GetChannel<SoundPlayersChannel>().GetSignal<SoundPlayersChannel.StopSoundTrackSignal>();
        signal.Dispatch("Master/Effects");
        signal.Dispatch("Voice");
        Assert.Equal([false, false, true, true], players.Select(player => player.IsPlaying));
    }

    [Fact]
    public void A_fade_ends_the_sound_and_leaves_the_next_one_as_loud_as_ever()
    {
        var player = _rig.Start(new FadedSoundPlayer { _fadeDuration = 0.1f });
        player.Play(_c);
        _rig.Play(0.05f);
        player.Fade(0);
        // The second call comes while the first fade runs and must not disturb it. At 0.2 s c
        // would still have 0.1 s to go, so only the fade can have ended it.
        player.Fade(0);
        _rig.Play(0.15f);
        Assert.Equal((false, 0), (player.IsPlaying, _rig.Clips.Lent));

        player.Play(_c);
        player.Fade(0);
        _rig.Play(0.05f);
        player.Play(_b);
        _rig.Frame();
        // Drops the frame in which b replaced c, so b lacks a little of its 200 ms and its run
        // begins with b18. If the half-done fade still held b down, its level of 2 would read as
        // 1, which is a, or as a broken level, "~".
        _ = _rig.Heard;
        _rig.Play(0.3f);

        Assert.StartsWith("b18", _rig.Heard);
        Assert.Empty(_rig.Faults);

        player.Play(_a);
        _rig.Play(0.05f);
        player.Fade(0);
        // Now a is over at 0.1 s, but the fade begun at 0.05 s would last until 0.15 s. The
        // attempt at 0.12 s falls into that rest, and c must still have its full level and length.
        _rig.Play(0.07f);
        _ = _rig.Heard;
        player.TryToPlay(_c);
        _rig.Play(0.4f);
        Assert.Equal("c300", _rig.Heard);
    }

    [Fact]
    public void A_constrained_players_sounds_are_heard_where_its_thing_is()
    {
        var player = _rig.Room.Add("Player").Add(new ConstrainedSoundPlayer());
        var frog = _rig.Room.Add("Frog", at: (3, 0));
        player.SetConstrain(frog.Transform);
        _rig.Start(new SoundPlayer());
        Assert.NotNull(frog.GetBelow<SoundSource>());

        var gate = _rig.Clips.Gate = new TaskCompletionSource();
        player.Play(_a);
        // The source goes with the frog while the clip is still loading, so there is nothing to
        // play it on when the gate opens.
        frog.DestroyNow();
        gate.SetResult();

        Assert.Equal(["Can't play sound a: its source was destroyed or the play stopped"], _rig.Faults);
    }

    [Fact]
    public void A_player_that_has_lost_its_source_sounds_again_at_the_next_request()
    {
        var (loop, player) = (_rig.Start(new LoopedSoundPlayer()), _rig.Start(new ConstrainedSoundPlayer()));
        var frog = _rig.Room.Add("Frog");
        player.SetConstrain(frog.Transform);
        player.Play(_c);
        frog.DestroyNow();
        // No frame has passed since c was requested, so a alone is heard. The loan of c must come
        // back too, although its source is gone.
        player.PlayOneShot(_a);
        _rig.Play(0.2f);
        Assert.Equal(("a100", 0), (_rig.Heard, _rig.Clips.Lent));

        _rig.Room.GetBelow<AudioSourceProvider>()!.Enabled = false;
        _rig.Frame();
        loop.Play(_b);
        _rig.Play(0.5f);

        Assert.EndsWith("b500", _rig.Heard);
        Assert.Empty(_rig.Faults);
    }

    [Fact]
    public void Music_goes_on_from_any_tune_to_the_next_until_it_fades_out()
    {
        var source = _rig.Room.AddMusic("Music");
        Music.Group.Add("Tunes").Volume = 0;
        var music = _rig.Start(new MusicPlayer { _musicPlayer = source, _musicClips = [.. "abc".Select(SoundRig.Tone)] });
        _rig.Play(1.4f);
        // Any of the three tunes may come first. Six letters are two rounds of 600 ms, which fit
        // into 1.4 s, and "abcabcabc" contains the order from each start, such as "bcabca".
        Assert.Contains(Regex.Replace(_rig.Heard, "[^abc]", "")[..6], "abcabcabc");

        music.StopPlaying();
        _rig.Play(2);
        Assert.False(source.IsPlaying);

        var silent = _rig.Start(new MusicPlayer { _musicPlayer = source });
        _rig.Play(0.1f);
        Assert.Equal((false, "Add sound tracks please!!!"), (silent.Enabled, Assert.Single(_rig.Faults)));
    }

    [Theory]
    [InlineData("test", "x", "", "The sound group \"test\" has no \"x\": add it to the library")]
    [InlineData("x", "a", "", "There is no sound group \"x\": add it to the library")]
    [InlineData("test", "a", "Choir", "The mix \"Master\" has no track \"Choir\": make it with MixGroup.Add")]
    public void An_unknown_name_is_an_error_that_tells_the_way_out(string group, string sound, string track, string error)
    {
        // The item accepts the unknown name when it is made. No frame follows Play, so the error
        // has to be logged by the time it returns.
        _rig.Start(new SoundPlayer { _track = track }).Play(_rig.Room.AddSoundItem(group, sound));
        Assert.Contains(error, Assert.Single(_rig.Faults));
    }

    [Fact]
    public void An_item_without_sounds_is_an_error_that_names_it()
    {
        _rig.Start(new SoundPlayer()).Play(_rig.Room.Add("Drawer").AddRandomSoundItem("test"));
        Assert.Contains("Drawer:RandomSoundItem has no sounds", Assert.Single(_rig.Faults));
    }

    private static void Play(BaseSoundPlayer player, SoundItem item)
    {
        if (player is SoundPlayer once)
            once.Play(item);
        else
            ((LoopedSoundPlayer)player).Play(item);
    }
}
