/*
 * Assembles the fair from the helpers of its parts. Build makes the camera and the night
 * controller first, then the row of rides, whose controller and scroll view drive the land and the
 * railway. The sun comes late, as it needs camera and night, and its transform goes on to the
 * hints.
 */
using Playhouse.Gameplay;
using Playhouse.Services;

namespace Playhouse.Shell;

/// <summary>A fairground whose rides lead to picture books, by day or by night.</summary>
internal sealed class FairScene : SceneDefinition
{
    protected override string Pack => "fair";

    protected override void Build(SceneObject root)
    {
        var camera = new Camera { Size = 7.5f, Background = Color.Parse("#8fd3f4") };
        root.Add("Camera", camera, new AspectController());
        var night = new NightModeController { transitionSound = root.Add("Nightfall").AddSound("fair-night") };
        root.Add("Night", night);
        root.Add("Way", new IsPreviousSceneMenuSetter());
        // The order here is the order in the row: AddTo numbers the rides from 0, and each place
        // follows from that number.
        var row = FairRow.AddTo(root,
            (LeadingTo(root, PictureBooks.Nook), BigWheel.Make()),
            IceSlide.Make().WithPenguinsBook(ShippedBooks.PipFetchesTheColors),
            (LeadingTo(root, PictureBooks.Valley), DinoSwing.Make()),
            PostTrain.Make().WithBook<CarsMBTGame, CarsMBTItem>(ShippedBooks.PostForMole, MiniGamesType.PuzzleMbtBus),
            ButtonRoundabout.Make().WithBook<FermMBTGame, FarmMBTItem>(ShippedBooks.TheGiantsButton, MiniGamesType.FarmForest));
        FairSky.AddTo(root, camera);
        // Needs the finished row, since the land's speed depends on the number of rides: five make
        // four steps from first to last.
        FairLand.AddTo(root, row);
        FairRailway.AddTo(root, row.scrollRect);
        FairFireflies.AddTo(root);
        FairOwl.AddTo(root);
        AddHints(root, FairSun.AddTo(root, camera, night));
        root.Add("Music", new BackgroundMusic { audioClip = Content.Sound("fair") }, new AudioController());
        root.AddNarrator("fair", (SpeechType.IntroductionStart, ["say-fair"]));
        FairLanguages.AddTo(root.Add(BookWindows.MakeFrame()));
    }

    private static void AddHints(SceneObject root, Transform sun)
    {
        // One object shared by TutorialStepPointer, as its finger, and FairHints. It starts
        // inactive, so neither finds it switched on at the beginning.
        var sunIsNext = root.Add("The sun is next");
        sunIsNext.Active = false;
        root.Add("Tutorial", new TutorialStepPointer { finger = sunIsNext, prevStep = FairTutorialSteps.Returned });
        root.Add("Hints", new FairHints { _hand = root.AddHand(), _sun = sun, _sunIsNext = sunIsNext });
    }

    private static Attraction LeadingTo(SceneObject root, string scene)
    {
        // The switch sits in the scene on an object of its own, and the attraction reaches it only
        // through _chosen.
        var way = root.Add($"To {scene}").Add(new SwitchScene { sceneForLoading = scene });
        var attraction = new Attraction();
        attraction._chosen.Add(way.LoadScene);
        return attraction;
    }
}
