using Playhouse.Gameplay;

namespace Playhouse.Games.MagicSchool;

/// <summary>
/// Leads the hand in the hall: until the child has fed the raccoon, from the panel to the raccoon, and from then on to a door whenever
/// nobody has touched the hall for a while. To a child who keeps touching in vain it comes between the touches, and stays.
/// </summary>
public sealed class MenuTutorial : Component
{
    internal HintHand _hand = null!;
    internal Transform[] _miniGameButtons = [];

    /// <summary>In units from the picture's middle: a door that is farther away counts as out of sight.</summary>
    internal float _visibleAreaEdge = 8;

    /// <summary>What the widest picture adds to <see cref="_visibleAreaEdge"/>.</summary>
    internal float screenRadiousDiffertence = 8;

    // Seconds.
    private const float PanelWait = 1;
    private const float DoorWait = 6.5f;
    private const float HelpWait = 1.5f;
    private const float ClickWait = 0.5f;
    private const float HideTime = 0.1f;
    private const float PanTime = 0.6f;
    private const float DoorPanTime = 1.5f;

    /// <summary>In pixels.</summary>
    private static readonly Vector2 _fromFeetToBelly = (0, 160);

    private readonly MissCounter _misses = new();
    private Sequence? _callFinger;

    /// <summary>At which the hand points.</summary>
    private Transform? _door;
    private bool _stopHints;
    private bool _wasTouched;

    /// <summary>The child has touched something since it came.</summary>
    private bool _isPlayedIn;
    private string _lastAddedElementUniqueName = "";
    private MSScenesManager _scenesManager = null!;
    private ScrollMenuDragManager _scrollMenuDragManager = null!;

    private bool IsElementHintDue => !GameDataPrefs.HasShownElementHint && GetActiveElement() != null;

    private bool IsHelping => _misses.Count >= MissCounter.Many && !IsElementHintDue;

    protected override void OnStart()
    {
        _scenesManager = MSScenesManager.instance!;
        _scrollMenuDragManager = ScrollMenuDragManager.instance!;
        ListenUntilDestroyed(_scenesManager.LoadSceneButtonPressed, StopHelping);
        ListenUntilDestroyed(_scenesManager.LoadSceneStarted, HideHint);
        ListenUntilDestroyed(MenuEvents.instance!.ElementDropFail, ResumeHints);
        ListenUntilDestroyed(MenuEvents.instance!.Scroll, StopHelping);
        ListenUntilDestroyed(MenuEvents.instance!.HeroDragStart, StopHelping);
        ListenUntilDestroyed(Signals.Get<EnableScrollMenuDragSignal>(), NoteStripDrag);
        ListenUntilDestroyed(Signals.Get<HeroAnimationParametrsSignal>(), HeroAnimationStart);
        ListenUntilDestroyed(Signals.Get<HeroAnimationEndSignal>(), HeroAnimationEnd);
        ListenUntilDestroyed(Signals.Get<StartSceneAnimationStartSignal>(), StopHints);
        ListenUntilDestroyed(Signals.Get<StartSceneAnimationEndSignal>(), ResumeHints);
        _lastAddedElementUniqueName = GameDataPrefs.LastElementUniqueName;
        _visibleAreaEdge += MSMainCamera.instance!.WidthShare * screenRadiousDiffertence;
        UpdateHints();
    }

    protected override void OnLateFrame()
    {
        if (_stopHints || _scenesManager.CurrentSceneName != SceneName.Menu)
            return;
        var wasHelping = IsHelping;
        _misses.Advance();
        // The child has panned the hall.
        if (_door != null && !IsInSight(_door))
            StopHelping();
        var isTouched = !Touches.AreAtRest || Touches.Wheel != Vector2.Zero;
        _isPlayedIn |= isTouched || Touches.Count > 0;
        if (IsHelping)
        {
            if (!wasHelping)
                UpdateHints();
        }
        else if (isTouched && !_wasTouched)
            HideHint();
        else if (_wasTouched && !isTouched)
            UpdateHints();
        _wasTouched = isTouched;
    }

    protected override void OnDestroy() => _callFinger?.Kill();

    private void UpdateHints()
    {
        if (_stopHints || _scenesManager.CurrentSceneName != SceneName.Menu)
            return;
        if (IsElementHintDue)
            ShowScrollMenuHint();
        else if (GameDataPrefs.HasShownStartScene)
            ShowMiniGamesHint();
    }

    private void HideHint()
    {
        _callFinger?.Kill();
        _door = null;
        _hand.Hide(HideTime);
    }

    /// <summary>Something went on: the hand goes, and comes again to a child who rests.</summary>
    private void StopHelping()
    {
        var wasHelping = IsHelping;
        _misses.ReportSuccess();
        if (!wasHelping)
            return;
        HideHint();
        UpdateHints();
    }

    /// <summary>Whoever scrolls the panel's strip looks around.</summary>
    private void NoteStripDrag(bool isDragged) => _misses.ExcusePull();

    private void ShowScrollMenuHint() => Call(PanelWait, () =>
    {
        if ((GetElementByUniqueName() ?? GetActiveElement()) is not { } element)
            return;
        Signals.Get<ElementToCenterSignal>().Dispatch(element.GetUniqueName());
        if (_scrollMenuDragManager.isAtDownPosition)
            Call(ClickWait, () => _hand.Tap(_scrollMenuDragManager.Handle));
        else
            DragHint(element);
    });

    /// <summary>A door that is out of sight is brought into the picture before the hand comes.</summary>
    private void ShowMiniGamesHint() => Call((IsHelping ? HelpWait : DoorWait) - DoorPanTime, () =>
    {
        if (FindNextDoor() is not { } door)
            return;
        if (!IsInSight(door))
            Signals.Get<MoveMenuPannedScrollToPositionSignal>().Dispatch(door.Position, DoorPanTime, true);
        Call(DoorPanTime, () => PointAt(door));
    });

    private void PointAt(Transform door)
    {
        var shown = GameDataPrefs.ShownDoors | BitOf(door);
        // With the last one the next turn begins.
        GameDataPrefs.ShownDoors = Array.TrueForAll(_miniGameButtons, other => (shown & BitOf(other)) != 0) ? BitOf(door) : shown;
        _door = door;
        _hand.Tap(door);
    }

    /// <summary>By turns it is each of them, first those in sight. But the hall doesn't glide away under a child who plays.</summary>
    private Transform? FindNextDoor()
    {
        var shown = GameDataPrefs.ShownDoors;
        var others = Array.FindAll(_miniGameButtons, door => (shown & BitOf(door)) == 0);
        var doors = Array.FindAll(others, IsInSight);
        if (doors.Length == 0)
            doors = _isPlayedIn || others.Length == 0 ? Array.FindAll(_miniGameButtons, IsInSight) : others;
        // Else no hand would ever come to where no door is in sight.
        if (doors.Length == 0)
            doors = _miniGameButtons;
        return doors.Length == 0 ? null : doors[Chance.Range(0, doors.Length)];
    }

    private int BitOf(Transform door) => 1 << Array.IndexOf(_miniGameButtons, door);

    private bool IsInSight(Transform door) =>
        MathF.Abs(door.Position.X - MSMainCamera.instance!.cameraTransform.Position.X) < _visibleAreaEdge;

    /// <summary>Meanwhile nothing else can be touched. That ends with the raccoon's answer.</summary>
    private void DragHint(BaseElement element)
    {
        _stopHints = true;
        _scrollMenuDragManager.canDrag = _scrollMenuDragManager.canShowPanel = false;
        Signals.Get<SceneLoaderToggleSignal>().Dispatch(false);
        var hero = HeroInScene.instance!.Transform;
        Signals.Get<MoveMenuPannedScrollToPositionSignal>().Dispatch(hero.Position, PanTime, true);
        _hand.BeginGesture(element.Transform)
            .Down().FadeIn().Rest(0.4f)
            .Call(() => _scrollMenuDragManager.SelectElementForTutorial(element.GetUniqueName()))
            .Rest(0.1f).MoveTo(((HandTarget)hero).Shifted(_fromFeetToBelly), 0.5f)
            .Up().Rest(1.5f).FadeOut()
            .Call(() =>
            {
                Signals.Get<EnableScrollMenuDragSignal>().Dispatch(false);
                _scrollMenuDragManager.canDrag = true;
            });
    }

    private void Call(float wait, Action action)
    {
        _callFinger?.Kill();
        _callFinger = new Sequence().Interval(wait).Call(action);
    }

    private BaseElement? GetActiveElement() => Array.Find(_scrollMenuDragManager.scrollElements, static element => element.ItemCount > 0);

    private BaseElement? GetElementByUniqueName() => Array.Find(_scrollMenuDragManager.scrollElements,
        element => element.ItemCount > 0 && element.GetUniqueName() == _lastAddedElementUniqueName);

    private void HeroAnimationStart(ScrollPanelelements data, BaseElement element) => StopHints();

    private void HeroAnimationEnd()
    {
        if (!GameDataPrefs.HasShownElementHint)
        {
            GameDataPrefs.HasShownElementHint = true;
            _scrollMenuDragManager.canDrag = _scrollMenuDragManager.canShowPanel = true;
            Signals.Get<SceneLoaderToggleSignal>().Dispatch(true);
        }
        ResumeHints();
    }

    private void StopHints()
    {
        HideHint();
        _misses.ReportSuccess();
        _stopHints = true;
        // A finger that is down when they go on is to hide them anew.
        _wasTouched = false;
    }

    private void ResumeHints()
    {
        _stopHints = false;
        UpdateHints();
    }
}
