namespace Playhouse.Games.MagicSchool;

/// <summary>A thing of the hall's magic that answers one touch, and then comes anew for as long as the magic lasts.</summary>
public abstract class MenuTouchableObject : MenuMagicEffect
{
    internal const string Tap = "Tap";

    /// <summary>The state in which its figure goes, when the magic ends.</summary>
    internal const string Leave = "Leave";

    internal Collider _collider = null!;
    internal SortingGroup _sortingGroup = null!;
    internal Animator _animator = null!;

    /// <summary>What a touch makes of it.</summary>
    internal ParticleEmitter[] _particles = [];

    /// <summary>Seconds after the touch.</summary>
    internal float _respawnDelay = 2.5f;

    internal readonly SceneEvent _tapped = new();

    private Vector3 _initialPosition;

    /// <summary>Where it stood when the magic began.</summary>
    private Vector3? _home;

    private Tween? _comingTween;

    /// <summary>Away from its first place, where it comes next.</summary>
    protected virtual Vector3 Shift => Vector3.Zero;

    protected override void OnStart()
    {
        _initialPosition = Transform.Position;
        base.OnStart();
    }

    protected override void OnFrame()
    {
        if (_collider.Enabled && !IsLeaving && IsLeftBehind(_collider.WorldBounds.Center))
            InitObject();
    }

    public override void InitObject()
    {
        _comingTween?.Kill();
        base.InitObject();
        _home ??= InView(_initialPosition);
        Transform.Position = AsideInView(_home.Value + Shift);
        SwitchParticles(false);
        _collider.Enabled = _animator.Enabled = true;
        _animator.Reset();
    }

    public override void DisableObject()
    {
        _comingTween?.Kill();
        base.DisableObject();
        if (IsLeaving)
            _animator.Play(Leave);
    }

    public virtual void StartAnimation() { }

    public virtual void OnTapAction()
    {
        _collider.Enabled = false;
        SwitchParticles(true);
        _tapped.Raise();
        if (!IsLeaving)
            _comingTween = Later(InitObject, _respawnDelay);
    }

    protected override void Hide()
    {
        base.Hide();
        _home = null;
        SwitchParticles(false);
        _collider.Enabled = _animator.Enabled = false;
    }

    /// <summary>
    /// The same place, by as many widths of the picture aside as the hall was panned: what it leaves behind on one side comes anew on the
    /// other.
    /// </summary>
    private static Vector3 AsideInView(Vector3 place)
    {
        var camera = Camera.Main!;
        var width = camera.HalfWidth * 2;
        return place + new Vector3(MathF.Round((camera.Transform.Position.X - place.X) / width) * width, 0);
    }

    private void SwitchParticles(bool areOn)
    {
        foreach (var particles in _particles)
            particles.SceneObject.Active = areOn;
    }
}
