using Playhouse.Shell;

namespace Playhouse.Games.Cars;

/// <summary>A place on the map to which a race leads.</summary>
/// <param name="Name">The place's name, by which its templates, its drawings and its voice line are found.</param>
/// <param name="Race">The race whose road leads there.</param>
/// <param name="Folder">The folder with the drawings of its background and of its finish.</param>
/// <param name="Sky">The sky's colors at the horizon and above.</param>
/// <param name="Ground">The colors below the background's far row and its near one, which are seen only from high up.</param>
internal sealed record RacePlace(
    string Name, RaceKind Race, string Folder, (string Bottom, string Top) Sky, (string Far, string Near) Ground)
{
    /// <summary>Its spot on the map, in pixels from the upper left.</summary>
    public required Vector2 OnMap { get; init; }

    public string Drawings => Name.ToLowerInvariant();

    public Template? Finish => Templates.Find(FinishKey);

    public Template? Background => Templates.Find(BackgroundKey);

    public IEnumerable<GameTemplate> AsTemplates =>
    [
        new(FinishKey, () => RaceFinish.Make(Drawings, Race.Dress))
        {
            ArtFolders = ["cars/finish", "garage/photo", "shared/particles", Folder],
        },
        new(BackgroundKey, () => RaceBackground.Make(Drawings, Sky, Ground)) { ArtFolders = [Folder] },
    ];

    private string FinishKey => $"Cars/Finish/{Name}";

    private string BackgroundKey => $"Cars/Background/{Name}";
}
