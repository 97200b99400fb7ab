/*
 * Scales the angles before making a quaternion from them, so turns beyond 360 degrees are not cut
 * short.
 */
namespace Stage;

/// <summary>Turns about the object's own axes, over full turns too.</summary>
internal sealed class TurnTween(Transform target, Vector3 angles, float seconds) : Tween(target, seconds)
{
    private Quaternion _start;

    private protected override void ReadStart(bool goesOn) => _start = target.LocalRotation;

    private protected override void Show(float share, int pass)
    {
        // With share 0.5 in pass 2, this turns 2.5 times the angles.
        if (Settings.Loop == Loop.Incremental)
            share += pass;
        target.LocalRotation = _start * Quaternion.FromAngles(angles * share);
    }
}
