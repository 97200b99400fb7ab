using Playhouse.Shell;

namespace Playhouse.Games.MagicSchool;

/// <summary>Brings fruits to the cauldron, dragged or by a tap. Its collider covers the table.</summary>
public sealed class PotionsFruitDrag : Component
{
    private const int CarriedOrder = 100;
    private const float HomeSeconds = 0.5f;
    private const float FirstHintPause = 4;

    internal ScreenInternalID _potionsScreen;

    /// <summary>The layouts of the table, of which one at a time is on show.</summary>
    internal PotionsFruitSetter[] _fruitSettersArray = [];

    /// <summary>The cauldron's mouth, over which a fruit is let go.</summary>
    internal Collider _cauldronCollider = null!;

    /// <summary>Units from the middle of a fruit within which a touch takes it.</summary>
    internal float _fruitSelectRadius = 1.2f;

    /// <summary>Half of the way by which a fruit is held above the finger, to be seen.</summary>
    internal Vector3 _touchOffset = (0, 0.25f, 0);

    /// <summary>Share of the way to the finger that a fruit covers, a second.</summary>
    internal float _dragSpeedCoefficient = 10;

    internal readonly SceneEvent FruitsPickUp = new();
    internal readonly SceneEvent FruitsMoveBack = new();

    /// <summary>A fruit goes into the cauldron. With whether it belongs there.</summary>
    internal readonly SceneEvent<bool> _dropped = new();

    private MSScenesManager? _scenesManager;
    private PotionsFruitSetter _currentFruitSetter = null!;
    private PatternType _targetPattern;

    /// <summary>The drag of the finger that holds a fruit.</summary>
    private Gesture? _drag;
    private PotionsFruit _currentFruit = null!;

    /// <summary>The way from the fruit to the finger as it was taken.</summary>
    private Vector3 _deltaPosition;

    internal bool CanDrag { get; private set; }

    /// <summary>The fruits of this round, on the table or already in the cauldron.</summary>
    internal PotionsFruit[] Fruits => _currentFruitSetter._fruitsArray;

    private PotionsFruit? NextFruit => Array.Find(Fruits, IsWanted);

    protected override void OnStart()
    {
        ListenUntilDestroyed(Gestures.DragStart, OnDragStart);
        ListenUntilDestroyed(Gestures.Drag, OnDrag);
        ListenUntilDestroyed(Gestures.DragEnd, OnDragEnd);
        ListenUntilDestroyed(Gestures.SimpleTap, DropFruitOnTap);
        ListenUntilDestroyed(Gestures.Cancel, OnDragEnd);
        ListenUntilDestroyed(Signals.Get<PotionsResetTheGameSignal>(), SelectFruitSetter);
        ListenUntilDestroyed(Signals.Get<DragEnabledSignal>(), IsDragEnabled);
        ListenUntilDestroyed(Signals.Get<SetTargetPatternSignal>(), GetTargetPatternAndAmount);
        _scenesManager = MSScenesManager.instance;
        ListenUntilDestroyed(_scenesManager?.LoadSceneCompleted, SendResetSignal);
        _potionsScreen.Show();
        SelectFruitSetter();
    }

    /// <summary>The fruits lie otherwise for the next potion.</summary>
    public void SelectFruitSetter()
    {
        _drag = null;
        _currentFruitSetter = _fruitSettersArray[Chance.Range(0, _fruitSettersArray.Length)];
        foreach (var setter in _fruitSettersArray)
            setter.SceneObject.Active = setter == _currentFruitSetter;
    }

    /// <summary>Whether the fruit still belongs into the cauldron.</summary>
    internal bool IsWanted(PotionsFruit fruit) => fruit.patternType == _targetPattern && !fruit.isInsideCauldron;

    public void SendResetSignal()
    {
        if (_scenesManager!.CurrentSceneName == SceneName.Potions)
            Signals.Get<PotionsResetTheGameSignal>().Dispatch();
    }

    public void GetTargetPatternAndAmount(PatternType pattern, int count)
    {
        _targetPattern = pattern;
        CancelDelays(ShowTutorial);
        Delay(ShowTutorial, FirstHintPause);
    }

    public void IsDragEnabled(bool enabled)
    {
        CanDrag = enabled;
        if (enabled)
            return;
        CancelDelays(ShowTutorial);
        if (_drag == null)
            return;
        _drag = null;
        PutBack();
    }

    /// <summary>The child rests, and the hand may help soon.</summary>
    public void ShowTutorial()
    {
        if (NextFruit is { } fruit)
            Signals.Get<PotionsShowTutorialSignal>().Dispatch(fruit.Transform);
    }

    /// <summary>The child has pressed the button that asks for a hint.</summary>
    public void ShowHintWithoutDelay()
    {
        if (CanDrag && NextFruit is { } fruit)
            Signals.Get<ShowHintsWithoutDelaySignal>().Dispatch(fruit.Transform);
    }

    private void OnDragStart(Gesture gesture)
    {
        if (_drag != null || Pick(gesture) is not { } fruit)
            return;
        (_drag, _currentFruit) = (gesture, fruit);
        _deltaPosition = Touched(gesture) - fruit.Transform.Position;
    }

    private void OnDrag(Gesture gesture)
    {
        if (gesture != _drag)
            return;
        var fruit = _currentFruit.Transform;
        fruit.Position = Calc.Lerp(fruit.Position, Led(gesture), Clock.FrameTime * _dragSpeedCoefficient);
    }

    private void OnDragEnd(Gesture gesture)
    {
        if (gesture != _drag)
            return;
        _drag = null;
        // A quick finger is there before the fruit.
        if (gesture.IsTap || IsOverCauldron(_currentFruit.Transform.Position) || IsOverCauldron(Led(gesture)))
            Drop(_currentFruit);
        else
            PutBack();
        // The tap that follows a slip is not to send a second fruit.
        gesture.Picked = null;
        ShowTutorial();
    }

    /// <summary>A tap sends the fruit to the cauldron without any aiming.</summary>
    private void DropFruitOnTap(Gesture gesture)
    {
        if (_drag != null || Pick(gesture) is not { } fruit)
            return;
        Drop(fruit);
        ShowTutorial();
    }

    /// <summary>Lifts the fruit that was touched, if there is one.</summary>
    private PotionsFruit? Pick(Gesture gesture)
    {
        if (!CanDrag || gesture.Picked != SceneObject || GetNearestFruit(Touched(gesture)) is not { } fruit)
            return null;
        fruit.Stay();
        fruit.SetSortingOrder(CarriedOrder);
        FruitsPickUp.Raise();
        Signals.Get<HideTutorialSignal>().Dispatch();
        return fruit;
    }

    private PotionsFruit? GetNearestFruit(Vector2 point)
    {
        PotionsFruit? nearest = null;
        var distance = _fruitSelectRadius;
        foreach (var fruit in Fruits)
            if (!fruit.isInsideCauldron && Vector2.Distance(point, fruit.Transform.Position) is var way && way < distance)
                (nearest, distance) = (fruit, way);
        return nearest;
    }

    private void Drop(PotionsFruit fruit)
    {
        _dropped.Raise(IsWanted(fruit));
        fruit.isInsideCauldron = true;
        Signals.Get<DropFruitSignal>().Dispatch(fruit);
    }

    private void PutBack()
    {
        FruitsMoveBack.Raise();
        _currentFruit.MoveToPosition(HomeSeconds);
    }

    private bool IsOverCauldron(Vector3 point) =>
        _cauldronCollider.WorldBounds.Contains(point.WithZ(_cauldronCollider.Transform.Position.Z));

    /// <summary>Where the finger came down: by the time of a drag it may be far from there.</summary>
    private static Vector3 Touched(Gesture gesture) => Camera.Main!.ToWorld(gesture.StartPosition);

    /// <summary>The place to which the finger leads the fruit.</summary>
    private Vector3 Led(Gesture gesture) => gesture.PointAt() - _deltaPosition + _touchOffset * 2;
}
