namespace Playhouse.Books.FlipBook;

/// <summary>How a book on the table and its surroundings look where it brings no pictures of its own.</summary>
internal sealed class FlipBookPictures
{
    public Texture Background { get; } = Find("background");

    public Texture Floor { get; } = Find("floor");

    public Texture Table { get; } = Find("table");

    public Texture Cover { get; } = Find("cover");

    public Texture Endpaper { get; } = Find("endpaper");

    public Texture Binding { get; } = Find("binding");

    public Texture Pages { get; } = Find("pages");

    public Sprite Shadow { get; } = Content.Art("flipbook-shadow");

    public IReadOnlyList<Sprite> Sparkles { get; } = [Content.Art("little-star"), Content.Art("twinkle")];

    private static Texture Find(string name) => Content.Art($"flipbook-{name}").Texture;
}
