namespace Stage;

/// <summary>
/// Plays the states of a machine on the figure that it sits on. While its object is inactive it hears nothing, and begins
/// anew with the next activation, unless <see cref="KeepsState"/> is set.
/// </summary>
public sealed class Animator : FigurePlayer
{
    /// <summary>Every layer that lists the state.</summary>
    public const int AllLayers = -1;

    private AnimatorMachine? _machine;
    private LayerPlayer[] _layers = [];
    private Playback[] _playbacks = [];
    private double[] _values = [];
    private Dictionary<NameId, Clip> _overrides = [];

    public Animator() { }

    public Animator(AnimatorMachine machine) => Machine = machine;

    /// <summary>Another machine begins in its entry state.</summary>
    public AnimatorMachine? Machine
    {
        get => _machine;
        set
        {
            _machine = value;
            _values = new double[value?.Parameters.Length ?? 0];
            ResetParameters();
            _layers = value == null ? [] : [.. value.Layers.Select(l => new LayerPlayer(this, l))];
            _playbacks = [.. _layers.Select(l => l.Playback)];
        }
    }

    /// <summary>An inactive object keeps its states and parameters until it is active again.</summary>
    public bool KeepsState { get; set; }

    public IReadOnlyList<LayerPlayer> Layers => _layers;

    /// <summary>What it plays on the first layer.</summary>
    public LayerPlayer Current =>
        _layers.Length > 0 ? _layers[0] : throw new InvalidOperationException($"{this} has no machine yet");

    public IReadOnlyList<Parameter> Parameters => _machine?.Parameters ?? [];

    private protected override ReadOnlySpan<Playback> Playbacks => _playbacks;

    private bool Hears => !IsAwake || KeepsState || SceneObject.ActiveInTree;

    /// <summary>
    /// Plays on when it is in that state already and still moves; otherwise from the start. False when no layer lists the state.
    /// </summary>
    public bool Play(NameId state, int layer = AllLayers, float blend = 0.12f) => Play(state, null, layer, blend);

    /// <summary>Plays from a share of the clip, 0 being its start, also when it is in that state already.</summary>
    public bool PlayFrom(NameId state, float share, int layer = AllLayers, float blend = 0) => Play(state, share, layer, blend);

    /// <summary>Plays the present states from their start.</summary>
    public void Replay()
    {
        foreach (var layer in _layers)
            layer.Replay();
    }

    /// <summary>
    /// Another clip for a state, from the next time that it is entered. Other animators of the machine keep theirs.
    /// </summary>
    /// <param name="clip">Null gives the machine's own back.</param>
    public void OverrideClip(NameId state, Clip? clip)
    {
        if (!Has(state))
            Host.Current.Animators.ReportUnknown(this, _machine, "state", state);
        else if (clip == null)
            _overrides.Remove(state);
        else
            _overrides[state] = clip;
    }

    public bool Has(NameId state) => _machine?.Has(state) == true;

    public bool IsIn(NameId state)
    {
        foreach (var layer in _layers)
            if (layer.IsIn(state))
                return true;
        return false;
    }

    /// <summary>-1 when the machine has no layer of this name.</summary>
    public int LayerIndex(string name) => Array.FindIndex(_layers, l => l.Name == name);

    /// <summary>Sets a trigger, which stays set until a transition uses it.</summary>
    public void Set(NameId trigger) => Set(trigger, 1.0);

    public void Set(NameId parameter, bool value) => Set(parameter, value ? 1.0 : 0);

    public void Set(NameId parameter, int value) => Set(parameter, (double)value);

    public void Set(NameId parameter, float value) => Set(parameter, (double)value);

    /// <summary>Sets a parameter back to its default, which also takes a trigger back.</summary>
    public void Reset(NameId parameter)
    {
        if (IndexOf(parameter) is >= 0 and var index)
            _values[index] = Parameters[index].Default;
    }

    public bool GetBool(NameId parameter) => Get(parameter) != 0;

    public int GetInt(NameId parameter) => (int)Get(parameter);

    public float GetFloat(NameId parameter) => (float)Get(parameter);

    /// <summary>Puts parameters, states and all that was moved back to the beginning, at once.</summary>
    public void Reset()
    {
        ResetParameters();
        foreach (var layer in _layers)
            layer.Begin();
        Rest();
    }

    /// <summary>Resets it and switches it off: the figure stands as drawn until the animator is switched on again.</summary>
    public void SwitchOff()
    {
        Reset();
        Enabled = false;
    }

    internal override void Leave()
    {
        base.Leave();
        if (!KeepsState && !SceneObject.ActiveInTree)
            Reset();
    }

    internal override void CopyBasics(Component source)
    {
        base.CopyBasics(source);
        _overrides = new(((Animator)source)._overrides);
    }

    internal Clip ClipOf(MachineState state) => _overrides.GetValueOrDefault(state.Id, state.Clip);

    internal override void Advance(float seconds)
    {
        foreach (var layer in _layers)
            layer.UpdateSpeed();
        base.Advance(seconds);
        foreach (var layer in _layers)
            layer.Advance();
    }

    internal bool Allows(Transition transition)
    {
        foreach (var condition in transition.Conditions)
            if (!condition.Holds(_values[_machine!.IndexOf(condition.Parameter)]))
                return false;
        return true;
    }

    internal bool UsesTrigger(Transition transition)
    {
        foreach (var condition in transition.Conditions)
            if (Parameters[_machine!.IndexOf(condition.Parameter)].Kind == ParameterKind.Trigger)
                return true;
        return false;
    }

    internal void UseTriggers(Transition transition)
    {
        foreach (var condition in transition.Conditions)
            if (_machine!.IndexOf(condition.Parameter) is var index && Parameters[index].Kind == ParameterKind.Trigger)
                _values[index] = 0;
    }

    private bool Play(NameId state, float? from, int layer, float blend)
    {
        if (!Hears)
            return false;
        var found = false;
        for (var i = 0; i < _layers.Length; i++)
            if (layer == AllLayers || layer == i)
                found |= _layers[i].Play(state, from, blend);
        if (!found)
            Host.Current.Animators.ReportUnknown(this, _machine, "state", state);
        return found;
    }

    private void Set(NameId parameter, double value)
    {
        if (Hears && IndexOf(parameter) is >= 0 and var index)
            _values[index] = value;
    }

    private double Get(NameId parameter) => IndexOf(parameter) is >= 0 and var index ? _values[index] : 0;

    private int IndexOf(NameId parameter)
    {
        var index = _machine?.IndexOf(parameter) ?? -1;
        if (index < 0)
            Host.Current.Animators.ReportUnknown(this, _machine, "parameter", parameter);
        return index;
    }

    private void ResetParameters()
    {
        for (var i = 0; i < _values.Length; i++)
            _values[i] = Parameters[i].Default;
    }
}
