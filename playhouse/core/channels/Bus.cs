namespace Playhouse.Core;

/// <summary>
/// Signals in groups, for modules with many of them:
/// <c>Bus.GetChannel&lt;QuizChannel&gt;().GetSignal&lt;QuizChannel.Solved&gt;().Dispatch()</c>.
/// </summary>
public static class Bus
{
    private static readonly PerRun<ChannelsHub> _channels = new(() => new ChannelsHub());

    public static C GetChannel<C>() where C : class, IChannel, new() => Slot<C>.Channel.Value;

    /// <summary>Spares the hub's look-up.</summary>
    private static class Slot<C> where C : class, IChannel, new()
    {
        public static readonly PerRun<C> Channel = new(() => _channels.Value.Get<C>());
    }
}
