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
    internal float _comesAgainAfter = 2.5f;

    internal readonly SceneEvent _tapped = new();

    private Tween? _comingTween;

    public override void InitObject()
    {
        _comingTween?.Kill();
        base.InitObject();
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
            _comingTween = Later(InitObject, _comesAgainAfter);
    }

    protected override void Hide()
    {
        base.Hide();
        SwitchParticles(false);
        _collider.Enabled = _animator.Enabled = false;
    }

    private void SwitchParticles(bool areOn)
    {
        foreach (var particles in _particles)
            particles.SceneObject.Active = areOn;
    }
}
