namespace Stage;

/// <summary>Hears when the collider on its object is tapped.</summary>
public sealed class TapGesture : Component
{
    public SceneEvent Tapped { get; init; } = new();

    internal override void Enter() => Gestures.SimpleTap.Add(OnTap);

    internal override void Leave() => Gestures.SimpleTap.Remove(OnTap);

    private void OnTap(Gesture gesture)
    {
        if (gesture.Picked == SceneObject)
            Tapped.Raise();
    }
}
