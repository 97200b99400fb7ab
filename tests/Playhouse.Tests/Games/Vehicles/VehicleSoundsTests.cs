using Playhouse.Games.Garage;
using Playhouse.Games.Vehicles;

namespace Playhouse.Tests.Games.Vehicles;

/// <summary>The short sounds of things, by the names of the clips that are heard.</summary>
public sealed class VehicleSoundsTests : IDisposable
{
    private static readonly SoundClip _a = Clip("a");
    private static readonly SoundClip _b = Clip("b");
    private static readonly SoundClip _c = Clip("c");

    private readonly TestHost _host = new();
    private readonly SceneObject _thing;

    public VehicleSoundsTests()
    {
        _host.Root.Add("Camera", new Camera());
        _host.Root.Add("Sounds", new SoundsPlayer());
        _thing = _host.Root.Add("Thing", at: (3, 4));
    }

    private static IEnumerable<SoundSource> Placed =>
        AudioPooling.Instance.SceneObject.GetAllBelow<SoundSource>().Where(source => source.IsPlaying);

    public void Dispose() => _host.Dispose();

    [Fact]
    public void Sounds_with_a_place_share_sources_and_make_more_only_when_all_are_taken()
    {
        var player = SoundsPlayer.instance!;
        for (var i = 0; i < 11; i++)
            player.PlaySoundOneShot(_a, (i, 0), volume: 1.5f, maxDistance: 20);
        Assert.Equal(11, Placed.Count());
        Assert.All(Placed, source => Assert.Equal((1, 20, "a"), (source.Volume, source.Reach, source.SceneObject.Name)));

        _host.Play(0.4f);
        player.PlaySoundOneShot(_b, (5, 0), maxDistance: 20);
        Assert.Single(Placed);
        Assert.Equal(11, AudioPooling.Instance.SceneObject.GetAllBelow<SoundSource>().Count);
    }

    [Fact]
    public void A_category_plays_its_sounds_in_turn()
    {
        var category = new SingleSoundCategory { _sounds = [_a, _b, _c], _volume = 0.5f, _maxDistance = 12 };
        var sound = _thing.Add(new PlayingSingleSoundCategory { singleSoundCategory = category });
        Assert.Equal("abca", Heard(4, sound.PlaySingleSoundInRange));
        sound.PlaySingleSoundInRangeByDefault();
        Assert.Equal((0.5f, 12, (3, 4)), (Placed.Single().Volume, Placed.Single().Reach, (Vector2)Placed.Single().Transform.Position));
    }

    [Fact]
    public void A_passive_thing_plays_at_once_or_once_its_delay_is_over()
    {
        var sound = _thing.Add(new PassiveObjectSound
        {
            audioClipCategories =
            [
                new() { audioClips = [_a, _b] },
                new() { audioClips = [_b, _c], useDelay = true, delay = 0.5f },
                new() { audioClips = [_c], useDelay = true, delay = 0.5f },
            ],
        });
        Assert.Equal("aba", Heard(3, () => sound.PlaySound(0)));

        sound.PlaySound(1);
        _host.Play(0.3f);
        sound.PlaySound(1);
        Assert.Empty(Placed);
        _host.Play(0.25f);
        Assert.Equal("b", Placed.Single().SceneObject.Name);

        _host.Play(0.4f);
        sound.PlaySound(1);
        sound.PlaySound(2);
        _host.Play(0.55f);
        Assert.Equal("c", Placed.Single().SceneObject.Name);

        sound.PlaySound(3);
        sound.PlaySound(-1);
        Assert.Equal(2, _host.Entries.Count(entry => entry.Text.EndsWith("Thing", StringComparison.Ordinal)));
    }

    [Fact]
    public void A_sound_that_cannot_be_played_says_so_or_stays_silent()
    {
        var sound = _thing.Add(new Sound { clips = [_a, null] });
        foreach (var play in (Action[])[sound.PlaySound, () => sound.PlaySoundClip(2), () => sound.PlaySoundClip(1),
            () => sound.PlayOneClipUsingAudioPoolingByIndex(-1), sound.PlaySingleClipUsingAudioPooling])
            play();
        Assert.False(SoundsPlayer.instance!.Get<SoundSource>()!.IsPlaying);
        Assert.Empty(Placed);

        sound.PlaySoundByOwnAudioSourceById(-1);
        sound.PlaySoundByOwnAudioSourceById(0);
        Assert.Equal(["Wrong index for Thing object", "AudioSource doesn't exist for Thing object"],
            _host.Entries.Select(entry => entry.Text));

        sound._audioSource = _thing.Add(new SoundSource());
        sound.PlaySoundByOwnAudioSourceById(0);
        Assert.True(sound._audioSource.IsPlaying);
        sound.FadeOwnAudioSource(mute: true, 0.1f);
        _host.Play(0.2f);
        Assert.Equal((0, 0), (sound._audioSource.Volume, sound._volume));
        sound.FadeOwnAudioSource(mute: false, 0.1f);
        _host.Play(0.2f);
        Assert.Equal(1, sound._audioSource.Volume);
    }

    [Fact]
    public void A_source_fades_out_before_its_next_clip_fades_in()
    {
        var source = _thing.Add(new SoundSource { Clip = Clip("long", seconds: 5) });
        source.Play();
        var events = new List<string>();
        var fade = source.ChangeSoundSmoothly(_b, loop: true, duration: 0.2f, () => events.Add($"{source.Clip!.Name} {source.Volume}"));
        Assert.NotNull(fade);
        _host.Play(0.1f);
        Assert.Equal("long", source.Clip!.Name);
        _host.Play(0.4f);
        Assert.Equal(["long 0"], events);
        Assert.Equal(("b", true, 1), (source.Clip.Name, source.Loops, source.Volume));

        source.StopSoundSmoothly(0.1f);
        _host.Play(0.2f);
        Assert.Equal((false, 0), (source.IsPlaying, source.Volume));
        Assert.Null(source.ChangeSoundSmoothly(_a, loop: false, duration: 0.1f));
        Assert.Equal("a", source.Clip.Name);
    }

    [Fact]
    public void A_thing_plays_by_the_source_above_it()
    {
        var source = _thing.Add(new SoundSource());
        var sound = _thing.Add("Part").Add(new SoundWithSource { _clips = [_a, _b, null] });
        sound.PlaySoundClip(3);
        sound.PlaySoundClip(2);
        Assert.False(source.IsPlaying);
        sound.PlaySoundClip(1);
        Assert.True(source.IsPlaying);
        sound.StopSoundClip();
        sound.SetClipsNull();
        sound.PlayRandomSound();
        Assert.False(source.IsPlaying);
    }

    private static SoundClip Clip(string name, float seconds = 0.3f) =>
        SoundClip.FromSamples(name, new float[(int)(seconds * 1000)], rate: 1000);

    /// <summary>The names of what is heard, one after the other.</summary>
    private string Heard(int times, Action play)
    {
        var heard = "";
        for (var i = 0; i < times; i++)
        {
            play();
            heard += Placed.Single().SceneObject.Name;
            _host.Play(0.4f);
        }
        return heard;
    }
}
