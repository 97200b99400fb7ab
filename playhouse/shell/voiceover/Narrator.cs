using Playhouse.Gameplay;

namespace Playhouse.Shell;

/// <summary>Speaks for a game, one line at a time: through the <see cref="VoiceOver"/> of its scene, or else through its own.</summary>
public sealed class Narrator : Component
{
    internal SpeechData _speech = null!;

    /// <summary>Seconds before it tells what to do.</summary>
    internal float _introductionDelay = 0.7f;

    private const int RightsPerPraise = 3;
    private const int MissesPerComfort = 2;

    /// <summary>Seconds between a line and the one that has waited for it.</summary>
    private const float Breath = 0.2f;

    private readonly Queue<Action> _waiting = [];
    private SingleSpeechPlayer _player = null!;
    private float _silence = Breath;
    private int _rights;
    private int _misses;

    /// <summary>
    /// True while a line is heard or waits for its turn. Unlike the end of a line, silence is sure to come: a game may wait for it.
    /// </summary>
    public bool IsSpeaking => IsInLine || _waiting.Count > 0;

    private bool IsInLine => _player.Get<MusicDucker>()!.IsSounding || _player.Get<VoiceOverSpeechSpeaker>()!.IsBusy;

    protected override void OnWake()
    {
        _player = Scenes.Find<SingleSpeechPlayer>() ?? SceneObject.Add(VoiceOver.Make()).Get<SingleSpeechPlayer>()!;
        _player.SetCurrentSpeechData(_speech);
        Delay(() => SayNext(SpeechType.IntroductionStart), _introductionDelay);
    }

    protected override void OnFrame()
    {
        _silence = IsInLine ? 0 : _silence + Clock.UnscaledFrameTime;
        if (_silence < Breath || !_waiting.TryDequeue(out var say))
            return;
        EndLine();
        say();
    }

    /// <summary>Says a line at once, as an answer to the child. It ends the line before, and drops those that wait.</summary>
    public void Say(SpeechType line)
    {
        Stop();
        _player.PlaySpeechByType(line);
    }

    /// <summary>Says at once a word that belongs to no occasion, such as a number.</summary>
    public void Say(SoundClip word)
    {
        Stop();
        _player.PlaySound(word, volume: 1);
    }

    /// <summary>Says a line once all before it has been said, however long that takes in this language.</summary>
    public void SayNext(SpeechType line) => _waiting.Enqueue(() => _player.PlaySpeechByType(line));

    /// <inheritdoc cref="SayNext(SpeechType)"/>
    public void SayNext(SoundClip word) => _waiting.Enqueue(() => _player.PlaySound(word, volume: 1));

    /// <summary>Ends the line, and drops those that wait.</summary>
    public void Stop()
    {
        CancelDelays();
        _waiting.Clear();
        EndLine();
    }

    /// <summary>Praises now and then, once the thing has landed and made its own sound.</summary>
    public void ReportSuccess()
    {
        _misses = 0;
        if (++_rights % RightsPerPraise == 0)
            Delay(() => Remark(SpeechType.Praise), 0.8f);
    }

    /// <summary>Comforts a child who has missed more than once.</summary>
    public void ReportMiss()
    {
        if (++_misses % MissesPerComfort == 0)
            Remark(SpeechType.Touch);
    }

    /// <summary>Cheers when it begins, keeps its button back meanwhile, and is glad of a replay.</summary>
    public void SpeakFor(Celebration celebration)
    {
        celebration.Begun.Add(() => SayNext(SpeechType.Ending));
        celebration._isCheering = () => IsSpeaking;
        celebration.Replayed.Add(() => Say(SpeechType.Replay));
    }

    /// <summary>Says a line only if nothing else is being said: late praise would be worse than none.</summary>
    private void Remark(SpeechType line)
    {
        if (!IsSpeaking)
            SayNext(line);
    }

    /// <summary>The speaker picks among a phrase's alternatives anew only after this.</summary>
    private void EndLine() => _player.Get<CancelSpeechSignalDispatcher>()!.Dispatch();
}
