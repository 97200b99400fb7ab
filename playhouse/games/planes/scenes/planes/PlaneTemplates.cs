/*
 * Offers each plane model as a template, whose factory builds the plane only when it is called.
 */
using Playhouse.Shell;

namespace Playhouse.Games.Planes;

/// <summary>The planes to choose from, in the order of their hangars.</summary>
internal static class PlaneTemplates
{
    public static PlaneModel[] All { get; } =
        [PropellerPlane.Model, Helicopter.Model, Jet.Model, HeroPlane.Model, BananaPlane.Model];

    /// <summary>
    /// A query that runs anew each time it is enumerated, and so gives new templates, while the
    /// models in All stay the same.
    /// </summary>
    public static IEnumerable<GameTemplate> AsTemplates =>
        from model in All
        select new GameTemplate(model.Key, () => PlaneBuilder.Make(model))
        {
            ArtFolders =
            [
                $"planes/{model.Drawing}", "planes/pilot", "planes/interface", "planes/sky",
                "shared/figures", "shared/particles", "garage/heroes",
            ],
        };
}
