/*
 * Runs an endless tween that lifts the object by 1 from its height at the start and lowers it
 * again.
 */
namespace Playhouse.Games.Cars;

/// <summary>An airship floats up and down on the spot.</summary>
public sealed class ArshipMove : Component
{
    /// <summary>
    /// Seconds for one way, so 5 makes a round of 10.
    /// </summary>
    internal float time = 5;

    private const float Height = 1;

    protected override void OnStart()
    {
        Tweens.Kill(Transform);
        var rest = Transform.LocalPosition.Y;
        new Sequence()
            .Append(Transform.MoveLocalYTo(rest + Height, time).Ease(Ease.InSine))
            .Append(Transform.MoveLocalYTo(rest, time).Ease(Ease.OutSine))
            .Loops(-1)
            .BoundTo(this);
    }
}
