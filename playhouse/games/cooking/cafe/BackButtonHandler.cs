namespace Playhouse.Games.Cooking;

/// <summary>Leaves a room as soon as the main guest has finished what it does.</summary>
public sealed class BackButtonHandler : Component
{
    internal GlobalGameplayVisualization _globalVisualization = null!;

    /// <summary>Raised at once, before the wait for the guest.</summary>
    internal readonly SceneEvent _buttonPress = new();

    public void GoToMenu() => Leave().Forget();

    private async Task Leave()
    {
        _buttonPress.Raise();
        await Wait.While(_globalVisualization.IsMainCharactersBusy);
        if (!IsGone)
            Bus.GetChannel<MiniGamesChannel>().GetSignal<MiniGamesChannel.ReturnBeganSignal>().Dispatch();
    }
}
