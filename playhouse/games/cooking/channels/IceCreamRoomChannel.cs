namespace Playhouse.Games.Cooking;

/// <summary>What happens about the buckets of ice cream.</summary>
public sealed class IceCreamRoomChannel : BaseChannel
{
    /// <summary>Raised with the new ball.</summary>
    public sealed class IceCreamBallSpawnedSignal : ASignal<SceneObject>;

    /// <summary>The new ball is seen.</summary>
    public sealed class IceCreamBallAppearSignal : ASignal;
}
