namespace Playhouse.Games.Planes;

/// <summary>A figure that appears star by star as the plane catches them, in any order, and then does its trick.</summary>
public sealed class TrickController : Component, IStarPicture
{
    internal List<StarController> _stars = [];
    internal ConstelationFadeController _constelationFadeController = null!;
    internal Animator? _shapeAnimator;
    internal ParticleEmitter[] _finalParticles = [];

    /// <summary>The sounds of the first star that is caught, the second, and so on.</summary>
    internal SoundClip[] _notes = [];
    internal readonly SceneEvent _isWhole = new();

    private static readonly NameId _complete = "Complete";

    /// <summary>The number of stars that are caught.</summary>
    private int _currentStarIndex;

    public Transform? MissingStar => _stars.Find(static star => !star.IsCaught)?.Transform;

    public float Share => (float)_currentStarIndex / _stars.Count;

    protected override void OnEnable()
    {
        _currentStarIndex = 0;
        EnableStars();
        Tune();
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
        else
            Tune();
    }

    public void OnComplete()
    {
        _shapeAnimator?.Set(_complete);
        PlayParticles();
        _isWhole.Raise();
    }

    private void Tune()
    {
        if (_notes.Length == 0)
            return;
        foreach (var star in _stars)
            star.Note = _notes[_currentStarIndex % _notes.Length];
    }
}
