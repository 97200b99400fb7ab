namespace Playhouse.Gameplay;

/// <summary>
/// Knows when a child keeps trying and needs help. Besides the misses that a game reports, each touch counts as one that moves nothing on:
/// a tap, a short pull, and every few seconds of a finger that only rests.
/// </summary>
public sealed class MissCounter
{
    /// <summary>After so many in a row a child needs help.</summary>
    public const int Many = 3;

    /// <summary>Seconds.</summary>
    private const float LongestRest = 2.5f;

    /// <summary>In pixels: a finger that goes no farther rests.</summary>
    private const float Wobble = 30;

    private Vector2 _start;
    private float _reach;
    private Vector2 _restsAt;
    private float _restTime;
    private bool _isJudged;

    /// <summary>In pixels. A longer way is no miss by itself: it may be one of looking around, as on a row that scrolls.</summary>
    public float LongestPull { get; set; } = 200;

    /// <summary>Misses in a row.</summary>
    public int Count { get; private set; }

    public void ReportMiss()
    {
        Count++;
        _isJudged = true;
    }

    /// <summary>Something went on: the child knows what to do.</summary>
    public void ReportSuccess()
    {
        Count = 0;
        _isJudged = true;
    }

    /// <summary>The present touch did something harmless that is no progress: it is no miss, and forgets none.</summary>
    public void ExcuseTouch() => _isJudged = true;

    /// <summary>Counts anew, from the present touch on.</summary>
    public void Forget() => Count = 0;

    /// <summary>Looks at the first finger. To be called once a frame, behind the handlers of fingers.</summary>
    public void Advance()
    {
        if (Touches.Count == 0)
        {
            _isJudged = false;
            return;
        }
        var position = Touches.Position;
        if (Touches.WentDown)
        {
            _start = position;
            _reach = 0;
            RestAt(position);
        }
        _reach = MathF.Max(_reach, Vector2.Distance(_start, position));
        if (Touches.WentUp)
        {
            if (!_isJudged && _reach <= LongestPull)
                Count++;
            _isJudged = false;
            return;
        }
        _restTime += Clock.FrameTime;
        if (Vector2.Distance(_restsAt, position) > Wobble)
            RestAt(position);
        if (_restTime < LongestRest)
            return;
        if (!_isJudged)
            Count++;
        _isJudged = false;
        // Its lifting is no further miss.
        _reach = float.PositiveInfinity;
        RestAt(position);
    }

    private void RestAt(Vector2 position) => (_restsAt, _restTime) = (position, 0);
}
