using Playhouse.Shell;

namespace Playhouse.Games.Boats;

/// <summary>The boats to choose from, in the order in which they lie in the harbour.</summary>
internal static class BoatTemplates
{
    public static IReadOnlyList<BoatModel> All =>
    [
        new("PirateShip", "pirate-ship", IslandType.BoatPirate) { Mass = 1.5f },
        new("Tug", "tug", IslandType.BoatIndustrial) { HasMotor = true, Mass = 1.4f },
        new("Sailboat", "sailboat", IslandType.BoatStandart),
        new("Speedboat", "speedboat", IslandType.BoatSuperhero) { HasMotor = true, Mass = 1 },
        new("Bathtub", "bathtub", IslandType.BoatMorphing) { Mass = 1.1f },
        new("Submarine", "submarine", IslandType.BoatMorphing) { HasMotor = true, Mass = 2.2f },
    ];

    public static IEnumerable<GameTemplate> AsTemplates =>
        from model in All
        select new GameTemplate(model.Key, () => BoatAssembly.Make(model)) { ArtFolders = [$"boats/{model.Drawing}", "boats/water"] };
}
