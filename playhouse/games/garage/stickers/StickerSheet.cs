namespace Playhouse.Games.Garage;

/// <summary>What one platform offers.</summary>
/// <param name="Type">The name by which its stickers find the platform.</param>
/// <param name="Stickers">The names of their drawings.</param>
public sealed record StickerSheet(string Type, string[] Stickers)
{
    /// <summary>The platform also has the stickers that the child has earned.</summary>
    public bool HasEarned { get; init; }

    /// <param name="pack">Where the drawings are: "sticker-cat" for "cat".</param>
    public static StickerSheet Of(string type, string pack, params IEnumerable<string> names) =>
        new(type, [.. names.Select(name => $"{pack}/sticker-{name}")]);
}
