using Playhouse.Gameplay;
using Playhouse.Games.Garage;
using Playhouse.Shell;

namespace Playhouse.Games.Cars;

/// <summary>The map, on which the child picks a place to drive to.</summary>
internal sealed class PlacesScene : SceneDefinition
{
    /// <summary>Where they stand, in pixels from the upper left. There is room for two more, at (1606, 400) and (1250, 812).</summary>
    private static readonly (string Name, Vector2 At)[] _places =
    [
        ("Town", (372, 786)),
        ("Country", (900, 266)),
    ];

    protected override IReadOnlyList<string> ArtFolders => ["cars/map"];

    protected override void Build(SceneObject root)
    {
        root.AddManagers();
        root.Add("Map", new MapScene(), new LoadingScreen());
        root.Add("Camera", new Camera());
        root.AddMusic("Music", "cars-street").PlayOnEnable = true;
        root.AddBackdrop("map-land");
        var narrator = root.AddNarrator("cars-map", (SpeechType.IntroductionStart, ["say-map"]));
        Transform[] places = [.. _places.Select(place => AddPlace(root, place.Name, place.At, narrator).Transform)];

        root.Add("Hint", new PressHint { _hand = root.AddHand(), _places = places, _newcomerPause = 3.5f });
        var loader = new SceneLoader();
        root.Add(GameFrame.MakeStepBack(loader.SendEventBackToGameMenu, loader.LoadPreviousScene)).Add(loader);
    }

    private static SceneObject AddPlace(SceneObject root, string name, Vector2 at, Narrator narrator)
    {
        var button = new MapPieceButton
        {
            referenceLoadScene = ConstantsCars.GetScenePathByName(ConstantsCars.CityScene),
            locationReference = RacePlaces.FinishOf(name),
            locationBackgroundReference = RacePlaces.BackgroundOf(name),
            locationNameAnalytics = name,
        };
        button._chosen.Add(narrator.Hush);
        var place = root.Add(name, at: new Vector2(at.X - Screen.Width / 2, Screen.Height / 2 - at.Y) / Screen.PixelsPerUnit,
            new SpriteRenderer { Sprite = Art("map-glow"), Order = -1 },
            new Tickles { _sound = Sound("pop") },
            new Sound { clip = Sound($"say-{name.ToLowerInvariant()}") },
            button);
        var island = place.Add(Figure($"map-{name.ToLowerInvariant()}"));
        island.Find("sails")?.Transform.TurnBy(-360, 8).Ease(Ease.Linear).Endless();
        return place;
    }
}
