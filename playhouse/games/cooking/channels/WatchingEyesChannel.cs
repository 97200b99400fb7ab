namespace Playhouse.Games.Cooking;

/// <summary>Tells the guests' eyes where to look.</summary>
public sealed class WatchingEyesChannel : BaseChannel
{
    public sealed class OnEnableWatch : ASignal;

    public sealed class OnDisableWatch : ASignal;

    /// <summary>Raised with the place in the world to look at.</summary>
    public sealed class OnWatch : ASignal<Vector2>;
}
