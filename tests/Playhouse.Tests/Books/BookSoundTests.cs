/*
 * Plays pages with Audio actions and checks what is heard, how loud it is and when it ends. Each
 * test adds sound files, opens tables made by TinyBook, turns to a page and starts its actions by
 * id, while Host.Play lets time pass. Relations such as "Start>99.began" send a word to 99, an id
 * that no action here has, and Heard gives the words that came since it was last read. Reading it
 * therefore changes what the next read finds.
 */
using System.Globalization;
using Playhouse.Books;
using Playhouse.Core;

namespace Playhouse.Tests.Books;

/// <summary>
/// The tests set volumes, tags and pauses on the one book they hold, so each runs on a book of its
/// own and disposes of it.
/// </summary>
public sealed class BookSoundTests : IDisposable
{
    private readonly OpenBook _book = new();

    public void Dispose() => _book.Dispose();

    /// <summary>Sounds last a second. "/" parts what was heard of an action's exits between two waits.</summary>
    [Theory]
    [InlineData("own", "start 0.9 0.2", "began / / ended")]
    [InlineData("node", "start 0.9 0.2", "began / / ended")]
    [InlineData("own loop", "start 9 stop stop", "began / stopped")]
    [InlineData("node loop", "start 9 stop stop", "began / stopped")]
    [InlineData("missing", "start 0", "began ended /")]
    [InlineData("own", "start 0.5 off 5 on 0.4 0.2", "began / / / / ended")]
    [InlineData("node", "off start 5 on 0.9 0.2", "began / / / ended")]
    [InlineData("own", "start 0.5 cover 5 off uncover 5 on 0.4 0.2", "began / / / / / ended")]
    [InlineData("node", "start 0.5 cover off on 5 uncover 0.4 0.2", "began / / / / ended")]
    [InlineData("own", "start 0.5 rival 2", "began / stopped /")]
    public void A_sound_plays_to_its_end_while_the_reader_wants_to_hear_it(string kind, string steps, string expected)
    {
        _book.Folder.Add("bell.opus", PlayedBookFolder.Sound());
        // There is no file for "gone". In the node rows the sound can thus only come from node 7,
        // and in the "missing" row, which names no node either, the action begins and ends at
        // once.
        var key = kind.StartsWith("own") ? "bell" : "gone";
        var voice = new Table { ["audio"] = new Table { ["key"] = "bell" } };
        _book.Open(TinyBook.Page(
            [TinyBook.Node(7, ("components", voice))],
            TinyBook.Action(
                1, "Audio", "Start>99.began Complete>99.ended Stop>99.stopped",
                ("object", kind.StartsWith("node") ? 7 : -1), ("audio", new Table { ["key"] = key }),
                ("tag", "Voice"), ("loop", kind.EndsWith("loop")), ("singleton", true)),
            TinyBook.Action(2, "Audio", "", ("singleton", true))));
        // Trace of "start 0.5 off 5 on 0.4 0.2": the sound runs for 0.5 s, stands still for the 5
        // s in which its tag is off, and runs on to 0.9 s and then 1.1 s. It is a second long, so
        // "ended" comes in the last wait only.
        _book.Turn(to: 0);

        var heard = new List<string>();
        foreach (var step in steps.Split(' '))
            switch (step)
            {
                case "start": Action(1).Start(); break;
                case "stop": Action(1).Stop(); break;
                // Action 2 has no sound of its own. Being a singleton too, it stops the first when
                // it starts.
                case "rival": Action(2).Start(); break;
                // The action's tag is "Voice" and the name set here is "voice": case makes no
                // difference to this switch.
                case "on" or "off": _book.Player.audioManager.Set("voice", step == "on"); break;
                case "cover" or "uncover": _book.Player.CurrentScene!.IsPaused = step == "cover"; break;
                default:
                    // Heard is read before the wait, so each entry holds what came up to then; the
                    // read after the loop collects the rest.
                    heard.Add(_book.Heard);
                    _book.Host.Play(float.Parse(step, CultureInfo.InvariantCulture));
                    break;
            }
        heard.Add(_book.Heard);
        // Silent waits leave two spaces between slashes, which become one to match the rows.
        Assert.Equal(expected, string.Join(" / ", heard).Replace("  ", " ").Trim());
        Assert.Empty(_book.Host.Errors);
    }

    [Theory]
    [InlineData("node", 0.5f)]
    [InlineData("seen node", 0.5f)]
    [InlineData("own", 1f)]
    public void The_sound_of_a_copy_follows_popup_and_reader_to_its_end_and_leaves_nothing(string kind, float volume)
    {
        // A copy with its own sound plays at volume 1, while one that uses node 7 takes over the
        // node's 0.5. The "seen node" row gives that node a mesh as well, which must not change
        // the result.
        _book.Folder.Add("bell.opus", PlayedBookFolder.Sound());
        (string, object?) sound = kind == "own" ? ("audio", Key("bell")) : ("object", 7);
        var components = new Table { ["audio"] = Key("bell").AddValue("volume", 0.5f) };
        if (kind == "seen node")
            components["mesh"] = new Table { ["width"] = 2f, ["height"] = 2f };
        _book.Open(TinyBook.Page(
            [TinyBook.Node(7, ("components", components))],
            TinyBook.Action(1, "InstantiateGroup", "", ("action", 2)),
            TinyBook.Action(2, "Component", "", ("actions", new List<object?>
            {
                TinyBook.Action(3, "ComponentIn", "Start>4.Start"),
                TinyBook.Action(4, "Audio", "Complete>99.ended", sound, ("tag", "bells")),
            }))));
        _book.Turn(to: 0);
        var page = _book.Player.CurrentScene!;
        var bell = _book.Assets.resources["bell"];
        // Counted before the first copy is made, as the measure for what must be left at the end.
        var (listeners, things) = (bell.callbacks.Count, page.Transform.Children.Count);

        var copies = _book.Player.project.Find<InstantiateGroupAction>(1)!;
        copies.Start();
        Assert.Equal(volume, copies.groups[0].actions.OfType<AudioAction>().Single().audioSource!.Volume);
        // Only 0.5 s and 0.4 s count here. The 3 s under a pause and the 3 s with the tag off add
        // nothing, so the sound stands at 0.9 s at the first read and passes its end at 1.1 s.
        _book.Host.Play(0.5f);
        page.IsPaused = true;
        _book.Host.Play(3);
        page.IsPaused = false;
        _book.Player.audioManager.Set("bells", false);
        _book.Host.Play(3);
        _book.Player.audioManager.Set("bells", true);
        _book.Host.Play(0.4f);
        Assert.Equal("", _book.Heard);
        _book.Host.Play(0.2f);
        Assert.Equal("ended", _book.Heard);

        // The first copy played to its end; this one is stopped at once. Both ways must give back
        // listeners, things and references.
        copies.Start();
        copies.Stop();
        _book.Host.Play(0.1f);
        Assert.Equal((listeners, things, 1), (bell.callbacks.Count, page.Transform.Children.Count, bell.referenceCount));
    }

    /// <summary>
    /// Only the exact tag "music" follows MusicVolume: 0.5 x 0.5 = 0.25. "Music" and no tag follow
    /// SoundFXVolume: 0.5 x 0.8 = 0.4.
    /// </summary>
    [Theory]
    [InlineData("music", 0.25f)]
    [InlineData("Music", 0.4f)]
    [InlineData(null, 0.4f)]
    public void Music_has_a_volume_of_its_own(string? tag, float expected)
    {
        _book.Folder.Add("bell.opus", PlayedBookFolder.Sound());
        _book.Open(TinyBook.Page([], Bell(1, "", ("tag", tag))));
        _book.Turn(to: 0);
        Action(1).Start();
        Action(1).Volume = 0.5f;
        (_book.Player.audioManager.MusicVolume, _book.Player.audioManager.SoundFXVolume) = (0.5f, 0.8f);
        Assert.Equal(expected, Action(1).audioSource!.Volume, 0.001f);
    }

    [Fact]
    public void An_effect_that_nobody_wants_to_hear_is_not_made_up_for()
    {
        _book.Folder.Add("bell.opus", PlayedBookFolder.Sound());
        _book.Open(TinyBook.Page([], Bell(1, "Complete>99.ended", ("tag", "SoundFX"))));
        _book.Turn(to: 0);
        _book.Player.audioManager.Set("SoundFX", false);
        Action(1).Start();
        // With its tag off, an effect runs on muted and ends on time. A voice would halt and go on
        // later.
        Assert.True(Action(1).audioSource!.Mute);
        _book.Host.Play(1.1f);
        Assert.Equal("ended", _book.Heard);
    }

    [Fact]
    public void A_global_sound_goes_on_while_pages_turn_until_it_ends_or_another_begins()
    {
        _book.Folder.Add("bell.opus", PlayedBookFolder.Sound(4)).Add("drum.opus", PlayedBookFolder.Sound(1));
        _book.Open(
            TinyBook.Page([], Bell(1, "Start>99.began Complete>99.ended", ("global", true))),
            TinyBook.Page([],
                Bell(2, "Start>99.joined Complete>99.never", ("global", true)),
                Bell(3, "Complete>99.drummed", ("global", true), ("audio", Key("drum")))));
        _book.Turn(to: 0);
        Action(1).Start();
        _book.Host.Play(1);
        // Kept to show that the action on the next page, which names the same sound, joins this
        // one and doesn't begin another.
        var sound = Action(1).globalSubAudio!;

        _book.Turn(to: 1);
        Action(2).Start();
        Assert.Same(sound, Action(2).globalSubAudio);
        _book.Player.audioManager.Set("bells", false);
        // The 4 s bell has at most 3 s left, so it would end within these 5 s if it didn't stand
        // still while its tag is off.
        _book.Host.Play(5);
        Assert.Equal("began joined", _book.Heard);
        _book.Player.audioManager.Set("bells", true);
        _book.Host.Play(4);
        // The end is told by the action that began the sound; the one that joined it never says
        // "never".
        Assert.Equal("ended", _book.Heard);

        Action(1).Start();
        // A different global sound takes the place of the bell. The drum lasts 1 s and ends within
        // the wait, and no "ended" comes from the bell.
        Action(3).Start();
        _book.Host.Play(2);
        Assert.Equal("began drummed", _book.Heard);
        Assert.All(_book.Assets.resources.Values, resource => Assert.Equal(1, resource.referenceCount));
    }

    [Fact]
    public void The_volume_of_its_node_counts_twice_for_a_global_sound_and_once_after_a_fade()
    {
        _book.Folder.Add("bell.opus", PlayedBookFolder.Sound(4));
        _book.Open(TinyBook.Page(
            [TinyBook.Node(7, ("components", new Table { ["audio"] = Key("bell").AddValue("volume", 0.5f) }))],
            TinyBook.Action(1, "Audio", "", ("object", 7), ("global", true)),
            TinyBook.Action(2, "Volume", "", ("action", 1), ("volume", 0.8f), ("time", 1f))));
        _book.Turn(to: 0);
        Action(1).Start();
        // The node's 0.5 counts twice, 0.5 x 0.5 = 0.25, and the reader's 0.5 halves that to
        // 0.125. The fade puts 0.8 in place of both node factors, so 0.8 x 0.5 = 0.4 is heard, and
        // 0.8 once the reader's volume is 1. After a new start the action still has 0.8, and the
        // node counts once: 0.8 x 0.5 = 0.4.
        AssertHeard(0.25f, after: 1);
        _book.Player.audioManager.SoundFXVolume = 0.5f;
        AssertHeard(0.125f);
        _book.Player.project.Find<VolumeAction>(2)!.Start();
        AssertHeard(0.125f);
        AssertHeard(0.4f, after: 1.1f);
        _book.Player.audioManager.SoundFXVolume = 1;
        AssertHeard(0.8f);
        Action(1).Stop();
        Action(1).Start();
        AssertHeard(0.4f, after: 1);

        void AssertHeard(float volume, float after = 0)
        {
            _book.Host.Play(after);
            Assert.Equal(volume, Action(1).globalSubAudio!.Get<SoundSource>()!.Volume, 0.01f);
        }
    }

    private static Table Key(string key) => new() { ["key"] = key };

    /// <summary>
    /// Settings come last and win over the sound and tag given here, which is how a caller gets the
    /// drum or another tag.
    /// </summary>
    private static Table Bell(int id, string relations, params (string Key, object? Value)[] settings) =>
        TinyBook.Action(id, "Audio", relations, [("audio", Key("bell")), ("tag", "bells"), .. settings]);

    private AudioAction Action(int id) => _book.Player.project.Find<AudioAction>(id)!;
}
