namespace Playhouse.Games.MagicSchool;

internal static class ClothExtensions
{
    public static void Paint(this SpriteRenderer[] renderers, Color color)
    {
        foreach (var renderer in renderers)
            renderer.Color = color;
    }

    /// <summary>Whether a cloth that is let go there meets this place on a hero, however near to the viewer it is carried.</summary>
    public static bool Takes(this Collider place, Vector3 position)
    {
        var box = place.WorldBounds;
        return box.Contains(position with { Z = box.Center.Z });
    }
}
