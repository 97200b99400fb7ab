namespace Playhouse.Games.Planes;

/// <summary>A helping of ketchup that flies onto the pilot's cap, runs down it, and is gone.</summary>
public sealed class KetchupBlot : Component
{
    /// <summary>What is seen on the cap.</summary>
    internal SceneObject _blot = null!;

    /// <summary>The trail behind it while it flies.</summary>
    internal TrailRenderer _strand = null!;
    internal readonly SceneEvent _landed = new();

    /// <summary>How near the pilot must be for a throw, in units.</summary>
    internal float _reach = 14;

    private const float FlySeconds = 0.5f;

    /// <summary>How high it rises above the straight line to him, in units.</summary>
    private const float Height = 2.2f;
    private const float RunSeconds = 2;
    private const float FadeSeconds = 0.3f;

    /// <summary>From the pilot's face up to his cap, in his own units.</summary>
    private static readonly Vector3 _cap = (0, 0.76f, 0);

    private Passenger _passenger = null!;
    private Coroutine? _flight;

    protected override void OnWake()
    {
        _passenger = Get<Passenger>()!;
        _blot.Active = _strand.Emits = false;
    }

    protected override void OnEnable() => ListenUntilDisabled(PlaneLandingController.onLanding, Vanish);

    /// <summary>It goes: whatever has hidden the pilot has no room for it.</summary>
    protected override void OnDisable() => Vanish();

    /// <summary>Throws a helping at a pilot who is near, unless another one is still on its way.</summary>
    public void Throw(float delay)
    {
        if (_flight == null && HeroPlanes.instance?.heroFocusPoint is { } face && (face.Position - Transform.Position).Length < _reach)
            _flight = StartCoroutine(Fly(face, delay));
    }

    private void Vanish()
    {
        _flight?.Stop();
        _flight = null;
        Tweens.Kill(_blot.Transform);
        _blot.Active = _strand.Emits = false;
        _passenger.GoHome();
    }

    private IEnumerator<Wait> Fly(Transform face, float delay)
    {
        yield return Wait.Seconds(delay);
        var start = Transform.Position;
        _strand.Clear();
        _blot.Active = _strand.Emits = true;
        _blot.Transform.Scale = (0.4f, 0.4f, 1);
        for (var time = 0f; time < FlySeconds && face.Alive() != null; time += Clock.FrameTime)
        {
            var share = time / FlySeconds;
            Transform.Position = Calc.Lerp(start, face.World.Point(_cap), share) + (0, Height * 4 * share * (1 - share), 0);
            yield return Wait.NextFrame;
        }
        _strand.Emits = false;
        if (face.Alive() == null)
        {
            Vanish();
            yield break;
        }
        _passenger.Board(face);
        Transform.LocalPosition = _cap;
        _landed.Raise();
        _blot.Transform.Scale = (1.5f, 0.6f, 1);
        _blot.Transform.ScaleTo((1, 1, 1), 0.5f).Ease(Ease.OutElastic);
        yield return Wait.Seconds(RunSeconds - FadeSeconds);
        _blot.Transform.ScaleTo((0.5f, 0, 1), FadeSeconds);
        yield return Wait.Seconds(FadeSeconds);
        Vanish();
    }
}
