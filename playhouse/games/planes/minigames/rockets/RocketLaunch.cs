using Playhouse.Shell;

namespace Playhouse.Games.Planes;

/// <summary>The stork counts a complete rocket down. While it flies away, the pad is laid out anew.</summary>
internal sealed class RocketLaunch : Component
{
    internal RocketConstuctorManager _manager = null!;

    /// <summary>The department that flies, with the whole rocket below it.</summary>
    internal RocketDepartment _rocket = null!;
    internal Figure _pad = null!;
    internal Animator _stork = null!;
    internal Narrator _narrator = null!;

    /// <summary>"Three, two, one, lift-off!", evenly spoken.</summary>
    internal SoundClip _countdown = null!;
    internal SoundClip _beat = null!;
    internal SoundClip _flight = null!;
    internal SceneObject _flame = null!;
    internal ParticleEmitter _trail = null!;
    internal ParticleEmitter _smoke = null!;

    public const string Counts = "Counts";
    public const string GivesWay = "Gives way";

    /// <summary>In the order of the countdown, with the pitch of each beat.</summary>
    private static readonly (string Lamp, int Semitones)[] _lamps = [("lamp-3", 0), ("lamp-2", 4), ("lamp-1", 7)];

    protected override void OnWake()
    {
        _manager._rocketCompleted.Add(() => StartCoroutine(Launch()));
        _rocket._flownAway.Add(StartAnew);
    }

    /// <summary>Ends whatever goes on: the pad is as before a rocket was built.</summary>
    public void StartAnew()
    {
        StopCoroutines();
        _flame.Active = false;
        _trail.Stop();
        _smoke.Stop();
        foreach (var (lamp, _) in _lamps)
            _pad.Show($"{lamp}.off");
        _manager.LayOut();
    }

    /// <summary>Lets a child who has come go on with what it left half built.</summary>
    public void Begin()
    {
        if (_manager.Choice.Any())
            _manager.Offer();
        else
            StartAnew();
    }

    /// <summary>Ends the game as the child leaves. What is half built stays.</summary>
    public void Stop()
    {
        _manager.FinishMoves();
        _narrator.Stop();
        _rocket.StopFlight();
        if (_manager.IsComplete)
            StartAnew();
        _smoke.Clear();
    }

    private IEnumerator<Wait> Launch()
    {
        var beat = _countdown.Seconds / (_lamps.Length + 1);
        _narrator.Say(_countdown);
        foreach (var (lamp, semitones) in _lamps)
        {
            _pad.Show($"{lamp}.on");
            _beat.PlayOnce(pitch: Semitones.ToPitch(semitones));
            _stork.Set(Counts);
            Wave();
            yield return Wait.Seconds(beat);
        }
        _stork.Set(GivesWay);
        _flame.Active = true;
        _smoke.Play();
        _trail.Play();
        _flight.PlayOnce();
        _rocket.RocketFly();
        Wave();
    }

    private void Wave() => LivelyRocket.LetWave(_rocket.endParent.SceneObject);
}
