/*
 * Assembles the studio's speech on one shared SoundPlayer and decides what may interrupt what.
 * AddTo wires the players and providers together; Sounds lists the recordings under the same
 * groups and ids by which Name looks them up. Introduce runs through picture name, greeting and
 * task in turn, whereas SayValue and Praise first cancel that run, as its remaining lines would
 * otherwise follow them.
 */
using Playhouse.Gameplay;
using Playhouse.Shell;

namespace Playhouse.Games.ColoringByTask;

/// <summary>The only voice of the studio names the picture, the task and the values, and praises. Each line ends the one before.</summary>
internal sealed class StudioVoice : Component
{
    /// <summary>
    /// The group names link the recordings listed in Sounds to the identifiers made by Name, so
    /// both sides use these constants.
    /// </summary>
    private const string Pictures = "pictures";
    private const string Greetings = "greetings";
    private const string Tasks = "tasks";
    private const string Values = "values";
    private const string Praises = "praises";

    /// <summary>Seconds after each line of the greeting.</summary>
    private const float Breath = 0.25f;

    private static readonly string[] _greetings = ["greet-paint-1", "greet-paint-2", "greet-paint-3"];
    private static readonly string[] _praises = ["praise-great", "praise-hooray", "praise-well-done", "praise-clever"];

    /// <summary>The lines that tell what to do, in the order of <see cref="PlayMode"/>.</summary>
    private static readonly string[] _tasks = ["task-numbers", "task-letters", "task-plus", "task-minus", "task-mixed"];

    private EntrySoundPlayer _entry = null!;
    private AnswerSoundPlayer _answers = null!;
    private SoundPlayer _player = null!;
    private RandomSoundItem _praise = null!;

    /// <summary>Permits a greeting. One is enough for a visit.</summary>
    private DefaultFilter _mayGreet = null!;

    /// <summary>What the scene's audio kit needs.</summary>
    public static (string Id, NamedSound[] Sounds)[] Sounds =>
    [
        (Pictures, [.. PictureCollections.Pictures.Select(static picture => (NamedSound)(picture, $"say-{picture}"))]),
        (Greetings, [.. _greetings]),
        (Tasks, [.. _tasks]),
        (Values, [.. SpokenValues]),
        (Praises, [.. _praises]),
    ];

    /// <summary>
    /// Pairs the value shown on a paint with its recording: "7" with number-7, "B" with letter-b.
    /// Both Sounds and the answers are built from this list, so they cover the same values. The
    /// lookup is exact: "b" or "11" finds nothing.
    /// </summary>
    private static IEnumerable<NamedSound> SpokenValues =>
    [
        .. Enumerable.Range(1, 10).Select(static number => (NamedSound)($"{number}", $"number-{number}")),
        .. "ABCDEFGHIJKLMNOPQRSTUVWXYZ".Select(static letter => (NamedSound)($"{letter}", $"letter-{char.ToLowerInvariant(letter)}")),
    ];

    /// <summary>Names all pictures, by the recordings that say them.</summary>
    public static ColoringSoundsData NamesOf(ColoringCollectionHolder pictures) =>
        new([.. pictures.TaskDataCollections.Select(static (collection, i) => new SoundCategory(i,
            [.. collection.TaskDatas.Select(static (task, picture) => new ColoringSoundItem(picture, Name(Pictures, task.Name)))]))]);

    /// <summary>
    /// Creates all parts on one object and hands the same player to each that speaks. The position
    /// of a line in _tasks serves as the index of the way to play; a way without a line there is
    /// passed over in silence.
    /// </summary>
    public static StudioVoice AddTo(SceneObject studio, ColoringCollectionHolder pictures, ColoringStrategyCollection ways)
    {
        var voice = studio.Add("Voice", new MusicDucker());
        var player = voice.Add(new SoundPlayer { _track = "Voice" });
        var named = voice.Add(new PaintSoundPlayer
        {
            _indexProvider = voice.Add(new CurrentPaintIndexProvider { _coloringCollectionHolder = pictures }),
            _soundsData = NamesOf(pictures),
            _soundPlayer = player,
        });
        // Shared between the introduction, which asks it, and the voice, which closes it in
        // Praise.
        var mayGreet = voice.Add(new DefaultFilter());
        return voice.Add(new StudioVoice
        {
            _player = player,
            _mayGreet = mayGreet,
            _praise = voice.AddRandomSoundItem(Praises, _praises),
            _answers = voice.Add(new AnswerSoundPlayer
            {
                _player = player,
                _answersSoundData = [.. SpokenValues.Select(static value => new AnswerSoundData(value.Id, Name(Values, value.Id)))],
            }),
            _entry = voice.Add(new EntrySoundPlayer
            {
                _soundPlayer = player,
                _waiter = voice.Add(new SoundPlayerWaiter { _player = player, _waitForStartPlaying = true, _waitAfterPlayed = Breath }),
                _paintSoundPlayer = named,
                _greetingSoundFilter = mayGreet,
                _greetingSound = voice.AddRandomSoundItem(Greetings, _greetings),
                _strategySoundProvider = voice.Add(new StrategySoundProvider
                {
                    _strategyCollection = ways,
                    _strategySounds = [.. _tasks.Select(static (task, way) => new ColoringSoundItem(way, Name(Tasks, task)))],
                }),
            }),
        });
    }

    /// <summary>Names the picture that has come, and tells what to do.</summary>
    public void Introduce() => _entry.Play();

    /// <summary>
    /// A value without a recording still ends the introduction, then leaves an error in the log and
    /// silence.
    /// </summary>
    public void SayValue(ColoringButtonRichText paint)
    {
        _entry.Stop();
        // Has to come before PlaySound, which would otherwise repeat the previous value.
        _answers.CacheButtonSound(paint);
        _answers.PlaySound();
    }

    public void Praise()
    {
        _entry.Stop();
        // Later introductions leave out the greeting but still name the picture and the task.
        // Until the first praise, each introduction may greet.
        _mayGreet.SetState(false);
        _player.Play(_praise);
    }

    /// <summary>
    /// Also cuts off a value or praise, since the introduction stops the player that they share.
    /// </summary>
    public void Stop() => _entry.Stop();

    /// <summary>
    /// The second argument is the id within the group, not the recording: "7" rather than number-7.
    /// </summary>
    private static SerializedSoundIdentifier Name(string group, string sound) => new(group, sound);
}
