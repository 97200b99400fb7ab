/*
 * Compares the numbers of its parent with each holder in turn, copies the template of the first
 * that matches and raises the copy. Without a parent, an identifier on it or a match, nothing is
 * made.
 */
using Playhouse.Gameplay;

namespace Playhouse.Games.Cooking;

/// <summary>Makes the mark that belongs to what its object hangs on.</summary>
public sealed class DecalByIdCreator : Component
{
    internal List<DecalHolder> _decalHolder = [];
    internal Color _color;
    internal readonly SceneEvent<SceneObject> _decalCreated = new();

    public void Set()
    {
        if (SceneObject.Parent?.Get<IObjectIdentifier>() is not { } identifier)
            return;
        foreach (var holder in _decalHolder)
        {
            if (!holder.IdentifiersData.Compare(identifier.Identifiers))
                continue;
            var decal = holder.DecalTemplate.Copy();
            // Colored before it is raised, so listeners get the finished mark; one without a
            // colorizer keeps the template's color.
            decal.Get<IColorizer>()?.SetColor(_color);
            _decalCreated.Raise(decal);
            return;
        }
    }
}
