namespace Playhouse.Games.Planes;

/// <summary>The road below the plane.</summary>
internal static class RunwayScene
{
    public static void Add(SceneObject root, PlaneWorld world)
    {
        for (var i = -8; i < 12; i++)
            root.Add("Road", at: (i * 9.54f, PlaneAssembly.Road - 0.25f), new SpriteRenderer { Sprite = Content.Art($"{world.Name}-road") });
    }
}
