namespace Playhouse.Core;

/// <summary>Ties a scene to a signal of the bus whose name it only knows as a text.</summary>
public abstract class SignalBridge : Component
{
    internal string _channelDesc = "";
    internal string _signalDesc = "";

    private BaseChannel? _channel;

    protected override void OnWake() => _channel = Activator.CreateInstance(BusNames.Find(_channelDesc)) as BaseChannel;

    private protected S GetSignal<S>() where S : ABaseSignal
    {
        if (_channel == null)
            throw new InvalidOperationException($"\"{_channelDesc}\" is no channel");
        return _channel.GetSignal(BusNames.Find(_signalDesc)) as S
            ?? throw new InvalidOperationException($"\"{_signalDesc}\" carries something else than {typeof(S)}");
    }
}
