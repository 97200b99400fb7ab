namespace Playhouse.Gameplay;

public sealed class QuizChannel : BaseChannel
{
    /// <summary>What the answer touches that is about to be judged, or nothing.</summary>
    public sealed class CacheIdentifierSignal : ASignal<IObjectIdentifier?>;
}
