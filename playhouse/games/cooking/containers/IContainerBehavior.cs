namespace Playhouse.Games.Cooking;

/// <summary>Something that food goes into.</summary>
public interface IContainerBehavior
{
    /// <summary>Tells it the colors of what may come.</summary>
    void Init(ColorIdentifierData identifierData);
}
