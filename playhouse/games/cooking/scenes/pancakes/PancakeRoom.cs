namespace Playhouse.Games.Cooking;

/// <summary>Seam.</summary>
internal static class PancakeRoom
{
    public static SceneObject Make(Cafe cafe) => new("Pancakes");
}
