using Playhouse.Gameplay;

namespace Playhouse.Games.Shapes;

/// <summary>An element of a document.</summary>
public interface IEntity : IAttributes, IResettable
{
    /// <summary>The name of its element.</summary>
    string GetTypeName();

    /// <summary>Takes over what another entity holds.</summary>
    /// <returns>Itself.</returns>
    IEntity Copy(IEntity entity);
}
