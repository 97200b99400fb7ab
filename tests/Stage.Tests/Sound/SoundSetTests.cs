/*
 * Plays sets, playlists and single sources through the mixer of a TestHost and checks how loud the
 * result is. Most clips are a constant level, so one sample of the mix shows which sounds are
 * running and at what volume: levels simply add up. The constructor puts the set "Hero" into the
 * scene and a listener on the mixer, which keeps the newest sample in _heard. AssertHeard lets
 * time pass and then compares it, so the times within a test add up.
 */
namespace Stage.Tests;

/// <summary>
/// Sounds by name, in places and under water. A set's sounds have levels of their own, so that what is heard tells them apart.
/// </summary>
public sealed class SoundSetTests : IDisposable
{
    private readonly TestHost _host = new();
    private readonly SoundSet _hero = new() { Variations = [Tone("giggle", 0.1f), Tone("yawn", 0.2f)] };
    private float _heard;

    public SoundSetTests()
    {
        _host.Root.Add("Hero", _hero);
        _host.Host.Mixer.Listener = samples => _heard = samples[^1];
    }

    public void Dispose() => _host.Dispose();

    [Fact]
    public void A_variation_plays_by_name_with_its_own_volume_and_delay()
    {
        SoundSet.Find("Hero")!.Play("yawn", volume: 0.5f, delay: 0.2f);
        AssertHeard(0, after: 0.1f);
        AssertHeard(0.1f, after: 0.2f);

        // An unknown variation and an unknown set throw nothing, but each leaves an entry in the
        // log.
        _hero.Play("snore");
        Assert.Null(SoundSet.Find("Villain"));
        Assert.Equal(2, _host.Entries.Count);
    }

    [Fact]
    public void A_faded_set_stays_soft_and_a_faded_sound_is_gone()
    {
        _hero.Play("yawn");
        _hero.FadeTo(0.5f, 0.4f);
        // Halfway to 0.5 the volume is 0.75, and 0.75 * 0.2 = 0.15. At the end it is 0.5 * 0.2 =
        // 0.1.
        AssertHeard(0.15f, after: 0.2f);
        AssertHeard(0.1f, after: 0.4f);

        Assert.Equal(0.5f, _hero.SceneObject.Copy().Get<SoundSet>()!.Volume);

        _hero.FadeOut(0.4f);
        AssertHeard(0.05f, after: 0.2f);
        // The yawn is halfway out, at 0.2 * 0.5 * 0.5 = 0.05. The giggle starts during that fade
        // yet isn't drawn into it: at the end it alone is left, at 0.1 * 0.5 = 0.05.
        _hero.Play("giggle");
        AssertHeard(0.05f, after: 0.4f);
    }

    [Fact]
    public void Stopping_all_sets_leaves_the_playlist_which_gives_way_to_another()
    {
        _host.Root.Add("Hall", new Playlist { Clips = [Tone("first", 0.3f, seconds: 0.2f), Tone("second", 0.4f)] });
        _host.Root.Add("Kitchen", new Playlist { Clips = [Tone("stew", 0.1f)] });
        Playlist.Play("Hall");
        _hero.Play();
        SoundSet.StopAll();
        AssertHeard(0.3f, after: 0.1f);
        AssertHeard(0.4f, after: 0.3f);

        Playlist.Play("Kitchen");
        // After half a second the old list is down to half of 0.4 while the new one is at its full
        // 0.1, which makes 0.3. A name that isn't found, as below, leaves the running list alone.
        AssertHeard(0.3f, after: 0.5f);
        AssertHeard(0.1f, after: 1);
        Playlist.Play("Cellar");
        AssertHeard(0.1f, after: 0.1f);
    }

    [Fact]
    public void What_is_switched_off_is_silent_at_once()
    {
        _host.Root.Add("Hall", new Playlist { Clips = [Tone("tune", 0.3f)] });
        Playlist.Play("Hall");
        _hero.Play();
        _host.Root.Active = false;
        AssertHeard(0, after: 0.1f);
    }

    [Fact]
    public void Distance_takes_volume_evenly()
    {
        var bell = _host.Root.Add("Bell", new SoundSource { Clip = Tone("bell", 0.4f), Reach = 40, PlayOnEnable = true });
        // Without a camera nothing placed in the scene is heard.
        AssertHeard(0, after: 0.1f);
        var camera = _host.Root.Add("Camera", at: (10, 0, -10), new Camera()).Transform;
        // The volume falls in a straight line to 0 at the reach: 0.4 * (1 - 10 / 40) = 0.3. The
        // camera's depth of -10 doesn't count, or the distance would be about 14.
        AssertHeard(0.3f, after: 0.1f);

        camera.Position = (20, 0, -10);
        AssertHeard(0.2f, after: 0.1f);
        bell.Transform.Position = (20, 40);
        AssertHeard(0, after: 0.1f);

        // What comes near and rings at once is heard from its first sample on.
        bell.Transform.Position = (20, 0);
        bell.Get<SoundSource>()!.PlayOnce(Tone("gong", 0.2f));
        var first = new float[2];
        _host.Host.Mixer.Render(first);
        // This single frame holds the gong at full level, while the bell, silent until now, has
        // not yet risen.
        Assert.Equal(0.2f, first[0], 0.005f);
        bell.Active = false;

        Tone("pop", 0.4f).PlayOnceAt((30, 0), reach: 20, volume: 0.5f);
        // The clip's own volume and the distance multiply: 0.4 * 0.5 * (1 - 10 / 20) = 0.1.
        AssertHeard(0.1f, after: 0.1f);
        camera.Position = (30, 0, -10);
        AssertHeard(0.2f, after: 0.1f);
    }

    [Fact]
    public void Under_water_high_sounds_fade_and_low_ones_stay()
    {
        // Both waves are measured before the filter exists, to have something to compare with. The
        // 1.1 seconds below let its change of one second finish.
        var (high, low) = (Loudness(Wave(9000)), Loudness(Wave(200)));
        _host.Root.Add("Water", new LowPass()).Get<LowPass>()!.FrequencyTo(2200, 1);
        _host.Play(1.1f);

        Assert.InRange(Loudness(Wave(9000)), 0, high / 6);
        Assert.InRange(Loudness(Wave(200)), low * 0.95f, low * 1.05f);
    }

    private void AssertHeard(float level, float after)
    {
        _host.Play(after);
        Assert.Equal(level, _heard, 0.005f);
    }

    /// <summary>
    /// Gives the highest sample while the clip plays. It replaces the listener that feeds _heard,
    /// so AssertHeard is of no use afterwards. A wave lasts 0.1 seconds and 0.2 are played, so it
    /// is over before the next one.
    /// </summary>
    private float Loudness(SoundClip clip)
    {
        var loudest = 0f;
        _host.Host.Mixer.Listener = samples =>
        {
            foreach (var sample in samples)
                loudest = MathF.Max(loudest, sample);
        };
        clip.PlayOnce();
        _host.Play(0.2f);
        return loudest;
    }

    private static SoundClip Wave(float frequency) =>
        SoundClip.FromSamples("wave",
            [.. Enumerable.Range(0, 4800).Select(i => 0.5f * MathF.Sin(i * frequency * 2 * MathF.PI / Mixer.Rate))]);

    private static SoundClip Tone(string name, float level, float seconds = 5)
    {
        var samples = new float[(int)(seconds * Mixer.Rate)];
        Array.Fill(samples, level);
        return SoundClip.FromSamples(name, samples);
    }
}
