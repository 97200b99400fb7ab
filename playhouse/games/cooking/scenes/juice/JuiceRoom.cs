namespace Playhouse.Games.Cooking;

/// <summary>Seam.</summary>
internal static class JuiceRoom
{
    public static SceneObject Make(Cafe cafe) => new("Juice");
}
