namespace Playhouse.Gameplay;

/// <summary>
/// The order of things in every scroll: how objects get their ids and slots, who hears of a move, and how a move ends.
/// Where a slot lies and what a finger does, its kinds say.
/// </summary>
public abstract class BaseScrollBehaviour : IScrollBehaviour
{
    protected readonly ScrollDirection _scrollDirection = new();
    protected BaseScrollConfiguration _scrollConfiguration = null!;
    protected IContentHolder _contentHolder = null!;
    protected Transform _rootTransform = null!;

    // An object's id is its index in both.
    protected Transform[] _childObjects = [];
    protected IContentView[] _contentViews = [];

    protected ScrollInfiniteModifier? _scrollInfiniteModifier;
    protected ScrollSnappingModifier? _scrollSnappingModifier;
    protected Tween? _moveTween;

    // The places of the first and the last object, counted from the root.
    protected float _minBorder;
    protected float _maxBorder;

    protected float _startDragTime;
    protected float _endDragTime;

    private readonly List<IScrollModifier> _modifiers = [];
    private int _currentIdOfObject;

    public virtual event Action<int>? ChangedCurrentObjectId;

    private event Action? UpdateContentPositionHandler;

    /// <summary>The object that was nearest to the center when the last move ended. Ids go round: -1 is the last one.</summary>
    public int CurrentIdOfObject
    {
        get => _currentIdOfObject;
        protected internal set
        {
            var count = _childObjects.Length;
            var id = count == 0 ? value : (value + count) % count;
            if (id == _currentIdOfObject)
                return;
            _currentIdOfObject = id;
            ChangedCurrentObjectId?.Invoke(id);
        }
    }

    public virtual void SetScrollConfiguration(BaseScrollConfiguration scrollConfiguration) => _scrollConfiguration = scrollConfiguration;

    public virtual void SetCurrentIdOfObject(int id) => _currentIdOfObject = id;

    public virtual void SetContentRoot(Transform rootTransform, IContentHolder contentHolder)
    {
        (_rootTransform, _contentHolder) = (rootTransform, contentHolder);
        InitScroll();
    }

    public virtual void UpdateContent()
    {
        OnUpdateContent();
        InitChildObjects();
        TurnOffNeedlessObjects();
    }

    /// <summary>The action runs at every step of the content, behind the modifiers and the hiding of far objects.</summary>
    public void SubscribeToUpdateContent(Action action) => UpdateContentPositionHandler += action;

    public void UnSubscribeToUpdateContent(Action action) => UpdateContentPositionHandler -= action;

    /// <summary>Tells all who follow the content that it moved.</summary>
    public void OnUpdateContentPosition() => UpdateContentPositionHandler?.Invoke();

    public virtual void OnBeginScroll(Vector2 pressPosition) { }

    public virtual void OnContinueScroll(Vector2 pressPosition) { }

    public virtual void OnEndScroll(Vector2 pressPosition)
    {
        _endDragTime = Clock.Time;
        OnUpdateContentPosition();
        OnInertialScroll();
    }

    public virtual void OnWheelScroll(int notches) { }

    /// <summary>Brings an object to the center.</summary>
    public virtual void ScrollContentToTargetById(int id, float duration, Ease ease, Action? complete) { }

    /// <summary>Takes the root to a position or, on a wheel, to angles. Borders don't hold it back.</summary>
    public virtual void ScrollContentToTarget(Vector3 target, float duration, Ease ease, Action? complete) { }

    /// <summary>Chooses the current object where the content stands now, and tells the views.</summary>
    public void CompleteMove()
    {
        UpdateCurrentId();
        foreach (var view in _contentViews)
            view.OnEndScroll();
        TellCurrentView();
        OnCompleteMove();
    }

    protected virtual bool HasSnapModifier() => _scrollConfiguration.isScrollSnapping;

    protected virtual bool HasInfiniteModifier() => _scrollConfiguration.isScrollInfinite;

    protected virtual bool HasResizeModifier() => _scrollConfiguration.isScrollShouldResizing;

    protected virtual void OnInitScroll() { }

    protected virtual void ChildsInitialized() { }

    protected virtual void CreateBorder() { }

    protected virtual void SetInitialScale(int id, float value) { }

    /// <param name="multiplier">Its slot: 0 is the center, those before it are negative.</param>
    protected virtual void SetObjectStartPosition(Transform scrollObject, int multiplier) { }

    protected virtual void ConfigureInfiniteScroll() { }

    protected virtual void ConfigureSnappingScroll() { }

    protected virtual void ConfigureResizingScroll() { }

    protected virtual void OnUpdateContent() { }

    protected virtual void OnInertialScroll() => CompleteMove();

    protected virtual void OnCompleteMove() { }

    protected virtual void TurnOffNeedlessObjects() { }

    protected virtual void UpdateCurrentId() { }

    /// <summary>Attaches a modifier: it hears of every step of the content from now on.</summary>
    protected virtual void SetScrollBehaviour(IScrollModifier modifier)
    {
        modifier.SetScrollDirection(_scrollDirection);
        modifier.SetScrollType(_scrollConfiguration.ScrollType);
        Equip(modifier);
        _modifiers.Add(modifier);
        SubscribeToUpdateContent(modifier.UpdateContentPosition);
    }

    /// <param name="onComplete">Runs only when there was a modifier to let go.</param>
    protected virtual void DestroyModifier<T>(ref T? modifier, Action? onComplete = null) where T : class, IScrollModifier
    {
        if (modifier == null)
            return;
        UnSubscribeToUpdateContent(modifier.UpdateContentPosition);
        _modifiers.Remove(modifier);
        modifier = null;
        onComplete?.Invoke();
    }

    private void InitScroll()
    {
        InitChildObjects();
        ConfigureInfiniteScroll();
        ConfigureSnappingScroll();
        ConfigureResizingScroll();
        TurnOffNeedlessObjects();
        UnSubscribeToUpdateContent(TurnOffNeedlessObjects);
        SubscribeToUpdateContent(TurnOffNeedlessObjects);
        OnInitScroll();
    }

    private void InitChildObjects()
    {
        _contentViews = _contentHolder.GetContentViews();
        _childObjects = [.. _contentViews.Select(view => view.GetTransform())];
        if (_childObjects.Length > 0)
            LayOut(_childObjects.Length);
        TellCurrentView();
        CreateBorder();
        ChildsInitialized();
        _modifiers.ForEach(Equip);
    }

    private void LayOut(int count)
    {
        // The current one may just have been removed, and there may be fewer than should stand before it.
        CurrentIdOfObject = _currentIdOfObject % count;
        var before = Math.Min(_scrollConfiguration.CountObjectsCreatedBeforeCurrent, count - 1);
        for (var slot = -before; slot < count - before; slot++)
        {
            var id = (_currentIdOfObject + slot + count) % count;
            _contentViews[id].SetIdOfObject(id);
            _contentViews[id].SubscribeToTap(ScrollContentToTargetById);
            SetObjectStartPosition(_childObjects[id], slot);
            if (_scrollConfiguration.isScrollShouldResizing)
                SetInitialScale(id, slot == 0 ? _scrollConfiguration.ObjectMaxSizeValue : _scrollConfiguration.ObjectMinSizeValue);
        }
    }

    private void TellCurrentView() => _contentViews.ElementAtOrDefault(_currentIdOfObject)?.OnCenterPosition();

    private void Equip(IScrollModifier modifier)
    {
        modifier.SetDistanceBetweenObjects(_scrollConfiguration.DistanceObjectsValue);
        modifier.SetScrollingObjects(_childObjects);
    }
}
