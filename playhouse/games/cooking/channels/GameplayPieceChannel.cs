namespace Playhouse.Games.Cooking;

/// <summary>What happens to the pieces of a pile.</summary>
public sealed class GameplayPieceChannel : BaseChannel
{
    public sealed class ToMainObjectPieceAdded : ASignal;

    public sealed class OnGameplayPieceClicked : ASignal<SceneObject>;

    /// <summary>The pile is full, and the piece slides off.</summary>
    public sealed class PieceOverflowedSignal : ASignal;
}
