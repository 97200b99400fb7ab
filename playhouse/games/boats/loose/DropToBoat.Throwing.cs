namespace Playhouse.Games.Boats;

// How things come in and go out.
public sealed partial class DropToBoat
{
    // The jump into the boat.
    internal const float DropSeconds = 0.5f;
    internal const float JumpPower = 2;

    private const float _dropInScale = 0.7f;
    private const int _dropInOrder = -6;
    private const int HiddenOrder = -7;
    private const float DropAngle = -15;

    // Seconds from when the throw begins.
    private const float ShrinkDelay = 0.25f;
    private const float OrderDelay = 0.3f;
    private const float ScaleSeconds = 0.3f;

    private const float ThrowOutPause = 0.5f;
    private const float HideSeconds = 0.5f;
    private const float HideDepth = 0.5f;
    private const float HiddenScale = 0.2f;

    // What flies after the boat, in units and units a second.
    private const float CloseDistance = 0.1f;
    private const float ChaseSpeed = 15;
    private const float ChaseGain = 3;
    private const float FastBoat = 10;

    /// <summary>Units from its place in the boat at which a thing is out of it.</summary>
    private const float TakenDistance = 0.6f;

    /// <summary>How high above the place the first thing waits for its turn, and each further one above the one before.</summary>
    private const float QueueHeight = 1.1f;

    /// <summary>The force that throws a thing of <see cref="LightMass"/> out over the stern.</summary>
    private static readonly Vector2 _upAndOut = (-34, 62);
    private const float LightMass = 0.2f;

    /// <summary>Things on their way to the boat.</summary>
    private readonly List<ObjectDrag> _flying = [];

    /// <summary>Throws under way. No other begins meanwhile.</summary>
    private int _activeProcessesCount;

    private bool CanDrop => _activeProcessesCount == 0 && canDropInOrDropOut;

    /// <summary>Throws it in; or out, if it is the one on top.</summary>
    /// <param name="withChase">It flies after the boat.</param>
    public void DropIn(ObjectDrag obj, bool withChase, float dropDuration, float jumpPower)
    {
        if (obj == _dropped)
        {
            ThrowOut();
            return;
        }
        if (!canDropInOrDropOut)
            return;
        var held = _entered;
        _entered = obj;
        if (withChase)
            DropInWithBoatChase(dropDuration, jumpPower);
        else
            DropIn(dropDuration, jumpPower);
        // Another finger may still hold something over the boat.
        if (held != obj)
            _entered ??= held;
    }

    /// <summary>Throws in what is held over the boat.</summary>
    public void DropIn(float dropDuration, float jumpPower)
    {
        if (!CanDrop || _entered.Alive() is not { } thing)
            return;
        TakeOff(thing);
        Land(thing, dropDuration, jumpPower);
    }

    /// <summary>Throws it in from anywhere at sea. Several things may fly at the same time; they land one after the other.</summary>
    public void DropInWithBoatChase(float dropDuration, float jumpPower)
    {
        if (!canDropInOrDropOut || _entered.Alive() is not { } thing)
            return;
        TakeOff(thing);
        if (BoatSceneController.instance is { } sea)
            thing.Transform.SetParent(sea.bouyContainer);
        _flying.Add(thing);
        StartCoroutine(MoveToDrop(thing, CloseDistance, ChaseSpeed, () => Land(thing, dropDuration, jumpPower)));
    }

    /// <summary>The one on top leaves the boat.</summary>
    public void DropOut(Vector2 force)
    {
        if (!CanDrop || _dropped.Alive() is not { } thing)
            return;
        thing.isDroppedToBoat = false;
        if (!thing.IsEating)
        {
            thing.ResetParent();
            thing.Transform.Position = thing.Transform.Position with { Z = Island.opened != null ? ObjectDrag.OnIslandZ : _droppedZ };
            thing.SetScale(1, ScaleSeconds);
        }
        thing.SetOrder();
        thing.Play();
        thing.AddForce(force);
        BeBusy(ThrowOutPause);
        thing.Get<CollectibleObjectPosition>()?.SetOnBoat(false);
        thing.SetActive(true);
        ShowNext();
    }

    /// <summary>A thing that lands pushes the boat down where it lies.</summary>
    public void AddForceOnDrop()
    {
        var push = Calc.Clamp(_dropped.Alive()?.rigid?.Mass ?? 0, _minForceOnDrop, _maxForceOnDrop);
        boat.AddImpulse((0, -push), _dropTransform.Position);
    }

    public IEnumerator<Wait> MoveToDrop(ObjectDrag thing, float closeDistance, float speed, Action onComplete)
    {
        while (thing.Alive() is { isDroppedToBoat: true })
        {
            var isItsTurn = _activeProcessesCount == 0 && _flying[0] == thing && _dropped.Alive() is not { IsTouching: true };
            var goal = _dropTransform.Position + new Vector3(0, isItsTurn ? 0 : QueueHeight * (1 + _flying.IndexOf(thing)));
            if (MathF.Abs(boat.Velocity.X) > FastBoat)
                speed += ChaseGain;
            thing.Transform.Position =
                Calc.MoveTowards(thing.Transform.Position, goal with { Z = thing.Transform.Position.Z }, speed * Clock.FrameTime);
            // By the next frame a boat that sails is farther on.
            if (isItsTurn && Vector2.Distance(thing.Transform.Position, goal) <= closeDistance)
            {
                onComplete();
                break;
            }
            yield return Wait.NextFrame;
        }
        _flying.Remove(thing);
    }

    /// <summary>It flies over the stern, however much it weighs.</summary>
    private void ThrowOut() => DropOut(_upAndOut * MathF.Max(1, (_dropped.Alive()?.rigid?.Mass ?? 0) / LightMass));

    private void TakeOff(ObjectDrag thing)
    {
        _entered = null;
        thing.Stop();
        thing.SetInActive();
        thing.isDroppedToBoat = true;
        thing.SetOrder(ObjectDrag.HeldOrder);
        thing.Get<CollectibleObjectPosition>()?.SetOnBoat(true);
        Cheer();
    }

    private void Land(ObjectDrag thing, float dropDuration, float jumpPower)
    {
        if (_dropped.Alive() is { } before && before != thing)
        {
            Hide(before);
            _lastDroppeds.Push(new Dropped(before, _droppedZ));
            BoatMass();
        }
        (_dropped, _droppedZ) = (thing, thing.Transform.Position.Z);
        _activeProcessesCount++;
        thing.Transform.SetParent(_dropTransform);
        thing.parent = BoatSceneController.instance?.bouyContainer;
        Delay(() => Shrink(thing), ShrinkDelay);
        thing.Transform.JumpLocalTo(Vector3.Zero, jumpPower, 1, dropDuration).OnDone(() =>
        {
            thing.droppedBoatLocalPosition = thing.Transform.LocalPosition;
            AddForceOnDrop();
            OnDropIn.Raise();
        });
        thing.Transform.TurnLocalTo(DropAngle, dropDuration);
        Delay(() => thing.Alive()?.SetOrder(_dropInOrder), OrderDelay);
        thing.willDestroy = false;
        thing.SetOnIslandOff();
        thing.SceneObject.Layer = Layers.BackgroundTouch;
    }

    /// <summary>It answers fingers again once it lies there.</summary>
    private void Shrink(ObjectDrag thing)
    {
        thing.Alive()?.SetScale(_dropInScale, ScaleSeconds);
        Delay(() =>
        {
            thing.Alive()?.SetActive(true);
            EndProcess();
        }, ScaleSeconds);
    }

    /// <summary>A finger has taken the one on top: away from its place it is out of the boat, and otherwise it goes back.</summary>
    private void FollowTaken()
    {
        if (_dropped is not null && _dropped.Alive() == null)
            ShowNext();
        if (!CanDrop || _dropped.Alive() is not { isDroppedToBoat: false } thing)
            return;
        if (thing.IsEating || Vector2.Distance(thing.Transform.Position, _dropTransform.Position) > TakenDistance)
        {
            DropOut(Vector2.Zero);
            // It may come back at once.
            thing.CanReenterTrigger = thing.IsTouching;
        }
        else if (!thing.IsTouching)
        {
            TakeOff(thing);
            Land(thing, DropSeconds, JumpPower);
        }
    }

    private void ShowNext()
    {
        _dropped = null;
        while (_dropped == null && _lastDroppeds.TryPop(out var next))
            (_dropped, _droppedZ) = (next.Obj.Alive(), next.Z);
        BoatMass();
        if (_dropped != null)
            Reveal(_dropped);
    }

    private void Hide(ObjectDrag thing)
    {
        thing.willDestroy = false;
        if (thing.Transform.Parent != _dropTransform)
            thing.Transform.SetParent(_dropTransform);
        thing.Stop();
        thing.SetInActive();
        thing.SetOrder(HiddenOrder);
        thing.Transform.MoveLocalTo(thing.droppedBoatLocalPosition - (0, HideDepth, 0), HideSeconds);
        thing.SetScale(HiddenScale, HideSeconds, () => thing.SetVisible(false));
    }

    private static void Reveal(ObjectDrag thing)
    {
        thing.SetVisible(true);
        thing.Transform.TurnLocalTo(DropAngle, HideSeconds);
        thing.SetOrder(_dropInOrder);
        thing.Transform.MoveLocalTo(thing.droppedBoatLocalPosition, HideSeconds);
        thing.SetScale(_dropInScale, HideSeconds, () => thing.SetActive(true));
    }

    private void BeBusy(float seconds)
    {
        _activeProcessesCount++;
        Delay(EndProcess, seconds);
    }

    /// <summary>The boat may have been emptied in the meantime.</summary>
    private void EndProcess() => _activeProcessesCount = Math.Max(0, _activeProcessesCount - 1);

    /// <summary>The hero likes whatever comes on board.</summary>
    private void Cheer()
    {
        if (Hero.instance is not { isUnderWater: false } hero || hero.GetCurrentClipName() == SailorClipBuilder.Common.Hello.Name)
            return;
        hero.Cheer();
    }
}
