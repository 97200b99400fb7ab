/*
 * Checks how the choice of a picture travels through saved preferences: a tile in the row stores
 * the choice, other objects read it back as an index or a name, and a flag under that name tells
 * the row that the picture is painted. The two collections are shared by the readers and writers
 * of a test, while the saved values live in the AutoPrefsProxy that the constructor adds. That
 * proxy has to be in place before anything is saved or read.
 */
using Playhouse.Gameplay;
using Playhouse.Games.ColoringByTask;

namespace Playhouse.Tests.Games.ColoringByTask;

public sealed class RememberedPictureTests : IDisposable
{
    private readonly TestHost _host = new();
    private readonly ColoringCollectionHolder _pictures =
        new(Collection("farm", "cow", "pig"), Collection("jungle", "frog", "parrot", "monkey"));

    public RememberedPictureTests() => _host.Root.Add("Saved", new AutoPrefsProxy());

    public void Dispose() => _host.Dispose();

    [Fact]
    public void A_chosen_picture_is_played_marked_as_painted_and_followed_by_the_next_up_to_the_first()
    {
        // Both indices count from 0, so this is the second picture of the second collection,
        // "parrot". The tasks then begin at the chosen picture and leave out "frog" before it.
        var (choice, painted) = AddToRow(collection: 1, picture: 1);
        choice.DoAction();
        Assert.Equal(["parrot", "monkey"], _pictures.GetTasks().Select(task => task.Name));

        var present = new PrefsGameplayIdHolder { _coloringCollectionHolder = _pictures };
        var flag = new PrefsFilter();
        present.Setup();
        // The setter joins the flag to the name of the present picture. The row's own filter has
        // its name from its place in the row, so it turns true along with the flag only if both
        // arrive at the same name.
        new PrefsGameplayIdSetter { _prefsFilter = flag, _prefsGameplayIdHolder = present }.DoAction();
        Assert.False(painted.IsPermitted());
        flag.SetCondition(true);
        Assert.True(painted.IsPermitted());
        Assert.False(AddToRow(collection: 1, picture: 2).Painted.IsPermitted());

        var names = new List<string>();
        // A new provider in each round has no state of its own, so its index shows what SetNextId
        // left behind. After index 2, the last of three, the next is 0.
        for (var i = 0; i < 3; i++)
        {
            names.Add($"{new CurrentPaintIndexProvider { _coloringCollectionHolder = _pictures }.GetPaintIndex()} {present.GetName()}");
            present.SetNextId();
        }
        Assert.Equal(
            [
                "1 coloring_by_task_painted_jungle_parrot",
                "2 coloring_by_task_painted_jungle_monkey",
                "0 coloring_by_task_painted_jungle_frog",
            ],
            names);
    }

    [Theory]
    [InlineData(99, 1, "farm_pig")]
    [InlineData(1, 99, "jungle_frog")]
    [InlineData(-1, -1, "farm_cow")]
    public void A_stored_choice_that_is_not_there_counts_as_the_first(int collection, int picture, string name)
    {
        // Each index is put right by itself: 99 with picture 1 becomes collection 0 but keeps
        // picture 1, which gives "farm_pig", while collection 1 with picture 99 keeps the
        // collection and gives "jungle_frog".
        PrefsKeyData.Collection.Save(collection);
        PrefsKeyData.Picture.Save(picture);
        var present = new PrefsGameplayIdHolder { _coloringCollectionHolder = _pictures, _paintFormatKey = new("{0}") };
        present.Setup();
        Assert.Equal(name, present.GetName());

        var index = new CurrentPaintIndexProvider { _coloringCollectionHolder = _pictures };
        var chosen = new SelectCollection
        {
            _coloringCollectionHolder = _pictures,
            _selectedCollection = index.GetCollectionIndex(),
            _selectedPaint = index.GetPaintIndex(),
            _paintFormatKey = new("{0}"),
        };
        Assert.Equal(name, chosen.GetName());
    }

    [Fact]
    public void A_number_is_remembered_under_all_its_names()
    {
        string[] names = ["left", "right"];
        new MultipleFloatPrefsSetter { _prefsKeySelectors = Array.ConvertAll(names, name => new PrefsKeySelector(name)) }.SetValue(0.5f);
        Assert.All(names, name => Assert.Equal(0.5f, AutoPrefsProxy.Instance!.GetPrefData<float>(name)));
    }

    private static TaskDataCollection Collection(string name, params string[] pictures) =>
        new([.. pictures.Select(static picture => new BaseTaskData { Name = picture })]) { Name = name };

    /// <summary>
    /// Builds one tile as the row has it, with the choice on the frame and the filter on the
    /// picture below. Set comes before DoAction, and only after both does the filter answer for
    /// that picture.
    /// </summary>
    private (SelectCollection Choice, PrefsFilter Painted) AddToRow(int collection, int picture)
    {
        var choice = new SelectCollection
        {
            _coloringCollectionHolder = _pictures,
            _selectedCollection = collection,
            _selectedPaint = picture,
        };
        var (painted, names) = (new PrefsFilter(), new PaintingConditionPrefsSetter());
        _host.Root.Add("Frame", choice).Add("Picture", painted, names);
        names.Set();
        names.DoAction();
        return (choice, painted);
    }
}
