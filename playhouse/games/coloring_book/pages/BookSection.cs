using Playhouse.Services;

namespace Playhouse.Games.ColoringBook;

/// <summary>A chapter of the book. Its name is also that of its folder, and begins the names of its drawings.</summary>
internal sealed record BookSection(MiniGamesType Type, string Name, IReadOnlyList<PageConfig> Pages)
{
    /// <summary>The drawings that hang beside a blank sheet.</summary>
    private const int Room = 6;

    public static IReadOnlyList<BookSection> All =>
    [
        Of(MiniGamesType.ColoringAnimals, "animals", "fox", "hedgehog", "owl", "bear"),
        Of(MiniGamesType.ColoringOcean, "ocean", "whale", "octopus", "turtle", "crab"),
        Of(MiniGamesType.ColoringTransport, "transport", "train", "tractor", "rocket", "airballoon"),
        Of(MiniGamesType.ColoringToys, "toys", "teddy", "robot", "rocking-horse", "duck"),
        Of(MiniGamesType.ColoringSweets, "sweets", "cupcake", "icecream", "gingerbread", "cake"),
    ];

    /// <summary>Makes a section, whose blank sheet comes last.</summary>
    internal static BookSection Of(MiniGamesType type, string name, params string[] drawings) => drawings.Length <= Room
        ? new(type, name, [.. drawings.Select(drawing => new ColoringPageConfig(drawing)), new PageConfig($"blank-{name}")])
        : throw new ArgumentException($"The section \"{name}\" has room for {Room} drawings, and names {drawings.Length}: "
            + "move one to another section, or make a new one");
}
