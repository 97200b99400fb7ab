using Director.Books;
using Stage;

namespace Director.Trials;

/// <summary>Scenes that try out what the stage can do; the app never sees them.</summary>
public static class TrialScenes
{
    /// <summary>The folder of their packs, for <see cref="HostOptions.ExtraPacks"/>.</summary>
    public static string Packs => Path.Combine(AppContext.BaseDirectory, "trial-packs");

    public static void Register()
    {
        BooksScene.Register();
        Scenes.Register<AnswerTrial>("AnswerTrial");
        Scenes.Register<BlocksTrial>("BlocksTrial");
        Scenes.Register<BoatTrial>("BoatTrial");
        Scenes.Register<BookWindowsTrial>("BookWindowsTrial");
        Scenes.Register<CardsTrial>("CardsTrial");
        Scenes.Register<CarTrial>("CarTrial");
        Scenes.Register<DeepTrial>("DeepTrial");
        Scenes.Register<DownloadsTrial>("DownloadsTrial");
        Scenes.Register<DriverTrial>("DriverTrial");
        Scenes.Register<EasesTrial>("EasesTrial");
        Scenes.Register<FeedingTrial>("FeedingTrial");
        Scenes.Register<FigureTrial>("FigureTrial");
        Scenes.Register<FleetTrial>("FleetTrial");
        Scenes.Register<FlightTrial>("FlightTrial");
        Scenes.Register<FlipBookTrial>("FlipBookTrial");
        FlightsTrial.Register();
        Scenes.Register<FriendsTrial>("FriendsTrial");
        Scenes.Register<GarageTrial>("GarageTrial");
        Scenes.Register<GlideTrial>("GlideTrial");
        Scenes.Register<GuestMovesTrial>("GuestMovesTrial");
        Scenes.Register<GuestsTrial>("GuestsTrial");
        Scenes.Register<HallMagicTrial>("HallMagicTrial");
        Scenes.Register<HangarsTrial>("HangarsTrial");
        Scenes.Register<HatchingTrial>("HatchingTrial");
        Scenes.Register<HeroTrial>("HeroTrial");
        Scenes.Register<HoldTrial>("HoldTrial");
        Scenes.Register<IslandsTrial>("IslandsTrial");
        Scenes.Register<KitTrial>("KitTrial");
        Scenes.Register<LinesTrial>("LinesTrial");
        Scenes.Register<MaskTrial>("MaskTrial");
        Scenes.Register<MeadowTrial>("MeadowTrial");
        Scenes.Register<PagesTrial>("PagesTrial");
        Scenes.Register<PaintingTrial>("PaintingTrial");
        Scenes.Register<ParticlesTrial>("ParticlesTrial");
        Scenes.Register<PiecesTrial>("PiecesTrial");
        Scenes.Register<PilotTrial>("PilotTrial");
        Scenes.Register<PlaneFleetTrial>("PlaneFleetTrial");
        Scenes.Register<PopupsTrial>("PopupsTrial");
        Scenes.Register<PrivacyTrial>("PrivacyTrial");
        Scenes.Register<ReflectionTrial>("ReflectionTrial");
        Scenes.Register<SceneryTrial>("SceneryTrial");
        Scenes.Register<SailorTrial>("SailorTrial");
        Scenes.Register<ScreensTrial>("ScreensTrial");
        Scenes.Register<SeaSkyTrial>("SeaSkyTrial");
        Scenes.Register<ShoresTrial>("ShoresTrial");
        Scenes.Register<SkyLifeTrial>("SkyLifeTrial");
        Scenes.Register<SkyThingsTrial>("SkyThingsTrial");
        Scenes.Register<StarPicturesTrial>("StarPicturesTrial");
        Scenes.Register<SleighTrial>("SleighTrial");
        Scenes.Register<SlingsTrial>("SlingsTrial");
        Scenes.Register<SoundsTrial>("SoundsTrial");
        Scenes.Register<SurfaceTrial>("SurfaceTrial");
        Scenes.Register<ThingsTrial>("ThingsTrial");
        Scenes.Register<ToysTrial>("ToysTrial");
        VisitsTrial.Register();
        Scenes.Register<WheelTrial>("WheelTrial");
    }
}
