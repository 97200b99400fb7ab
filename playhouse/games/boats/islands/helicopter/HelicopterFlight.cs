using Playhouse.Gameplay;

namespace Playhouse.Games.Boats;

/// <summary>
/// A visit to the helicopter's island: the raccoon climbs in and takes off, and however the visit ends, all is parked again.
/// </summary>
public sealed class HelicopterFlight : Component
{
    /// <summary>Holds what is there only while the island is open.</summary>
    internal SceneObject _airspace = null!;

    /// <summary>What stands for the helicopter in the picture of the closed island.</summary>
    internal SceneObject _parked = null!;
    internal HelicopterDrag _helicopter = null!;
    internal HelicopterHero _hero = null!;
    internal SkyShuffler _skyShuffler = null!;

    /// <summary>Who cheers at a landing, one after the other.</summary>
    internal TouchReaction[] _crowd = [];
    internal ParticleEmitter _confetti = null!;

    /// <summary>Seconds in which the opening ends, so that the child sees the take-off.</summary>
    private const float TakeOffDelay = 1;

    /// <summary>The clouds' height above the helicopter's place on the ground.</summary>
    private const float HighUp = 9;

    // The feast on the pad, in seconds.
    private const int Cheers = 5;
    private const float CheerPause = 0.45f;

    /// <summary>Seconds in which the helicopter flies home after it.</summary>
    private const float HomeFlight = 1.9f;

    private float _ground;

    /// <summary>The raccoon has been up where the clouds are.</summary>
    public bool WasHigh { get; private set; }

    protected override void OnWake()
    {
        _helicopter._onLanded.Add(() => StartCoroutine(Celebrate()));
        _hero.Initialize();
        _airspace.Active = false;
    }

    protected override void OnFrame()
    {
        if (WasHigh || !_helicopter._isTouchable || _helicopter.Transform.Position.Y < _ground + HighUp)
            return;
        WasHigh = true;
        _hero.Cheer();
    }

    public void Begin()
    {
        WasHigh = false;
        _parked.Active = false;
        _airspace.Active = true;
        _ground = _helicopter.Transform.Position.Y;
        _helicopter._helicopterBoundary.ResetBoundary(_helicopter._cameraDefaultZoomOrtho);
        _helicopter.LinkCamera();
        _hero.OnEnter();
        _skyShuffler.Scatter();
        Delay(TakeOff, TakeOffDelay);
    }

    public void End()
    {
        CancelDelays();
        StopCoroutines();
        _helicopter.OnExit();
        _hero.OnHeliMovement(false);
        _hero.OnExit();
        _airspace.Active = false;
        _parked.Active = true;
    }

    /// <summary>The helicopter was touched: it takes off, or hops.</summary>
    public void AnswerTap()
    {
        _helicopter.Laugh();
        if (_helicopter._isTouchable)
            _helicopter.HopUp();
        else
            TakeOff();
    }

    /// <summary>The helicopter flies to where the sky was touched. On the ground it only laughs.</summary>
    public void SendTo(Vector2 place)
    {
        _helicopter.Laugh();
        _helicopter.Get<TouchReaction>()!.Voice.Play();
        if (_helicopter._isTouchable)
            _helicopter.FlyTo(place);
    }

    private void TakeOff()
    {
        CancelDelays();
        StopCoroutines();
        _helicopter.EnterHelicopter();
        _hero.OnHeliMovement(true);
    }

    /// <summary>The island closes only after the feast, when the helicopter stands where it did before.</summary>
    private IEnumerator<Wait> Celebrate()
    {
        _hero.Cheer();
        _confetti.Play();
        for (var cheer = 0; cheer < Cheers; cheer++)
        {
            _crowd[cheer % _crowd.Length].React();
            yield return Wait.Seconds(CheerPause);
        }
        _helicopter.FlyHome();
        yield return Wait.Seconds(HomeFlight);
        _helicopter.Exit();
    }
}
