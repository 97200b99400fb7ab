namespace Stage;

/// <summary>Lets a finger carry its object by the collider on it. One finger at a time; switched off, it lets go.</summary>
public sealed class DragGesture : Component
{
    private Gesture? _gesture;
    private Vector3 _grip;

    public SceneEvent Began { get; init; } = new();

    /// <summary>Raised when the finger is lifted, the drag is canceled or this component is switched off.</summary>
    public SceneEvent Ended { get; init; } = new();

    internal override void Enter()
    {
        Gestures.DragStart.Add(OnDragStart);
        Gestures.Drag.Add(OnDrag);
        Gestures.TouchUp.Add(OnTouchUp);
    }

    internal override void Leave()
    {
        Gestures.DragStart.Remove(OnDragStart);
        Gestures.Drag.Remove(OnDrag);
        Gestures.TouchUp.Remove(OnTouchUp);
        LetGo();
    }

    private void OnDragStart(Gesture gesture)
    {
        if (_gesture != null || gesture.Picked != SceneObject)
            return;
        _gesture = gesture;
        _grip = Transform.Position - gesture.PointAt(Transform.Position.Z);
        Began.Raise();
    }

    private void OnDrag(Gesture gesture)
    {
        if (gesture != _gesture)
            return;
        Transform.Position = gesture.PointAt(Transform.Position.Z) + _grip;
        // What falls gathers speed even while it is held.
        if (Get<Body>() is { } body)
            body.Stop();
    }

    private void OnTouchUp(Gesture gesture)
    {
        if (gesture == _gesture)
            LetGo();
    }

    private void LetGo()
    {
        if (_gesture == null)
            return;
        _gesture = null;
        Ended.Raise();
    }
}
