namespace Playhouse.Games.Boats;

// What the sea does to him.
public sealed partial class Hero
{
    private const float CalmAgain = 10;

    private static readonly NameId _isUnderWater = "isUnderWater";
    private static readonly NameId _isSpattering = "isSpattering";
    private static readonly NameId _isMovedBack = "isMovedBack";
    private static readonly NameId _isFastest = "isFastest";
    private static readonly NameId _isFearing = "isFearing";
    private static readonly NameId _random = "random";
    private static readonly NameId _cake = "Cake";

    private void FeelWater()
    {
        var isBelow = Transform.Position.Y <= _waterLevel && BoatDrag.instance is not { hasDome: true };
        if (isBelow == isUnderWater)
            return;
        isUnderWater = isBelow;
        SetBoolAnimation(_isUnderWater, isBelow);
        if (isBelow)
            PlayAnimation(underWaterStart);
        else
            SetBoolAnimation(_isSpattering, true);
    }

    private void FeelMotion()
    {
        if (BoatDrag.instance is not { } boat)
            return;
        var velocity = boat.rigid.Velocity;
        if (velocity.X > -3)
            SetBoolAnimation(_isMovedBack, false);
        if (!isUnderWater)
        {
            FeelSpeed(velocity.X);
            if (!FeelFall(velocity.Y))
                return;
        }
        if (velocity.Y is > -CalmAgain and <= CalmAgain && !heroAnimation.IsIn(severeFright))
            SetBoolAnimation(_isFearing, false);
    }

    /// <summary>Between the limits he goes on with what he does.</summary>
    private void FeelSpeed(float speed)
    {
        if (speed < -5)
            SetBoolAnimation(_isMovedBack, true);
        if (speed >= 15)
            SetBoolAnimation(_isFastest, true);
        else if (speed < 10)
            SetBoolAnimation(_isFastest, false);
    }

    /// <returns>False when he has no eye for anything but his cake.</returns>
    private bool FeelFall(float speed)
    {
        if (MathF.Abs(speed) < velocityForFrighteningAnimation)
            return true;
        if (heroAnimation.IsIn(_cake))
            return false;
        SetBoolAnimation(_isFearing, true);
        if (speed > 0)
            PlayAnimation(severeFright);
        else
            SetIntAnimation(_random, Chance.Range(0, 2));
        return true;
    }
}
