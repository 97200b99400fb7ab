using Stage;

namespace Director.Trials;

/// <summary>A rope that sags between two places, swings, and can be pulled.</summary>
internal sealed class SlackRope : Component, IPointerDown, IDrag, IPointerUp
{
    internal Vector3 _from;
    internal Vector3 _to;
    internal float _slack = 1.12f;

    /// <summary>Hangs in the middle.</summary>
    internal Transform? _load;

    private const int Pieces = 16;
    private const float Gravity = -9.81f;
    private const float Air = 0.985f;

    private readonly Vector3[] _before = new Vector3[Pieces + 1];
    private List<Vector3> _points = null!;
    private float _pieceLength;
    private int _held = -1;
    private Vector3 _hand;

    protected internal override void OnWake()
    {
        _points = Get<LineRenderer>()!.Points;
        for (var i = 0; i <= Pieces; i++)
            _points.Add(_before[i] = Calc.Lerp(_from, _to, i / (float)Pieces));
        _pieceLength = Vector3.Distance(_from, _to) * _slack / Pieces;
    }

    protected internal override void OnStep()
    {
        for (var i = 1; i < Pieces; i++)
        {
            var speed = (_points[i] - _before[i]) * Air;
            _before[i] = _points[i];
            _points[i] += speed + new Vector3(0, Gravity * Clock.FrameTime * Clock.FrameTime);
        }
        for (var pass = 0; pass < 20; pass++)
            Tighten();
    }

    protected internal override void OnLateFrame()
    {
        if (_load != null)
            _load.Position = _points[Pieces / 2];
    }

    public void OnPointerDown(PointerEvent pointer)
    {
        _hand = pointer.PointAt();
        _held = 1;
        for (var i = 2; i < Pieces; i++)
            if (Vector3.Distance(_points[i], _hand) < Vector3.Distance(_points[_held], _hand))
                _held = i;
    }

    public void OnDrag(PointerEvent pointer) => _hand = pointer.PointAt();

    public void OnPointerUp(PointerEvent pointer) => _held = -1;

    private void Tighten()
    {
        for (var i = 0; i < Pieces; i++)
        {
            var way = _points[i + 1] - _points[i];
            var pull = (way - way.Normalized * _pieceLength) / 2;
            _points[i] += pull;
            _points[i + 1] -= pull;
        }
        (_points[0], _points[Pieces]) = (_from, _to);
        if (_held > 0)
            _points[_held] = _hand;
    }
}
