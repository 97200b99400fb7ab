/*
 * Plays the whole trial as a visitor would, with taps and drags on the band's scene, and lets its
 * frames run. The checks read the live scene: which musicians' players sound, which animators have
 * left their rest, where the hint hand points and how far the music is ducked. Show sets the scene
 * up for each test, and the helpers look the musicians up by name at each use, so they work only
 * while it exists.
 */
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

    /// <summary>
    /// A lazy query that looks at the scene anew whenever it is read. It yields names in the order
    /// of _band, so expected lists must keep that order.
    /// </summary>
    private static IEnumerable<string> Playing => _band.Where(instrument => MusicianAt(instrument)._player.IsPlaying);

    private static Vector2 Octopus => (760, 460);

    private static IEnumerable<string> Moving =>
        _band.Where(instrument => MusicianAt(instrument).Get<Animator>()!.Layers[1].StateName != "rest");

    public void Dispose() => _show.Dispose();

    [Fact]
    public void A_second_touch_joins_the_first_or_takes_its_place_or_lets_it_fade()
    {
        (string Instrument, float Least, float Most)[] lengths =
        [
            ("bells", 2.5f, 2.9f), ("gong", 4.4f, 4.6f), ("chimes", 1.2f, 1.4f), ("drum", 1.2f, 1.7f),
        ];
        foreach (var (instrument, least, most) in lengths)
        {
            _show.Tap($"band-{instrument}");
            var begin = Clock.Time;
            _show.Play(0.3f);
            _show.Tap($"band-{instrument}");
            _show.PlayUntil(() => !Playing.Any());
            // The time runs from the first tap and includes the 0.3 s before the second, so the
            // range shows what the second touch did to the sound as a whole.
            Assert.InRange(Clock.Time - begin, least, most);
        }
        Assert.Empty(_show.Errors);
    }

    [Fact]
    public void One_tune_plays_at_a_time_through_more_touches_until_it_ends_by_itself()
    {
        (string Musician, Vector2 Spot, float Seconds)[] tunes = [("marimba", Octopus, 9.7f), ("music-box", (1160, 300), 28.8f)];
        foreach (var (musician, spot, seconds) in tunes)
        {
            _show.Tap(spot);
            var begin = Clock.Time;
            _show.Play(1);
            _show.Tap(spot);
            Assert.Equal([musician], Playing);
            _show.PlayUntil(() => !Playing.Any(), seconds: 40);
            // A second tap that began the tune again would add about a second: the marimba would
            // end near 10.7 s instead of 9.7 s and miss the range.
            Assert.InRange(Clock.Time - begin, seconds - 0.2f, seconds + 0.2f);
        }
        _show.Tap(Octopus);
        _show.Tap("band-accordion");
        Assert.Equal(["accordion"], Playing);
        Assert.Empty(_show.Errors);
    }

    [Fact]
    public void The_cloud_blows_on_when_it_is_touched_while_it_dies_down()
    {
        for (var touch = 0; touch < 3; touch++)
        {
            _show.Tap("band-chimes");
            _show.Play(0.3f);
        }
        // Two touches of the chimes are over within 1.4 s, as the lengths in the first test show.
        // Sound after 5 s therefore means that the third touch set off something longer.
        _show.Play(5);
        Assert.Equal(["chimes"], Playing);
        _show.PlayUntil(() => !Playing.Any(), seconds: 16);
    }

    [Fact]
    public void A_finger_plays_each_bar_and_bell_that_it_is_drawn_across()
    {
        Assert.Equal("band-bar-2 band-bar-3 band-bar-4 band-bar-5", Draw("marimba", (665, 310), (790, 300)));
        Assert.Equal("band-bell-1 band-bell-2 band-bell-3 band-bell-4 band-bell-5", Draw("bells", (350, 720), (520, 720)));
        Assert.Equal(["bells"], Playing);
        Assert.Empty(_show.Errors);

        string Draw(string instrument, Vector2 from, Vector2 to)
        {
            var keys = MusicianAt(instrument).Get<Keyboard>()!;
            // Keeps the delegate from before the swap, so that the key still sounds after it is
            // noted. Calling keys._play inside the new one would call itself without end.
            var (heard, play) = (new List<string>(), keys._play);
            keys._play = key =>
            {
                heard.Add(key.GetIdentifier().GetSoundId());
                play(key);
            };
            _show.Drag(from, to);
            return string.Join(' ', heard);
        }
    }

    [Fact]
    public void The_hand_leads_through_the_band_and_each_owl_hushes_its_own_group()
    {
        var hand = Scenes.Find<HintHand>()!;
        for (var i = 0; i < _band.Length; i++)
        {
            _show.PlayUntil(() => hand.Alpha == 1, seconds: 7);
            _show.Tap(hand.Position);
            // Looks at all players on the musician's object, not just _player, since a tap may
            // sound through another of them.
            Assert.Contains(MusicianAt(_band[i]).SceneObject.GetAll<BaseSoundPlayer>(), static player => player.IsPlaying);
        }
        _show.Play(7);
        Assert.Equal(0, hand.Alpha);

        // The marimba and the music box are left out because only one tune plays at a time, and
        // here that is the accordion's.
        foreach (var instrument in (string[])["bells", "gong", "chimes", "parrot", "drum", "accordion"])
            _show.Tap($"band-{instrument}");
        Assert.Equal(["bells", "gong", "chimes", "parrot", "drum", "accordion"], Moving);
        Assert.Equal(0, Garbage.Of(_show.Frame));
        // The hushes add up, so their order matters: the first takes away the accordion, the
        // second bells, gong, chimes and drum, and the last the parrot. Movement must end together
        // with the sound.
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
        while (lines.Count < 8)
        {
            // Waits for the silence between two lines first; without it the line still being
            // spoken would be added again and again.
            _show.PlayUntil(() => Line() == "");
            _show.PlayUntil(() => Line() != "");
            lines.Add(Line());
        }
        Assert.All(lines, line => Assert.EndsWith(".de", line));
        // Pairs each line with the next one, so only neighbours have to differ: a line may come
        // back after another.
        Assert.All(lines.Zip(lines.Skip(1)), pair => Assert.NotEqual(pair.First, pair.Second));

        _show.PlayUntil(() => !voice.IsPlaying);
        _show.Play(0.5f);
        Assert.Equal(0, Music.Group.Ducking);

        string Line() => voice.SceneObject.GetAllBelow<SoundSource>().Find(source => source.IsPlaying)?.Clip?.Name ?? "";
    }

    private static Musician MusicianAt(string instrument) => Scenes.Find($"band-{instrument}")!.Get<Musician>()!;
}
