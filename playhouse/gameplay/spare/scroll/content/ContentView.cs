namespace Playhouse.Gameplay;

/// <summary>A stand-in for a scroll's object: it only tells the log what it hears.</summary>
public sealed class ContentView : Component, IContentView
{
    private int _objectIdentifier;

    public void SetIdOfObject(int id)
    {
        _objectIdentifier = id;
        Log.Info($"Set scroll object id {id}");
    }

    public void OnStartScroll() => Log.Info("Start Scroll Move");

    public void OnEndScroll() => Log.Info("End Scroll Move");

    public void OnCenterPosition() => Log.Info($"ContentView with id {_objectIdentifier}, on center of scroll");

    public void SubscribeToTap(ScrollToObject method) => Log.Info("On Tap");

    public Transform GetTransform() => Transform;
}
