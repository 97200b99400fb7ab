using Playhouse.Shell;

namespace Playhouse.Games.Cars;

/// <summary>A place on the map to which a race leads.</summary>
/// <param name="Name">In its templates' keys and the names of its drawings and of its voice line.</param>
/// <param name="Race">The race whose road leads there.</param>
/// <param name="Folder">The folder with the drawings of its background and of its finish.</param>
/// <param name="Sky">Its colours at the horizon and above.</param>
/// <param name="Ground">Below the far row of its background and the near one, for whoever looks down from high up.</param>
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
