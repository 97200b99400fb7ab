namespace Playhouse.Gameplay;

/// <summary>
/// Knows when a child keeps trying and needs help. Besides the misses that a game reports, each touch counts as one that moves nothing on:
/// a tap, a pull, and every few seconds of a finger that only rests. But whoever scrolls a row, paints or steers needs none.
/// </summary>
public sealed class MissCounter
{
    /// <summary>After so many in a row a child needs help.</summary>
    public const int Many = 3;

    /// <summary>Seconds.</summary>
    private const float LongestRest = 2.5f;

    /// <summary>In pixels: a finger that goes no farther rests.</summary>
    private const float Wobble = 30;

    /// <summary>In pixels: whoever only dabs at a row, a picture or a vehicle goes no farther, and has missed all the same.</summary>
    private const float LongestDab = 200;

    private Vector2 _start;
    private float _reach;
    private Vector2 _restsAt;
    private float _restTime;
    private bool _hasRested;
    private bool _isJudged;
    private bool _isAtWork;

    /// <summary>The finger moves a row, a wheel or the whole picture.</summary>
    private static bool IsScrolling => Pointers.Dragged is { } thing && (thing.Get<ScrollView>() is { CanScroll: true }
        || thing.Get<ScrollInput>() != null || thing.Get<ScreenPositionClamper>() != null);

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

    /// <summary>The present touch does something by itself, as to paint or to steer: if it goes far, it is no miss.</summary>
    public void ExcusePull() => _isAtWork = true;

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
            _hasRested = _isAtWork = false;
            RestAt(position);
        }
        _reach = MathF.Max(_reach, Vector2.Distance(_start, position));
        if (Touches.WentUp)
        {
            if (!_isJudged && !_hasRested && !(_reach > LongestDab && (_isAtWork || IsScrolling)))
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
        _hasRested = true;
        RestAt(position);
    }

    private void RestAt(Vector2 position) => (_restsAt, _restTime) = (position, 0);
}
