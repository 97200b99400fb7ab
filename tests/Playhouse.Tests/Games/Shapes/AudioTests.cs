using Playhouse.Gameplay;
using Playhouse.Games.Shapes;

namespace Playhouse.Tests.Games.Shapes;

public sealed class AudioTests : IDisposable
{
    private readonly TestHost _host = new();
    private readonly AudioManager _manager = new();
    private readonly SoundClip _short = Tone("short", 0.2f);
    private readonly SoundClip _long = Tone("long", 3);

    public AudioTests() => _host.Root.Add("Audio", _manager);

    public void Dispose() => _host.Dispose();

    [Fact]
    public void Each_sound_has_a_player_which_is_used_again_after_its_end()
    {
        var players = new[] { _manager.Play(_short), _manager.Play(_short) };
        Assert.NotSame(players[0], players[1]);
        Assert.All(players, player => Assert.True(player!.IsPlaying));

        _host.Play(0.3f);
        Assert.All(players, player => Assert.False(player!.IsPlaying));
        Assert.Null(_manager.SimplePlay(null));
        Assert.Contains(_manager.Play(_long), players);
        Assert.Contains(_manager.Play(_long), players);
        Assert.Equal(2, _manager.Transform.Children.Count);

        _manager.DestroyUnused();
        _host.Play(3.2f);
        Assert.Equal(2, _manager.Transform.Children.Count);
        _manager.DestroyUnused();
        _host.Frame();
        Assert.Empty(_manager.Transform.Children);
        Assert.True(_manager.Play(_short)!.IsPlaying);
    }

    [Fact]
    public void Volumes_multiply_and_fades_end_where_they_should()
    {
        _manager.Volume = 0.5f;
        var player = _manager.FadeIn(_long, fadeDuration: 1, loop: true, volume: 0.8f)!;
        var stops = 0;
        player.StopEvent.Add(_ => stops++);
        Assert.Equal(0, HeardFrom(player));
        _host.Play(0.5f);
        Assert.Equal(0.2f, HeardFrom(player), 0.01f);
        _host.Play(0.6f);
        Assert.Equal(0.4f, HeardFrom(player), 0.001f);

        _manager.Volume = 1.5f;
        Assert.Equal(0.8f, HeardFrom(player), 0.001f);
        player.FadeOut(0.5f);
        _host.Play(0.25f);
        Assert.Equal(0.4f, HeardFrom(player), 0.02f);
        _host.Play(0.3f);
        Assert.Equal((1, false), (stops, player.IsPlaying));
    }

    [Theory]
    [InlineData(1.5f, 1, 100)]
    [InlineData(-1, 0, 0)]
    [InlineData(0.999f, 0.999f, 99)]
    public void A_volume_is_a_share_and_whole_percent_of_it_are_cut_off(float set, float volume, int percent)
    {
        _manager.Volume = set;
        Assert.Equal((volume, percent), (_manager.Volume, _manager.IntVolume));
    }

    [Fact]
    public void A_pause_holds_what_sounds_and_what_is_still_to_start()
    {
        var before = _manager.Play(_short)!;
        _manager.Pause();
        var during = _manager.Play(_short)!;
        var later = _manager.PlayDelayed(_short, delay: 0.3f)!;
        _host.Play(1);
        Assert.All([before, during, later], player => Assert.Equal((true, false), (player.IsActive, player.IsPlaying)));

        _manager.Continue();
        _host.Play(0.25f);
        Assert.Equal((false, false, true), (before.IsActive, during.IsActive, later.IsActive));
        _host.Play(0.3f);
        Assert.False(later.IsActive);
    }

    [Fact]
    public void A_minimised_window_ends_no_sound()
    {
        var player = _manager.Play(_short)!;
        _host.Host.Pause(true);
        _host.Play(1);
        _host.Host.Pause(false);
        _host.Frame();
        Assert.True(player.IsActive);
    }

    [Fact]
    public void A_single_sound_is_refused_until_it_has_ended_whoever_else_plays_its_clip()
    {
        var single = _manager.PlaySingle(_long);
        Assert.NotNull(single);
        _manager.Play(_long)!.Stop();
        Assert.Null(_manager.PlaySingle(_long));
        Assert.NotNull(_manager.PlaySingle(_short));

        single.Stop();
        single = _manager.PlaySingle(_long);
        Assert.NotNull(single);
        single.SceneObject.DestroyNow();
        Assert.NotNull(_manager.PlaySingle(_long));
    }

    [Fact]
    public void Sounds_follow_their_source_until_it_is_gone()
    {
        var source = _host.Root.Add("Bee", (3, 0, 0)).Transform;
        var (follows, stays) = (_manager.Play(_long, source: source)!, _manager.Play(_long, source: source, followSource: false)!);
        source.Position = (5, 1, 0);
        _host.Frame();
        Assert.Equal(((5, 1, 0), (3, 0, 0)), ((Vector3)follows.Transform.Position, (Vector3)stays.Transform.Position));

        source.SceneObject.DestroyNow();
        _host.Frame();
        Assert.True(follows.IsPlaying);
        Assert.Empty(_host.Errors);
    }

    [Fact]
    public void A_manager_takes_no_player_of_another_one()
    {
        var other = _host.Root.Add("Other").Add(new AudioManager());
        Assert.False(other.Free(_manager.Play(_long)!));
        Assert.Equal("Invalid Player Manager 'long'", _host.Entries[^1].Text);
    }

    [Fact]
    public void Settings_scale_the_volume_of_their_own_clips_only()
    {
        IoC.AddInstance(_manager, AudioManager.Sfx);
        var clips = Enumerable.Range(0, 50).Select(i => Tone($"{i}", 1)).ToArray();
        var settings = new AudioSettings
        {
            _items = [.. clips.Reverse().Select((clip, i) => new AudioData { AudioClip = clip, VolumeScale = i / 100f })],
        };
        var controller = _host.Root.Add("Controller")
            .Add(new AudioController { _audioManagerName = AudioManager.Sfx, _audioSettings = settings });
        controller.SimplePlay(clips[9]);
        controller.SimplePlay(_short);

        Assert.Equal([0.4f, 1], _manager.Transform.Children.Select(player => HeardFrom(player.SceneObject.Get<AudioPlayer>()!)));
        Assert.Null(_host.Root.Add("Alone").Add(new AudioController()).RawPlay(_short, volumeScale: 1, loop: false));
    }

    [Fact]
    public void The_music_steps_back_while_the_voice_speaks()
    {
        var (voice, effects) = (AudioTemplates.Voice.Make().Get<AudioManager>()!, AudioTemplates.Sfx.Make().Get<AudioManager>()!);
        effects.Play(_long);
        _host.Play(0.5f);
        Assert.Equal(0, Music.Group.Ducking);

        voice.Play(_short);
        _host.Play(0.15f);
        Assert.True(Music.Group.Ducking > 3);
        _host.Play(0.5f);
        Assert.Equal(0, Music.Group.Ducking);
    }

    private static float HeardFrom(AudioPlayer player) => player.SceneObject.Get<SoundSource>()!.Volume;

    private static SoundClip Tone(string name, float seconds)
    {
        var samples = new float[(int)(48000 * seconds)];
        samples.AsSpan().Fill(0.1f);
        return SoundClip.FromSamples(name, samples);
    }
}
