/*
 * Steps an animator through a list of bite triggers, one a bite. The plane's collider or a tap
 * leads to EatPart, and _interactionType lets at most one of the two through. EatPart gets the
 * trigger from NextState, keeps it in _currentState for the next bite, fires it and has Crunch
 * play sound and particles.
 */
namespace Playhouse.Games.Planes;

/// <summary>Loses a bite at each tap, or each time the plane comes by, and is whole again after the last one.</summary>
public sealed class Eatable : Component, IEatable, ITriggerEnter, IPointerDown
{
    internal string _playerTag = ConstantsPlanes.player;
    internal SoundClip? _eatAudio;
    internal Animator? _stateMachine;

    /// <summary>The animator's triggers for the bites, in their order.</summary>
    internal IReadOnlyList<string> _stateTriggers = [];
    internal SoundSource? _audioSource;
    internal ParticleEmitter? _particles;
    internal InteractionType _interactionType;

    private string _currentState = "";

    /// <summary>Makes it whole again for its next visit.</summary>
    protected override void OnDisable() => _currentState = "";

    public void OnTriggerEnter(Collider other)
    {
        if (_interactionType != InteractionType.ByPlane)
            Log.Info("Eatable logic can be processed only by tap");
        else if (_stateMachine == null)
            Log.Warn("Can't be eated: State machine reference missing");
        else if (other.SceneObject.Tag != _playerTag)
            Log.Info("Can't be processed: This is not a player");
        else
            EatPart();
    }

    public void OnPointerDown(PointerEvent pointer)
    {
        if (_interactionType == InteractionType.ByTap)
            EatPart();
        else
            Log.Info("Eatable logic Can be processed only by plane");
    }

    /// <summary>
    /// Doesn't look at _interactionType, which the two handlers check. The animator is tested here
    /// too, as a tap arrives without that test.
    /// </summary>
    public void EatPart()
    {
        if (_stateMachine == null)
        {
            Log.Warn("Can't be eated: State machine reference missing");
            return;
        }
        _currentState = NextState();
        _stateMachine.Set(_currentState);
        Crunch();
    }

    public void EatWhole() { }

    /// <summary>
    /// The search leaves out the last trigger, so that one, like a state not in the list, leads to
    /// the first: a, b, c, then a again. The list needs at least one trigger, and names that
    /// differ, as the first match decides.
    /// </summary>
    private string NextState()
    {
        for (var i = 0; i < _stateTriggers.Count - 1; i++)
            if (_stateTriggers[i] == _currentState)
                return _stateTriggers[i + 1];
        return _stateTriggers[0];
    }

    private void Crunch()
    {
        // Without a source or a clip it ends here, before the particles; missing particles don't
        // stop the sound.
        if (_audioSource == null || _eatAudio == null)
        {
            Log.Warn("Audio source missing reference");
            return;
        }
        _audioSource.Clip = _eatAudio;
        _audioSource.Play();
        if (_particles != null)
            _particles.Play();
        else
            Log.Warn("Particles missing reference");
    }
}
