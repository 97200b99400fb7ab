using Playhouse.Shell;

namespace Playhouse.Games.AnimalMixing;

/// <summary>
/// Tells a child who has long been still what is left to do. It belongs to the scene, as it must be there before the game.
/// </summary>
internal sealed class LullabyTutorialVoiceOverSpeech : Component
{
    internal SingleSpeechPlayer singleSpeechPlayer = null!;

    private GameWithLoadableAssetInitializer? _initializer;
    private LullabyController? _lullabyController;

    protected override void OnStart()
    {
        _initializer = GameWithLoadableAssetInitializer.Instance;
        _initializer.GameInstantiated += TakeController;
        ListenUntilDestroyed(Signals.Get<PlayerLongInactivitySignal>(), Prompt);
    }

    protected override void OnDestroy() => _initializer?.GameInstantiated -= TakeController;

    private void TakeController(SceneController controller) => _lullabyController = controller as LullabyController;

    private void Prompt()
    {
        if (_lullabyController == null || _lullabyController.Get<Narrator>() is { IsSpeaking: true })
            return;
        if (!_lullabyController.IsCovered)
            singleSpeechPlayer.PlaySpeechByType(SpeechType.LullabyTutorialIsCovered);
        else if (!_lullabyController.IsLightOff)
            singleSpeechPlayer.PlaySpeechByType(SpeechType.LullabyTutorialLightsOff);
    }
}
