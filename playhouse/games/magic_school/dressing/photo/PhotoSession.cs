namespace Playhouse.Games.Dressing;

/// <summary>
/// Photographs the hero that is being dressed, whenever a photo is asked for: its copy is dressed, strikes a pose, and is seen by
/// nobody but the photo's camera.
/// </summary>
public sealed class PhotoSession : Component
{
    internal ScreenShotDressingHero[] _copies = [];
    internal PullObjectsChanger _backgrounds = null!;
    internal ScreenShotEmotionAnimationSetter _poses = null!;
    internal ScreenShotTaker _taker = null!;

    /// <summary>Switched on while a photo is shown.</summary>
    internal SceneObject _frame = null!;

    /// <summary>Seconds until the pose is struck.</summary>
    internal float _poseDuration;

    /// <summary>Seconds in which the photo leaves.</summary>
    internal float _leavingDuration;

    /// <summary>The hero gets ready: time to dim the light.</summary>
    internal readonly SceneEvent _begun = new();

    /// <summary>The pose is struck: time to frame it.</summary>
    internal readonly SceneEvent _posed = new();

    /// <summary>The camera clicks: time for a flash.</summary>
    internal readonly SceneEvent _taken = new();

    /// <summary>The photo is about to go.</summary>
    internal readonly SceneEvent _leaves = new();

    /// <summary>Nothing is photographed or shown any more.</summary>
    internal readonly SceneEvent _closed = new();

    private Coroutine? _taking;
    private Coroutine? _leaving;

    public bool IsShown => _frame.Active;

    protected override void OnEnable() => ListenUntilDisabled(Signals.Get<TakeScreenshotSignal>(), Take);

    protected override void OnStart()
    {
        ListenUntilDestroyed(ScenesManagerDressing.instance!.LoadSceneStart, Close);
        Close();
    }

    /// <summary>While one is being taken, no other is begun.</summary>
    public void Take()
    {
        if (_taking is not { IsRunning: true } && _leaving is not { IsRunning: true })
            _taking = StartCoroutine(TakePhoto());
    }

    /// <summary>Lets the photo leave in its own time. The next one, if it is just being taken, doesn't come.</summary>
    public void PutAway()
    {
        if (!IsShown || _leaving is { IsRunning: true })
            return;
        _taking?.Stop();
        _leaving = StartCoroutine(Leave());
    }

    /// <summary>Puts the photo away at once, and breaks off one that is being taken.</summary>
    public void Close()
    {
        _taking?.Stop();
        _leaving?.Stop();
        ShowCopyOf(HeroName.None);
        _frame.Active = false;
        _taker.DestroyScreenshotTexture();
        _closed.Raise();
    }

    private IEnumerator<Wait> TakePhoto()
    {
        _begun.Raise();
        ShowCopyOf(DressingEvents.instance!.Hero!.Name);
        _backgrounds.SetNextObject();
        _poses.Set();
        yield return Wait.Seconds(_poseDuration);
        _posed.Raise();
        _taker.MakeScreenShot();
        ShowCopyOf(HeroName.None);
        _frame.Active = true;
        _taken.Raise();
    }

    private IEnumerator<Wait> Leave()
    {
        _leaves.Raise();
        yield return Wait.Seconds(_leavingDuration);
        Close();
    }

    private void ShowCopyOf(HeroName hero)
    {
        foreach (var copy in _copies)
        {
            copy.SceneObject.Active = copy._heroIdentifier.IsSelectedHero(hero);
            if (copy.SceneObject.Active)
                copy.ApplyClothes();
        }
    }
}
