/*
 * Hides waterRunway when a collider with the location tag is entered and shows it when one is
 * left; as OnStart hides it too, it first appears after such an exit.
 */
namespace Playhouse.Games.Planes.Old;

/// <summary>Shows a landing place on the water while the plane isn't over land.</summary>
public sealed class RunwayWater : Component, ITriggerEnter, ITriggerExit
{
    internal SceneObject? waterRunway;

    protected override void OnStart()
    {
        if (waterRunway == null)
            Enabled = false;
        else
            waterRunway.Active = false;
    }

    public void OnTriggerEnter(Collider other) => ShowOver(other, isLand: true);

    public void OnTriggerExit(Collider other) => ShowOver(other, isLand: false);

    private void ShowOver(Collider location, bool isLand)
    {
        // Colliders with another tag change nothing.
        if (location.SceneObject.Tag == ConstantsPlanes.locationTag)
            waterRunway.Alive()?.Active = !isLand;
    }
}
