using Playhouse.Gameplay;

namespace Playhouse.Games.Cooking;

/// <summary>Asks all eyes to follow something, whenever its filters permit. They needn't any more once it is gone.</summary>
public sealed class WatchingEyesInvoker : Component
{
    internal IFilterBehaviour[] _filters = [];

    private bool _isWatched;

    private static WatchingEyesChannel Channel => Bus.GetChannel<WatchingEyesChannel>();

    protected override void OnDisable()
    {
        if (_isWatched)
            DisableWatch();
    }

    public void TryEnableWatch()
    {
        if (_filters.Permit())
            EnableWatch();
    }

    public void TryWatch(Vector2 position)
    {
        if (_filters.Permit())
            Watch(position);
    }

    public void TryDisableWatch()
    {
        if (_filters.Permit())
            DisableWatch();
    }

    public void EnableWatch()
    {
        _isWatched = true;
        Channel.GetSignal<WatchingEyesChannel.OnEnableWatch>().Dispatch();
    }

    public void Watch(Vector2 position) => Channel.GetSignal<WatchingEyesChannel.OnWatch>().Dispatch(position);

    public void DisableWatch()
    {
        _isWatched = false;
        Channel.GetSignal<WatchingEyesChannel.OnDisableWatch>().Dispatch();
        // The child's other hand may still carry something.
        Scenes.FindAll<WatchingEyesInvoker>().Find(static other => other._isWatched)?.TryEnableWatch();
    }
}
