/*
 * Remembers the last move it gave the PlaneCamera, so that repeating it does not kill the running
 * damping sequence and begin it anew.
 */
namespace Playhouse.Games.Planes;

/// <summary>Lets the camera lag behind and catch up as the plane is steered, boosted and let go.</summary>
public sealed class PlaneCameraOperator : Component
{
    private OperatorMode _mode;

    private enum OperatorMode
    {
        None = 0,
        Forward = 1,
        Back = 2,
    }

    public void PlayForward()
    {
        if (_mode == OperatorMode.Forward)
            return;
        _mode = OperatorMode.Forward;
        PlaneCamera.instance?.PlayForward(xDamping: 3.5f, yDamping: 2, forwardDuration: 0.5f, backDuration: 3);
    }

    /// <summary>
    /// Skips the check, so a boost replaces even a running Forward, and PlayForward is then ignored
    /// until the mode changes.
    /// </summary>
    public void PlayTurbo()
    {
        _mode = OperatorMode.Forward;
        PlaneCamera.instance?.PlayForward(xDamping: 2.5f, yDamping: 1, forwardDuration: 0.5f, backDuration: 3);
    }

    public void PlayBackward()
    {
        if (_mode == OperatorMode.Back)
            return;
        _mode = OperatorMode.Back;
        PlaneCamera.instance?.PlayBackward(2);
    }

    /// <summary>
    /// Lets the next call through, while the camera's running sequence goes on.
    /// </summary>
    public void SetModeNone() => _mode = OperatorMode.None;
}
