namespace Playhouse.Games.Cars;

/// <summary>Tells the animator whether the car is quick.</summary>
public sealed class CarAnimationBool : CarAnimatorSync
{
    internal float _minVelocity = 22;

    private static readonly NameId _isMoving = "IsMoving";

    private protected override IEnumerator<Wait> Follow()
    {
        var pause = Wait.Seconds(0.5f);
        while (true)
        {
            Animator.Set(_isMoving, MathF.Abs(Speed) > _minVelocity);
            yield return pause;
        }
    }
}
