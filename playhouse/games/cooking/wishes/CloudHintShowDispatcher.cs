namespace Playhouse.Games.Cooking;

/// <summary>Asks for a wish in the hint cloud.</summary>
public sealed class CloudHintShowDispatcher : Component
{
    public void DispatchCloudHintShow() =>
        Bus.GetChannel<MiniGamesChannel>().GetSignal<MiniGamesChannel.CloudHintShowSignal>().Dispatch();
}
