namespace Stage;

/// <summary>Hears when a finger comes down on the collider on its object, and when that finger is lifted, wherever it went.</summary>
public sealed class TouchGesture : Component
{
    public SceneEvent Touched { get; init; } = new();

    public SceneEvent Released { get; init; } = new();

    internal override void Enter()
    {
        Gestures.TouchStart.Add(OnTouchStart);
        Gestures.TouchUp.Add(OnTouchUp);
    }

    internal override void Leave()
    {
        Gestures.TouchStart.Remove(OnTouchStart);
        Gestures.TouchUp.Remove(OnTouchUp);
    }

    private void OnTouchStart(Gesture gesture)
    {
        if (gesture.Picked == SceneObject)
            Touched.Raise();
    }

    private void OnTouchUp(Gesture gesture)
    {
        if (gesture.Picked == SceneObject)
            Released.Raise();
    }
}
