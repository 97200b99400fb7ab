namespace Playhouse.Shell;

/// <summary>The two kinds of rails that lie around the rides.</summary>
internal static class FairRails
{
    public static Template Oval { get; } = new("Oval rails", static () => new SceneObject("Rails", new AttractionRails()));

    public static Template Hilly { get; } = new("Hilly rails", static () => new SceneObject("Rails", new AttractionRails()));
}
