using Playhouse.Gameplay;
using Playhouse.Games.Vehicles;
using Playhouse.Services;
using Playhouse.Shell;
using UserPreferences = Playhouse.Shell.UserPreferences;

namespace Playhouse.Games.Cars;

/// <summary>
/// The finish line, and all that follows: the car rolls to its place, the driver jumps out, the photo is taken, and the garage opens.
/// Each step has a time limit, so a race ends however the car came here.
/// </summary>
public sealed partial class EndOfRace : SoleComponent<EndOfRace>, ITriggerEnter
{
    internal SoundClip? finalMusic;
    internal SoundClip? childrenScream;
    internal AutoPilot autoPilot = null!;

    /// <summary>The driver's hips come there, and the camera right before it.</summary>
    internal Transform heroPosition = null!;

    /// <summary>How far the camera stands to the left of the driver, so that he doesn't hide his car.</summary>
    internal float cameraShift;

    // Seconds; usually the end point and the driver's pose are sooner.
    private const float LongestRoll = 6;
    private const float LongestPose = 12;
    private const float PhotoTime = 5;

    private static readonly PerRun<SceneEvent> _disableComponents = new(() => new());

    private SoundSource _audioSourceMusic = null!;
    private SoundSource _audioSourceChildren = null!;
    private Camera? _cam;
    private Transform? _heroCar;
    private Tween? _delayTween;

    /// <summary>The timer of the next step, which comes even if nothing else leads to it.</summary>
    private Tween? _next;
    private bool _carPointReached;
    private bool _isSwitchOff;

    /// <summary>The car has crossed the line: whatever acts on it stops.</summary>
    public static IEventSource<Action> DisableComponents => _disableComponents.Value;

    public bool isFinished { get; private set; }

    protected override void OnWake()
    {
        Publish();
        _audioSourceMusic = SceneObject.Add(new SoundSource { Clip = finalMusic, Volume = 0.6f, Group = Music.Group });
        _audioSourceChildren = SceneObject.Add(new SoundSource { Clip = childrenScream, Volume = 0.6f });
    }

    protected override void OnEnable() => ListenUntilDisabled(GlobalSceneManager.Instance?.AnySceneLoadStarted, TapExit);

    protected override void OnStart() => _cam = Camera.Main;

    protected override void OnDisable() => ClearPhoto();

    public void OnTriggerEnter(Collider other)
    {
        if (isFinished || _isSwitchOff || other.SceneObject.Tag != ConstantsCars.Car || CarWheel.instance is not { } car)
            return;
        isFinished = true;
        car.onCarInLoop.Raise();
        AppTrackQ7.Current?.SendEventOneParam(ConstantsAnalyticsQ7.VehiclesEndRoad);
        CommonMusicPlayer.instance?.MusicFadeOut();
        _audioSourceMusic.Play();
        _audioSourceChildren.Play();
        DraggableObjects.instance?.Enabled = false;
        autoPilot.TakeOver(car);
        if (HeroAnimation.instance is { } driver)
        {
            driver.StopExitAnim = true;
            driver.SpeedUp = driver.LookBack = false;
            driver.PlayHighSpeed(false);
        }
        _disableComponents.Value.Raise();
        Next(LongestRoll, EndPointReached);
    }

    /// <summary>The car is behind the line. The camera comes closer.</summary>
    public void EndPointReached()
    {
        if (!isFinished || _carPointReached || _isSwitchOff)
            return;
        _carPointReached = true;
        if (CarWheel.instance?.cameraTrack is { } track)
            track.Enabled = false;
        autoPilot.Park();
        var close = heroPosition.Position;
        _cam?.Transform.MoveTo((close.X - cameraShift, close.Y + 0.2f, -13), 2).Ease(Ease.OutSine).OnDone(PlayFinal);
        Next(LongestPose, MakePhoto);
    }

    private void PlayFinal()
    {
        autoPilot.Stop();
        if (HeroAnimation.instance is not { } driver || driver.Transform.Parent is not { } carrier)
            return;
        _heroCar = carrier;
        driver.Final();
        // CarManager ends these tweens by their ids when it puts the driver back into the car.
        carrier.MoveTo(carrier.Position, 1.3f).Id("14").OnDone(() => JumpOut(carrier));
        _delayTween = Tweens.Call(1.6f, () => driver.sortingGroup.Order = 100).InRealTime().BoundTo(driver).Id("17");
    }

    private void JumpOut(Transform carrier)
    {
        // The car outlives this scene, and what was left beside it would too.
        carrier.SetParent(SceneObject.Scene!.Root.Transform);
        carrier.MoveTo(heroPosition.Position, 0.87f).Ease(Ease.OutCubic).Id("15").OnDone(() =>
        {
            carrier.LocalAngles = Vector3.Zero;
            FinishFireworks2.instance?.StartFireWorks();
        });
        carrier.ScaleTo(0.6f, 1.25f).Ease(Ease.OutCubic).Id("16");
    }

    public void LoadScene() => ScenesManager.instance?.SwitchScene(ConstantsCars.GetGaragePath(UserPreferences.Instance.GarageName));

    /// <summary>Nothing more comes by itself. Whoever calls it leads the child out.</summary>
    public void TapExit()
    {
        _isSwitchOff = true;
        autoPilot.Enabled = false;
        _next?.Kill();
        _delayTween?.Kill();
        if (_cam.Alive() is { } camera)
            Tweens.Kill(camera.Transform);
        if (_heroCar.Alive() is { } carrier)
            Tweens.Kill(carrier);
    }

    private void Next(float seconds, Action step)
    {
        _next?.Kill();
        _next = Tweens.Call(seconds, step).BoundTo(this);
    }
}
