namespace Playhouse.Books;

/// <summary>A cell of a grid that <see cref="SpatialAStar{TPathNode, TUserContext}"/> searches.</summary>
/// <typeparam name="TUserContext">Who wants to walk there.</typeparam>
public interface IPathNode<TUserContext>
{
    /// <summary>What a step onto it costs; 0 bars the way.</summary>
    float IsWalkable(TUserContext context);

    /// <summary>Whether a diagonal step may cut its corner while it is barred. For searches that take such steps.</summary>
    bool CanPassDiagonally(TUserContext context);
}
