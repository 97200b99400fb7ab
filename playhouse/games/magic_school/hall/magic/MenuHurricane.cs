namespace Playhouse.Games.MagicSchool;

/// <summary>Runs through the hall on a path along the floor.</summary>
public sealed class MenuHurricane : MenuMagicEffect
{
    /// <summary>What runs.</summary>
    internal SceneObject _hurricane = null!;

    internal SortingGroup _sortingGroup = null!;
    internal Animator _animator = null!;

    /// <summary>Seconds before it sets out.</summary>
    internal float _initialDelay = 1;

    /// <summary>Seconds for the whole path.</summary>
    internal float _duration = 5;

    internal Vector2 _minMaxSortingOrder = (50, 100);

    /// <summary>Each time it takes any one of them.</summary>
    internal LineRenderer[] _pathLines = [];

    internal ParticleEmitter[] particles = [];
    internal readonly SceneEvent TornadoStart = new();

    private FloorDepth _ground;
    private float[] _emissionRates = [];
    private Vector3[] _pathPoints = [];
    private bool _canUpdate;
    private Tween? _pathAnimationSequence;
    private Tween? _startTween;

    protected override ASignal? Wand => Signals.Get<MagicWandEnableHurricaneSignal>();

    protected override void OnStart()
    {
        _ground = FloorDepth.OfGround;
        _emissionRates = [.. particles.Select(emitter => emitter.Rate)];
        base.OnStart();
    }

    protected override void OnFrame()
    {
        if (!IsLeaving && IsLeftBehind(_hurricane.Transform.Position))
            InitObject();
        if (_canUpdate)
            _sortingGroup.Order = _ground.OrderAt(_hurricane.Transform.Position.Y, _minMaxSortingOrder);
    }

    public override void InitObject()
    {
        base.InitObject();
        Transform.Position = InView(Vector3.Zero);
        _animator.Reset();
        TornadoStart.Raise();
        _pathAnimationSequence?.Kill();
        _pathPoints = Chance.Pick(_pathLines).PointsInWorld();
        _hurricane.Transform.Position = _pathPoints[0];
        for (var i = 0; i < particles.Length; i++)
            particles[i].Rate = _emissionRates[i];
        _canUpdate = true;
        StartAnimation();
    }

    public override void DisableObject()
    {
        base.DisableObject();
        if (IsLeaving)
            _animator.Play(MenuTouchableObject.Leave);
    }

    public void StartAnimation()
    {
        _startTween?.Kill();
        _startTween = Later(SetOut, _initialDelay);
    }

    protected override void Hide()
    {
        base.Hide();
        _canUpdate = false;
        _startTween?.Kill();
        _pathAnimationSequence?.Kill();
        foreach (var emitter in particles)
            emitter.Rate = 0;
    }

    private void SetOut() =>
        _pathAnimationSequence = _hurricane.Transform.MoveAlong(_pathPoints.AsSpan(1), _duration).Ease(Ease.InOutSine);
}
