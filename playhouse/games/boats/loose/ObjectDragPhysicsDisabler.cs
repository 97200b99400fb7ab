namespace Playhouse.Games.Boats;

/// <summary>A waterspout. It draws in what floats by, and gives the last thing back to a finger.</summary>
public sealed class ObjectDragPhysicsDisabler : Component, ITriggerStay, IDragTouchable, IPointerDown
{
    /// <summary>Any finger touches it.</summary>
    internal readonly SceneEvent _onTouch = new();

    /// <summary>Of several fingers only this one takes something out.</summary>
    private const int FirstFinger = 0;
    private const float ParkDelay = 0.5f;
    private const float ParkSeconds = 0.5f;

    /// <summary>Longer than a thing takes that is thrown into the boat.</summary>
    private const float ReleaseSeconds = 0.51f;

    private readonly Stack<ObjectDrag> tornadoStack = [];
    private ObjectDrag? obj;

    /// <summary>The thing on its way into the whirl.</summary>
    private ObjectDrag? _drawn;
    private bool isClick;
    private bool isTouchEndRoutineProcessing;
    private bool isPlaceUnderTornadoInProgress;

    private bool IsBusy => isTouchEndRoutineProcessing || isPlaceUnderTornadoInProgress;

    /// <summary>A small child's tap takes its time.</summary>
    public float ClickSeconds => 0.4f;

    /// <summary>The last one first.</summary>
    internal Stack<ObjectDrag> Parked => tornadoStack;

    /// <summary>Whatever was under way has ended with the routines. A finger keeps what it has taken out.</summary>
    protected override void OnDisable()
    {
        if (isTouchEndRoutineProcessing)
            LetGo();
        isTouchEndRoutineProcessing = isPlaceUnderTornadoInProgress = false;
        _drawn.Alive()?.isUnderTornado = false;
    }

    public void OnTriggerStay(Collider other)
    {
        if (IsBusy || other.Alive()?.SceneObject.Tag != ConstantsBoat.objectsDownTag || other.Get<ObjectDrag>() is not { } thing)
            return;
        if (thing != obj.Alive() && thing.isActive && !thing.isUnderTornado && IsFree(thing))
            StartCoroutine(PlaceUnderTornado(thing));
    }

    public bool IsEnabled() => Enabled;

    public void OnTouchBegan(Vector3 screenPosition, int fingerId)
    {
        _onTouch.Raise();
        if (fingerId != FirstFinger || IsBusy || obj.Alive() != null)
            return;
        while (obj.Alive() == null && tornadoStack.TryPop(out var parked))
            obj = parked;
        if (obj.Alive() is not { } thing)
            return;
        thing.rigid?.Enabled = true;
        thing.Get<Collider>()?.Enabled = true;
        thing.Get<ObjectView>()?.Enabled = true;
        thing.SetActive(true);
        thing.Play();
        thing.OnTouchBegan(screenPosition, fingerId);
        thing.ComeToFinger();
    }

    public void OnTouchMoved(Vector3 screenPosition, int fingerId)
    {
        if (fingerId == FirstFinger && !isTouchEndRoutineProcessing)
            obj.Alive()?.OnTouchMoved(screenPosition, fingerId);
    }

    public void OnTouchEnded(Vector3 screenPosition, int fingerId)
    {
        if (fingerId != FirstFinger || isTouchEndRoutineProcessing || obj.Alive() is not { } thing)
            return;
        isClick = false;
        if (SceneObject.ActiveInTree)
            StartCoroutine(TouchEndedRoutine(thing, screenPosition, fingerId));
        else
            LetGo();
    }

    public void OnClick() => isClick = obj.Alive() != null;

    /// <summary>Whoever touches it doesn't touch what is seen behind it.</summary>
    public void OnPointerDown(PointerEvent pointer) { }

    /// <summary>Draws a thing in, and parks it there. On the way a finger may still take it.</summary>
    public IEnumerator<Wait> PlaceUnderTornado(ObjectDrag thing)
    {
        isPlaceUnderTornadoInProgress = true;
        _drawn = thing;
        thing.isUnderTornado = true;
        yield return Wait.Seconds(ParkDelay);
        if (IsFree(thing))
        {
            Tweens.Kill(thing.Transform);
            var way = thing.Transform.MoveXTo(Transform.Position.X, ParkSeconds);
            while (way.IsRunning && IsFree(thing))
                yield return Wait.NextFrame;
            way.Kill();
        }
        isPlaceUnderTornadoInProgress = false;
        _drawn = null;
        if (thing.Alive() == null)
            yield break;
        if (!IsFree(thing))
        {
            thing.isUnderTornado = false;
            yield break;
        }
        tornadoStack.Push(thing);
        thing.SetActive(false);
        thing.Get<ObjectView>()?.ActivateAndDisable();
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
        GiveBack();
        isTouchEndRoutineProcessing = false;
    }

    private static bool IsFree(ObjectDrag thing) => thing.Alive() is { IsFree: true };

    private void LetGo()
    {
        obj.Alive()?.OnTouchEnded(default, FirstFinger);
        GiveBack();
    }

    private void GiveBack()
    {
        if (obj.Alive() is { } thing)
        {
            thing.isUnderTornado = false;
            // On its way into the boat it answers nobody.
            if (!thing.isDroppedToBoat)
                thing.SetActive(true);
        }
        obj = null;
    }
}
