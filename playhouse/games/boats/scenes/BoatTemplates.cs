using Playhouse.Shell;

namespace Playhouse.Games.Boats;

/// <summary>The boats to choose from, in the order in which they lie in the harbor.</summary>
internal static class BoatTemplates
{
    public static IReadOnlyList<BoatModel> All =>
        [PirateShip.Model, Tug.Model, Sailboat.Model, Speedboat.Model, Bathtub.Model, Submarine.Model];

    public static IEnumerable<GameTemplate> AsTemplates =>
        from model in All
        select new GameTemplate(model.Key, () => BoatBuilder.Make(model)) { ArtFolders = [$"boats/{model.Drawing}", "boats/water"] };
}
