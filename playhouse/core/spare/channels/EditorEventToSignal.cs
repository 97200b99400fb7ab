namespace Playhouse.Core;

/// <summary>Sends a signal when an event of the scene calls it: <c>Clicked = new SceneEvent(bell.DispatchSignal)</c>.</summary>
public sealed class EditorEventToSignal : SignalBridge
{
    public void DispatchSignal() => GetSignal<BaseChannel.ASignal>().Dispatch();

    /// <summary>For signals that carry exactly this type.</summary>
    public void DispatchSignal<T>(T argument) => GetSignal<BaseChannel.ASignal<T>>().Dispatch(argument);
}
