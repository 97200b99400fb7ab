namespace Playhouse.Shell;

/// <summary>A card of the sorting games, which events call by other names.</summary>
public sealed class SortingGamePlatformWithLoadableAsset : GamePlatformWithLoadableAsset
{
    protected override void SendSubGameTapEvent() =>
        Signals.Get<SendSubGameTapEventSignal>().Dispatch($"{game.MiniGamesType}_{SceneObject.Name}", SceneObject.Name);
}
