namespace Playhouse.Games.Cooking;

/// <summary>Seam.</summary>
internal static class IceCreamRoom
{
    public static SceneObject Make(Cafe cafe) => new("Ice cream");
}
