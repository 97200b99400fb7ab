namespace Playhouse.Games.Cars;

/// <summary>Sets a number of the animator to the share of a speed that the car has.</summary>
public sealed class CarVelocityAnimation : CarAnimatorSync
{
    internal string parameter = "Velocity";
    internal float maxVelocity = 30;
    internal float animationOffset;

    private protected override IEnumerator<Wait> Follow()
    {
        NameId name = parameter;
        while (true)
        {
            yield return Wait.EndOfFrame;
            Animator.Set(name, Calc.Clamp01(Speed / maxVelocity + animationOffset));
        }
    }
}
