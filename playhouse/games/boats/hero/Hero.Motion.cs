namespace Playhouse.Games.Boats;

// What the sea does to him.
public sealed partial class Hero
{
    private const float CalmAgain = 10;

    private void FeelWater()
    {
        var isBelow = Transform.Position.Y <= _waterLevel && BoatDrag.instance is not { hasDome: true };
        if (isBelow == isUnderWater)
            return;
        isUnderWater = isBelow;
        SetBoolAnimation("isUnderWater", isBelow);
        if (isBelow)
            PlayAnimation(underWaterStart);
        else
            SetBoolAnimation("isSpattering", true);
    }

    private void FeelMotion()
    {
        if (BoatDrag.instance is not { } boat)
            return;
        var velocity = boat.rigid.Velocity;
        if (velocity.X > -3)
            SetBoolAnimation("isMovedBack", false);
        if (!isUnderWater)
        {
            FeelSpeed(velocity.X);
            if (!FeelFall(velocity.Y))
                return;
        }
        if (velocity.Y is > -CalmAgain and <= CalmAgain && !heroAnimation.IsIn(severeFright))
            SetBoolAnimation("isFearing", false);
    }

    /// <summary>Between the limits he goes on with what he does.</summary>
    private void FeelSpeed(float speed)
    {
        if (speed < -5)
            SetBoolAnimation("isMovedBack", true);
        if (speed >= 15)
            SetBoolAnimation("isFastest", true);
        else if (speed < 10)
            SetBoolAnimation("isFastest", false);
    }

    /// <returns>False when he has no eye for anything but his cake.</returns>
    private bool FeelFall(float speed)
    {
        if (MathF.Abs(speed) < velocityForFrighteningAnimation)
            return true;
        if (heroAnimation.IsIn(Cake_))
            return false;
        SetBoolAnimation("isFearing", true);
        if (speed > 0)
            PlayAnimation(severeFright);
        else
            SetIntAnimation("random", Chance.Range(0, 2));
        return true;
    }
}
