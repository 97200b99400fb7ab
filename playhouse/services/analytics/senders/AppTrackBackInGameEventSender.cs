namespace Playhouse.Services;

/// <summary>Sends that the child went one step back within a game.</summary>
public sealed class AppTrackBackInGameEventSender : Component
{
    public void SendEventBackToGameMenu() => AppTrackQ7.Current?.SendEventWithThreeParams(ConstantsAnalyticsQ7.TapOnBackInGame);
}
