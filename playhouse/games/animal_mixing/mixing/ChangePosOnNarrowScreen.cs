namespace Playhouse.Games.AnimalMixing;

/// <summary>Where the <see cref="DragAnimal"/> on its object belongs on a narrow screen.</summary>
internal sealed class ChangePosOnNarrowScreen : Component
{
    internal Vector2 replacePosition;
}
