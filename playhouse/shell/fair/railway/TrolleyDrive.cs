namespace Playhouse.Shell;

/// <summary>
/// Lets the trolleys around a ride set off when it comes to the middle of the fair, and roll out when it leaves; next time they go on from
/// there. Sits beside their <see cref="AttractionRails"/>.
/// </summary>
internal sealed class TrolleyDrive : Component
{
    /// <summary>The parameter that says how much of the way round they have gone.</summary>
    internal const string Way = "Way";

    private const float SecondsRound = 11;
    private const float SecondsToSpeedUp = 1.5f;

    private static readonly NameId _wayId = Way;

    private float _way;
    private float _speed;

    private AttractionRails _rails => field ??= Get<AttractionRails>()!;

    protected override void OnFrame()
    {
        var trolleys = _rails._animator!;
        _speed = Calc.MoveTowards(_speed, _rails.Attraction.isInFocus ? 1 : 0, Clock.FrameTime / SecondsToSpeedUp);
        if (_speed > 0)
        {
            _rails.StartAnimation(isNext: false);
            _way = Calc.Repeat(_way + _speed * Clock.FrameTime / SecondsRound, 1);
            trolleys.Set(_wayId, _way);
        }
        else if (trolleys.Enabled)
        {
            _rails.StopAnimation();
        }
    }
}
