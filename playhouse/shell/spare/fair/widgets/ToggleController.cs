/*
 * One flag drives both objects in opposite directions, so each call to toggle leaves one on and
 * the other off.
 */
namespace Playhouse.Shell;

/// <summary>Shows one of two objects.</summary>
public sealed class ToggleController : Component
{
    internal SceneObject toggleOff = null!;
    internal SceneObject toggleOn = null!;

    public void toggle(bool value)
    {
        NDebug.Log("toggle: ", value ? "true" : "false");
        toggleOn.Active = value;
        toggleOff.Active = !value;
    }
}
