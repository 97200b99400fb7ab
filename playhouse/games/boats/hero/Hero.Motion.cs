/*
 * Turns the hero's height and the boat's velocity into animator flags. On each frame FeelWater
 * runs before FeelMotion, which reads the isUnderWater it leaves: below the surface no new mood
 * begins from speed or fall, though looking back and fear can still end. The moods are kept in the
 * animator and not in fields here.
 */
namespace Playhouse.Games.Boats;

// What the sea does to him.
public sealed partial class Hero
{
    // Speeds of the boat. A mood ends at another speed than it begins, or it would come and go.
    private const float LooksBackFrom = -5;
    private const float LooksBackUntil = -3;
    private const float FastestFrom = 15;
    private const float FastestUntil = 10;
    private const float FearsUntil = 10;
    private const int WaysToFear = 2;
    private const int WaysToCheer = 2;

    private static readonly NameId _isUnderWater = "isUnderWater";
    private static readonly NameId _isSpattering = "isSpattering";
    private static readonly NameId _isMovedBack = "isMovedBack";
    private static readonly NameId _isFastest = "isFastest";
    private static readonly NameId _isFearing = "isFearing";
    private static readonly NameId _random = "random";
    private static readonly NameId _cake = "Cake";
    private static readonly NameId _fun = "funTrigger";

    /// <summary>He is glad, now this way and now that.</summary>
    public void Cheer()
    {
        SetAnimationTrigger(_fun);
        SetIntAnimation(_random, Chance.Range(0, WaysToCheer));
    }

    private void FeelWater()
    {
        // Under a dome he counts as above water at any height.
        var isBelow = Transform.Position.Y <= _waterLevel && BoatDrag.instance is not { hasDome: true };
        // Only a crossing goes on, so the dive starts once. RebindHeroAnimator clears
        // isUnderWater, and if he is still below, the dive starts again when this next runs.
        if (isBelow == isUnderWater)
            return;
        isUnderWater = isBelow;
        SetBoolAnimation(_isUnderWater, isBelow);
        HeroEat.instance?.isActive = !isBelow;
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
        if (velocity.X > LooksBackUntil)
            SetBoolAnimation(_isMovedBack, false);
        if (!isUnderWater)
        {
            FeelSpeed(velocity.X);
            if (!FeelFall(velocity.Y))
                return;
        }
        // Fear begins at velocityForFrighteningAnimation, 20 by default, and ends only within 10:
        // at -12 a frightened hero stays so, at -9 he calms. HeroEat takes no new food while the
        // flag is set.
        if (velocity.Y is > -FearsUntil and <= FearsUntil && !heroAnimation.IsIn(severeFright))
            SetBoolAnimation(_isFearing, false);
    }

    private void FeelSpeed(float speed)
    {
        if (speed < LooksBackFrom)
            SetBoolAnimation(_isMovedBack, true);
        // Between the two limits nothing changes: at 12 he keeps the flag if he came from 16, and
        // stays without it if he came from 9.
        if (speed >= FastestFrom)
            SetBoolAnimation(_isFastest, true);
        else if (speed < FastestUntil)
            SetBoolAnimation(_isFastest, false);
    }

    /// <returns>False while he eats a cake, and feels nothing else.</returns>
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
            SetIntAnimation(_random, Chance.Range(0, WaysToFear));
        return true;
    }
}
