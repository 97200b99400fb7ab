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
    private float _blend;
    private float _blendLeft;
    private bool _wasBlending;
    private bool _wasSeen;

    // What the last frame showed of it.
    private float _shownTime;
    private float _shownShare = 1;

    // What a blend leads away from: how much of each number was its own, and the number times that.
    private float[] _own = [];
    private float[] _from = [];

    public Clip? Clip => _clip;

    /// <summary>The share of the clip that was played; the whole part counts the rounds.</summary>
    public float Progress => _clip == null ? 0 : _rounds + _time / _clip.Length;

    public bool IsPlaying => _clip != null && (_clip.Loops || _time < _clip.Length);

    public bool IsBlending => _blendLeft > 0;

    public BoundClip? Bound => _bound;

    public bool IsSeen => Weight > 0;

    /// <summary>How much of it is seen over what was written before.</summary>
    public float Weight { get; set; } = 1;

    public float Speed { get; set; } = 1;

    public void Start(Clip? clip, float share, float blend)
    {
        _clip = clip;
        _time = clip == null ? 0 : share * clip.Length;
        _called = _time - BeforeStart;
        _rounds = 0;
        _blend = clip is { SkipsBlend: true } ? 0 : blend;
        _isNew = true;
    }

    /// <summary>The next blend starts from what lies below.</summary>
    public void Forget()
    {
        _bound = null;
        _shownShare = 1;
    }

    public void Advance(float seconds, FigurePlayer player)
    {
        _blendLeft = MathF.Max(0, _blendLeft - seconds);
        if (_clip == null)
            return;
        _time += seconds * Speed * player.Speed;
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
        _isNew = false;
        _wasSeen = IsSeen;
        _wasBlending = IsBlending;
        return hasChanged;
    }

    public void Write(Pose pose)
    {
        _shownTime = _time;
        _shownShare = IsBlending ? Calc.SmoothStep(1 - _blendLeft / _blend) : 1;
        if (!IsSeen)
            return;
        if (IsBlending || Weight < 1)
            Mix(pose);
        else if (_bound != null)
            foreach (ref var number in _bound.Numbers.AsSpan())
                pose.Values[number.Slot] = number.At(_time);
        if (_bound == null || Weight < 0.5f)
            return;
        foreach (var (track, property) in _bound.Properties)
            if (track.At(_time) is { } wanted)
                property.Wanted = wanted;
    }

    private void Begin(Pose pose)
    {
        _blendLeft = _blend;
        if (IsBlending)
            RememberFrom(pose);
        _bound = _clip == null ? null : pose.Bind(_clip);
    }

    private void RememberFrom(Pose pose)
    {
        if (_from.Length == 0)
            (_from, _own) = (new float[pose.Values.Length], new float[pose.Values.Length]);
        for (var i = 0; i < _from.Length; i++)
        {
            _from[i] *= 1 - _shownShare;
            _own[i] *= 1 - _shownShare;
        }
        if (_bound == null)
            return;
        foreach (ref var number in _bound.Numbers.AsSpan())
        {
            var value = number.At(_shownTime);
            // Full turns are forgotten, or the blend would wind them back.
            _from[number.Slot] += (Pose.IsTurn(number.Slot) ? Calc.AngleBetween(0, value) : value) * _shownShare;
            _own[number.Slot] += _shownShare;
        }
    }

    /// <summary>Leads from what was to the clip; where one of them has no say, what lies below shows through.</summary>
    private void Mix(Pose pose)
    {
        var values = pose.Values;
        var below = pose.Scratch;
        values.CopyTo(below, 0);
        if (IsBlending)
            for (var i = 0; i < below.Length; i++)
                if (_own[i] > 0)
                    values[i] += (_from[i] - below[i] * _own[i]) * (1 - _shownShare) * Weight;
        if (_bound != null)
            foreach (ref var number in _bound.Numbers.AsSpan())
                values[number.Slot] += (number.At(_time) - below[number.Slot]) * _shownShare * Weight;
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
