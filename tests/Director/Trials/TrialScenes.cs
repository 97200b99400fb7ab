/*
 * Makes the trial scenes known to the stage by name. Register goes through them one by one: a
 * plain scene goes through Add, which uses the name of its type as the key, while a few types
 * bring a Register of their own.
 */
using Director.Books;
using Stage;

namespace Director.Trials;

/// <summary>Scenes that try out what the stage can do; the app never sees them.</summary>
public static class TrialScenes
{
    /// <summary>The folder of their packs, for <see cref="HostOptions.ExtraPacks"/>.</summary>
    public static string Packs => Path.Combine(AppContext.BaseDirectory, "trial-packs");

    /// <summary>
    /// A new trial can be opened by its name only after it has been registered, here or by a
    /// Register that is called from here.
    /// </summary>
    public static void Register()
    {
        BooksScene.Register();
        Add<AnswerTrial>();
        Add<BlocksTrial>();
        Add<BoatTrial>();
        Add<BookWindowsTrial>();
        Add<CardsTrial>();
        Add<CarTrial>();
        Add<DeepTrial>();
        Add<DownloadsTrial>();
        Add<DriverTrial>();
        Add<EasesTrial>();
        Add<FeedingTrial>();
        Add<FigureTrial>();
        Add<FleetTrial>();
        Add<FlightTrial>();
        Add<FlipBookTrial>();
        FlightsTrial.Register();
        Add<FriendsTrial>();
        Add<GarageTrial>();
        Add<GlideTrial>();
        Add<GuestMovesTrial>();
        Add<GuestsTrial>();
        Add<HallMagicTrial>();
        Add<HangarsTrial>();
        Add<HatchingTrial>();
        Add<HeroTrial>();
        Add<HoldTrial>();
        Add<IslandsTrial>();
        Add<KitTrial>();
        Add<LinesTrial>();
        Add<MaskTrial>();
        Add<MeadowTrial>();
        Add<PagesTrial>();
        Add<PaintingTrial>();
        Add<ParticlesTrial>();
        Add<PiecesTrial>();
        Add<PilotTrial>();
        Add<PlaneFleetTrial>();
        Add<PopupsTrial>();
        Add<PrivacyTrial>();
        Add<ReflectionTrial>();
        Add<SceneryTrial>();
        Add<SailorTrial>();
        Add<ScreensTrial>();
        Add<SeaSkyTrial>();
        Add<ShoresTrial>();
        Add<SkyLifeTrial>();
        Add<SkyThingsTrial>();
        Add<StarPicturesTrial>();
        Add<SleighTrial>();
        Add<SlingsTrial>();
        Add<SoundsTrial>();
        Add<SurfaceTrial>();
        Add<ThingsTrial>();
        Add<ToysTrial>();
        // Registers one scene for each port. Its constructor needs the port, so it can't meet the
        // new() constraint of Add.
        VisitsTrial.Register();
        Add<WheelTrial>();
    }

    /// <summary>
    /// The key is the bare type name without its namespace, such as "SoundsTrial". Renaming a class
    /// therefore renames its scene, and two trials of the same name in different namespaces would
    /// claim the same key.
    /// </summary>
    private static void Add<T>() where T : SceneDefinition, new() => Scenes.Register<T>(typeof(T).Name);
}
