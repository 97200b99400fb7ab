namespace Playhouse.Gameplay;

/// <summary>
/// Tells in every frame where a finger is, in pixels, whether it moves or not: the one that touches its own object, or else the
/// first on the screen.
/// </summary>
public sealed class FingerPositionTracker : Component
{
    internal readonly SceneEvent<Vector2> _positionDispatch = new();

    private bool _isTracking;
    private Coroutine? _tracking;

    public void ChangeTrackState(bool state)
    {
        _isTracking = state;
        if (state && _tracking is not { IsRunning: true })
            _tracking = StartCoroutine(Track());
    }

    private IEnumerator<Wait> Track()
    {
        while (_isTracking)
        {
            _positionDispatch.Raise(Get<FirstFinger>()?.Position ?? Touches.Position);
            yield return Wait.NextFrame;
        }
    }
}
