/*
 * Sets the inherited scroll velocity back to 0 a while after a bend starts, as the empty
 * UpdateVelocity leaves it as it is.
 */
namespace Playhouse.Games.Cars;

/// <summary>Swings when it is given a velocity.</summary>
public sealed class SwipeBendMainMenu : SwipeBendBase
{
    internal float _minBendDuration = 0.5f;

    protected override void StartBendTween()
    {
        base.StartBendTween();
        StartCoroutine(ForgetVelocity());
    }

    protected override void UpdateVelocity() { }

    private IEnumerator<Wait> ForgetVelocity()
    {
        yield return Wait.Seconds(_minBendDuration);
        _scrollVelocity = 0;
    }
}
