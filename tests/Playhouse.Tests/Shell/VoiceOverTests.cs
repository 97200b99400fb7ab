/*
 * Plays speech through the object that VoiceOver.Make builds and checks what sounds, what is
 * reported as completed and what is counted as heard. The constructor loads the shared pack,
 * collects the types from SpeechCompletedSignal in _completed and makes a voice whose phrases
 * include deliberately missing clips. Tests ask for speech with Say, end it with Cancel, and move
 * time on with Frame or Play of the host; nothing advances in between. Play counts live in
 * VoiceOverSpeechPreferences under Key, so Count sees them apart from the signal.
 */
using Playhouse.Gameplay;
using Playhouse.Shell;
using Playhouse.Tests.Core;
using static Playhouse.Shell.SpeechType;
using UserPreferences = Playhouse.Shell.UserPreferences;

namespace Playhouse.Tests.Shell;

public sealed class VoiceOverTests : IDisposable
{
    private const string Key = "garden";

    /// <summary>
    /// The fixed seed makes the choice among alternatives the same in each run.
    /// </summary>
    private readonly TestHost _host = new(new HostOptions { Seed = 1, WaitForContent = true });
    private readonly List<SpeechType> _completed = [];
    private readonly SceneObject _voice;

    public VoiceOverTests()
    {
        Content.Load("shared");
        _host.Frame();
        Signals.Get<SpeechCompletedSignal>().AddListener((_, type) => _completed.Add(type));
        // Praise alone has alternatives. Ending lies in the garage pack, which isn't loaded yet,
        // so it has to load when asked for. Replay and Load name clips that don't exist, and
        // IntroductionEnd isn't listed at all, which is a different case: it is skipped without an
        // error.
        _voice = _host.Root.Add(VoiceOver.Make(SpeechData.Of(Key,
            (MiniGameName, ["again-almost"]),
            (Greeting, ["number-1"]),
            (Praise, ["praise-hooray", "praise-great", "praise-clever"]),
            (Ending, ["garage/stick"]),
            (Replay, ["no-such-line"]),
            (Load, ["garage/no-such-line"]))));
    }

    private SingleSpeechPlayer Player => _voice.Get<SingleSpeechPlayer>()!;
    private SpeechDataContainer Container => _voice.Get<SpeechDataContainer>()!;
    private List<SoundSource> Sounding => _voice.GetAll<SoundSource>().FindAll(s => s.IsPlaying);

    public void Dispose() => _host.Dispose();

    [Theory]
    [InlineData(new[] { Greeting, Ending, Praise }, new[] { Greeting, Ending, Praise }, 0)]
    [InlineData(new[] { Greeting, IntroductionEnd, Praise }, new[] { Greeting, Praise }, 0)]
    [InlineData(new[] { Greeting, Replay, Praise }, new[] { Greeting }, 1)]
    [InlineData(new[] { Greeting, Load, Praise }, new[] { Greeting }, 1)]
    public void A_row_of_phrases_skips_what_the_speech_lacks_and_ends_at_a_missing_clip(SpeechType[] asked, SpeechType[] heard, int errors)
    {
        // Game time stands still, yet the rows have to go on, so speech mustn't depend on the
        // scaled clock.
        Clock.Scale = 0;
        Say(asked);
        _host.Play(8);

        Assert.Equal(heard, _completed);
        // A phrase counts as heard only if its clip was found. With Greeting, Replay, Praise the
        // first is counted, Replay logs one error and ends the row, and Praise is never reached.
        Assert.All(asked, type => Assert.Equal(heard.Contains(type) ? 1 : 0, Count(type)));
        Assert.Equal(errors, _host.Errors.Count());
    }

    [Fact]
    public void Requests_sound_together_and_other_speakers_are_not_meant()
    {
        Say(Greeting);
        Say(MiniGameName);
        // The voice has no player for ObjectSpeaker, so this Praise stays silent, and the cancel
        // after it must not fade the two lines that are sounding.
        _voice.Add(new CombinedSpeechPlayer { _speakerType = SpeakerType.ObjectSpeaker, _speechTypes = [Praise] }).PlaySpeech();
        _voice.Add(new CancelSpeechSignalDispatcher { _speakerType = SpeakerType.ObjectSpeaker }).Dispatch();
        _host.Play(0.2f);

        Assert.Equal([1f, 1f], Sounding.Select(s => s.Volume));
        // A frame in which speech is playing must allocate no memory.
        Assert.Equal(0, Garbage.Of(_host.Frame));
        _host.Play(5);
        Assert.Equal([Greeting, MiniGameName], _completed);
    }

    [Fact]
    public void A_line_right_after_a_cancel_is_heard_whole_whenever_the_cancel_comes()
    {
        var (first, second) = (Frames("number-1"), Frames("again-almost"));
        // The waits run from 0 to two frames past the length of the first line, so the cancel
        // comes before its first frame, in its middle, around its end and after it.
        for (var wait = 0; wait < first + 3; wait++)
        {
            Say(Greeting);
            for (var i = 0; i < wait; i++)
                _host.Frame();
            Cancel();
            Say(MiniGameName);
            var source = Sounding.Single(s => s.Clip == Content.Sound("again-almost"));
            // One frame less than the line's length, since at the last one the source may already
            // have stopped.
            for (var i = 0; i < second - 1; i++)
            {
                _host.Frame();
                Assert.True(source is { IsPlaying: true, Volume: 1 }, $"cancelled after {wait} frames, frame {i}");
            }
            // Lets the second line end, so that the next round starts in silence.
            _host.Play(0.2f);
        }
    }

    [Fact]
    public void A_cancel_fades_every_line_and_ends_every_row_even_when_tweens_are_killed()
    {
        Say(Ending, Praise);
        Say(MiniGameName, Praise);
        _host.Play(0.1f);
        var cancelled = Sounding;
        Cancel();
        // The fade has to go on without the tweens, which other code may kill at any time.
        Tweens.KillAll();
        Say(Greeting);
        _host.Play(0.08f);

        // At 0.08 seconds both lines are partly faded but still playing; 0.1 seconds later they
        // must have stopped.
        Assert.Equal(2, cancelled.Count(s => s is { IsPlaying: true, Volume: > 0.1f and < 0.9f }));
        // A cancel reports the interrupted phrase of each row as completed, though its sound is
        // still fading. The rest of the row is dropped, so Praise is never counted. Order sorts by
        // enum value, because the order of the two rows doesn't matter here.
        Assert.Equal([MiniGameName, Ending], _completed.Order());
        _host.Play(0.1f);
        Assert.DoesNotContain(cancelled, s => s.IsPlaying);
        _host.Play(5);
        Assert.Equal((0, 1), (Count(Praise), Count(Greeting)));
    }

    [Fact]
    public void A_line_that_is_cancelled_while_it_loads_is_never_heard()
    {
        // Ending still has to load its pack, so the cancel meets a line that has no sound yet.
        // Unlike a line cut off while sounding, it is neither reported as completed nor counted.
        Say(Ending);
        Cancel();
        _host.Play(3);

        Assert.Empty(_completed);
        Assert.Equal(0, Count(Ending));
    }

    [Theory]
    [InlineData(false, 1)]
    [InlineData(true, 3)]
    public void Alternatives_change_only_after_a_cancel(bool cancels, int different)
    {
        var heard = new HashSet<SoundClip?>();
        // Without a cancel the first choice among the three clips of Praise is kept for all 15
        // rounds. With a cancel before each round the choice is made anew, and 15 rounds are
        // enough for this seed to bring up all three.
        for (var i = 0; i < 15; i++)
        {
            if (cancels)
                Cancel();
            Say(Praise);
            heard.Add(Sounding.Single().Clip);
            _host.Play(3);
        }

        Assert.Equal(different, heard.Count);
    }

    [Fact]
    public void Nothing_goes_on_after_the_scene_is_left()
    {
        // Coming from the menu would make GameTypeSpeech say the game's name after one second, but
        // the scene is left before that.
        UserPreferences.Instance.IsPreviousSceneMenu = true;
        _voice.Add(new GameTypeSpeech { speechPlayer = Player, _initialDelay = 1 });
        Say(Greeting, Praise);
        _host.Frame();
        Scenes.Register("Empty", () => new EmptyScene());
        Scenes.Load("Empty");
        _host.Play(5);

        Assert.Empty(_completed);
        Assert.Equal((0, 0), (Count(Praise), Count(MiniGameName)));
        Assert.DoesNotContain(_host.Entries, e => e.Level >= LogLevel.Warning);
    }

    [Theory]
    [InlineData("ru", "en ru en", 1)]
    [InlineData("fr", "en ru en", 2)]
    [InlineData("fr", "ru de", -1)]
    public void A_language_without_phrases_falls_back_to_English(string language, string spoken, int chosen)
    {
        Languages.Add(language, "a = b");
        Languages.Code = language;
        SpeechLocalizableData[] languages = [.. spoken.Split(' ').Select(l => new SpeechLocalizableData(Enum.Parse<SpeechDataLocaleType>(l),
            (Greeting, ["number-1"])))];
        Player.SetCurrentSpeechData(new SpeechData(Key, languages));
        Say(Greeting);

        // The number is an index into the list. For "fr" with "en ru en" the last English entry is
        // taken, at index 2; with "ru de" there is neither French nor English, so -1 yields null
        // and nothing is said.
        Assert.Same(languages.ElementAtOrDefault(chosen), Container.CurrentLocalizableData);
        Assert.Equal(chosen < 0 ? 0 : 1, Count(Greeting));
    }

    [Theory]
    [InlineData(true, 1, 0)]
    [InlineData(false, 0, 1)]
    public void The_game_says_its_name_only_to_a_child_from_the_menu(bool isFromMenu, int names, int others)
    {
        var (ends, loads) = (0, 0);
        UserPreferences.Instance.IsPreviousSceneMenu = isFromMenu;
        // The setter joins before the speech does, and the speech must still go by the value set
        // above.
        _voice.Add(new IsPreviousSceneMenuSetter());
        _voice.Add(new GameTypeSpeech { speechPlayer = Player, _initialDelay = 1, OnLoadFromGame = new(() => loads++) });
        _voice.Add(new SpeechCompletedEventInvoker
        {
            _speechDataContainer = Container,
            _speechType = MiniGameName,
            SpeechCompleted = new(() => ends++),
        });
        Say(Greeting);
        _host.Play(0.9f);
        // The delay is one second, so nothing may be said at 0.9.
        Assert.Equal(0, Count(MiniGameName));
        _host.Play(5);

        Assert.Equal((names, others), (ends, loads));
    }

    [Theory]
    [InlineData(4, Greeting, false)]
    [InlineData(5, Praise, true)]
    public void What_was_heard_often_enough_gives_way(int count, SpeechType said, bool isReached)
    {
        bool? reached = null;
        // The speech has no phrase for IntroductionEnd, so only this count decides: at 4 the usual
        // Greeting is said, at 5 Praise takes its place.
        VoiceOverSpeechPreferences.SetSpeechPlayCount(Key, IntroductionEnd, count);
        _voice.Add(new OnPlayCountReachedInvoker
        {
            _speechDataContainer = Container,
            _speechType = IntroductionEnd,
            _comparePlayCount = 5,
            PlayCountReached = new(() => reached = true),
            PlayCountNotReached = new(() => reached = false),
        });
        _voice.Add(new LimitedCombinedSpeechPlayer
        {
            _mainSpeechType = IntroductionEnd,
            _speechTypes = [Greeting],
            _onLimitExpiredSpeechTypes = [Praise]
        }).PlaySpeech();
        _host.Play(3);

        Assert.Equal([said], _completed);
        Assert.Equal(isReached, reached);
        // The key is "speech_played" followed by the speech's key and the type. The count is
        // unchanged, since IntroductionEnd itself was never heard.
        Assert.Equal(count, Prefs.Load<Table>("VoiceOverSpeechPreferences")!["speech_playedgardenIntroductionEnd"]);
    }

    [Fact]
    public void An_introduction_is_remembered_by_the_name_of_its_object()
    {
        var told = "";
        var invoker = _voice.Add(new OnIntroductionSpeechPlayCountReachedInvoker
        {
            _gameAsset = new SceneObject("Bear"),
            PlayCountNotReached = new(() => told += "new "),
            PlayCountReached = new(() => told += "known"),
        });
        _host.Frame();
        // This is another object of the same name, so only the name can link it to the one above.
        // The first frame has already told "new ".
        _voice.Add(new PlayedIntroductionSpeechStateSetter { _gameAsset = new SceneObject("Bear") }).SetPlayedState();
        invoker.TryInvokeOnPlayCountReached();

        Assert.Equal("new known", told);
    }

    [Theory]
    [InlineData(false, "owl", "owl")]
    [InlineData(false, "", "")]
    [InlineData(true, "owl", Key)]
    public void A_player_without_a_speech_gets_the_one_chosen_last(bool hasSpeech, string chosen, string key)
    {
        Configurations.Register("owl", () => SpeechData.Of("owl"));
        VoiceOverSpeechPreferences.SetCurrentSpeechData(chosen);
        if (!hasSpeech)
            Player.SetCurrentSpeechData(null);
        // The setter fills in the stored choice only where the player has no speech; otherwise the
        // voice keeps the speech of Key.
        _voice.Add(new CurrentSpeechDataSetter { _speechPlayer = Player });

        Assert.Equal(key, Container.CurrentSpeechDataKey);
        Assert.Empty(_host.Errors);
    }

    [Theory]
    [InlineData(0, 1)]
    [InlineData(1, 0)]
    public void A_sounds_player_ignores_an_index_past_its_clips(int index, int sounding)
    {
        // There is one clip, so index 0 plays and index 1 must do nothing, not throw.
        var sounds = new SoundsPlayer { _source = _voice.Get<SoundSource>(), _clips = [Content.Sound("number-1")] };
        sounds.PlaySound(index);

        Assert.Equal(sounding, Sounding.Count);
    }

    private static int Count(SpeechType type) => VoiceOverSpeechPreferences.GetSpeechPlayCount(Key, type);

    /// <summary>
    /// Counts 60 frames to a second and drops the fraction: 1.51 seconds give 90 frames.
    /// </summary>
    private static int Frames(string clip) => (int)(Content.Sound(clip).Seconds * 60);

    private void Say(params SpeechType[] types)
    {
        // A single type goes straight to the player. Several get a CombinedSpeechPlayer of their
        // own at each call, so that two rows can run side by side.
        if (types is [var type])
            Player.PlaySpeechByType(type);
        else
            _voice.Add(new CombinedSpeechPlayer { _speechTypes = types }).PlaySpeech();
    }

    private void Cancel() => _voice.Get<CancelSpeechSignalDispatcher>()!.Dispatch();
}
