using Playhouse.Services;

namespace Playhouse.Shell;

/// <summary>Leads from the shelves to another scene, for buttons.</summary>
public sealed class SwitchScene : Component
{
    internal string sceneForLoading = "";

    public void LoadScene() => GlobalSceneManager.Instance.LoadScene(sceneForLoading);

    public void SendEventTapOnMainMenu() => AppTrackQ7.Current?.SendEventTapOnHomeInMiniGame();

    public void SendEventBackToGameMenu() => AppTrackQ7.Current?.SendEventWithThreeParams(ConstantsAnalyticsQ7.TapOnBackInGame);
}
