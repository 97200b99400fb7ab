namespace Stage;

/// <summary>Plays one clip at a time and leads softly from each to the next.</summary>
internal sealed class Playback
{
    // So that what a clip calls at its very start is called too.
    private const float BeforeStart = 0.0001f;

    private Clip? _clip;
    private BoundClip? _bound;
    private bool _isNew;
    private float _time;
    private int _rounds;
    private float _called;
    private float _speed = 1;
    private float _blend;
    private float _blendLeft;
    private float[] _from = [];
    private bool _wasBlending;
    private bool _wasSeen;

    public Clip? Clip => _clip;

    /// <summary>Its part of the clip; the whole part counts the rounds.</summary>
    public float Progress => _clip == null ? 0 : _rounds + _time / _clip.Length;

    public bool IsPlaying => _clip != null && (_clip.Loops || _time < _clip.Length);

    public bool IsBlending => _blendLeft > 0;

    public BoundClip? Bound => _bound;

    public bool IsSeen => Weight > 0;

    /// <summary>How much of it is seen over what was written before.</summary>
    public float Weight { get; set; } = 1;

    public void Start(Clip? clip, float share, float blend, float speed = 1)
    {
        _clip = clip;
        _time = clip == null ? 0 : share * clip.Length;
        _called = _time - BeforeStart;
        _rounds = 0;
        _speed = speed;
        _blend = clip is { Cuts: true } ? 0 : blend;
        _isNew = true;
    }

    public void Advance(float seconds, FigurePlayer player)
    {
        _blendLeft = MathF.Max(0, _blendLeft - seconds);
        if (_clip == null)
            return;
        _time += seconds * _speed * player.Speed;
        while (_clip.Loops && _time >= _clip.Length)
        {
            Call(player, _clip.Length);
            _called = -BeforeStart;
            _time -= _clip.Length;
            _rounds++;
        }
        Call(player, _time);
    }

    /// <summary>Stands at a share of the clip.</summary>
    public void Hold(float share) => (_rounds, _time) = (0, Calc.Clamp01(share) * _clip!.Length);

    /// <summary>True when it moves other parts than in the last frame.</summary>
    public bool Prepare(Pose pose)
    {
        if (_isNew)
            Begin(pose);
        var hasChanged = _isNew || _wasSeen != IsSeen || _wasBlending != IsBlending;
        (_isNew, _wasSeen, _wasBlending) = (false, IsSeen, IsBlending);
        return hasChanged;
    }

    public void Write(Pose pose)
    {
        if (!IsSeen)
            return;
        if (IsBlending || Weight < 1)
            Mix(pose);
        else if (_bound != null)
            foreach (ref var number in _bound.Numbers.AsSpan())
                pose.Values[number.Slot] = number.At(_time);
        if (_bound == null || Weight < 0.5f)
            return;
        foreach (var (track, choice) in _bound.Choices)
            if (track.At(_time) is { } wanted)
                choice.Wanted = wanted;
    }

    private void Begin(Pose pose)
    {
        _blendLeft = _blend;
        if (IsBlending)
            RememberFrom(pose);
        _bound = _clip == null ? null : pose.Bind(_clip);
    }

    /// <summary>
    /// Not-a-number stands for what this playback leaves to those before it. Full turns are forgotten, or the blend would wind them back.
    /// </summary>
    private void RememberFrom(Pose pose)
    {
        if (_from.Length == 0)
            _from = new float[pose.Shown.Length];
        if (!_wasBlending)
            Array.Fill(_from, float.NaN);
        if (_bound != null)
            foreach (ref readonly var number in _bound.Numbers.AsSpan())
                _from[number.Slot] = 0;
        for (var i = 0; i < _from.Length; i++)
            if (!float.IsNaN(_from[i]))
                _from[i] = Pose.IsTurn(i) ? Calc.AngleBetween(0, pose.Shown[i]) : pose.Shown[i];
    }

    private void Mix(Pose pose)
    {
        var share = IsBlending ? Calc.Smooth(1 - _blendLeft / _blend) : 1;
        var values = pose.Values;
        var next = pose.Scratch;
        Array.Fill(next, float.NaN);
        if (_bound != null)
            foreach (ref var number in _bound.Numbers.AsSpan())
                next[number.Slot] = number.At(_time);
        for (var i = 0; i < next.Length; i++)
        {
            var from = !IsBlending || float.IsNaN(_from[i]) ? values[i] : _from[i];
            var to = float.IsNaN(next[i]) ? values[i] : next[i];
            if (from != values[i] || to != values[i])
                values[i] += (from + (to - from) * share - values[i]) * Weight;
        }
    }

    private void Call(FigurePlayer player, float until)
    {
        if (IsSeen)
            foreach (var call in _clip!.Calls)
                if (call.Time > _called && call.Time <= until)
                    player.SceneObject.Host.Animators.Call(player, call);
        _called = until;
    }
}
