namespace Playhouse.Games.Boats;

/// <summary>What flings boats on the open sea. Every trip has them all.</summary>
internal static class Slings
{
    public static IEnumerable<GenerablObjects> OnTheWay() =>
    [
        SeaRoute.Everywhere([SlingPalm.AsTemplate()], count: 1, needsRoom: true, landing: SlingPalm.Landing),
        SeaRoute.Everywhere([ElasticCatapult.AsTemplate()], count: 1, needsRoom: true),
        SeaRoute.Everywhere([Springboard.AsTemplate()], count: 2, needsRoom: true),
    ];

    /// <summary>Stands in the sea. Buoys keep off it.</summary>
    /// <param name="width">The width of the room that it keeps free.</param>
    public static SceneObject Make(string name, float width)
    {
        var sling = new SceneObject(name, new Sling(), new ObjectView { disableChildren = true, width = -5 });
        sling.Transform.LocalPosition = (0, SeaScene.WaterLine);
        sling.Add("Room", new BoxCollider { Size = (width, 2), IsTrigger = true }).Tag = ConstantsBoat.islandArea;
        return sling;
    }
}
