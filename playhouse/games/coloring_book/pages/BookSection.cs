using Playhouse.Services;

namespace Playhouse.Games.ColoringBook;

/// <summary>A chapter of the book. Its name is also that of its folder, and begins the names of its drawings.</summary>
internal sealed record BookSection(MiniGamesType Type, string Name, IReadOnlyList<PageConfig> Pages)
{
    public static IReadOnlyList<BookSection> All =>
    [
        Of(MiniGamesType.ColoringAnimals, "animals", "fox", "hedgehog", "owl", "bear"),
        Of(MiniGamesType.ColoringOcean, "ocean", "whale", "octopus", "turtle", "crab"),
        Of(MiniGamesType.ColoringTransport, "transport", "train", "tractor", "rocket", "airballoon"),
        Of(MiniGamesType.ColoringToys, "toys", "teddy", "robot", "rocking-horse", "duck"),
        Of(MiniGamesType.ColoringSweets, "sweets", "cupcake", "icecream", "gingerbread", "cake"),
    ];

    /// <summary>Makes a section, whose blank sheet comes last.</summary>
    private static BookSection Of(MiniGamesType type, string name, params IEnumerable<string> drawings) =>
        new(type, name, [.. drawings.Select(drawing => new ColoringPageConfig(drawing)), new PageConfig($"blank-{name}")]);
}
