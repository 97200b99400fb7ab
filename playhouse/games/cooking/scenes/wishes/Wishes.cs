using Playhouse.Gameplay;

namespace Playhouse.Games.Cooking;

/// <summary>One guest at a time wishes for something, in a cloud. Seam.</summary>
internal sealed class Wishes : Component
{
    internal IReadOnlyList<SceneObject> _guests = [];

    /// <summary>What the room has ready, or can have in the next moment. The room sets it as it is made.</summary>
    internal Func<IReadOnlyList<CafeId>> _inReach = static () => [];

    /// <summary>The one who wishes: a tapped dish goes there.</summary>
    public SceneObject Guest => _guests[1];

    /// <summary>A dish was eaten: whether this is what was wished for.</summary>
    public void Judge(SceneObject guest, IObjectIdentifier dish) { }
}
