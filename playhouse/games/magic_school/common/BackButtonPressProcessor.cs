namespace Playhouse.Games.MagicSchool;

/// <summary>Leads from the school's rooms to the hall, and from there home.</summary>
public sealed class BackButtonPressProcessor : RoomsBackButton
{
    internal override bool LeadsToRoom => MSScenesManager.instance!.CurrentSceneName is not (SceneName.Menu or SceneName.Splash);

    private protected override bool IsLoading =>
        MSScenesManager.instance is not { IsLoading: false } || LoadingScreen.instance is { IsSeen: true };

    /// <summary>The screen on which a prize is picked closes together with its room.</summary>
    private protected override void LeaveRoom(int screens)
    {
        if (screens <= 1)
            MSScenesManager.instance!.LoadScene(SceneName.Menu);
    }
}
