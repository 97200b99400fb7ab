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

    private SingleSpeechPlayer _player = null!;
    private int _rights;
    private int _misses;

    public bool IsSpeaking => _player.Get<MusicDucker>()!.IsSounding;

    protected override void OnWake()
    {
        _player = Scenes.Find<SingleSpeechPlayer>() ?? SceneObject.Add(VoiceOver.Make()).Get<SingleSpeechPlayer>()!;
        _player.SetCurrentSpeechData(_speech);
        Delay(() => Say(SpeechType.IntroductionStart), _introductionDelay);
    }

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

    /// <summary>Cheers when it begins, and is glad of a replay.</summary>
    public void SpeakFor(Celebration celebration)
    {
        celebration.Begun.Add(() => Say(SpeechType.Ending));
        celebration.Replayed.Add(() => Say(SpeechType.Replay));
    }

    private void Hush()
    {
        CancelDelays();
        _player.Get<CancelSpeechSignalDispatcher>()!.Dispatch();
    }
}
