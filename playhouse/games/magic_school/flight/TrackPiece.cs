using Playhouse.Core;

namespace Playhouse.Games.MagicSchool;

/// <summary>A stretch of the raccoon's way, which shows one of its things at a time.</summary>
public sealed class TrackPiece : Component
{
    /// <summary>The piece is seen while this is near the camera.</summary>
    internal Transform centerPoint = null!;

    /// <summary>
    /// Groups of food and obstacles, each a tree of its own, and all switched off as the scene begins. What they hold lies to the right of the piece's middle, as
    /// <see cref="TrackController"/> tells. Together their food covers every height at which the raccoon can fly, so that it finds some
    /// at the left edge too, when nobody steers. With less than two foods a group on average, a child who steers has enough after about
    /// half a minute.
    /// </summary>
    internal SceneObject[] entertainmentObjects = [];

    private Queue<int>? entertainmentObjectsOrder;

    /// <summary>It holds one already, which will be seen when the piece is.</summary>
    public bool hasEnabledEntertainment { get; private set; }

    public void CreateIndexOrders() => entertainmentObjectsOrder = CreateIndexOrder(entertainmentObjects.Length);

    public static Queue<int> CreateIndexOrder(int length) => new(Enumerable.Range(0, length).ToArray().Shuffle());

    /// <summary>Each once, then by chance.</summary>
    public void EnableRandomObjects()
    {
        entertainmentObjectsOrder ??= CreateIndexOrder(entertainmentObjects.Length);
        if (!entertainmentObjectsOrder.TryDequeue(out var index))
            index = Chance.Range(0, entertainmentObjects.Length);
        if (hasEnabledEntertainment || entertainmentObjects.Length == 0)
            return;
        entertainmentObjects[index].Active = true;
        hasEnabledEntertainment = true;
    }

    public void DisableObjects()
    {
        foreach (var entertainment in entertainmentObjects)
            entertainment.Active = false;
        hasEnabledEntertainment = false;
    }
}
