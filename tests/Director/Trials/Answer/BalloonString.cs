using Playhouse.Gameplay;
using Stage;

namespace Director.Trials.Answer;

/// <summary>
/// Lets the points of a curved line trail after the first one, its knot. Once somebody holds the string, they lie between both ends.
/// </summary>
[HookOrder(-1)]
internal sealed class BalloonString : Component
{
    internal Transform[] _points = [];
    internal Transform? _holder;

    private const int Pieces = 5;
    private const float PieceLength = 0.27f;

    /// <summary>Seconds by which a point follows the one before.</summary>
    private const float Lag = 0.07f;

    /// <summary>Units per second in which the loose end comes to a new holder.</summary>
    private const float Reach = 14;

    private const int BehindBalloons = -1;

    private Vector3 _end;

    public static SceneObject Make(SceneObject knot)
    {
        var cord = new SceneObject("String", new LineRenderer { Width = 0.055f, Color = Color.Parse("#8a6a72"), Order = BehindBalloons });
        CurvedLinePoint[] points =
            [knot.Add<CurvedLinePoint>(), .. Enumerable.Range(1, Pieces).Select(i => cord.Add($"Point {i}").Add<CurvedLinePoint>())];
        cord.Add(new CurvedLineRenderer { linePoints = points, lineSegmentSize = 0.06f });
        cord.Add(new BalloonString { _points = [.. points.Select(point => point.Transform)] });
        return cord;
    }

    protected internal override void OnLateFrame()
    {
        var share = 1 - MathF.Exp(-Clock.FrameTime / Lag);
        var holder = _holder.Alive();
        if (holder != null)
            _end = Calc.MoveTowards(_end, holder.Position, Reach * Clock.FrameTime);
        for (var i = 1; i <= Pieces; i++)
        {
            var above = _points[i - 1].Position;
            var goal = holder == null ? above + Hang(i) : Calc.Lerp(_points[0].Position, _end, i / (float)Pieces);
            var at = Calc.Lerp(_points[i].Position, goal, share);
            _points[i].Position = holder == null ? above + Calc.ClampLength(at - above, PieceLength) : at;
        }
        if (holder == null)
            _end = _points[Pieces].Position;
        else
            _points[Pieces].Position = _end;
    }

    /// <summary>How a free string hangs from one point to the next, in a light breeze.</summary>
    private static Vector3 Hang(int piece) => (0.07f * MathF.Sin(1.7f * Clock.Time - piece), -PieceLength);
}
