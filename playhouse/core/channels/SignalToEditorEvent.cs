/*
 * Subscribes to a bus signal while enabled and passes each dispatch on to one of its scene events.
 * The text in _genericSignalDesc chooses the event and the argument type; the inherited GetSignal
 * finds the signal and throws if its type does not match. Each way of listening returns the action
 * that undoes it, which OnDisable runs. Subclasses can serve further kinds of argument by
 * overriding the two hooks for other signals.
 */
namespace Playhouse.Core;

/// <summary>Raises an event of the scene when a signal is sent.</summary>
public class SignalToEditorEvent : SignalBridge
{
    /// <summary>Names what the signal carries, and with that the event that it raises.</summary>
    internal string _genericSignalDesc = "";

    internal readonly SceneEvent _event = new();
    internal readonly SceneEvent<bool> _eventWithBooleanData = new();
    internal readonly SceneEvent<int> _eventWithIntData = new();
    internal readonly SceneEvent<float> _eventWithFloatData = new();
    internal readonly SceneEvent<string> _eventWithStringData = new();
    internal readonly SceneEvent<Bounds> _eventWithBoundsData = new();
    internal readonly SceneEvent<Rect> _eventWithRectData = new();
    internal readonly SceneEvent<Vector2> _eventWithVector2Data = new();
    internal readonly SceneEvent<Vector3> _eventWithVector3Data = new();
    internal readonly SceneEvent<Collider> _eventWithColliderData = new();
    internal readonly SceneEvent<Contact> _eventWithCollisionData = new();
    internal readonly SceneEvent<SceneObject> _eventWithSceneObjectData = new();
    internal readonly SceneEvent<PointerEvent> _eventWithPointerData = new();

    /// <summary>
    /// Undoes the subscription that OnEnable made; null while there is none.
    /// </summary>
    private Action? _stopListening;

    protected override void OnEnable() => _stopListening = _genericSignalDesc switch
    {
        "void" => Listen(_event.Raise),
        "bool" => Listen<bool>(_eventWithBooleanData.Raise),
        "int" => Listen<int>(_eventWithIntData.Raise),
        "float" => Listen<float>(_eventWithFloatData.Raise),
        "string" => Listen<string>(_eventWithStringData.Raise),
        "Bounds" => Listen<Bounds>(RaiseBounds),
        "Rect" => Listen<Rect>(_eventWithRectData.Raise),
        "Vector2" => Listen<Vector2>(_eventWithVector2Data.Raise),
        "Vector3" => Listen<Vector3>(_eventWithVector3Data.Raise),
        "Collider2D" => Listen<Collider>(_eventWithColliderData.Raise),
        "Collision2D" => Listen<Contact>(_eventWithCollisionData.Raise),
        "SceneObject" => Listen<SceneObject>(_eventWithSceneObjectData.Raise),
        "Pointer" => Listen<PointerEvent>(_eventWithPointerData.Raise),
        var other => ListenToOther(other),
    };

    /// <summary>
    /// Tolerates a missing subscription, as when OnEnable threw before it could assign one.
    /// </summary>
    protected override void OnDisable()
    {
        _stopListening?.Invoke();
        _stopListening = null;
    }

    /// <summary>For signals that carry something else.</summary>
    protected virtual void AddListenerForSignal(string genericSignalDesc) { }

    /// <summary>
    /// Has to undo what AddListenerForSignal did for the same text, or the listener outlives the
    /// disabling.
    /// </summary>
    protected virtual void RemoveListenerForSignal(string genericSignalDesc) { }

    private void RaiseBounds(Bounds box)
    {
        _eventWithBoundsData.Raise(box);
        Log.Error("Bounds");
    }

    /// <summary>
    /// The returned action keeps the very signal and delegate that were joined, so removal needs no
    /// second look-up and still works if the descriptions change meanwhile.
    /// </summary>
    private Action Listen(Action forwarder)
    {
        var signal = GetSignal<BaseChannel.ASignal>();
        signal.AddListener(forwarder);
        return () => signal.RemoveListener(forwarder);
    }

    /// <summary>
    /// T must be exactly the signal's argument type: with "float" chosen for a signal that carries
    /// an int, GetSignal throws and nothing is subscribed.
    /// </summary>
    private Action Listen<T>(Action<T> forwarder)
    {
        var signal = GetSignal<BaseChannel.ASignal<T>>();
        signal.AddListener(forwarder);
        return () => signal.RemoveListener(forwarder);
    }

    /// <summary>
    /// Any text that the switch does not know ends up here. It is captured, so both hooks get the
    /// same one even if the field changes in between.
    /// </summary>
    private Action ListenToOther(string genericSignalDesc)
    {
        AddListenerForSignal(genericSignalDesc);
        return () => RemoveListenerForSignal(genericSignalDesc);
    }
}
