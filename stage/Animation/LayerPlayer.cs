namespace Stage;

/// <summary>What an animator plays on one of its layers.</summary>
public sealed class LayerPlayer : IDestroyable
{
    private readonly Animator _animator;
    private readonly MachineLayer _layer;
    private MachineState _state;
    private MachineState? _entered;
    private bool _isNew;

    internal LayerPlayer(Animator animator, MachineLayer layer)
    {
        _animator = animator;
        _layer = layer;
        _state = layer.States[0];
        Weight = layer.Weight;
        Begin();
    }

    public string Name => _layer.Name;

    public bool IsGone => _animator.IsGone;

    /// <summary>How much of it is seen, 0..1; at 0 the layers before show through. A reset of the animator leaves it.</summary>
    public float Weight
    {
        get => Playback.Weight;
        set => Playback.Weight = Calc.Clamp01(value);
    }

    public string StateName => _state.Name;

    public string StateTag => _state.Tag;

    /// <summary>The share of the state's clip that was played; the whole part counts the rounds.</summary>
    public float Progress => Playback.Progress;

    public string ClipName => Playback.Clip!.Name;

    /// <summary>Seconds that the clip takes at its own speed.</summary>
    public float ClipLength => Playback.Clip!.Length;

    internal Playback Playback { get; } = new();

    internal bool IsIn(NameId state) => _state.Id == state;

    /// <summary>Returns to the entry state, as if the layer had just been made.</summary>
    internal void Begin()
    {
        _entered = null;
        Playback.Forget();
        Enter(_layer.States[0], _animator.ClipOf(_layer.States[0]).StaggersStart ? Host.Current.Animators.NextShare() : 0, 0);
    }

    /// <summary>False when the layer doesn't list the state.</summary>
    internal bool Play(NameId name, float? from, float blend)
    {
        if (_layer.Find(name) is not { } state)
            return false;
        if (state != _state || from != null || !Playback.IsPlaying)
            Enter(state, from ?? 0, blend);
        return true;
    }

    internal void Replay() => Enter(_state, 0, 0);

    /// <summary>Multiplies the state's speed with its speed parameter, which may have been set since the last frame.</summary>
    internal void UpdateSpeed() =>
        Playback.Speed = _state.SpeedParameter is { } parameter ? _state.Speed * _animator.GetFloat(parameter) : _state.Speed;

    internal void Advance()
    {
        if (!_isNew && Next() is { } transition)
        {
            _animator.UseTriggers(transition);
            Enter(_layer.Find(transition.To)!, 0, transition.Blend);
        }
        if (_state.TimeParameter is { } parameter)
            Playback.Hold(_animator.GetFloat(parameter));
        if (_isNew)
            TellBehaviours();
    }

    private void Enter(MachineState state, float share, float blend)
    {
        _state = state;
        _isNew = true;
        Playback.Start(_animator.ClipOf(state), share, blend);
    }

    private Transition? Next()
    {
        foreach (var transition in _layer.FromAny)
            if (IsOpen(transition) && (transition.To != _state.Id || _animator.UsesTrigger(transition)))
                return transition;
        foreach (var transition in _state.Transitions)
            if (IsOpen(transition))
                return transition;
        return null;
    }

    private bool IsOpen(Transition transition) => Progress >= transition.ExitTime && _animator.Allows(transition);

    private void TellBehaviours()
    {
        _isNew = false;
        // They may play another state, which is told with the next frame.
        var (left, entered) = (_entered, _state);
        _entered = entered;
        foreach (var behaviour in left?.Behaviours ?? [])
            Call(behaviour, static (b, a) => b.OnExit(a), nameof(StateBehaviour.OnExit));
        foreach (var behaviour in entered.Behaviours)
            Call(behaviour, static (b, a) => b.OnEnter(a), nameof(StateBehaviour.OnEnter));
    }

    private void Call(StateBehaviour behaviour, Action<StateBehaviour, Animator> call, string name)
    {
        try
        {
            call(behaviour, _animator);
        }
        catch (Exception error)
        {
            _animator.SceneObject.Host.Log.Failed(_animator, $"{behaviour.GetType().Name}.{name}", error);
        }
    }
}
