using Playhouse.Gameplay;

namespace Playhouse.Games.MagicSchool;

/// <summary>
/// Leads the hand in the hall: until the child has fed the raccoon, from the panel to the raccoon, and from then on to a door whenever
/// nobody has touched the hall for a while.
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
    private const float DoorWait = 6;
    private const float ClickWait = 0.5f;
    private const float HideTime = 0.1f;
    private const float PanTime = 0.6f;

    /// <summary>In pixels.</summary>
    private static readonly Vector2 _fromFeetToBelly = (0, 160);

    private Sequence? _callFinger;
    private bool _stopHints;
    private bool _wasTouched;
    private string _lastAddedElementUniqueName = "";
    private MSScenesManager _scenesManager = null!;
    private ScrollMenuDragManager _scrollMenuDragManager = null!;

    private bool IsElementHintDue => !GameDataPrefs.HasShownElementHint && GetActiveElement() != null;

    protected override void OnStart()
    {
        _scenesManager = MSScenesManager.instance!;
        _scrollMenuDragManager = ScrollMenuDragManager.instance!;
        ListenUntilDestroyed(_scenesManager.LoadSceneStarted, HideHint);
        ListenUntilDestroyed(MenuEvents.instance!.ElementDropFail, ResumeHints);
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
        var isTouched = Touches.Count > 0 || Touches.Wheel != Vector2.Zero;
        if (isTouched && !_wasTouched)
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
        _hand.Hide(HideTime);
    }

    private void ShowScrollMenuHint() => Call(PanelWait, () =>
    {
        if ((GetElementByUniqueName() ?? GetActiveElement()) is not { } element)
            return;
        Signals.Get<ElementToCenterSignal>().Dispatch(element.GetUniqueName());
        if (_scrollMenuDragManager.isAtDownPosition)
            ClickHint(() => _scrollMenuDragManager.Handle, 0);
        else
            DragHint(element);
    });

    private void ShowMiniGamesHint() => ClickHint(AnyDoorInSight, DoorWait);

    /// <summary>Decided only then, as the hall may still glide.</summary>
    private Transform? AnyDoorInSight()
    {
        var middle = MSMainCamera.instance!.cameraTransform.Position.X;
        var doors = Array.FindAll(_miniGameButtons, door => MathF.Abs(door.Position.X - middle) < _visibleAreaEdge);
        return doors.Length == 0 ? null : doors[Chance.Range(0, doors.Length)];
    }

    private void ClickHint(Func<Transform?> target, float time) => Call(time + ClickWait, () =>
    {
        if (target() is { } thing)
            _hand.Tap(thing);
    });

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
