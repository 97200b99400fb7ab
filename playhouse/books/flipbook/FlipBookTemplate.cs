namespace Playhouse.Books.FlipBook;

/// <summary>The book on its table, with camera, sparkles and sound, as the player makes it for each book of this kind.</summary>
public static class FlipBookTemplate
{
    public const string Key = "FlipBook";

    public static Template Make() => new(Key, static () => new SceneObject(Key));
}
