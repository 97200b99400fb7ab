/*
 * Turns the mode, speed and direction of the current plane into parameters of heroAnimator.
 * OnFrame calls FollowFlight, which changes nothing while there is no plane. Speed and dive can
 * both end his hold, and the end of a dive can start it again.
 */
namespace Playhouse.Games.Planes;

// What he feels of the flight, in every frame.
public sealed partial class HeroPlanes
{
    // Units a second. Between the two his mood stays as it is.
    private const float DreamsBelow = 4.5f;
    private const float WakesAbove = 5;
    private const int WaysToBeFast = 2;

    private static readonly NameId _isFast = "IsFast";
    private static readonly NameId _speedID = "SpeedID";
    private static readonly NameId _isFlyingDown = "IsFlyingDown";
    private static readonly NameId _isSad = "IsSad";

    /// <summary>
    /// What SetSad wrote last, so that FeelCalm writes only on a change; TakeSeat clears it too.
    /// </summary>
    private bool _isPlayedSad;

    private void FollowFlight()
    {
        if (PlaneData.instance?.currentPlaneBehaviour is not { } plane)
            return;
        FeelCalm(plane);
        FeelSpeed(plane.Mode == PlaneMode.Turbo);
        FeelDive(plane);
    }

    private void FeelCalm(PlaneBehaviour plane)
    {
        var speed = MathF.Abs(plane.Velocity);
        if (!_isPlayedSad && speed < DreamsBelow && plane.Mode == PlaneMode.Autopilot)
            SetSad(true);
        // Speed alone ends it, in whatever mode: at 4.8 a sad pilot stays sad, at 5.1 he wakes.
        if (_isPlayedSad && speed > WakesAbove)
            SetSad(false);
    }

    private void SetSad(bool isSad)
    {
        _isPlayedSad = isSad;
        heroAnimator.Set(_isSad, isSad);
    }

    private void FeelSpeed(bool isFast)
    {
        if (isFast)
        {
            heroAnimator.Set(_isHolding, false);
            heroAnimator.Set(_speedID, Chance.Range(0, WaysToBeFast));
        }
        heroAnimator.Set(_isFast, isFast);
    }

    private void FeelDive(PlaneBehaviour plane)
    {
        var isDiving = plane.Mode == PlaneMode.Manual && plane.Direction.Y < 0;
        // Read before the next line overwrites it, or the frame in which a dive ends would go
        // unnoticed.
        var wasDiving = heroAnimator.GetBool(_isFlyingDown);
        heroAnimator.Set(_isFlyingDown, isDiving);
        // The finger may have gone while he did something else.
        if (isDiving || plane.Mode == PlaneMode.Autopilot)
            heroAnimator.Set(_isHolding, false);
        else if (wasDiving && plane.Mode == PlaneMode.Manual)
            StartHoldCycle();
    }
}
