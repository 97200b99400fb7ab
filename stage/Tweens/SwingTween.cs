namespace Stage;

/// <summary>Swings a value about what it is, by a row of offsets, and leaves it as it was.</summary>
internal sealed class SwingTween : Tween
{
    private readonly Transform _target;
    private readonly Func<Transform, Vector3> _read;
    private readonly Action<Transform, Vector3> _write;
    private readonly Vector3[] _ways;
    private Vector3 _start;

    public SwingTween(Transform target, Func<Transform, Vector3> read, Action<Transform, Vector3> write, Vector3[] ways, float seconds)
        : base(target, seconds)
    {
        _target = target;
        _read = read;
        _write = write;
        _ways = ways;
        Settings.Ease(Ease.Linear);
    }

    private protected override void ReadStart(bool goesOn) => _start = _read(_target);

    private protected override void Show(float share, int pass)
    {
        // One piece of way leads to each turning point, and one back home.
        var at = Calc.Clamp01(share) * (_ways.Length + 1);
        var piece = Math.Min((int)at, _ways.Length);
        _write(_target, _start + Calc.Lerp(Way(piece - 1), Way(piece), Calc.SmoothStep(at - piece)));
    }

    private Vector3 Way(int index) => (uint)index < (uint)_ways.Length ? _ways[index] : Vector3.Zero;
}
