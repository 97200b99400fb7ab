using Playhouse.Gameplay;

namespace Playhouse.Games.Boats;

/// <summary>The fireworks of the finish port.</summary>
public sealed class BoastFinishFireworks : SoleComponent<BoastFinishFireworks>
{
    internal SceneObject?[] partciles = [];

    protected override void OnWake() => Publish();

    public void StartFireWorks()
    {
        foreach (var firework in partciles)
            firework.Alive()?.Active = true;
    }
}
