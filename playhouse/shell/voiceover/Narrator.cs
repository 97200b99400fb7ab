using Playhouse.Gameplay;

namespace Playhouse.Shell;

/// <summary>Speaks for a game through the voice of its scene: one line at a time, with the music turned down meanwhile.</summary>
internal sealed class Narrator : Component
{
    internal SpeechData _speech = null!;

    /// <summary>Seconds before it tells what to do.</summary>
    internal float _introductionDelay = 0.7f;

    private const int RightsPerPraise = 3;
    private const int MissesPerComfort = 2;

    // In dB.
    private const float MusicLevel = -3;
    private const float MusicBehindVoice = -11;

    private SingleSpeechPlayer _player = null!;
    private MixGroup _music = null!;
    private int _rights;
    private int _misses;

    public bool IsSpeaking
    {
        get
        {
            var components = _player.SceneObject.Components;
            for (var i = 0; i < components.Count; i++)
                if (components[i] is SoundSource { IsPlaying: true })
                    return true;
            return false;
        }
    }

    protected override void OnWake()
    {
        _music = Music.Group;
        _player = Scenes.Find<SingleSpeechPlayer>()!;
        _player.SetCurrentSpeechData(_speech);
        Delay(() => Say(SpeechType.IntroductionStart), _introductionDelay);
    }

    protected override void OnFrame() =>
        _music.Volume = Calc.MoveTowards(_music.Volume, IsSpeaking ? MusicBehindVoice : MusicLevel, 30 * Clock.FrameTime);

    protected override void OnDestroy() => _music.Volume = MusicLevel;

    public void Say(SpeechType line)
    {
        Hush();
        _player.PlaySpeechByType(line);
    }

    /// <summary>A word that belongs to no occasion, such as a number.</summary>
    public void Say(SoundClip word)
    {
        Hush();
        _player.PlaySound(word, volume: 1);
    }

    /// <summary>Praises now and then, once the thing has landed and made its own sound.</summary>
    public void NoteRight()
    {
        _misses = 0;
        if (++_rights % RightsPerPraise == 0)
            Delay(() => Say(SpeechType.Praise), 0.8f);
    }

    /// <summary>Comforts a child who has missed more than once.</summary>
    public void NoteMiss()
    {
        if (++_misses % MissesPerComfort == 0 && !IsSpeaking)
            Say(SpeechType.Touch);
    }

    private void Hush()
    {
        CancelDelays();
        _player.Get<CancelSpeechSignalDispatcher>()!.Dispatch();
    }
}
