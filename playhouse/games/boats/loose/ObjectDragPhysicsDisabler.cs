namespace Playhouse.Games.Boats;

/// <summary>A waterspout. It draws in what floats by, and gives the last thing back to a finger.</summary>
public sealed class ObjectDragPhysicsDisabler : Component, ITriggerStay, IDragTouchable, IPointerDown
{
    /// <summary>Of several fingers only this one takes something out.</summary>
    private const int FirstFinger = 0;
    private const float ParkDelay = 0.5f;
    private const float ParkSeconds = 0.5f;

    /// <summary>Longer than a thing takes that is thrown into the boat.</summary>
    private const float ReleaseSeconds = 0.51f;

    private readonly Stack<ObjectDrag> tornadoStack = [];
    private ObjectDrag? obj;
    private bool isClick;
    private bool isTouchEndRoutineProcessing;
    private bool isPlaceUnderTornadoInProgress;

    private bool IsBusy => isTouchEndRoutineProcessing || isPlaceUnderTornadoInProgress;

    /// <summary>A small child's tap takes its time.</summary>
    public float ClickSeconds => 0.4f;

    /// <summary>Whatever was under way has ended with the routines.</summary>
    protected override void OnDisable() => isTouchEndRoutineProcessing = isPlaceUnderTornadoInProgress = false;

    public void OnTriggerStay(Collider other)
    {
        if (IsBusy || other.Alive()?.SceneObject.Tag != ConstantsBoat.objectsDownTag || other.Get<ObjectDrag>() is not { } thing)
            return;
        if (thing != obj.Alive() && thing is { isDroppedToBoat: false, isUnderTornado: false, IsTouching: false })
            StartRoutine(PlaceUnderTornado(thing));
    }

    public bool IsEnabled() => Enabled;

    public void OnTouchBegan(Vector3 screenPosition, int fingerId)
    {
        if (fingerId != FirstFinger || IsBusy || obj.Alive() != null)
            return;
        while (obj.Alive() == null && tornadoStack.TryPop(out var parked))
            obj = parked;
        if (obj.Alive() is not { } thing)
            return;
        thing.rigid?.Enabled = true;
        thing.Get<Collider>()?.Enabled = true;
        thing.SetActive(true);
        thing.Play();
        thing.OnTouchBegan(screenPosition, fingerId);
        isClick = false;
    }

    public void OnTouchMoved(Vector3 screenPosition, int fingerId)
    {
        if (fingerId != FirstFinger || IsBusy || obj.Alive() is not { } thing)
            return;
        isClick = false;
        thing.OnTouchMoved(screenPosition, fingerId);
    }

    public void OnTouchEnded(Vector3 screenPosition, int fingerId)
    {
        if (fingerId != FirstFinger || isTouchEndRoutineProcessing || obj.Alive() is not { } thing)
            return;
        isClick = false;
        StartRoutine(TouchEndedRoutine(thing, screenPosition, fingerId));
    }

    public void OnClick() => isClick = obj.Alive() != null;

    /// <summary>Whoever touches it doesn't touch what is seen behind it.</summary>
    public void OnPointerDown(PointerEvent pointer) { }

    /// <summary>The thing waits out of everybody's reach.</summary>
    public IEnumerator<Wait> PlaceUnderTornado(ObjectDrag thing)
    {
        isPlaceUnderTornadoInProgress = true;
        thing.isUnderTornado = true;
        thing.SetActive(false);
        yield return Wait.Seconds(ParkDelay);
        if (IsFree(thing))
        {
            Tweens.Kill(thing.Transform);
            yield return thing.Transform.MoveXTo(Transform.Position.X, ParkSeconds);
        }
        isPlaceUnderTornadoInProgress = false;
        if (thing.Alive() == null)
            yield break;
        if (!IsFree(thing))
        {
            thing.isUnderTornado = false;
            thing.SetActive(true);
            yield break;
        }
        tornadoStack.Push(thing);
        thing.Get<Collider>()?.Enabled = false;
        thing.Stop();
        thing.rigid?.Enabled = false;
    }

    public IEnumerator<Wait> TouchEndedRoutine(ObjectDrag thing, Vector3 screenPosition, int fingerId)
    {
        isTouchEndRoutineProcessing = true;
        // The click comes after the end of the touch.
        yield return Wait.EndOfFrame;
        thing.Alive()?.OnTouchEnded(screenPosition, fingerId);
        if (isClick)
            thing.Alive()?.OnClick();
        yield return Wait.Seconds(ReleaseSeconds);
        if (thing.Alive() != null)
        {
            thing.isUnderTornado = false;
            thing.SetActive(true);
        }
        obj = null;
        isTouchEndRoutineProcessing = false;
    }

    private static bool IsFree(ObjectDrag thing) => thing.Alive() is { isDroppedToBoat: false, IsTouching: false };
}
