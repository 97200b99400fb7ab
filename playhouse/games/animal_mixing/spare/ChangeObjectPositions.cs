namespace Playhouse.Games.AnimalMixing;

/// <summary>Puts its object elsewhere on a narrow screen.</summary>
internal sealed class ChangeObjectPositions : Component
{
    internal Vector2 replacePosition;

    protected override void OnStart()
    {
        if (NarrowScreen.IsSeenBy(Camera.Main))
            Transform.Position = replacePosition;
    }
}
