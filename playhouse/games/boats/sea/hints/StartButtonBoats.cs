using Playhouse.Gameplay;
using Playhouse.Services;

namespace Playhouse.Games.Boats;

/// <summary>Invites the child to sail: once the boat is out of its port, and whenever it has rested for a while.</summary>
public sealed class StartButtonBoats : SoleComponent<StartButtonBoats>
{
    /// <summary>Seconds of rest until it comes back.</summary>
    internal float fadedStateDuration = 7;
    internal SceneObject startButton = null!;

    /// <summary>While it shows something else, the invitation waits.</summary>
    internal HintHand? _hand;

    /// <summary>Has the hand press the button.</summary>
    internal SailHint? _sailing;

    /// <summary>Units a second from which on the boat is under way.</summary>
    private const float UnderWay = 1.5f;

    /// <summary>Seconds for which it waits for another tap: on the sea that would slow the boat down.</summary>
    private const float TapPause = 2;

    private static readonly NameId _shouldReveal = "ShouldReveal";
    private static readonly NameId _shouldFade = "ShouldFade";
    private static readonly PerRun<SceneEvent> _onShow = new(static () => new());
    private static readonly PerRun<SceneEvent> _onStartGame = new(static () => new());

    private Animator _animator = null!;
    private bool _isFromStart = true;
    private bool _canReveal = true;
    private bool _isFinish;
    private float _timer;

    /// <summary>The boat has got under way.</summary>
    private bool _isSpent;
    private float _staysUntil;

    public static IEventSource<Action> OnShow => _onShow.Value;

    /// <summary>The child has set off.</summary>
    public static IEventSource<Action> OnStartGame => _onStartGame.Value;

    /// <summary>The button is there to be pressed, and doesn't fade yet.</summary>
    internal bool IsInviting => startButton.Active && !_canReveal;

    private static bool IsPushed => BoatDrag.instance is { isDraging: true } || BoatFloat.instance is { Floating: true };

    private static bool IsUnderWay => BoatDrag.instance is { } boat && (boat.isDraging || MathF.Abs(boat.rigid.Velocity.X) > UnderWay);

    protected override void OnWake()
    {
        Publish();
        _animator = Get<Animator>()!;
    }

    protected override void OnEnable()
    {
        ListenUntilDisabled(OnShow, StartButtonShow);
        ListenUntilDisabled(Island.onOpenAction, StartButtonDisable);
        ListenUntilDisabled(Finish.onFinish, DisableTimerOnFinish);
    }

    protected override void OnStart()
    {
        startButton.Active = false;
        AppTrackQ7.Current?.SendEventVehicle(ConstantsAnalyticsQ7.VehiclesSceneOpen, "Road");
    }

    protected override void OnFrame()
    {
        var isPushed = IsPushed;
        // Taps that move nothing don't put off the next invitation.
        if (isPushed && IsUnderWay)
        {
            ResetTimer();
            _isSpent |= Clock.Time >= _staysUntil;
        }
        // The hand that presses it doesn't point at the empty sea.
        if (startButton.Active && _isSpent && _sailing is not { IsShown: true })
            StartButtonFade();
        if (isPushed || _isFinish || Island.opened != null)
            return;
        if (_hand is { IsGesturing: true } && _sailing is not { IsShown: true })
        {
            if (startButton.Active)
                StartButtonFade();
            return;
        }
        if (_isFromStart || !_canReveal)
            return;
        _timer += Clock.FrameTime;
        if (_timer >= fadedStateDuration)
            StartButtonShow();
    }

    public static void CallOnShowAction() => _onShow.Value.Raise();

    public void StartButtonShow()
    {
        _animator.Reset();
        ResetTimer();
        ChangeCanRevealState(false);
        ChangeStartButtonState(true);
        _isSpent = false;
        _animator.Set(_shouldReveal, true);
    }

    /// <summary>It stays for the time of a tap, though the hand that kept it there makes way for the finger.</summary>
    public void NotePress() => StayFor(HeldFinger.SlowClickDelayMax);

    /// <summary>A tap on it is enough to sail.</summary>
    public void SetOff()
    {
        StayFor(TapPause);
        BoatFloat.instance?.SetOff();
    }

    /// <summary>The boat is under way.</summary>
    public void StartButtonFade()
    {
        _animator.Set(_shouldFade, true);
        ChangeCanRevealState(true);
        ResetTimer();
        NoteStart();
    }

    /// <summary>An island covers the sea. Whoever has come there has set off, and finds the button again after a rest.</summary>
    public void StartButtonDisable()
    {
        ChangeStartButtonState(false);
        ChangeCanRevealState(true);
        ResetTimer();
        NoteStart();
    }

    public void DisableTimerOnFinish()
    {
        _isFinish = true;
        ChangeStartButtonState(false);
    }

    public void ChangeCanRevealState(bool value) => _canReveal = value;

    public void ResetTimer() => _timer = 0;

    public void ChangeStartButtonState(bool isShown) => startButton.Active = isShown;

    private void StayFor(float seconds) => (_staysUntil, _isSpent) = (MathF.Max(_staysUntil, Clock.Time + seconds), false);

    private void NoteStart()
    {
        if (!_isFromStart)
            return;
        _isFromStart = false;
        _onStartGame.Value.Raise();
    }
}
