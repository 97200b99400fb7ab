namespace Playhouse.Games.Cooking;

/// <summary>Seam.</summary>
internal static class SoupRoom
{
    public static SceneObject Make(Cafe cafe) => new("Soup");
}
