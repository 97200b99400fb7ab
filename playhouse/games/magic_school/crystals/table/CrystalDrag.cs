namespace Playhouse.Games.MagicSchool;

/// <summary>Lets fingers carry crystals between chest and plate, or send them by a tap. Its collider covers the whole table.</summary>
public sealed class CrystalDrag : Component
{
    internal readonly SceneEvent CrystalsPickup = new();
    internal readonly SceneEvent CrystalsDrop = new();
    internal readonly SceneEvent CrystalsMoveBack = new();
    internal DragObject[] _crystals = [];

    /// <summary>The places in the chest and on the plate. A tap fills the first empty one.</summary>
    internal PositionToDrop[] dropPositions = [];

    /// <summary>Units from a place within which a crystal falls onto it.</summary>
    internal float _dropPosRadius = 2;

    /// <summary>Units from a crystal within which a touch means it. A second tap on its place is not to take the one beside it.</summary>
    internal float startPosRadius = 0.75f;

    /// <summary>Half of the way by which a crystal is held above the finger, to be seen.</summary>
    internal Vector3 _touchOffset = (0, 0.25f, 0);

    /// <summary>Share of the way to the finger that a crystal covers, a second.</summary>
    internal float _dragSpeedCoefficient = 10;

    private const int CarriedOrder = 100;
    private const float MoveSeconds = 0.15f;

    /// <summary>The crystal that a finger holds.</summary>
    private DragObject? _currentObj;
    private Vector3 _deltaPosition;
    private int _fingerIndex;
    private bool _gameStarted;

    protected override void OnEnable()
    {
        ListenUntilDisabled(Signals.Get<ResetTheGameSignal>(), ResetCrystals);
        ListenUntilDisabled(Signals.Get<CanDragSignal>(), CheckIfCanDrag);
        ListenUntilDisabled(Signals.Get<IfFormulaCorrectSignal>(), TornadoMove);
        ListenUntilDisabled(Signals.Get<StartTheGameSignal>(), StarTheGame);
        ListenUntilDisabled(Gestures.DragStart, StartDrag);
        ListenUntilDisabled(Gestures.Drag, Dragging);
        ListenUntilDisabled(Gestures.DragEnd, EndDrag);
        ListenUntilDisabled(Gestures.Cancel, EndDrag);
        ListenUntilDisabled(Gestures.SimpleTap, MoveCrystalOnTouch);
    }

    protected override void OnPause(bool paused)
    {
        if (!paused)
            PutBack();
    }

    public void StarTheGame()
    {
        Signals.Get<CheckFormulaStateSignal>().Dispatch(_crystals);
        // Or the hint would press the ready button while the child is still busy.
        if (_currentObj != null)
            Signals.Get<HideTutorialSignal>().Dispatch();
    }

    public void ResetCrystals()
    {
        _currentObj = null;
        foreach (var crystal in _crystals)
            crystal.ResetDragObject();
    }

    public void TornadoMove(bool correct)
    {
        if (!correct)
            return;
        foreach (var crystal in _crystals)
            if (crystal.IsOnPlate)
                crystal.TornadoMove();
    }

    private void CheckIfCanDrag(bool canDrag)
    {
        _gameStarted = canDrag;
        // Another finger may press the ready button.
        if (!canDrag)
            PutBack();
    }

    private void StartDrag(Gesture gesture)
    {
        if (_currentObj != null)
            return;
        var start = PointOnTable(gesture.StartPosition);
        _currentObj = PickUp(gesture, start);
        if (_currentObj == null)
            return;
        _fingerIndex = gesture.Finger;
        _deltaPosition = start - _currentObj.Transform.Position;
    }

    private void Dragging(Gesture gesture)
    {
        if (_currentObj is not { } crystal || gesture.Finger != _fingerIndex)
            return;
        var target = PointOnTable(gesture.Position) - _deltaPosition + 2 * _touchOffset;
        var share = Calc.Clamp01(Clock.FrameTime * _dragSpeedCoefficient);
        crystal.Transform.Position = Calc.Lerp(crystal.Transform.Position, target, share);
    }

    private void EndDrag(Gesture gesture)
    {
        if (_currentObj is not { } crystal || gesture.Finger != _fingerIndex)
            return;
        _currentObj = null;
        if (gesture.IsTap)
        {
            // The tap that follows a slip is not to send a second one.
            gesture.Picked = null;
            Send(crystal);
            return;
        }
        if ((FindPlaceBelow(crystal) ?? FindStartBelowFinger(crystal)) is not { } place)
        {
            CrystalsMoveBack.Raise();
            crystal.MoveToDropPosition(MoveSeconds, StarTheGame);
            return;
        }
        TakePlace(crystal, place);
        if (place.IsOnPlate)
            crystal.DropDownWithAnimation(MoveSeconds, () =>
            {
                CrystalsDrop.Raise();
                StarTheGame();
            });
        else
            crystal.MoveToDropPosition(MoveSeconds, StarTheGame);
    }

    /// <summary>The hint leads the finger there, while the crystal is held above it, nearer to the place of another color.</summary>
    private PositionToDrop? FindStartBelowFinger(DragObject crystal) =>
        crystal.StartDropPosition is { isEmpty: true } start
        && Distance(crystal.Transform.Position - 2 * _touchOffset, start.Transform.Position) < startPosRadius ? start : null;

    private void TakePlace(DragObject crystal, PositionToDrop place)
    {
        // Or the hint would lead the one that belongs there to a place that is taken.
        Array.Find(_crystals, other => other.StartDropPosition == place)?.ExchangeStart(crystal);
        Give(crystal, place);
    }

    private void MoveCrystalOnTouch(Gesture gesture)
    {
        if (PickUp(gesture, PointOnTable(gesture.StartPosition)) is { } crystal)
            Send(crystal);
    }

    /// <summary>Brings it from the chest to the plate, or back.</summary>
    private void Send(DragObject crystal)
    {
        var color = crystal.IsOnPlate ? crystal.color : DropObjectColor.Universal;
        if (Array.Find(dropPositions, place => place.isEmpty && place.PositionColor == color) is not { } place)
        {
            CrystalsMoveBack.Raise();
            crystal.DropDownWithAnimation(MoveSeconds, StarTheGame);
            return;
        }
        TakePlace(crystal, place);
        crystal.MoveToDropPosition(MoveSeconds, () =>
        {
            StarTheGame();
            CrystalsDrop.Raise();
        });
    }

    private DragObject? PickUp(Gesture gesture, Vector3 at)
    {
        if (!_gameStarted || gesture.Picked != SceneObject || GetNearestDropObject(at) is not { } crystal)
            return null;
        // Or its last move would go on in the finger.
        crystal.KillTween();
        Signals.Get<HideTutorialSignal>().Dispatch();
        crystal.sprite.Order = CarriedOrder;
        crystal.Transform.Scale = Vector3.One;
        crystal.Transform.Rotation = Quaternion.Identity;
        CrystalsPickup.Raise();
        return crystal;
    }

    private DragObject? GetNearestDropObject(Vector3 point)
    {
        DragObject? nearest = null;
        var distance = startPosRadius;
        foreach (var crystal in _crystals)
            // Another finger can't take away what one holds.
            if (crystal != _currentObj && Distance(crystal.Transform.Position, point) is var way && way < distance)
                (nearest, distance) = (crystal, way);
        return nearest;
    }

    /// <summary>
    /// Over the plate any free place will do, also the crystal's own. In the chest the nearest empty one counts, even if it doesn't take
    /// the crystal.
    /// </summary>
    private PositionToDrop? FindPlaceBelow(DragObject crystal)
    {
        if (FindNearest(crystal, _dropPosRadius, static _ => true) is { IsOnPlate: true })
            return FindNearest(crystal, float.MaxValue,
                place => place.IsOnPlate && (place.isEmpty || place == crystal.currentDropPosition));
        var nearest = FindNearest(crystal, _dropPosRadius, static place => place.isEmpty);
        return nearest is { IsOnPlate: true } || nearest?.PositionColor == crystal.color ? nearest : null;
    }

    private PositionToDrop? FindNearest(DragObject crystal, float distance, Predicate<PositionToDrop> counts)
    {
        PositionToDrop? nearest = null;
        foreach (var place in dropPositions)
            if (counts(place) && Distance(crystal.Transform.Position, place.Transform.Position) is var way && way < distance)
                (nearest, distance) = (place, way);
        return nearest;
    }

    private static void Give(DragObject crystal, PositionToDrop place)
    {
        var old = crystal.currentDropPosition!;
        old.isEmpty = true;
        place.isEmpty = false;
        crystal.currentDropPosition = place;
        if (place.IsOnPlate && !old.IsOnPlate)
            Signals.Get<DropObjectInPlateSignal>().Dispatch(crystal);
        else if (old.IsOnPlate && !place.IsOnPlate)
            Signals.Get<RemoveObjectFromPlateSignal>().Dispatch(crystal);
    }

    private void PutBack()
    {
        var crystal = _currentObj;
        _currentObj = null;
        crystal?.MoveToDropPosition(MoveSeconds, StarTheGame);
    }

    private static Vector3 PointOnTable(Vector2 pixel) => Camera.Main!.ToWorld(pixel);

    private static float Distance(Vector2 one, Vector2 other) => Vector2.Distance(one, other);
}
