namespace Playhouse.Core;

/// <summary>Holds the one object of each channel class.</summary>
public sealed class ChannelsHub
{
    private readonly SingletonRegistry<IChannel> _channels = new("Channel");

    public C Get<C>() where C : class, IChannel, new() => (C)_channels.Get(typeof(C));

    internal IChannel Bind(Type type) => _channels.Bind(type);
}
