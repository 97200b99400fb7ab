namespace Playhouse.Games.Cooking;

/// <summary>The way from the café into a room and back.</summary>
public sealed class MiniGamesChannel : BaseChannel
{
    /// <summary>A trolley rolls to the middle.</summary>
    public sealed class EffectBeganSignal : ASignal;

    /// <summary>The child is in the room.</summary>
    public sealed class EffectEndedSignal : ASignal;

    public sealed class ReturnBeganSignal : ASignal;

    /// <summary>The child is in the café again.</summary>
    public sealed class ReturnEndedSignal : ASignal;

    /// <summary>A guest is to wish for something.</summary>
    public sealed class CloudHintShowSignal : ASignal;

    public sealed class ShowButtonsSignal : ASignal;
}
