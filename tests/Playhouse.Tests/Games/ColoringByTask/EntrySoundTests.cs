/*
 * Checks what is heard when a picture is opened: its own sound, a greeting and the task, one after
 * another, and what happens when that chain is stopped or restarted. The components share one
 * sound player, so stopping it affects whatever is sounding. The tests start playback, run the
 * rig's clock and compare the letters of the clips heard. Smaller tests cover the parts of the
 * chain: the picture's sound, the wait for silence and the sound of a paint.
 */
using Playhouse.Core;
using Playhouse.Gameplay;
using Playhouse.Games.ColoringByTask;
using Playhouse.Tests.Gameplay;

namespace Playhouse.Tests.Games.ColoringByTask;

/// <summary>The pictures of collection 0 say "a", nothing, and a clip that is missing. The greeting is "b", the task "c".</summary>
public sealed class EntrySoundTests : IDisposable
{
    private readonly SoundRig _rig = new();
    private readonly DefaultFilter _saysPicture = new();
    private readonly DefaultFilter _greets = new();
    private readonly Picture _picture = new();
    private readonly PaintSoundPlayer _paint;
    private readonly SoundPlayer _player;
    private readonly EntrySoundPlayer _entry;

    public EntrySoundTests()
    {
        _rig.Host.Root.Add("Prefs", new AutoPrefsProxy());
        // The player comes first because the paint player, the waiter and the entry player are all
        // given this same instance.
        _player = _rig.Start(new SoundPlayer());
        _paint = _rig.Start(new PaintSoundPlayer
        {
            _soundPlayer = _player,
            _indexProvider = _picture,
            _soundsData = new ColoringSoundsData(new SoundCategory(0, Item(0, "a"), Item(2, "missing"))),
        });
        _entry = _rig.Start(new EntrySoundPlayer
        {
            _soundPlayer = _player,
            _waiter = _rig.Start(new SoundPlayerWaiter { _player = _player, _waitForStartPlaying = true, _waitAfterPlayed = 0.1f }),
            _paintSoundPlayer = _paint,
            _paintSoundFilter = _saysPicture,
            _greetingSound = _rig.Room.AddRandomSoundItem("test", "b"),
            _greetingSoundFilter = _greets,
            _strategySoundProvider = _rig.Start(new StrategySoundProvider
            {
                _strategyCollection = Ways.Make(2),
                _strategySounds = [Item(1, "d"), Item(0, "c")],
            }),
        });
    }

    /// <summary>
    /// Reading the rig's record also empties it, so each read gives what was heard since the one
    /// before. The filter keeps just the clip letters.
    /// </summary>
    private string Heard => string.Concat(_rig.Heard.Where(char.IsAsciiLetter));

    public void Dispose() => _rig.Dispose();

    /// <summary>
    /// A filter that is closed leaves out its sound. Pictures 1 and 2 have nothing to play, and the
    /// chain must go on to the greeting instead of waiting for them.
    /// </summary>
    [Theory]
    [InlineData(0, true, true, "abc")]
    [InlineData(0, true, false, "ac")]
    [InlineData(0, false, false, "c")]
    [InlineData(1, true, true, "bc")]
    [InlineData(2, true, true, "bc")]
    public void A_picture_opens_with_its_own_sound_a_greeting_and_the_task(int picture, bool saysPicture, bool greets, string heard)
    {
        _picture.Index = picture;
        _saysPicture.SetState(saysPicture);
        _greets.SetState(greets);
        _entry.Play();
        _rig.Play(2);
        Assert.Equal(heard, Heard);
    }

    [Fact]
    public void A_stop_silences_all_that_would_follow_and_a_second_play_starts_over()
    {
        // The times cut the chain at different points, from before any time has passed to well
        // after the first sound.
        foreach (var seconds in (float[])[0, 0.05f, 0.15f, 0.3f])
        {
            _entry.Play();
            _rig.Play(seconds);
            _entry.Stop();
            // Drops what was heard before the stop, so that the check sees just what came after
            // it.
            _ = _rig.Heard;
            _rig.Play(1);
            Assert.Equal("", Heard);
        }
        _entry.Play();
        _rig.Play(0.25f);
        // By 0.25 s "a" and "b" have begun. The restart adds "abc", and the first run must not add
        // its own "c".
        _entry.Play();
        _rig.Play(2);
        Assert.Equal("ababc", Heard);

        _entry.Play();
        _rig.Play(0.05f);
        // Destroying the component in mid-chain must silence it as a stop does, without a fault.
        _entry.DestroyComponentNow();
        _ = _rig.Heard;
        _rig.Play(1);
        Assert.Equal("", Heard);
        Assert.Empty(_rig.Faults);
    }

    [Fact]
    public void Only_a_picture_whose_sound_was_not_cut_short_is_told_as_played()
    {
        var played = 0;
        // A picture without a sound still counts as played, while a sound cut by the player or by
        // destruction does not. The destroying case stands last because it takes away the
        // component that the others use.
        _paint._played.Add(() => played++);
        (int Picture, Action? Cut, int Played)[] cases =
            [(0, null, 1), (1, null, 1), (0, _player.Stop, 0), (0, _paint.DestroyComponentNow, 0)];
        foreach (var (picture, cut, expected) in cases)
        {
            (_picture.Index, played) = (picture, 0);
            _paint.PlaySelected();
            // The cut has to fall while the clip still sounds; the 0.2 s after it are enough for
            // an uncut clip to end.
            _rig.Play(0.05f);
            cut?.Invoke();
            _rig.Play(0.2f);
            Assert.Equal(expected, played);
        }
    }

    [Fact]
    public void A_waiter_tells_once_of_silence_unless_it_was_stopped()
    {
        var played = 0;
        var waiter = _rig.Start(new SoundPlayerWaiter { _player = _player, _waitForStartPlaying = true });
        waiter._played.Add(() => played++);
        waiter.WaitForPlayEnd();
        waiter.StopWaiting();
        waiter.WaitForPlayEnd();
        // The waiter wants to hear a sound start first, so silence alone tells nothing.
        _rig.Play(0.5f);
        Assert.Equal(0, played);

        _player.Play(_rig.Room.AddSoundItem("test", "a"));
        _rig.Play(0.2f);
        // Waiting was begun twice, but the stop cancelled the first wait, so the end is told once.
        Assert.Equal(1, played);
    }

    [Fact]
    public void A_paint_speaks_its_value()
    {
        var answers = _rig.Start(new AnswerSoundPlayer
        {
            _player = _player,
            _answersSoundData = [new("7", new SerializedSoundIdentifier("test", "a"))],
        });
        // No button has been cached yet, so this gives neither a sound nor a fault.
        answers.PlaySound();
        answers.CacheButtonSound(Paint("7"));
        answers.PlaySound();
        _rig.Play(0.2f);
        Assert.Equal("a", Heard);

        answers.CacheButtonSound(Paint("Q"));
        answers.PlaySound();
        _rig.Play(0.2f);
        Assert.Equal("", Heard);
        // A value without an entry is reported as a fault and leaves silence.
        Assert.Equal(["Q Key not found"], _rig.Faults);
    }

    private static ColoringSoundItem Item(int index, string sound) => new(index, new SerializedSoundIdentifier("test", sound));

    /// <summary>
    /// Builds a button that carries the given value, which is the key by which the answer sound is
    /// looked up.
    /// </summary>
    private static ColoringButtonRichText Paint(string value)
    {
        var button = new ColoringButtonRichText { _uiText = new(), _image = new SpriteRenderer(), _deactivationVisualization = new() };
        button.ConfigureColoringObject(new PaintColorButtonValueType(Color.White, new()) { PaintColorButtonValue = value });
        return button;
    }

    /// <summary>
    /// Stands in for the selected picture; its collection stays 0 to match the one sound category
    /// of the setup.
    /// </summary>
    private sealed class Picture : IPaintIndexProvider
    {
        public int Index { get; set; }

        public int GetCollectionIndex() => 0;

        public int GetPaintIndex() => Index;
    }
}
