/*
 * Switches kinds of sound on and off and plays short sounds through the AudioManager of an open
 * book. The manager is reached through the player, so each test opens a book first. What the
 * callbacks pass to Listen is read back through Heard.
 */
using Playhouse.Books;

namespace Playhouse.Tests.Books;

public sealed class AudioManagerTests : IDisposable
{
    private readonly OpenBook _book = new();

    public void Dispose() => _book.Dispose();

    private AudioManager Manager => _book.Player.audioManager;

    /// <summary>Tips are off from the start.</summary>
    [Theory]
    [InlineData("narration-", "narration-")]
    [InlineData("narration- narration-", "narration-")]
    [InlineData("narration+ tips+", "tips+ narration-")]
    [InlineData("tips+ narration+", "tips+ narration- narration+ tips-")]
    [InlineData("Music- music+", "Music- music+")]
    public void Kinds_of_sound_are_switched_and_voices_exclude_each_other(string switches, string expected)
    {
        _book.Open(TinyBook.Page([]));
        Manager.onChange += (tag, isOn) => _book.Listen(tag + (isOn ? "+" : "-"));
        // The last letter is the switch, the rest the tag. A switch that changes nothing isn't
        // told; turning tips on tells of tips first and then of narration going off.
        foreach (var one in switches.Split(' '))
            Manager.Set(one[..^1], one[^1] == '+');
        Assert.Equal(expected, _book.Heard);
    }

    [Fact]
    public void Tags_are_read_whatever_their_letters_and_spaces()
    {
        _book.Open(TinyBook.Page([]));
        Manager.Set("narration", false);
        Assert.False(Manager.Get("Narration "));
        // An empty tag and one that was never set both count as on.
        Assert.True(Manager.Get(""));
        Assert.True(Manager.Get("never set"));
    }

    [Fact]
    public void A_sound_shot_tells_of_its_end_unless_the_page_turns()
    {
        _book.Open(TinyBook.Page([]));
        Assert.Null(Manager.PlaySoundShot(null, 1, () => _book.Listen("nothing")));
        Manager.PlaySoundShot(Clip(seconds: 1), 1, () => _book.Listen("short"));
        Manager.PlaySoundShot(Clip(seconds: 5), 1, () => _book.Listen("long"));
        // Only the short clip ends within 1.1 seconds; the turn then cuts off the long one, whose
        // callback never comes.
        _book.Host.Play(1.1f);
        _book.Turn(to: 0);
        Assert.Equal("short", _book.Heard);
        Assert.Null(Manager.Get<SoundSource>());
    }

    [Fact]
    public void Games_make_no_sound_while_effects_are_off_and_wait_for_its_end_all_the_same()
    {
        _book.Open(TinyBook.Page([]));
        Assert.False(Manager.PlaySoundShot(Clip(seconds: 1), 1, null)!.Mute);
        Manager.Set("SoundFX", false);
        // Muted, not left out: the clip still runs for its full second, and the callback comes at
        // its end.
        Assert.True(Manager.PlaySoundShot(Clip(seconds: 1), 1, () => _book.Listen("won"))!.Mute);
        _book.Host.Play(1.1f);
        Assert.Equal("won", _book.Heard);
    }

    private static SoundClip Clip(int seconds) => SoundClip.FromSamples("click", new float[Mixer.Rate * seconds]);
}
