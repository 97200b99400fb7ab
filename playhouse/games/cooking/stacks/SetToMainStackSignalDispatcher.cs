namespace Playhouse.Games.Cooking;

/// <summary>Tells that a piece lies on the main object.</summary>
public sealed class SetToMainStackSignalDispatcher : Component
{
    public void Dispatch() => Bus.GetChannel<GameplayPieceChannel>().GetSignal<GameplayPieceChannel.ToMainObjectPieceAdded>().Dispatch();
}
