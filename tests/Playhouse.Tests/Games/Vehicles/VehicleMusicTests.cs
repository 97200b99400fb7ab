/*
 * Checks the music players of a trip: songs in a circle, songs chosen by world, fades to other
 * music, and muting. One SoundSource is shared by the test and the player under test, so its clip,
 * volume and looping show what can be heard. Play sets up the simple player and runs one frame,
 * after which a clip is in place. Many checks fall in the middle of a fade, so the times played
 * depend on the fade lengths given before them.
 */
using Playhouse.Games.Garage;
using Playhouse.Games.Vehicles;
using Playhouse.Shell;

namespace Playhouse.Tests.Games.Vehicles;

/// <summary>The songs of a trip.</summary>
public sealed class VehicleMusicTests : IDisposable
{
    private readonly TestHost _host = new();
    private readonly SoundSource _source = new();

    public void Dispose() => _host.Dispose();

    [Theory]
    [InlineData("a")]
    [InlineData("abc")]
    public void Songs_follow_each_other_from_any_of_them_on(string names)
    {
        Play(names);
        var heard = new List<string>();
        for (var i = 0; i < 5 * 60; i++)
        {
            _host.Frame();
            // A name is added only when it changes, so a single song that repeats is heard as one
            // a.
            if (heard.LastOrDefault() != _source.Clip!.Name)
                heard.Add(_source.Clip.Name);
        }
        // The first song may be any of them. Five seconds of half-second songs give about ten
        // letters, and with up to two skipped at the start they still fit in the fifteen of abc
        // five times.
        Assert.Contains(string.Concat(heard), string.Concat(Enumerable.Repeat(names, 5)), StringComparison.Ordinal);
        Assert.True(_source.IsPlaying);
    }

    [Fact]
    public void Songs_of_a_world_begin_once_they_are_there()
    {
        var songs = new Template("Songs", () => new SceneObject("Songs", new LocationMusicData { _musicClips = [Clip("a", 60)] }));
        // The holder makes itself Current as it wakes, and its island type decides which songs are
        // loaded from the templates.
        _host.Root.Add("Vehicle", new Holder { IslandType = IslandType.BoatPirate });
        _host.Root.Add("Music", _source, new MusicPlayerByIslandType { _musicData = [new MusicData(songs, IslandType.BoatPirate)] });
        _host.Play(0.5f);
        Assert.Equal(("a", true), (_source.Clip?.Name, _source.IsPlaying));
        Assert.Empty(_host.Entries);
    }

    [Fact]
    public void Other_music_takes_over_in_a_fade_and_a_second_wish_only_ends_the_first()
    {
        var music = Play("a", seconds: 60);
        music.SwitchToExternalMusic(Clip("x"), 0.5f);
        // At 0.3 s the old song is still fading out. The clip changes only once that is done, and
        // by 1.1 s the new one is at full volume and loops.
        _host.Play(0.3f);
        Assert.Equal("a", _source.Clip!.Name);
        _host.Play(0.8f);
        Assert.Equal(("x", true, 1), (_source.Clip.Name, _source.Loops, _source.Volume));

        music.SwitchToExternalMusic(Clip("y"), 0.5f);
        _host.Play(0.2f);
        // This comes while the change to y is under way. It cancels that change and does not start
        // its own, so x stays and returns to full volume.
        music.SwitchToExternalMusic(Clip("z"), 0.5f);
        _host.Play(2);
        Assert.Equal(("x", 1), (_source.Clip.Name, _source.Volume));

        music.SwitchToOriginalMusic(0.5f);
        _host.Play(2);
        Assert.Equal(("a", false), (_source.Clip!.Name, _source.Loops));
    }

    [Fact]
    public void Muted_while_it_changes_the_music_stays_silent_until_it_is_wanted()
    {
        var music = Play("a", seconds: 60);
        music.SwitchToExternalMusic(Clip("x", seconds: 60), 0.5f);
        _host.Play(0.2f);
        // Muting does not stop the change of song: x still takes over, but the fade in that would
        // follow it must not raise the volume.
        music.MuteMusic();
        _host.Play(4);
        Assert.Equal(("x", 0), (_source.Clip!.Name, _source.Volume));
        music.ResumeOriginalMusic();
        _host.Play(2);
        Assert.Equal(1, _source.Volume);
    }

    [Fact]
    public void A_signal_mutes_the_music_and_brings_it_back()
    {
        var music = Play("a", seconds: 60);
        Signals.Get<FadeAllSoundsSignal>().Dispatch(true, 9);
        _host.Play(1.6f);
        Assert.Equal(0, _source.Volume);
        Signals.Get<FadeAllSoundsSignal>().Dispatch(false, 9);
        _host.Play(1.6f);
        Assert.Equal(1, _source.Volume);

        // Resuming right after muting has to win over the fade that has just begun, or the volume
        // would end at 0.
        music.MuteMusic();
        music.ResumeOriginalMusic();
        _host.Play(1.6f);
        Assert.Equal(1, _source.Volume);

        // Unlike muting, this stops the source when the fade is over.
        music.MusicFadeOut();
        _host.Play(4);
        Assert.False(_source.IsPlaying);
    }

    [Fact]
    public void The_common_player_goes_on_to_the_next_song_when_asked_and_fades()
    {
        var music = new CommonMusicPlayer { musicSongs = [Clip("a", 1), Clip("b", 1), Clip("c", 1)] };
        _host.Root.Add("Music", _source, music);
        _host.Frame();
        var heard = new List<string>();
        for (var i = 0; i < 8 * 60; i++)
        {
            _host.Frame();
            if (heard.LastOrDefault() != music.musicPlayer.Clip!.Name)
                heard.Add(music.musicPlayer.Clip.Name);
        }
        // Eight seconds of one-second songs give about eight names, with one to spare either way
        // for the edges.
        Assert.InRange(heard.Count, 7, 9);
        Assert.Contains(string.Concat(heard.Take(6)), "abcabcabcabc", StringComparison.Ordinal);

        // The flag is a request that the player takes back once it has moved on, so one setting
        // skips one song.
        music.nextSong = true;
        _host.Play(0.05f);
        Assert.False(music.nextSong);
        Assert.NotEqual(heard[^1], music.musicPlayer.Clip!.Name);

        music.MusicFadeOut();
        _host.Play(4);
        Assert.False(music.musicPlayer.IsPlaying);
    }

    private static SoundClip Clip(string name, float seconds = 0.5f) =>
        SoundClip.FromSamples(name, new float[(int)(seconds * 1000)], rate: 1000);

    private MusicPlayer Play(string names, float seconds = 0.5f)
    {
        var music = new MusicPlayer { musicSongs = [.. names.Select(name => Clip($"{name}", seconds))] };
        _host.Root.Add("Music", _source, music);
        _host.Frame();
        return music;
    }

    private sealed class Holder : VehicleHolder
    {
        protected override void OnWake() => Current = this;
    }
}
