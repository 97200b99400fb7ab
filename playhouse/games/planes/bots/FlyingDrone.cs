namespace Playhouse.Games.Planes;

/// <summary>A drone, which leans forwards to either side and stays upright.</summary>
public sealed class FlyingDrone : FollowingBot
{
    internal NameId _initTrigger = "InitTrigger";
    internal NameId _brakeTrigger = "BrakeTrigger";

    /// <summary>The parameter of its animator for the side to which it flies: 1 for the right, -1 for the left.</summary>
    internal NameId _orientation = "Orientation";

    private int _currentOrientation = 1;

    public override void Init()
    {
        base.Init();
        _botAnimator?.Set(_initTrigger);
    }

    public override void FlyAway()
    {
        base.FlyAway();
        if (_currentOrientation != -1)
            _botAnimator?.Set(_brakeTrigger);
    }

    protected override void UpdateRotation()
    {
        _currentOrientation = FlightSide;
        if (_currentOrientation > 0)
        {
            base.UpdateRotation();
        }
        else
        {
            LookAhead();
            TurnTo(_lookAngle + 180, speed: 1);
        }
        _botAnimator?.Set(_orientation, _currentOrientation);
    }
}
