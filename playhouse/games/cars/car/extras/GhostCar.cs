/*
 * Samples the speed twice a second in an endless coroutine and turns it into two animator flags,
 * which keep their values between the thresholds.
 */
namespace Playhouse.Games.Cars;

/// <summary>A car whose face tells how fast it is.</summary>
public sealed class GhostCar : CarAnimatorSync
{
    internal float minVelocity = 2;
    internal float middleVelocity = 3;
    internal float maxVelocity = 18;

    private static readonly NameId _eyeBlink = "EyeBlink";
    private static readonly NameId _isMoving = "IsMoving";
    private static readonly NameId _isFast = "IsFast";

    public void EnableAnimator() => Begin();

    public void EnableEyeBlink() => Animator.Set(_eyeBlink, true);

    public void DisableEyeBlink() => Animator.Set(_eyeBlink, false);

    private protected override IEnumerator<Wait> Follow()
    {
        var pause = Wait.Seconds(0.5f);
        while (true)
        {
            // Without the sign, driving backwards counts like driving forwards.
            Show(MathF.Abs(Speed));
            yield return pause;
        }
    }

    /// <summary>A fast car that slows down stays thrilled until it almost stands.</summary>
    private void Show(float speed)
    {
        // With the default limits, 20 sets IsFast, a drop to 10 sets IsMoving and leaves IsFast
        // on, and 1 clears both. At exactly 18 no branch applies, and the flags stay.
        if (speed > minVelocity && speed < maxVelocity)
        {
            Animator.Set(_isMoving, true);
        }
        else if (speed > maxVelocity)
        {
            Animator.Set(_isFast, true);
        }
        else if (speed < middleVelocity)
        {
            Animator.Set(_isFast, false);
            Animator.Set(_isMoving, false);
        }
    }
}
