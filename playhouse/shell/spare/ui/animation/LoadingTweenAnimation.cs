/*
 * Enabling starts an endless turn for each entry, and disabling kills it, so turns don't pile up.
 */
namespace Playhouse.Shell;

/// <summary>Turns things round and round while something loads.</summary>
public sealed class LoadingTweenAnimation : Component
{
    internal RotateContent[] rotateContents = [];

    protected override void OnEnable()
    {
        foreach (var content in rotateContents)
        {
            // Each enabling begins at zero, not at the angle where the last turn was killed.
            content.rectTransform.LocalAngles = Vector3.Zero;
            content.rectTransform.TurnBy(content.endRotationValues, content.duration).Ease(Ease.Linear).Endless();
        }
    }

    protected override void OnDisable()
    {
        foreach (var content in rotateContents)
            Tweens.Kill(content.rectTransform);
    }
}
