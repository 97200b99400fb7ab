using Playhouse.Core;
using Playhouse.Gameplay;
using Playhouse.Games.ColoringByTask;
using Stage;

namespace Director.Trials;

/// <summary>The row of pictures to color by task. Each opens as if it were painted, and leads back when it is tapped.</summary>
internal sealed class StripTrial : Trial
{
    private const string Painting = "StripTrialPainting";

    protected internal override string Pack => "coloring_by_task";

    protected internal override void Build(SceneObject root)
    {
        // Templates may still be registered from an earlier opening of this scene. Both are
        // registered together, so finding one is enough to skip both.
        if (Templates.Find(Painting) == null)
            RegisterScreens();
        root.Add("Camera", new Camera { Background = Color.Parse("#8fd3f4") });
        var loader = root.Add(new LoadContentScene { _taskWaiter = root.Add(new TaskOperationHolder { _delay = 0.1f }) });
        var buttons = Bus.GetChannel<MenuChannel>().GetSignal<MenuChannel.ToggleButtonCollider>();
        // Wired before the load below can start, so that the signal goes out for the first load
        // too.
        loader._beginLoading.Add(() => buttons.Dispatch(false));
        root.Add(new StartEventDispatcher())._started.Add(() => loader.Load(PictureStrip.Key));
    }

    private static void RegisterScreens()
    {
        // Both templates capture this one holder, so MakePainting reads the selected collection
        // from the same object that the strip was given.
        var pictures = new ColoringCollectionHolder(
            Collection("farm", "chick", "pig", "cow", "barn"),
            Collection("jungle", "frog", "parrot", "elephant", "monkey"),
            Collection("travel", "sailboat", "car", "helicopter", "digger"));
        Templates.Register(PictureStrip.Key, () => PictureStrip.Make(pictures, Painting), PictureStrip.ArtFolders);
        Templates.Register(Painting, () => MakePainting(pictures), "coloring_by_task/icons");
    }

    private static TaskDataCollection Collection(string name, params string[] pictures) =>
        new([.. pictures.Select(picture => new BaseTaskData { Name = picture })]) { Name = name };

    private static SceneObject MakePainting(ColoringCollectionHolder pictures)
    {
        var picture = pictures.GetTasks()[0].Name;
        var collection = pictures.TaskDataCollections[pictures.SelectedCollection].Name;
        // The key is made of collection and picture, such as "farm" and "chick", whose coloured
        // icon would be "chick-icon-colored".
        new PrefsKeySelector(PrefsKeyData.Painted.ForPicture(collection, picture)).Save(true);
        var painting = new SceneObject("Painting", new SpriteRenderer { Sprite = Art($"{picture}-icon-colored") });
        painting.Tapped(_ => Bus.GetChannel<LoadChannel>().GetSignal<LoadChannel.LoadPreviousContentSceneSignal>().Dispatch());
        return painting;
    }
}
