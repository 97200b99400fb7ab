using Playhouse.Shell;

namespace Playhouse.Games.Planes;

/// <summary>The planes to choose from, in the order of their hangars.</summary>
internal static class PlaneTemplates
{
    public static IReadOnlyList<PlaneModel> All { get; } =
    [
        new("Propeller", "propeller-plane", IslandType.PlaneStandart),
        new("Helicopter", "helicopter", IslandType.PlaneHelicopter),
        new("Jet", "jet", IslandType.PlaneFuture),
        new("Hero", "hero-plane", IslandType.PlaneSuperhero),
        new("Ribbon", "ribbon-plane", IslandType.PlaneWonderPlane),
    ];

    public static IEnumerable<GameTemplate> AsTemplates =>
        from model in All
        select new GameTemplate(model.Key, () => PlaneAssembly.Make(model))
        {
            ArtFolders = [$"planes/{model.Drawing}", "planes/pilot", "shared/figures", "garage/heroes", "planes/sky"],
        };
}
