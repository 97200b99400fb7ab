/*
 * Switches the objects of photo poses by index; several containers may share one index, and an
 * index without a container leaves everything hidden.
 */
namespace Playhouse.Games.Dressing;

/// <summary>Shows the props of one pose, and hides those of all others.</summary>
public sealed class ScreenShotEmotionObjectEnabler : Component
{
    internal ScreenShotEmotionObjectContainer[] _objectContainers = [];

    public void EnableObjects(int index)
    {
        // Hiding everything first lets an object that is listed for two poses stay on for either.
        DisableObjects();
        foreach (var container in _objectContainers)
            if (container.EmotionIndex == index)
                Toggle(container, true);
    }

    public void DisableObjects()
    {
        foreach (var container in _objectContainers)
            Toggle(container, false);
    }

    private static void Toggle(ScreenShotEmotionObjectContainer container, bool state)
    {
        foreach (var thing in container.Objects)
            thing.Active = state;
    }
}
