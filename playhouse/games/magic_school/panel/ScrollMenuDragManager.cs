using Playhouse.Gameplay;

namespace Playhouse.Games.MagicSchool;

/// <summary>The panel as the rest of the school knows it, with a strip of elements that has no ends. Fingers take them out.</summary>
public sealed class ScrollMenuDragManager : SoleComponent<ScrollMenuDragManager>
{
    internal BaseElement[] scrollElements = [];

    /// <summary>0 to 9.</summary>
    internal Sprite[] numbers = [];
    internal ScrollPanelMovement _movement = null!;

    /// <summary>In units. What is farther from a finger is not meant.</summary>
    internal float _elementSelectRadius = 50;

    /// <summary>An element goes to the raccoon by itself, or with the finger.</summary>
    internal readonly SceneEvent ElementClick = new();
    internal readonly SceneEvent ElementDragStart = new();

    /// <summary>Somebody taps an element of which there is none.</summary>
    internal readonly SceneEvent<BaseElement> _missed = new();

    /// <summary>What passes one of them comes back at the other.</summary>
    internal Vector3 startPos;
    internal Vector3 endPos;
    internal bool canCheckBorders;

    private ElementCounts _counts = null!;
    private ScrollCentering _scrollCentering = null!;
    private Collider _collider = null!;

    /// <summary>The strip answers fingers.</summary>
    public bool canDrag { get; set; } = true;

    /// <summary>The panel can be opened and closed.</summary>
    public bool canShowPanel { get; set; } = true;

    /// <inheritdoc cref="ScrollPanelMovement.IsAtDownPosition"/>
    public bool isAtDownPosition => _movement.IsAtDownPosition;

    public Transform Handle => _movement._handleArrow;

    private static bool IsInHall => MSScenesManager.instance?.CurrentSceneName == SceneName.Menu;

    protected override void OnWake()
    {
        Publish();
        _counts = Get<ElementCounts>()!;
        _scrollCentering = Get<ScrollCentering>()!;
        _collider = Get<Collider>()!;
    }

    protected override void OnStart()
    {
        Setup();
        HideScrollMenuPanel(true, 0.01f);
        ListenUntilDestroyed(Signals.Get<MoveScrollPanelUpSignal>(), MoveScrollPanel);
        ListenUntilDestroyed(Signals.Get<HideScrollPanelSignal>(), HideScrollMenuPanel);
        ListenUntilDestroyed(Signals.Get<SetupScrollMenuSignal>(), Setup);
    }

    protected override void OnLateFrame()
    {
        if (!canCheckBorders)
            return;
        foreach (var element in scrollElements)
            CheckBorders(element);
    }

    public void Setup()
    {
        DefineStartPosition();
        SetupBehaviourInScene();
    }

    /// <summary>
    /// In the hall the panel waits closed; elsewhere it is hidden, and comes without its handle, to count what is earned.
    /// </summary>
    public void SetupBehaviourInScene()
    {
        _movement._handle.Active = IsInHall;
        if (!IsInHall)
        {
            HideScrollMenuPanel(true, 0.3f);
            return;
        }
        ShowScrollMenuPanelAtDown();
        canShowPanel = true;
        if (_counts.First is { } element)
            _scrollCentering.CenterAnElement(element);
    }

    public void DefineStartPosition() => _movement.DefineStartPosition();

    public void SetStartPositionY(bool isShown) => _movement.SetStartPositionY(isShown);

    public void FlipHandleArrow() => _movement.FlipHandleArrow();

    /// <summary>Takes the panel out of the picture (true) or opens it.</summary>
    public void HideScrollMenuPanel(bool canHide, float time) => _movement.Hide(canHide, time);

    public void ShowScrollMenuPanelAtDown() => _movement.CloseAtOnce();

    public void MoveScrollPanelDown()
    {
        if (!isAtDownPosition)
            _movement.Close();
    }

    /// <summary>Opens the panel, or closes it if it is open.</summary>
    public void MoveScrollPanel()
    {
        if (canShowPanel)
            _movement.Toggle();
    }

    public void AddToElementCount(string uniqueName, int amount, bool isParticlesEffected) =>
        _counts.AddToElementCount(uniqueName, amount, isParticlesEffected);

    public void GetLastEarnedElementUniqueName(string uniqueName, int lastAmount) =>
        _counts.GetLastEarnedElementUniqueName(uniqueName, lastAmount);

    public void UpdateElementsCount() => _counts.UpdateElementsCount();

    public bool HasNewElement() => _counts.HasNewElement();

    /// <inheritdoc cref="ElementCounts.ShowExclamationMark"/>
    public void ShowExclamationMark(int showState = 0) => _counts.ShowExclamationMark(showState);

    /// <param name="touchPosition">In pixels of the picture.</param>
    public BaseElement? GetNearestScrollMenuItem(Vector3 touchPosition)
    {
        var point = MSMainCamera.instance!.camera.ToWorld(touchPosition);
        var (nearest, distance) = ((BaseElement?)null, _elementSelectRadius);
        foreach (var element in scrollElements)
            if (Vector3.Distance(element.Transform.Position, point) is var way && way < distance)
                (nearest, distance) = (element, way);
        return nearest;
    }

    /// <summary>Sends the nearest element to the raccoon.</summary>
    public void SelectNearestItemOnTap(Gesture gesture)
    {
        if (gesture.Picked != SceneObject || !canDrag || !IsInHall || GetNearestScrollMenuItem(gesture.Position) is not { } element)
            return;
        if (element.ItemCount < 1)
        {
            _missed.Raise(element);
            return;
        }
        ElementClick.Raise();
        canDrag = canShowPanel = false;
        Signals.Get<SelectElementOnTapSignal>().Dispatch(element);
        Signals.Get<AddToElementCountSignal>().Dispatch(element.GetUniqueName(), -1, false);
    }

    /// <summary>Gives the nearest element to the finger. False when there is none to give.</summary>
    public bool SelectNearestItem(Gesture gesture)
    {
        if (!IsInHall || GetNearestScrollMenuItem(gesture.Position) is not { ItemCount: > 0 } element)
            return false;
        ElementDragStart.Raise();
        canDrag = canShowPanel = false;
        Signals.Get<SelectedElementSignal>().Dispatch(element, element.Transform.Position, element.elementTransform);
        Signals.Get<AddToElementCountSignal>().Dispatch(element.GetUniqueName(), -1, false);
        return true;
    }

    /// <summary>The hint takes an element out, which costs the child none.</summary>
    public void SelectElementForTutorial(string uniqueName)
    {
        if (Array.FindLast(scrollElements, element => element.GetUniqueName() == uniqueName) is not { } element)
            return;
        canDrag = canShowPanel = false;
        Signals.Get<SelectElementForTutorialSignal>().Dispatch(element);
    }

    /// <summary>Leads an element that has left the strip at one end back in at the other.</summary>
    public void CheckBorders(BaseElement baseElement)
    {
        var place = baseElement.Transform.LocalPosition;
        if (place.X > endPos.X)
            place.X += startPos.X - endPos.X;
        if (place.X < startPos.X)
            place.X += endPos.X - startPos.X;
        baseElement.Transform.LocalPosition = place;
    }

    internal void Lock() => canDrag = _collider.Enabled = false;

    internal void Unlock()
    {
        canDrag = _collider.Enabled = true;
        _counts.ForgetNews();
    }
}
