using Playhouse.Gameplay;

namespace Playhouse.Games.Boats;

/// <summary>The water below the rod: things swim past in lanes, and a tap throws the hook there.</summary>
public sealed class FishingAreaController : HeldTarget
{
    internal FishingDraggableHook fishingHook = null!;
    internal FishingHero fishingHero = null!;
    internal MovementLine[] movementLines = [];
    internal FishingSlot[] slots = [];

    /// <summary>Height by which things bob.</summary>
    internal float _upDownDistance = 0.25f;

    /// <summary>Seconds of the way up, and of the way down.</summary>
    internal float _upDownDuration = 2;
    internal float _upDownDurationDeviation = 0.1f;

    /// <summary>Units a second.</summary>
    internal float _objectHorizontalSpeed = 1;

    /// <summary>Prizes that swim at the same time, at most.</summary>
    internal int _maxCollectingObjectsCount = 8;

    /// <summary>Makes the prizes.</summary>
    internal Template[] _collectingObjects = [];

    /// <summary>Makes the junk.</summary>
    internal Template[] _penalizingObjects = [];

    /// <summary>A finger has come down on the water, at this place of the world.</summary>
    internal readonly SceneEvent<Vector3> _onTouch = new();

    /// <summary>A prize jumps on board.</summary>
    internal readonly SceneEvent<SceneObject> _onPrize = new();

    // Seven things in ten are prizes.
    private const int Odds = 10;
    private const int PrizeOdds = 7;

    private static readonly PerRun<FishingAreaController?> _instance = new();

    private readonly List<FishingObject> objectsPool = [];
    private URandom _collectingObjectsRandom = null!;
    private URandom _penalizingObjectsRandom = null!;

    public static FishingAreaController? instance => _instance.Value.Alive();

    /// <summary>Prizes that swim now.</summary>
    internal int collectingObjectsCount { get; set; }

    /// <summary>Junk that swims now.</summary>
    internal int penalizingObjectsCount { get; set; }

    private protected override int Priority => 11;

    private protected override bool SwallowsTouches => true;

    /// <summary>There is nothing to hold in the water, so a long touch means the same as a short one.</summary>
    public override float ClickSeconds => float.PositiveInfinity;

    protected override void OnWake()
    {
        _instance.Value = this;
        _collectingObjectsRandom = new URandom(0, _collectingObjects.Length - 1);
        _penalizingObjectsRandom = new URandom(0, _penalizingObjects.Length - 1);
    }

    protected override bool Take(Vector2 screenPosition)
    {
        _onTouch.Raise(ToWorld(screenPosition));
        return true;
    }

    /// <summary>A finger that rests in the water, such as a thumb, keeps no other from fishing.</summary>
    protected override void Lead(Vector2 screenPosition) => ResetTouchBegan();

    public override void TouchClick(Vector2 screenPosition, int fingerId)
    {
        if (fishingHook is { canCatch: true, IsTouchBegan: false })
            fishingHook.TryCatchObjectAtPosition(screenPosition);
    }

    public void Initialize()
    {
        foreach (var line in movementLines)
            line.Initialize();
        foreach (var slot in slots)
        {
            slot.currentMovementLine = movementLines[slot.lineIndex];
            if (slot.fishingObject != null)
                slot.currentMovementLine.activeObjectsCount++;
            else
                TryInstantiateObjectAtSlot(slot);
        }
        MoveSlots(_objectHorizontalSpeed);
    }

    public void TryInstantiateObjectAtSlot(FishingSlot slot)
    {
        if (slot.fishingObject != null)
            return;
        RotateObjectInDirection(NewObjectAtSlot(slot).Transform, slot.currentMovementLine.direction);
        ChangeLineObjectsCounter(slot.lineIndex, 1);
        objectsPool.Add(slot.fishingObject!);
    }

    public void ChangeLineObjectsCounter(int line, int delta) => movementLines[line].activeObjectsCount += delta;

    /// <summary>The thing that swims nearest to a place, if it is within reach.</summary>
    internal FishingObject? FindNear(Vector2 place, float reach)
    {
        FishingObject? nearest = null;
        foreach (var thing in objectsPool)
            if (thing.Alive() != null && Vector2.Distance(thing.Transform.Position, place) is var distance && distance < reach)
                (nearest, reach) = (thing, distance);
        return nearest;
    }

    /// <summary>Where a thing will have swum after these seconds.</summary>
    internal Vector2 PlaceOf(FishingObject thing, float seconds)
    {
        var way = _objectHorizontalSpeed * seconds;
        return thing.Transform.Position + (thing.Line?.direction == LineDirection.Left ? -way : way, 0);
    }

    /// <param name="filter">Kept by whoever asks in every frame: a new one each time is garbage.</param>
    internal FishingObject? FindPrize(Predicate<FishingObject> filter)
    {
        foreach (var thing in objectsPool)
            if (thing is { _canPenalize: false } && filter(thing))
                return thing;
        return null;
    }

    /// <summary>A thing that was caught swims no more.</summary>
    internal void Remove(FishingObject thing) => objectsPool.Remove(thing);

    /// <summary>Stops all slots, and puts them back to where they were made.</summary>
    public void ResetSlots()
    {
        foreach (var slot in slots)
            slot.ResetObject();
    }

    public void ResetObject() => ResetSlots();

    /// <summary>The next finger may fish, though one is down.</summary>
    public void ResetTouchBegan() => ForgetTouch();

    /// <summary>Things may come on board again, whatever was under way.</summary>
    public void ResetDropToBoat() => DropToBoat.Instance?.canDropInOrDropOut = true;

    /// <summary>Chooses what swims next, a prize or junk, and counts it.</summary>
    public Template GetRandomObject()
    {
        var isJunkFull = penalizingObjectsCount >= slots.Length - _maxCollectingObjectsCount;
        if (isJunkFull || (Chance.Range(1, Odds + 1) <= PrizeOdds && collectingObjectsCount < _maxCollectingObjectsCount))
        {
            collectingObjectsCount++;
            return _collectingObjects[_collectingObjectsRandom.Next()];
        }
        penalizingObjectsCount++;
        return _penalizingObjects[_penalizingObjectsRandom.Next()];
    }

    public SceneObject NewObjectAtSlot(FishingSlot slot)
    {
        var thing = GetRandomObject().Make(slot.SceneObject);
        thing.Active = true;
        slot.fishingObject = thing.Get<FishingObject>()!;
        slot.fishingObject.Initialize();
        return thing;
    }

    internal static void RotateObjectInDirection(Transform thing, LineDirection direction)
    {
        if (direction == LineDirection.Left)
            thing.LocalAngles = thing.LocalAngles with { Y = 180 };
    }

    private void MoveSlots(float speed)
    {
        foreach (var slot in slots)
        {
            var deviation = Chance.Range(-_upDownDurationDeviation, _upDownDurationDeviation);
            slot.MoveUpDown(_upDownDistance, _upDownDuration + deviation);
            var (spawn, destination) = (slot.GetSpawnPoint(), slot.GetDestinationPoint());
            slot.MoveTowardsPoint(destination, FishingSlot.GetHorizontalMoveTime(slot.Transform.Position, destination, speed), () =>
            {
                TryInstantiateObjectAtSlot(slot);
                slot.MoveBetweenPoints(spawn, destination, FishingSlot.GetHorizontalMoveTime(spawn, destination, speed),
                    () => TryInstantiateObjectAtSlot(slot));
            });
        }
    }
}
