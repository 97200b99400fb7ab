namespace Playhouse.Games.Planes;

/// <summary>A figure that appears star by star as the plane catches them, in any order, and then does its trick.</summary>
public sealed class TrickController : Component
{
    internal List<StarController> _stars = [];
    internal ConstelationFadeController _constelationFadeController = null!;
    internal Animator? _shapeAnimator;
    internal ParticleEmitter[] _finalParticles = [];

    private static readonly NameId _complete = "Complete";

    /// <summary>How many are caught.</summary>
    private int _currentStarIndex;

    protected override void OnEnable()
    {
        _currentStarIndex = 0;
        EnableStars();
        StopParticles();
        _constelationFadeController.Init();
    }

    public void EnableStars()
    {
        foreach (var star in _stars)
            star.EnableStar();
    }

    public void StopParticles()
    {
        foreach (var particles in _finalParticles)
            particles.Stop();
    }

    public void PlayParticles()
    {
        foreach (var particles in _finalParticles)
            particles.Play();
    }

    public void Fade() => _constelationFadeController.Fade(Calc.InverseLerp(0, _stars.Count - 1, _currentStarIndex));

    public void NextStar()
    {
        Fade();
        if (++_currentStarIndex >= _stars.Count)
            OnComplete();
    }

    public void OnComplete()
    {
        _shapeAnimator?.Set(_complete);
        PlayParticles();
    }
}
