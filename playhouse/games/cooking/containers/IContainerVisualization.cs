using Playhouse.Gameplay;

namespace Playhouse.Games.Cooking;

/// <summary>Shows what has gone into a container.</summary>
public interface IContainerVisualization
{
    void SetData(ColorIdentifierData colorIdentifierData);

    void CollectIdentifier(IObjectIdentifier identifier);

    void ResetVisualization();
}
