/*
 * Puts together the flight through the world of DefaultPlane, which decides both the art to load
 * and the scenery to build. Build makes the camera and the scenery first, then the session, and
 * last the hints and the building sites, which are handed what came before.
 */
using Playhouse.Shell;

namespace Playhouse.Games.Planes;

/// <summary>The sky above the plane's own world, from the road up to the stars.</summary>
internal sealed class FlightScene : SceneDefinition
{
    /// <summary>
    /// Looked up at each use and not kept, so it follows the plane of the moment.
    /// </summary>
    private static PlaneWorld World => PlaneWorlds.Of(DefaultPlane.World);

    protected override IReadOnlyList<string> Packs => [.. base.Packs, "garage"];

    protected override IReadOnlyList<string> ArtFolders =>
    [
        World.Folder, World.HangarFolder, "planes/sky", "planes/flyers", "planes/clouds", "planes/space", "planes/interface",
        "garage/photo", "garage/guides", "garage/stickers", "shared/particles",
        BuildingSites.Folder, .. BuildingSites.In(DefaultPlane.World).Select(static site => site.Folder),
        .. Encounters.In(DefaultPlane.World).Concat(Encounters.AmongStars).Select(static friend => friend.Folder).Distinct(),
    ];

    protected override void Build(SceneObject root)
    {
        root.AddManagers();
        var camera = PlaneCameraRig.Add(root);
        FlightSky.AddTo(root, camera, World);
        WorldBlocks.AddTo(root, camera, World);
        RunwayScene.AddTo(root, camera.Transform, World);
        SkyThing.AddSparks(root);
        var sky = root.Add("Sky");
        SkyDecor.AddTo(sky, camera, SkyItems.AddTo(sky, camera));
        SkySounds.AddTo(root, World);
        var session = new PlaneGameSession
        {
            _hangarManager = root.Add(new HangarManager { _hangarYOffset = PlaneBuilder.Road - 0.1f, _maxDistance = 49.5f }),
            _freeStickers = FinishPrizes.FreeStickers,
        };
        root.Add("Session", session);
        root.Add("Garage", new PlaneGarageController());
        // The inner call runs first: the end of the flight is added with the session, and its
        // result goes to the hints.
        var hints = FlightHintFactory.AddTo(root, FlightEnd.AddTo(root, session));
        var sites = BuildingSites.AddTo(root, camera, flight: [sky, hints.SceneObject], hints.Get<FlightHint>()!, hints._narrator);
        root.Add(GameFrame.MakeStepBack(StepBack));

        void StepBack()
        {
            // Find gives null when no site is being played, and only then does the step back leave
            // the flight. During a site it calls just that site's Exit.
            if (Array.Find(sites, static site => site.IsPlayed) is { } site)
                site.Exit();
            else
                session.GoVehicleSelectionScene();
        }
    }
}
