using Director;
using Director.Trials.Band;
using Playhouse.Gameplay;

namespace Playhouse.Tests.Gameplay;

// Only one window at a time.
[Collection(nameof(MeadowTests))]
public sealed class SoundsTrialTests : IDisposable
{
    private static readonly string[] _band = ["bells", "gong", "chimes", "parrot", "drum", "marimba", "music-box", "accordion"];

    private readonly Show _show = new("SoundsTrial");

    private static IEnumerable<string> Playing => _band.Where(instrument => MusicianAt(instrument)._player.IsPlaying);

    private static IEnumerable<string> Moving =>
        _band.Where(instrument => MusicianAt(instrument).Get<Animator>()!.Layers[1].StateName != "rest");

    public void Dispose() => _show.Dispose();

    [Fact]
    public void A_second_touch_joins_the_first_or_takes_its_place_or_ends_it()
    {
        (string Instrument, float Least, float Most)[] lengths =
        [
            ("bells", 2.5f, 2.9f), ("gong", 4.4f, 4.6f), ("chimes", 1.2f, 1.4f), ("parrot", 0.3f, 0.4f),
            ("drum", 1.2f, 1.7f), ("marimba", 9.9f, 10.1f), ("music-box", 0.3f, 0.4f), ("accordion", 0.3f, 0.4f),
        ];
        foreach (var (instrument, least, most) in lengths)
        {
            _show.Tap($"band-{instrument}");
            var begin = Clock.Time;
            _show.Play(0.3f);
            _show.Tap($"band-{instrument}");
            _show.PlayUntil(() => !Playing.Any());
            Assert.InRange(Clock.Time - begin, least, most);
        }
        Assert.Empty(_show.Errors);
    }

    [Fact]
    public void The_hand_leads_through_the_band_and_each_owl_hushes_its_own_group()
    {
        var hand = Scenes.Find<HintHand>()!;
        for (var i = 0; i < _band.Length; i++)
        {
            _show.PlayUntil(() => hand.Alpha == 1, seconds: 7);
            _show.Tap(hand.Position);
            Assert.Contains(_band[i], Playing);
        }
        _show.Play(7);
        Assert.Equal(0, hand.Alpha);

        foreach (var instrument in (string[])["bells", "gong", "drum", "marimba"])
            _show.Tap($"band-{instrument}");
        Assert.Equal(_band, Moving);
        Assert.Equal(0, Garbage.Of(_show.Frame));
        AssertHushes("music", rest: ["bells", "gong", "chimes", "parrot", "drum"]);
        AssertHushes("instruments", rest: ["parrot"]);
        AssertHushes("chatter", rest: []);
        Assert.Empty(_show.Errors);

        void AssertHushes(string group, string[] rest)
        {
            _show.Tap($"band-hush-{group}");
            Assert.Equal(rest, Playing);
            Assert.Equal(rest, Moving);
        }
    }

    [Fact]
    public void The_parrot_speaks_the_buttons_language_over_softer_music_and_never_repeats_a_line()
    {
        var voice = MusicianAt("parrot")._player;
        _show.Tap("band-parrot");
        Assert.EndsWith(".en", Line());
        _show.Play(1);
        Assert.Equal(8, Music.Group.Ducking);
        _show.Tap("Language");
        Assert.EndsWith(".de", Line());

        var lines = new List<string> { Line() };
        while (lines.Count < 12)
        {
            _show.PlayUntil(() => Line() == "");
            _show.PlayUntil(() => Line() != "");
            lines.Add(Line());
        }
        Assert.All(lines, line => Assert.EndsWith(".de", line));
        Assert.All(lines.Zip(lines.Skip(1)), pair => Assert.NotEqual(pair.First, pair.Second));

        _show.Tap("band-parrot");
        _show.Play(0.5f);
        Assert.Equal(0, Music.Group.Ducking);

        string Line() => voice.SceneObject.GetAllBelow<SoundSource>().Find(source => source.IsPlaying)?.Clip?.Name ?? "";
    }

    private static Musician MusicianAt(string instrument) => Scenes.Find($"band-{instrument}")!.Get<Musician>()!;
}
