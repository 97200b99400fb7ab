/*
 * Listens to the shared TouchStart gesture while enabled, and calls ProcessTouchStart for a finger
 * that picked this very object outside the pause.
 */
namespace Playhouse.Games.Planes;

/// <summary>Feels each finger that comes down on its object.</summary>
public class TouchDetector : Component
{
    /// <summary>Seconds after a touch in which it feels no other.</summary>
    internal float delayTouching;

    private Coroutine? _pause;

    public bool canTouch { get; private set; }

    protected sealed override void OnEnable()
    {
        SubscribeTouchEvent();
        Init();
    }

    protected sealed override void OnDisable()
    {
        UnsubscribeTouchEvent();
        _pause?.Stop();
    }

    /// <summary>
    /// A pause cut off by OnDisable leaves canTouch false, and this opens it again. The setter is
    /// private, so an override has to call the base.
    /// </summary>
    protected virtual void Init() => canTouch = true;

    protected virtual void SubscribeTouchEvent() => Gestures.TouchStart.Add(BeginTouch);

    protected virtual void UnsubscribeTouchEvent() => Gestures.TouchStart.Remove(BeginTouch);

    protected virtual void ProcessTouchStart() => SetDelayForTouching();

    protected virtual void SetDelayForTouching()
    {
        if (delayTouching <= 0)
            return;
        // Stops the older wait, which would end the new pause early: with 2 seconds, begun at 0
        // and again at 1.5, touches would return at 2 instead of 3.5.
        _pause?.Stop();
        _pause = StartCoroutine(SetDelay(delayTouching));
    }

    private IEnumerator<Wait> SetDelay(float delay)
    {
        canTouch = false;
        yield return Wait.Seconds(delay);
        canTouch = true;
    }

    private void BeginTouch(Gesture gesture)
    {
        if (canTouch && gesture.Picked == SceneObject)
            ProcessTouchStart();
    }
}
