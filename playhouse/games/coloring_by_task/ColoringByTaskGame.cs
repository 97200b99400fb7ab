using Playhouse.Services;
using Playhouse.Shell;

namespace Playhouse.Games.ColoringByTask;

/// <summary>Pictures whose zones show numbers, letters or sums, and paints that show the answers.</summary>
internal static class ColoringByTaskGame
{
    public const string Pack = "coloring_by_task";

    private const string Scene = "ColoringByCode";

    public static GameModule Module => new()
    {
        Islands = [new(GamesType.ColoringByCode, Scene, Pack)],
        Packs = [Pack],
        Scenes =
        [
            new(Scene, static () => new ColoringByTaskScene(PictureStrip.Key)),
            // The way there is that of a child, who chooses a picture in the row.
            new("ColoringByCodePicture", static () => new ColoringByTaskScene(Studio.Key)),
        ],
        Templates =
        [
            new(PictureStrip.Key, PictureStrip.Make) { ArtFolders = PictureStrip.ArtFolders },
            new(Studio.Key, Studio.Make) { ArtFolders = Studio.ArtFolders },
            .. PictureTemplate.All,
        ],
        Configurations = PlayModes.Configurations,
    };
}
