namespace Stage;

/// <summary>Plays one clip at a time and leads softly from each to the next.</summary>
internal sealed class Playback
{
    private Clip? _clip;
    private BoundClip? _bound;
    private bool _isNew;
    private float _time;
    private float _called;
    private float _speed = 1;
    private float _blend;
    private float _blendLeft;
    private float[]? _from;
    private bool _wasSeen;

    public Clip? Clip => _clip;

    /// <summary>Its part of the clip; the whole part counts the rounds.</summary>
    public float Progress => _clip == null ? 0 : _time / _clip.Length;

    public bool IsMoving => _clip != null && (_clip.Loops || _time < _clip.Length);

    public bool IsBlending => _blendLeft > 0;

    public BoundClip? Bound => _bound;

    public bool IsSeen => Weight > 0;

    /// <summary>How much of it is seen over what was written before.</summary>
    public float Weight { get; set; } = 1;

    public void Start(Clip? clip, float share, float blend, float speed = 1)
    {
        _clip = clip;
        _time = clip == null ? 0 : share * clip.Length;
        _called = _time - 0.0001f;
        _speed = speed;
        _blend = blend;
        _isNew = true;
    }

    public void Advance(float seconds, FigurePlayer player)
    {
        _blendLeft = MathF.Max(0, _blendLeft - seconds);
        if (_clip == null)
            return;
        _time += seconds * _speed * player.Speed;
        if (_clip.Calls.Length > 0 && IsSeen)
            Call(_clip, player);
    }

    /// <summary>True when the clips in play are others than before.</summary>
    public bool Prepare(Pose pose)
    {
        var comesOrGoes = _wasSeen != IsSeen;
        _wasSeen = IsSeen;
        if (!_isNew)
        {
            if (_blendLeft > 0 || _from == null)
                return comesOrGoes;
            _from = null;
            return true;
        }
        _isNew = false;
        _blendLeft = _blend;
        if (_blend > 0)
            RememberFrom(pose);
        else
            _from = null;
        _bound = _clip == null ? null : pose.Bind(_clip);
        return true;
    }

    public void Write(Pose pose)
    {
        if (!IsSeen)
            return;
        var time = _clip is { Loops: true } ? Calc.Repeat(_time, _clip.Length) : _time;
        if (_from != null || Weight < 1)
            Mix(pose, time);
        else if (_bound != null)
            foreach (ref var number in _bound.Numbers.AsSpan())
                pose.Values[number.Slot] = number.At(time);
        if (_bound == null || Weight < 0.5f)
            return;
        foreach (var (track, choice) in _bound.Choices)
            if (track.At(time) is { } wanted)
                choice.Wanted = wanted;
    }

    /// <summary>Not-a-number stands for what this playback leaves to those before it.</summary>
    private void RememberFrom(Pose pose)
    {
        if (_from == null)
        {
            _from = new float[pose.Shown.Length];
            Array.Fill(_from, float.NaN);
        }
        if (_bound != null)
            foreach (ref readonly var number in _bound.Numbers.AsSpan())
                _from[number.Slot] = 0;
        for (var i = 0; i < _from.Length; i++)
            if (!float.IsNaN(_from[i]))
                _from[i] = pose.Shown[i];
    }

    private void Mix(Pose pose, float time)
    {
        var share = _blendLeft > 0 ? 1 - _blendLeft / _blend : 1;
        share *= share * (3 - 2 * share);
        var values = pose.Values;
        var next = pose.Scratch;
        Array.Fill(next, float.NaN);
        if (_bound != null)
            foreach (ref var number in _bound.Numbers.AsSpan())
                next[number.Slot] = number.At(time);
        for (var i = 0; i < next.Length; i++)
        {
            var from = _from == null || float.IsNaN(_from[i]) ? values[i] : _from[i];
            var to = float.IsNaN(next[i]) ? values[i] : next[i];
            if (from != values[i] || to != values[i])
                values[i] += (from + (to - from) * share - values[i]) * Weight;
        }
    }

    private void Call(Clip clip, FigurePlayer player)
    {
        var now = _time;
        while (clip.Loops && now > clip.Length)
        {
            Call(clip, player, _called, clip.Length);
            _called = -0.0001f;
            now -= clip.Length;
        }
        Call(clip, player, _called, now);
        _called = now;
    }

    private static void Call(Clip clip, FigurePlayer player, float after, float until)
    {
        foreach (var call in clip.Calls)
            if (call.Time > after && call.Time <= until)
                player.SceneObject.Host.Animators.Call(player, call);
    }
}
