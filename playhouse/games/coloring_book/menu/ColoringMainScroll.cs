using Playhouse.Gameplay;
using Playhouse.Services;
using UserPreferences = Playhouse.Shell.UserPreferences;

namespace Playhouse.Games.ColoringBook;

/// <summary>The row of sections. Its platforms fly in whenever it is shown, and out when one of them is opened.</summary>
internal sealed class ColoringMainScroll : Scroll
{
    internal MainMenuManager _mainMenuManager = null!;

    /// <summary>Switched off while the app is paused.</summary>
    internal SceneObject? eventSystemObject;
    internal SoundClip? shortSwipeSound;
    internal SoundClip? longSwipeSound;

    private const float ScrollDelayDuration = 0.6f;
    private const float TweenDelayDuration = 0.5f;

    /// <summary>Narrower pictures see a little more, and their platforms stand closer together.</summary>
    private const float TabletResolution = 1.4f;
    private const float NarrowExtraSize = 0.2f;
    private const float NarrowDistance = 8.3f;

    /// <summary>Speed of the finger as it lifts, in units a frame.</summary>
    private const float LongSwipeSpeed = 2;
    private const float ShortSwipeVolume = 0.5f;

    private ColoringGamePlatform[] _gamePlatforms = [];
    private float _lastPosition;
    private float _deltaPosition;
    private bool _canInitScrollBehaviour;
    private bool _isFitted;
    private bool _isDragging;
    private bool _isSendEvent;

    /// <summary>Waits for the end of an entrance, or of an exit.</summary>
    private Tween? _delayTween;

    /// <summary>The section that can be opened; null while the row moves.</summary>
    public ColoringGamePlatform? Centered => Array.Find(_gamePlatforms, static platform => platform.canOpenSection);

    private bool AreFlying => _delayTween is { IsRunning: true };

    private static float PointerPosition => Camera.Main!.ToWorld(Touches.Position).X;

    protected override void OnInitScrollBehaviour()
    {
        // The row is laid out only when it is shown.
        if (!_canInitScrollBehaviour)
            return;
        _canInitScrollBehaviour = false;
        var behaviour = (ScrollBehaviour)ScrollBehaviour;
        behaviour.SetScrollConfiguration(ScrollConfiguration);
        behaviour.SetCurrentIdOfObject(UserPreferences.ColoringMenuScrollCurrentId);
        behaviour.SetContentRoot(RootTransform, ContentHolder);
        behaviour.OnUpdateContentPosition();
        Unsubscribe();
        ScrollInput.BeginScrollHandler += BeginDrag;
        ScrollInput.EndScrollHandler += EndDrag;
    }

    protected override void OnFrame()
    {
        if (!_isDragging)
            return;
        var position = PointerPosition;
        _deltaPosition = position - _lastPosition;
        _lastPosition = position;
    }

    protected override void OnPause(bool paused)
    {
        eventSystemObject?.Active = !paused;
        // The end of the flight frees the input, and no pause may do so sooner.
        if (AreFlying)
            return;
        PauseScrollBehaviour?.OnPauseScroll(paused);
        ScrollInput.Enabled = !paused;
    }

    protected override void Destroyed()
    {
        _delayTween?.Kill();
        Unsubscribe();
    }

    /// <summary>Lays the platforms out anew, with the section in the middle that was opened last, and lets them fly in.</summary>
    public void Init()
    {
        _isSendEvent = false;
        FitNarrowPicture();
        _gamePlatforms = [.. RootTransform.Children.Select(child => child.Get<ColoringGamePlatform>()!)];
        // The one that was opened may stand at the side now.
        foreach (var platform in _gamePlatforms)
        {
            platform.canOpenSection = false;
            platform.SetColliderState(true);
        }
        _canInitScrollBehaviour = true;
        OnInitScrollBehaviour();

        RecapPlatformAnimation(Centered?.GetObjectID() ?? 0, isEntrance: true);
        ScrollInput.Enabled = false;
        After(ScrollDelayDuration, () => ScrollInput.Enabled = true);
    }

    /// <summary>Opens a section: its platform rises, its neighbors leave sideways, and then its pages are shown.</summary>
    public void TapToPlatform(int id)
    {
        // Until the next entrance: a finger would pull at the platforms that leave.
        ScrollInput.Enabled = false;
        RecapPlatformAnimation(id, isEntrance: false);
        After(TweenDelayDuration, _mainMenuManager.SwitchToSelectionPages);
    }

    /// <summary>Wraps an id round: -1 is the last one.</summary>
    public int GetId(int id)
    {
        var count = _gamePlatforms.Length;
        return count == 0 ? id : Calc.Wrap(id, count);
    }

    private void FitNarrowPicture()
    {
        var camera = Camera.Main!;
        if (_isFitted || camera.Aspect >= TabletResolution)
            return;
        _isFitted = true;
        camera.Size += NarrowExtraSize;
        ScrollConfiguration.DistanceObjectsValue = NarrowDistance;
    }

    /// <summary>Moves the platforms around one of them, each once, however few there are.</summary>
    private void RecapPlatformAnimation(int id, bool isEntrance)
    {
        var before = ScrollConfiguration.CountObjectsCreatedBeforeCurrent;
        for (var step = 0; step < Math.Min(2 * before + 1, _gamePlatforms.Length); step++)
        {
            var platform = _gamePlatforms[GetId(id - before + step)];
            var side = platform.GetObjectID() == id ? AnimationOfDirection.Up
                : step < before ? AnimationOfDirection.Left
                : AnimationOfDirection.Right;
            platform.PlatformAnimation.AnimationPlatformToDirection(side, isEntrance, null);
        }
    }

    private void After(float seconds, Action action)
    {
        _delayTween?.Kill();
        _delayTween = Tweens.Call(seconds, action).InRealTime().BoundTo(this);
    }

    private void BeginDrag(Vector2 at)
    {
        _isDragging = true;
        _lastPosition = PointerPosition;
        _deltaPosition = 0;
    }

    private void EndDrag(Vector2 at)
    {
        _isDragging = false;
        if (ScrollInput.HasSlipped)
            return;
        if (!_isSendEvent)
            AppTrackQ7.Current?.SendEventInDoorScroll();
        _isSendEvent = true;
        if (MathF.Abs(_deltaPosition) < LongSwipeSpeed)
            SoundController.instance?.PlaySound(shortSwipeSound, ShortSwipeVolume);
        else
            SoundController.instance?.PlaySound(longSwipeSound, 1);
    }

    private void Unsubscribe()
    {
        ScrollInput.BeginScrollHandler -= BeginDrag;
        ScrollInput.EndScrollHandler -= EndDrag;
    }
}
