namespace Playhouse.Tests;

/// <summary>What a child can tell a thing by.</summary>
internal static class Look
{
    /// <summary>The pictures that it shows now, each with its color, and the texts.</summary>
    public static string Of(SceneObject thing) => string.Join(' ',
        thing.GetAllBelow<Renderer>().Where(static picture => picture.IsRunning).Select(Describe));

    private static string Describe(Renderer picture)
    {
        var sprite = (picture as SpriteRenderer)?.Sprite ?? (picture as Image)?.Sprite;
        // Parts of different drawings may have the same name.
        return $"{sprite?.Name} {sprite?.Source} {(picture as Label)?.Text} {picture.Color}";
    }
}
