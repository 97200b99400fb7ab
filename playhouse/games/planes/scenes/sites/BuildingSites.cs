using Playhouse.Gameplay;
using Playhouse.Shell;

namespace Playhouse.Games.Planes;

/// <summary>The places in the sky at which something can be built: isles that the plane passes, with a button into their game.</summary>
internal static class BuildingSites
{
    /// <summary>The folder of the buttons' drawings.</summary>
    public const string Folder = "planes/game-buttons";

    // Of the middle of a site: clear of the ground, and where there are clouds.
    private const float Lowest = 5;
    private const float Highest = 33;

    /// <summary>From where a flight begins to the first site on either side.</summary>
    private const float Way = 80;

    /// <summary>The field of view in degrees at which exactly 10.8 units of the height are seen.</summary>
    private const float View = 56.74f;

    /// <summary>The area in which the game is offered: a fast plane is in it for three seconds.</summary>
    private static readonly Vector2 _zone = (40, 20);

    /// <summary>Where the plane comes back: over what was built.</summary>
    private static readonly Vector2 _wayOut = (-1, 1.8f);

    public static BuildingSite[] In(IslandType world) => world is IslandType.PlaneFuture or IslandType.PlaneSuperhero
        ? [Bridges.Site, LaunchPad.Site]
        : [Bridges.Site, RocketWorkshop.Site];

    /// <param name="camera">Of the flight.</param>
    /// <param name="flight">All that must not go on behind a game.</param>
    /// <returns>The ways in and out.</returns>
    public static MiniGameController[] AddTo(
        SceneObject root, SceneObject camera, SceneObject[] flight, Component flightHint, Narrator narrator)
    {
        var hand = root.AddHand();
        MiniGameController[] zones = [.. In(DefaultPlane.World).Select((site, i) =>
            Add(site, PlaneGarageController.WayOut + (i % 2 == 0 ? Way : -Way)))];
        RecurringPlace[] places = Array.ConvertAll(zones, static zone => zone.Get<RecurringPlace>()!);
        foreach (var spawner in flight.SelectMany(static part => part.GetAllBelow<Spawner>(Search.All)))
            if (spawner.cameraYMin < Highest)
                spawner._sites = places;
        return zones;

        MiniGameController Add(BuildingSite site, float place)
        {
            var zone = new MiniGameController { _minigameFov = View, _planeExitOffset = _wayOut };
            var recurring = new RecurringPlace { _camera = camera.Transform, _first = place, _lowest = Lowest, _highest = Highest };
            var thing = root.Add($"Site of the {site.Name}", at: (place, Lowest),
                new BoxCollider { Size = _zone, IsTrigger = true }, zone, recurring);
            thing.Layer = Layers.SkyLife;
            zone._cameraTarget = thing.Add("Camera target");
            var tune = new SoundSource { Clip = Content.Sound("building-tune"), Loops = true, PlayOnEnable = true, Group = Music.Tunes };
            var played = thing.Add("Played", tune);
            played.Active = false;
            AddButtons(root, zone, site, new Invitation
            {
                _zone = zone,
                _hand = hand,
                _flightHint = flightHint,
                _narrator = narrator,
                _sound = Content.Sound("building-site"),
                _line = Content.Sound($"say-{site.Name}"),
            });
            BindFlight(root, zone, played, flight);
            thing.Add("Game", new SortingGroup { Order = SkyThing.Behind - 1 }).Add(site.Make(new SiteKit(zone, played, hand, narrator)));
            return zone;
        }
    }

    private static void AddButtons(SceneObject root, MiniGameController zone, BuildingSite site, Invitation invitation)
    {
        var ways = root.Add($"Ways to the {site.Name}");
        var offer = ways.Add("Way in", new Canvas { Order = FlightEnd.Order });
        ways.Add(new FreeFlightOffer { _offer = offer });
        zone._buttonEnterObject = AddButton(offer, $"button-{site.Name}", LayoutRect.At(Alignment.BottomRight, (-50, 50), (290, 290)));
        zone._buttonEnterObject.Add(invitation);
        zone._buttonExitObject = AddButton(ways.Add("Way out", new Canvas { Order = FlightEnd.Order }),
            "button-to-plane", LayoutRect.At(Alignment.BottomLeft, (30, 30), (190, 190)));
    }

    private static SceneObject AddButton(SceneObject canvas, string drawing, LayoutRect place)
    {
        var button = canvas.Add(drawing, place, new FigureFrame { Figure = Content.Figure(drawing) }, new Button(), new PopInOnEnable());
        button.Active = false;
        return button;
    }

    private static void BindFlight(SceneObject root, MiniGameController zone, SceneObject played, SceneObject[] flight)
    {
        var picked = root.GetBelow<PickedLayers>()!;
        zone._onMinigameInit.Add(() =>
        {
            SwitchTo(isGame: true);
            picked.Pick(1 << Layers.SkyGames);
            Vehicles.MusicPlayer.Instance.MuteMusic();
            Content.Sound("game-opens").PlayOnce();
        });
        zone._onMinigameExit.Add(() =>
        {
            SwitchTo(isGame: false);
            picked.PickUsual();
            Vehicles.MusicPlayer.Instance.ResumeOriginalMusic();
            Content.Sound("game-closes").PlayOnce();
        });

        void SwitchTo(bool isGame)
        {
            foreach (var part in flight)
                part.Active = !isGame;
            played.Active = isGame;
        }
    }
}
