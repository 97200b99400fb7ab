/*
 * Builds the map scene: managers, camera and music first, then one button for each entry of
 * RacePlaces.All. Each button carries the race's scene and the place's details, so a tap has all
 * that it needs to go there. The same spots are handed to the hint, whose hand can then point at
 * them.
 */
using Playhouse.Gameplay;
using Playhouse.Games.Garage;
using Playhouse.Shell;

namespace Playhouse.Games.Cars;

/// <summary>The map, on which the child picks a place to drive to.</summary>
internal sealed class PlacesScene : SceneDefinition
{
    protected override IReadOnlyList<string> Packs => [.. base.Packs, "garage"];

    protected override IReadOnlyList<string> ArtFolders => ["cars/map"];

    protected override void Build(SceneObject root)
    {
        root.AddManagers();
        root.Add("Map", new MapScene(), new LoadingScreen());
        root.Add("Camera", new Camera());
        root.AddMusic("Music", "cars-street").PlayOnEnable = true;
        root.AddBackdrop("map-land");
        var narrator = root.AddNarrator("cars-map", (SpeechType.IntroductionStart, ["say-map"]));
        // The narrator has to exist before this, as each button is wired to hush it. The spread
        // runs AddPlace at once, so all spots stand before the hint gets them.
        Transform[] places = [.. RacePlaces.All.Select(place => AddPlace(root, place, narrator).Transform)];

        root.Add("Hint", new PressHint { _hand = root.AddHand(), _places = places });
        var loader = new SceneLoader();
        root.Add(GameFrame.MakeStepBack(loader.SendEventBackToGameMenu, loader.LoadPreviousScene)).Add(loader);
    }

    private static SceneObject AddPlace(SceneObject root, RacePlace place, Narrator narrator)
    {
        var button = new MapPieceButton
        {
            referenceLoadScene = ConstantsCars.GetScenePathByName(place.Race.Scene),
            locationReference = place.Finish,
            locationBackgroundReference = place.Background,
            locationNameAnalytics = place.Name,
        };
        // Choosing a place cuts the narrator short.
        button._chosen.Add(narrator.Hush);
        var spot = root.Add(place.Name, at: Backdrops.PointAt(place.OnMap),
            new SpriteRenderer { Sprite = Art("map-glow"), Order = -1 },
            new Tickles { _sound = Sound("pop") },
            new Sound { clip = Sound($"say-{place.Drawings}") },
            button);
        var island = spot.Add(Figure($"map-{place.Drawings}"));
        // Only a drawing with a part named "sails" turns; for the others Find gives null and the
        // chain is skipped.
        island.Find("sails")?.Transform.TurnBy(-360, 8).Ease(Ease.Linear).Endless();
        return spot;
    }
}
