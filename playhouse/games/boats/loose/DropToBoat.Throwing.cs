namespace Playhouse.Games.Boats;

// How things come in and go out.
public sealed partial class DropToBoat
{
    private const float _dropInScale = 0.7f;
    private const int _dropInOrder = -6;
    private const int HiddenOrder = -7;
    private const float DropAngle = -15;
    private const float DropSeconds = 0.5f;
    private const float JumpPower = 2;

    // After the throw has begun.
    private const float ShrinkDelay = 0.25f;
    private const float OrderDelay = 0.3f;
    private const float ScaleSeconds = 0.3f;

    private const float ThrowOutPause = 0.5f;
    private const float HideSeconds = 0.5f;
    private const float HideDepth = 0.5f;
    private const float HiddenScale = 0.2f;

    // Of what flies after the boat, in units and units a second.
    private const float CloseDistance = 0.1f;
    private const float ChaseSpeed = 15;
    private const float ChaseGain = 3;
    private const float FastBoat = 10;

    private static readonly Vector2 _upAndOut = (0, 50);

    /// <summary>Throws under way. No other begins meanwhile.</summary>
    private int _activeProcessesCount;
    private int _randomIndexOfAnimations;

    private bool CanDrop => _activeProcessesCount == 0 && canDropInOrDropOut;

    /// <summary>Throws it in; or out, if it is the one on top.</summary>
    /// <param name="withChase">It flies after the boat.</param>
    public void DropIn(ObjectDrag obj, bool withChase, float dropDuration, float jumpPower)
    {
        if (obj == _dropped)
        {
            DropOut(_upAndOut);
            return;
        }
        _entered = obj;
        if (withChase)
            DropInWithBoatChase(dropDuration, jumpPower);
        else
            DropIn(dropDuration, jumpPower);
    }

    /// <summary>Throws in what is held over the boat.</summary>
    public void DropIn(float dropDuration, float jumpPower)
    {
        if (TakeEntered() is not { } thing)
            return;
        thing.Transform.SetParent(_dropTransform);
        thing.parent = _dropTransform.SceneObject.Tag == ConstantsBoat.objectsTag
            ? _dropTransform
            : BoatSceneController.instance?.bouyContainer;
        Land(thing, dropDuration, jumpPower);
    }

    /// <summary>Throws in what is held over the boat, or somewhere at sea.</summary>
    public void DropInWithBoatChase(float dropDuration, float jumpPower)
    {
        if (TakeEntered() is not { } thing)
            return;
        thing.Get<CollectibleObjectPosition>()?.SetOnBoat(true);
        StartRoutine(MoveToDrop(thing, CloseDistance, ChaseSpeed, () =>
        {
            thing.Transform.SetParent(_dropTransform);
            thing.parent = BoatSceneController.instance?.bouyContainer;
            Land(thing, dropDuration, jumpPower);
        }));
    }

    /// <summary>The one on top leaves the boat.</summary>
    public void DropOut(Vector2 force)
    {
        if (!CanDrop || _dropped.Alive() is not { } thing)
            return;
        if (!thing.IsEating)
            thing.ResetParent();
        thing.SetOrder(ObjectDrag.FreeOrder);
        thing.Play();
        thing.AddForce(force);
        BeBusy(ThrowOutPause);
        thing.isDroppedToBoat = false;
        thing.Get<CollectibleObjectPosition>()?.SetOnBoat(false);
        thing.SetActive(true);
        if (!thing.IsEating)
            thing.SetScale(1, ScaleSeconds);
        ShowNext();
    }

    /// <summary>A thing that lands pushes the boat down where it lies.</summary>
    public void AddForceOnDrop()
    {
        var push = Calc.Clamp(_dropped.Alive()?.rigid?.Mass ?? 0, _minForceOnDrop, _maxForceOnDrop);
        boat.AddForce((0, -push), _dropTransform.Position);
    }

    public IEnumerator<Wait> MoveToDrop(ObjectDrag thing, float closeDistance, float speed, Action onComplete)
    {
        while (thing.Alive() != null && Vector2.Distance(thing.Transform.Position, _dropTransform.Position) > closeDistance)
        {
            if (MathF.Abs(boat.Velocity.X) > FastBoat)
                speed += ChaseGain;
            var goal = _dropTransform.Position with { Z = thing.Transform.Position.Z };
            thing.Transform.Position = Calc.MoveTowards(thing.Transform.Position, goal, speed * Clock.FrameTime);
            yield return Wait.NextFrame;
        }
        if (thing.Alive() != null)
            onComplete();
        else
            _activeProcessesCount = 0;
    }

    private ObjectDrag? TakeEntered()
    {
        if (!CanDrop || _entered.Alive() is not { } thing)
            return null;
        if (_dropped.Alive() is { } before)
        {
            Hide(before);
            _lastDroppeds.Push(new Dropped(before, _droppedZ));
            BoatMass();
        }
        Cheer();
        (_dropped, _entered, _droppedZ) = (thing, null, thing.Transform.Position.Z);
        thing.Stop();
        thing.joint?.Enabled = false;
        thing.SetActive(false);
        thing.isDroppedToBoat = true;
        _activeProcessesCount++;
        return thing;
    }

    private void Land(ObjectDrag thing, float dropDuration, float jumpPower)
    {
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
        thing.Get<CollectibleObjectPosition>()?.SetOnBoat(true);
        thing.SceneObject.Layer = Layers.BackgroundTouch;
    }

    /// <summary>It answers fingers again once it lies there.</summary>
    private void Shrink(ObjectDrag thing)
    {
        thing.Alive()?.SetScale(_dropInScale, ScaleSeconds);
        Delay(() =>
        {
            thing.Alive()?.SetActive(true);
            _activeProcessesCount = Math.Max(0, _activeProcessesCount - 1);
        }, ScaleSeconds);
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
        thing.joint?.Enabled = false;
        thing.SetOrder(HiddenOrder);
        thing.SetActive(false);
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
        Delay(() => _activeProcessesCount = Math.Max(0, _activeProcessesCount - 1), seconds);
    }

    /// <summary>The hero likes whatever comes on board.</summary>
    private void Cheer()
    {
        if (Hero.instance is not { isUnderWater: false } hero || hero.GetCurrentClipName() == "Hellow")
            return;
        _randomIndexOfAnimations = Chance.Range(0, 2);
        hero.SetAnimationTrigger("funTrigger");
        hero.SetIntAnimation("random", _randomIndexOfAnimations);
    }
}
