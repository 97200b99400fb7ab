namespace Playhouse.Games.Boats;

/// <summary>
/// The stars over the trampoline. Each that is woken rings the next note of a tune; when all are awake they sing it together, and then
/// sleep in other places.
/// </summary>
public sealed class StarChoir : Component
{
    internal JumpStar[] _stars = [];

    /// <summary>For each round, a place for each star.</summary>
    internal Vector2[][] _places = [];

    /// <summary>For each round, a note for each star, in semitones.</summary>
    internal int[][] _tunes = [];

    /// <summary>Raised when all stars have sung together.</summary>
    internal readonly SceneEvent _onCelebration = new();

    /// <summary>Raised when the stars fall asleep and fly to their next places.</summary>
    internal readonly SceneEvent _onNextRound = new();

    // Seconds.
    private const float PauseBeforeFeast = 0.6f;
    private const float NoteTime = 0.17f;
    private const float FeastTime = 2.6f;
    private const float FlightTime = 0.9f;

    private int _round = -1;

    /// <summary>How many notes of the tune have rung. All have until the stars have reached their next places.</summary>
    private int _notes;

    /// <summary>How many stars are awake.</summary>
    public int Awake => _notes;

    private int[] Tune => _tunes[_round % _tunes.Length];

    /// <summary>The one that is the easiest to hit: the nearest to the middle. Null while all are awake.</summary>
    public JumpStar? NextAsleep
    {
        get
        {
            JumpStar? next = null;
            foreach (var star in _stars)
                if (!star.IsAwake && (next == null || DistanceOf(star) < DistanceOf(next)))
                    next = star;
            return next;
        }
    }

    protected override void OnWake()
    {
        foreach (var star in _stars)
            star._onHit.Add(() => Wake(star));
        BeginRound(flightTime: 0);
    }

    /// <summary>They sleep again, whatever they did.</summary>
    public void Rest()
    {
        StopCoroutines();
        BeginRound(flightTime: 0);
        _notes = 0;
    }

    private void Wake(JumpStar star)
    {
        if (star.IsAwake)
        {
            star.Ring(Chance.Pick(Tune));
            return;
        }
        if (_notes == _stars.Length)
            return;
        star.Ring(Tune[_notes++]);
        if (_notes == _stars.Length)
            StartCoroutine(Feast());
    }

    private IEnumerator<Wait> Feast()
    {
        yield return Wait.Seconds(PauseBeforeFeast);
        for (var i = 0; i < _stars.Length; i++)
        {
            _stars[i].Ring(Tune[i]);
            yield return Wait.Seconds(NoteTime);
        }
        _onCelebration.Raise();
        yield return Wait.Seconds(FeastTime);
        _onNextRound.Raise();
        BeginRound(FlightTime);
        yield return Wait.Seconds(FlightTime);
        _notes = 0;
    }

    private void BeginRound(float flightTime)
    {
        _round++;
        var places = _places[_round % _places.Length];
        for (var i = 0; i < _stars.Length; i++)
        {
            _stars[i].FallAsleep();
            Tweens.Kill(_stars[i].Transform);
            if (flightTime > 0)
                _stars[i].Transform.MoveLocalTo(places[i], flightTime).Ease(Ease.InOutSine);
            else
                _stars[i].Transform.LocalPosition = places[i];
        }
    }

    private static float DistanceOf(JumpStar star) => MathF.Abs(star.Transform.LocalPosition.X);
}
