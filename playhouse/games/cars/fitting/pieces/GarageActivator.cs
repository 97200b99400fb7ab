/*
 * Switches things on where their element's world equals the preferred GarageName, and off
 * elsewhere; without preferences they stay as they are.
 */
using UserPreferences = Playhouse.Shell.UserPreferences;

namespace Playhouse.Games.Cars;

/// <summary>Dresses a garage for the world of the chosen car.</summary>
public sealed class GarageActivator : Component
{
    internal GarageElement[] elements = [];

    protected override void OnStart()
    {
        if (UserPreferences.Instance is not { GarageName: var world })
            return;
        // A thing listed under two worlds obeys the later element.
        foreach (var element in elements)
            foreach (var thing in element.objectsToActivate)
                thing.Active = element.garage == world;
    }
}
