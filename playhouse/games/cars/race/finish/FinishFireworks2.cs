/*
 * Publishes itself on waking, and switches on its listed objects when StartFireWorks is called.
 */
using Playhouse.Gameplay;

namespace Playhouse.Games.Cars;

/// <summary>The fireworks over the driver's pose.</summary>
public sealed class FinishFireworks2 : SoleComponent<FinishFireworks2>
{
    internal SceneObject?[] partciles = [];

    protected override void OnWake() => PublishIfFirst();

    public void StartFireWorks()
    {
        // An entry for which Alive gives null is passed over.
        foreach (var firework in partciles)
            firework.Alive()?.Active = true;
    }
}
