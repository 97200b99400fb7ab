using Playhouse.Services;
using Playhouse.Shell;

namespace Playhouse.Games.ColoringBook;

/// <summary>Lets an endless strip rest with an item in the middle, and chooses it. A notch of the mouse wheel goes one item on.</summary>
internal sealed class Snaping : Component, IPointerWheel
{
    /// <summary>Whether the start item is chosen as soon as the strip is there.</summary>
    internal bool isSelected;
    internal ObjectType objectType;

    /// <summary>Whether it rolls past many items as it is first seen: so it shows that it moves, and what else there is.</summary>
    internal bool _rollsIn;

    /// <summary>Speed in pixels a second below which a gliding strip is led to an item.</summary>
    private const float CatchSpeed = 1500;
    private const float CatchDuration = 1;

    /// <summary>A glide is caught where it would be in so many seconds: turned back, it would jerk.</summary>
    private const float LookAhead = 0.05f;

    private const float WheelDuration = 0.3f;

    /// <summary>Seconds before the strip can be scrolled, in which everything below it gets its place.</summary>
    private const float ScrollDelay = 0.2f;

    private const int RolledItems = 14;
    private const float RollDuration = 2.2f;

    private LayoutRect[] _objects = [];
    private LayoutRect _content = null!;
    private ScrollView _scrollRect = null!;
    private bool _isInitialized;

    // The item with this index is in the middle when the content's anchored y is the current distance.
    private int _currentId;
    private float _currentDistance;
    private float _distanceStep;

    private Tween? _selectTween;

    // Nothing leads it to an item: a finger has it, or it glides.
    private bool _isFree;
    private WheelNotches _notches;

    public enum ObjectType { Default, Pattern, Sticker, Color }

    public DoubleTap Taps { get; } = new();

    public ScrollView View => _scrollRect;

    /// <summary>Set when another tool was chosen, whose strip will take this one's place. Nothing is chosen here any more.</summary>
    public bool IsLeaving { get; set; }

    private bool IsSeen => _scrollRect.Enabled && !IsLeaving && !GlobalSceneManager.IsChangingScenes;

    protected override void OnEnable()
    {
        if (_isInitialized)
            SelectCurrent();
    }

    protected override void OnStart()
    {
        _scrollRect = Get<ScrollView>()!;
        _scrollRect.WheelStep = 0;
        _scrollRect.Started.Add(OnDragBegin);
        _content = _scrollRect.Content!;
        if (_content.SceneObject.Get<ArrangementObjects>() is { } arrangement)
        {
            _objects = [.. arrangement.childs];
            _distanceStep = arrangement.spacing;
            _currentId = arrangement.startItem;
        }
        else
        {
            _objects = [.. _content.Children.OfType<LayoutRect>()];
        }
        _isInitialized = true;
        if (isSelected)
            SelectCurrent();

        var infiniteScroll = Get<SnapInfiniteScroll>()!;
        _scrollRect.Enabled = infiniteScroll.Enabled = false;
        Tweens.Call(ScrollDelay, () =>
        {
            _scrollRect.Enabled = infiniteScroll.Enabled = true;
            infiniteScroll.Init();
        }).InRealTime().BoundTo(this);
    }

    protected override void OnFrame()
    {
        if (_rollsIn && IsSeen)
            RollIn();
        if (_isFree && !IsLeaving && !_scrollRect.IsDragging && MathF.Abs(_scrollRect.Velocity.Y) < CatchSpeed)
            Catch();
    }

    /// <summary>However a strip is hidden, it comes back with the chosen item in the middle.</summary>
    protected override void OnDisable()
    {
        if (!_isInitialized)
            return;
        _isFree = false;
        _selectTween?.Kill();
        MoveContent(_currentDistance);
    }

    public void OnPointerWheel(PointerEvent pointer)
    {
        var notches = _notches.Add(pointer.WheelForward);
        if (notches == 0 || _objects.Length == 0 || IsLeaving || _scrollRect.IsDragging)
            return;
        if (_isFree)
            FindCurrent(_content.AnchoredPosition.Y);
        // Counted from the item that it is on its way to, so that quick notches add up.
        MoveTo(_currentId + notches, _currentDistance + notches * _distanceStep, WheelDuration);
        SelectCurrent();
    }

    /// <summary>Brings an item to the middle. A finger that holds the strip keeps it.</summary>
    public void MoveToObjectByTransform(LayoutRect item, float duration)
    {
        if (!_scrollRect.IsDragging)
            MoveTo(Array.IndexOf(_objects, item), -item.AnchoredPosition.Y, duration);
    }

    /// <summary>Chooses an item where it is.</summary>
    public void SelectInPlace(LayoutRect item)
    {
        if (!_scrollRect.IsDragging)
            Settle();
        SetCurrent(Array.IndexOf(_objects, item), -item.AnchoredPosition.Y);
        SelectCurrent();
    }

    public void SetSelectedObjectsInCenter(int index, ObjectType type)
    {
        switch (type)
        {
            case ObjectType.Pattern:
                Get<SelectPatternOnClick>()!.ShowCurrentObject(index);
                break;
            case ObjectType.Sticker:
                Get<SelectStickerOnClick>()!.ShowCurrentObject(index);
                break;
            case ObjectType.Color:
                Get<ColorOnSelect>()!.ShowCurrentColor(index);
                break;
        }
    }

    private void RollIn()
    {
        _rollsIn = false;
        MoveContent(_currentDistance + RolledItems * _distanceStep);
        Lead(_content.MoveAnchoredYTo(_currentDistance, RollDuration).Ease(Ease.InOutSine));
    }

    private void OnDragBegin()
    {
        _selectTween?.Kill();
        _isFree = true;
        AppTrackQ7.Current?.SendEventWithThreeParams(ConstantsAnalyticsQ7.ColorScroll);
    }

    private void MoveTo(int id, float distance, float duration)
    {
        SetCurrent(id, distance);
        Lead(_content.MoveAnchoredYTo(distance, duration).Ease(Ease.OutBack).OnDone(() => _isFree = true));
    }

    private void Catch()
    {
        Settle();
        SelectCurrent();
    }

    private void Settle()
    {
        FindCurrent(_content.AnchoredPosition.Y + _scrollRect.Velocity.Y * LookAhead);
        Lead(_content.MoveAnchoredYTo(_currentDistance, CatchDuration).Ease(Ease.OutElastic));
    }

    private void Lead(Tween tween)
    {
        _selectTween?.Kill();
        _selectTween = tween;
        _scrollRect.Velocity = Vector2.Zero;
        _isFree = false;
    }

    private void SelectCurrent() => SetSelectedObjectsInCenter(_currentId, objectType);

    /// <summary>Finds the item that is next to the middle when the content is there.</summary>
    private void FindCurrent(float y)
    {
        if (_distanceStep == 0)
            return;
        var steps = (int)MathF.Round((y - _currentDistance) / _distanceStep);
        SetCurrent(_currentId + steps, _currentDistance + steps * _distanceStep);
    }

    private void SetCurrent(int id, float distance) =>
        (_currentId, _currentDistance) = (Calc.Wrap(id, _objects.Length), distance);

    private void MoveContent(float y) => _content.AnchoredPosition = _content.AnchoredPosition with { Y = y };
}
