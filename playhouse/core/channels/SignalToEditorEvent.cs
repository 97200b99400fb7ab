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

    private Action? _stopListening;

    protected override void OnEnable() => _stopListening = _genericSignalDesc switch
    {
        "void" => Listen(_event),
        "bool" => Listen(_eventWithBooleanData),
        "int" => Listen(_eventWithIntData),
        "float" => Listen(_eventWithFloatData),
        "string" => Listen(_eventWithStringData),
        "Bounds" => Listen(_eventWithBoundsData) + Listen(new SceneEvent<Bounds>(static _ => Log.Error("Bounds"))),
        "Rect" => Listen(_eventWithRectData),
        "Vector2" => Listen(_eventWithVector2Data),
        "Vector3" => Listen(_eventWithVector3Data),
        "Collider2D" => Listen(_eventWithColliderData),
        "Collision2D" => Listen(_eventWithCollisionData),
        "SceneObject" => Listen(_eventWithSceneObjectData),
        "Pointer" => Listen(_eventWithPointerData),
        var other => ListenToOther(other),
    };

    protected override void OnDisable()
    {
        _stopListening?.Invoke();
        _stopListening = null;
    }

    /// <summary>For signals that carry something else.</summary>
    protected virtual void AddListenerForSignal(string genericSignalDesc) { }

    protected virtual void RemoveListenerForSignal(string genericSignalDesc) { }

    private Action Listen(SceneEvent raised)
    {
        var signal = GetSignal<BaseChannel.ASignal>();
        signal.AddListener(raised.Raise);
        return () => signal.RemoveListener(raised.Raise);
    }

    private Action Listen<T>(SceneEvent<T> raised)
    {
        var signal = GetSignal<BaseChannel.ASignal<T>>();
        signal.AddListener(raised.Raise);
        return () => signal.RemoveListener(raised.Raise);
    }

    private Action ListenToOther(string genericSignalDesc)
    {
        AddListenerForSignal(genericSignalDesc);
        return () => RemoveListenerForSignal(genericSignalDesc);
    }
}
