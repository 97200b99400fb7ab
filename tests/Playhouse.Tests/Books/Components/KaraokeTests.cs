/*
 * Checks that the words of a text light along with the voice, and when a hand may be shown while a
 * text is read. Open comes first in a test: it adds the voice, opens a page with texts on nodes 7
 * and 8, turns to it and starts action 1. The sound and the timings are both made from _words, so
 * light and voice can be compared. Heard gives what the actions told since it was last read, so
 * reading it also empties it.
 */
using Director;
using Playhouse.Books;
using Playhouse.Core;

namespace Playhouse.Tests.Books;

public sealed class KaraokeTests : IDisposable
{
    private const float Frame = 1 / 60f;

    /// <summary>
    /// In seconds. The last word ends at 2.6, so a voice of 3 seconds goes on in silence for a
    /// while.
    /// </summary>
    private static readonly (float From, float To)[] _words = [(0.5f, 1), (1.2f, 1.6f), (2, 2.6f)];

    private readonly OpenBook _book = new();
    private bool _isHeard;

    public void Dispose() => _book.Dispose();

    /// <summary>
    /// With "word" the light goes out in the gap after a word. With "fill" the range keeps its
    /// start at 0 and only grows, and stays lit after the last word.
    /// </summary>
    [Theory]
    [InlineData("word", "0-0 0-1 0-0 1-2 0-0 2-3 0-0")]
    [InlineData("fill", "0-0 0-1 0-2 0-3")]
    public void Words_light_as_they_are_spoken(string type, string expected)
    {
        Open(type);
        var seen = new List<string>();
        // 200 frames are 3.3 seconds, a little more than the voice takes.
        for (var frame = 0; frame < 200; frame++)
        {
            _book.Host.Frame();
            if (seen.LastOrDefault() != Lit)
                seen.Add(Lit);
        }
        Assert.Equal(expected, string.Join(' ', seen));
        Assert.Equal("began ended", _book.Heard);
    }

    /// <summary>After a frame that took too long, a rest of the voice, and a while out of sight.</summary>
    [Fact]
    public void A_word_lights_within_a_tenth_of_a_second_of_its_sound()
    {
        Open("word");
        // Between the words the voice is silent, so a last sample other than 0 means that a word
        // is sounding now.
        _book.Host.Host.Mixer.Listener = mix => _isHeard = mix[^1] != 0;
        var late = 0f;
        for (var frame = 0; frame < 400; frame++)
        {
            // These come on top of the usual frame: one of 0.3 seconds, 90 frames with the voice
            // off, and 30 seconds that pass at once after a pause.
            switch (frame)
            {
                case 20: _book.Host.Host.Frame(0.3f); break;
                case 40: _book.Player.audioManager.Set("voice", false); break;
                case 130: _book.Player.audioManager.Set("voice", true); break;
                case 150: _book.Host.Host.Pause(true); break;
                case 151: _book.Host.Host.Pause(false); _book.Host.Host.Frame(30); break;
            }
            _book.Host.Frame();
            // Grows while light and sound disagree and starts over once they agree, so only an
            // unbroken delay counts, of about six frames at most.
            late = (Lit != "0-0") == _isHeard ? 0 : late + Frame;
            Assert.InRange(late, 0, 0.1f);
        }
        Assert.Equal("began ended", _book.Heard);
    }

    [Theory]
    [InlineData(false, "")]
    [InlineData(true, "ended")]
    public void Another_text_ends_one_that_is_read_unless_it_was_paused(bool isPaused, string rest)
    {
        Open("word");
        _book.Host.Play(1);
        if (isPaused)
            Reading(1).InvokeMethod("Pause");
        // One second of the first text has passed. If paused, it has 2 left: after Resume it still
        // goes on at 1.8 and is over at 2.1. If not, the second text ends it without a word, and
        // Resume brings nothing back.
        Reading(2).Start();
        _book.Host.Play(3.1f);
        Reading(1).InvokeMethod("Resume");
        _book.Host.Play(1.8f);
        Assert.Equal("began answered", _book.Heard);
        _book.Host.Play(0.3f);
        Assert.Equal(rest, _book.Heard);
    }

    /// <summary>
    /// The timer calls for the hand at 2.5 seconds, but it is held back until the 3 seconds of the
    /// text are over. With the voice off no end is told, yet the hand comes at the same time.
    /// Stopping the dispatcher or the hand's own action in the meantime drops the hand that waits.
    /// </summary>
    [Theory]
    [InlineData("is read to", "ended shown")]
    [InlineData("reads alone", "shown")]
    [InlineData("has done it by then", "ended")]
    [InlineData("touches something", "ended")]
    public void A_hand_waits_until_a_child_knows_the_text(string child, string then)
    {
        Open("word");
        _book.Player.audioManager.Set("voice", child != "reads alone");
        Reading(3).Start();
        _book.Host.Play(2.9f);
        Assert.Equal("began", _book.Heard);
        if (child == "has done it by then")
            Reading(5).Stop();
        if (child == "touches something")
            Reading(6).Stop();
        _book.Host.Play(0.2f);
        Assert.Equal(then, _book.Heard);
    }

    /// <param name="touch">Seconds into the text.</param>
    /// <param name="hand">The same, for when it would come if nobody read.</param>
    [Theory]
    [InlineData(true, 2, 4, "shown")]
    [InlineData(true, 2, 6, "")]
    [InlineData(true, 4, 5, "")]
    [InlineData(false, 2, 4, "")]
    public void Only_who_begins_the_text_anew_and_touches_on_sees_the_hand_meanwhile(bool beginsAnew, float touch, float hand, string heard)
    {
        // All of this falls within the 9 seconds of the text. The hand is let through 2 seconds
        // after a touch at 2, but not 4 seconds after it, and not after a touch as late as 4.
        Open("word", seconds: 9);
        if (beginsAnew)
            Reading(1).Start();
        _book.Host.Play(touch);
        new Driver().Tap((960, 540));
        _book.Host.Play(hand - touch);
        // Forgets what the text told when it began, so that only the hand is heard below.
        _ = _book.Heard;
        Reading(6).Start();
        Assert.Equal(heard, _book.Heard);
    }

    /// <summary>
    /// The range of lit words as it is set on the text's material; 0-0 stands for none.
    /// </summary>
    private string Lit
    {
        get
        {
            var material = _book.Player.project.Find<Node>(7)!.meshComponent!.MaterialsClone[0];
            return $"{material.GetNumber("_From")}-{material.GetNumber("_To")}";
        }
    }

    private BaseAction Reading(int id) => _book.Player.project.Find<BaseAction>(id)!;

    private void Open(string type, int seconds = 3)
    {
        _book.Folder.Add("story.opus", PlayedBookFolder.Sound(seconds, _words));
        // Actions 3 to 6 are a chain: the timer starts the sender, which reaches dispatcher 5, and
        // that starts 6, the hand. Only action 1 has the tag by which the tests turn the voice
        // off.
        _book.Open(TinyBook.Page(
            [TinyBook.Node(7, ("components", MakeText())), TinyBook.Node(8, ("components", MakeText()))],
            TinyBook.Action(1, "Karaoke", "Start>99.began Complete>99.ended", ("object", 7), ("highlight_type", type), ("tag", "voice")),
            TinyBook.Action(2, "Karaoke", "Complete>99.answered", ("object", 8)),
            TinyBook.Action(3, "Timer", "Complete>4.Start", ("time", 2.5f)),
            TinyBook.Action(4, "Sender", "", ("dispatcher", 5)),
            TinyBook.Action(5, "Dispatcher", "Out>6.Start", ("autostart", true)),
            TinyBook.Action(6, "Component", "Start>99.shown", ("alone", true))));
        _book.Turn(to: 0);
        Reading(1).Start();
    }

    private static Table MakeText() => new()
    {
        ["mesh"] = new Table
        {
            ["shader"] = "Karaoke",
            ["materials"] = new List<object?> { new Table { ["key"] = "letters" } },
            ["vertices"] = new Vector3[3],
            ["indices"] = new List<object?> { new[] { 0, 1, 2 } },
        },
        ["audio"] = new Table { ["default"] = new Table { ["key"] = "story" } },
        ["karaoke"] = new Table
        {
            ["timings"] = _words.Select(word => new Table { ["from"] = word.From, ["to"] = word.To }).ToList<object?>(),
        },
    };
}
