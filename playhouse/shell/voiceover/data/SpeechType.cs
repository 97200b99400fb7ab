namespace Playhouse.Shell;

/// <summary>The occasion of a phrase. The names are parts of stored keys.</summary>
public enum SpeechType
{
    None,
    MiniGameName,
    IntroductionStart,
    IntroductionEnd,
    Ending,
    Touch,
    LullabyTutorialIsCovered,
    LullabyTutorialLightsOff,
    Greeting,
    Praise,
    Replay,
    Load,
}
