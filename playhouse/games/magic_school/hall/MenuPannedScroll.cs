using Playhouse.Gameplay;

namespace Playhouse.Games.MagicSchool;

/// <summary>
/// Pans the hall: the camera follows the scroll view on this object, whose shares 0 and 1 are the hall's left and right end. What a
/// finger took hold of stays below it.
/// </summary>
public sealed class MenuPannedScroll : SoleComponent<MenuPannedScroll>
{
    /// <summary>Seconds from the right end to the middle, on the first visit.</summary>
    internal float _startSceneScrollDuration = 3;

    /// <summary>Share of the whole way that a held arrow pans in a second.</summary>
    internal float _scrollStep = 1;

    /// <summary>Where the camera may be in a picture of 4:3.</summary>
    internal ViewBounds _minBounds = new();

    /// <summary>Where the camera may be in a picture of 21:9.</summary>
    internal ViewBounds _maxBounds = new();

    /// <summary>The camera has its place: for layers that are farther away or nearer, and move along.</summary>
    internal readonly SceneEvent _placed = new();

    private const float AtBorder = 0.01f;

    /// <summary>In units: however hard the hall is pulled, the camera goes less far beyond its end.</summary>
    private const float MaxOvershoot = 0.8f;

    private ViewBounds _currentBounds;
    private ScrollView _scrollRect = null!;
    private PointerArea _scrollRaycastArea = null!;
    private MSScenesManager _scenesManager = null!;
    private Transform _cameraTransform = null!;
    private Tween? _scrollPositionTweener;
    private bool _canScroll = true;
    private bool _isPanningItself;

    private float Length => _currentBounds.maxXY.X - _currentBounds.minXY.X;

    protected override void OnWake()
    {
        Publish();
        _scrollRect = Get<ScrollView>()!;
        _scrollRaycastArea = Get<PointerArea>()!;
    }

    protected override void OnStart()
    {
        _cameraTransform = MSMainCamera.instance!.cameraTransform;
        var menuEvents = MenuEvents.instance!;
        _scenesManager = MSScenesManager.instance!;
        _scrollRect.Moved.Add(UpdateCameraOnScroll);
        ListenUntilDestroyed(menuEvents.Scroll, EnablePannedScroll);
        ListenUntilDestroyed(menuEvents.ScrollInDirection, TouchButton);
        ListenUntilDestroyed(menuEvents.HeroDragStart, DisablePannedScroll);
        ListenUntilDestroyed(menuEvents.HeroDragEnd, EnablePannedScroll);
        ListenUntilDestroyed(_scenesManager.LoadSceneCompleted, InitializeScroll);
        ListenUntilDestroyed(Signals.Get<EnableScrollMenuDragSignal>(), CheckIfScrollMenuIsDragging);
        ListenUntilDestroyed(Signals.Get<StartSceneAnimationStartSignal>(), OnStartSceneEnabled);
        ListenUntilDestroyed(Signals.Get<MoveMenuPannedScrollToPositionSignal>(), AutoScrollToPosition);
        SetCameraBounds();
        InitializeScroll();
    }

    protected override void OnDestroy() => _scrollPositionTweener?.Kill();

    public bool HasReachedLeftBoundBorder() => MathF.Abs(_scrollRect.HorizontalShare) < AtBorder;

    public bool HasReachedRightBoundBorder() => MathF.Abs(_scrollRect.HorizontalShare - 1) < AtBorder;

    public void EnablePannedScroll() => TogglePannedScroll(true);

    public void DisablePannedScroll() => TogglePannedScroll(false);

    /// <summary>Switched off, the hall stands still. What it does by itself goes on to its end.</summary>
    public void TogglePannedScroll(bool state)
    {
        _canScroll = state;
        if (!_isPanningItself)
            _scrollRect.Enabled = _scrollRect.Horizontal = _scrollRaycastArea.Enabled = state;
    }

    /// <summary>Pans to a point of the world, or as near as the hall's ends allow.</summary>
    public void ScrollToPosition(Vector3 target, float duration, Action? onComplete = null)
    {
        var x = Math.Clamp(target.X, _currentBounds.minXY.X, _currentBounds.maxXY.X);
        ScrollNormalizedPosition((x - _currentBounds.minXY.X) / Length, duration, onComplete);
    }

    /// <summary>Pans to a point of the world. The child can't pan meanwhile.</summary>
    /// <param name="enableOnComplete">Otherwise the child can't afterwards either.</param>
    public void AutoScrollToPosition(Vector3 target, float duration, bool enableOnComplete)
    {
        _isPanningItself = true;
        LetGo();
        _scrollRect.Horizontal = _scrollRaycastArea.Enabled = false;
        Signals.Get<ToggleMenuPannedScrollButtons>().Dispatch(false);
        ScrollToPosition(target, duration, () =>
        {
            _isPanningItself = false;
            if (!enableOnComplete)
                return;
            LetGo();
            TogglePannedScroll(_canScroll);
            Signals.Get<ToggleMenuPannedScrollButtons>().Dispatch(true);
        });
    }

    /// <summary>A finger that stays down would pull the hall to where it has gone meanwhile.</summary>
    private void LetGo()
    {
        _scrollRect.Enabled = false;
        _scrollRect.Enabled = true;
    }

    private void ScrollNormalizedPosition(float value, float duration, Action? onComplete)
    {
        _scrollPositionTweener?.Kill();
        _scrollPositionTweener = Tweens
            .To(_scrollRect, static view => view.HorizontalShare, static (view, share) => view.HorizontalShare = share, value, duration)
            .Ease(Ease.InOutSine).OnDone(onComplete);
    }

    private void SetCameraBounds()
    {
        var view = MSMainCamera.instance!;
        var share = view.WidthShare;
        _currentBounds = new ViewBounds(
            Calc.Lerp(_minBounds.minXY.X, _maxBounds.minXY.X, share), 0,
            Calc.Lerp(_minBounds.maxXY.X, _maxBounds.maxXY.X, share), 0);
        // As far as the camera goes, so that the hall sticks to the finger.
        _scrollRect.Content!.ExtraSize = (Length * Screen.Height / (view.camera.Size * 2), 0);
    }

    private void InitializeScroll()
    {
        if (_scenesManager.CurrentSceneName != SceneName.Menu)
            return;
        if (!GameDataPrefs.HasShownStartScene)
            _cameraTransform.Position = _cameraTransform.Position with { X = _currentBounds.maxXY.X };
        _scrollRect.HorizontalShare = (_cameraTransform.Position.X - _currentBounds.minXY.X) / Length;
        _placed.Raise();
    }

    private void UpdateCameraOnScroll(Vector2 position)
    {
        if (!_canScroll && !_isPanningItself)
            return;
        var share = Calc.Clamp01(position.X);
        var beyond = (position.X - share) * Length;
        var x = _currentBounds.minXY.X + share * Length + beyond / (1 + MathF.Abs(beyond) / MaxOvershoot);
        _cameraTransform.Position = _cameraTransform.Position with { X = x };
        // The view goes along at once, or the finger's next way would be measured from where it was.
        Canvas.ArrangeAll();
        _placed.Raise();
    }

    /// <summary>Comes in each frame while an arrow is held, or the raccoon at the picture's side.</summary>
    private void TouchButton(bool isRightDirection)
    {
        var way = isRightDirection ? _scrollStep : -_scrollStep;
        _scrollRect.HorizontalShare = Calc.Clamp01(_scrollRect.HorizontalShare + way * Clock.FrameTime);
    }

    private void CheckIfScrollMenuIsDragging(bool isDragging) => TogglePannedScroll(!isDragging);

    private void OnStartSceneEnabled() =>
        ScrollToPosition(Vector3.Zero, _startSceneScrollDuration, Signals.Get<StartSceneAnimationMenuScrolledSignal>().Dispatch);
}
