using Playhouse.Gameplay;
using Playhouse.Games.ColoringByTask;

namespace Playhouse.Tests.Games.ColoringByTask;

public sealed class PictureQueueTests : IDisposable
{
    private readonly TestHost _host = new();
    private readonly List<string> _heard = [];
    private readonly SceneObject _frame;
    private readonly ColoringTaskHandler _handler;
    private readonly ColoringVisualizationProvider _provider;
    private readonly ColoringUIPaintButton[] _buttons = [AddButton(), AddButton()];

    public PictureQueueTests()
    {
        foreach (var (name, make) in PlayModes.Configurations)
            Configurations.Register(name, make);
        Templates.Register("barn", () => SmallPicture.Make("red1 red2 blue1 blue2"));
        Templates.Register("boat", () => SmallPicture.Make("blue1 red1"));
        Templates.Register("fog", () => SmallPicture.Make(""));

        var zones = new RepeatableSequencedPurposeOrderModifier();
        var free = new FreeColoringZonesHolder();
        var observer = new ColoringActionObserver { _freeColoringZones = free };
        var buttons = new ColoringUIPaintButtonsConfigurator { _coloringPaintConfigurables = _buttons };
        _frame = _host.Root.Add("Frame");
        _provider = new ColoringVisualizationProvider { _pictureParent = _frame.Transform, _repeatableSequencedPurpose = zones };
        _handler = new ColoringTaskHandler
        {
            _taskDataCollection = new TaskDataCollection(
                new ColoringTask(Picture("barn"), zones),
                new ColoringTask(Picture("boat"), zones)),
            _actionsObserver = observer,
        };
        var reactions = new ColoringProvider { _visualizationProvider = _provider };
        var visualization = new SingleTaskVisualizationHandler { _taskHandler = _handler, _taskActionVisualizerProvider = reactions };

        visualization.OnEachTask(picture =>
        {
            _provider.Dispose();
            _provider.InitialProvider(picture);
        });
        visualization._taskQueueCompleted.Add(() => _heard.Add("end"));
        _provider._instantiatedPicture.Add(_ => observer.ForgetPaint());
        _provider._initialized.Add(free.Setup);
        _provider._distributeColoringGameplayData.Add(buttons.SetValue);
        _provider._distributeColoringGameplayData.Add(picture => _heard.Add($"{picture.MainPictureAsset}:"));
        _provider._pictureFailed.Add(picture => _heard.Add($"no {picture.MainPictureAsset}"));
        _provider._answerSelected.Add(id =>
        {
            free.ZonePressed(id);
            observer.CollectIdentifierColoringZone(id);
            observer.CheckAction();
        });
        observer._paintMissing.Add(() => _heard.Add("?"));
        _handler.ActionDone += _ => _heard.Add("yes");
        _handler.ActionDone += _ => free.ZonePainted();
        _handler.ActionFail += _ => _heard.Add("no");
        _host.Root.Add("Rules", free, observer, buttons, _provider, reactions, visualization, _handler);
    }

    public void Dispose() => _host.Dispose();

    /// <summary>A comma lets the picture come.</summary>
    [Theory]
    [InlineData("red1", "barn: ?")]
    [InlineData("red red1 blue1 blue red2 blue1", "barn: yes no no yes")]
    [InlineData("red red1 red1 red2 red2 blue blue1", "barn: yes no yes no yes")]
    [InlineData("red red1 red2 blue blue1 blue2 blue2 , red1", "barn: yes yes yes yes boat: ?")]
    [InlineData("red red1 red2 blue blue1 blue2 , red red1 blue blue1 , blue1", "barn: yes yes yes yes boat: yes yes end")]
    [InlineData("red red1 off red2 on red2", "barn: yes")]
    [InlineData("red red1 again , red red1 red2 blue blue1 blue2 ,", "barn: yes barn: yes yes yes yes boat:")]
    public void A_picture_is_done_when_each_of_its_zones_was_painted_once(string play, string heard)
    {
        Play($"again , {play}");
        Assert.Equal(heard, string.Join(' ', _heard));
        Assert.Single(_frame.Transform.Children);
        Assert.Empty(_host.Errors);
    }

    [Fact]
    public void A_right_answer_paints_the_zone_and_a_wrong_one_does_not()
    {
        Play("again , red red1 blue1");
        Assert.Equal(Color.Parse("#102030"), Zone("red1").Get<SpriteRenderer>()!.Color);
        Assert.Equal(Color.White, Zone("blue1").Get<SpriteRenderer>()!.Color);
    }

    [Fact]
    public void The_buttons_show_the_values_that_the_zones_ask_for()
    {
        Play("again ,");
        foreach (var zone in _frame.GetAllBelow<ColoringZone>())
        {
            var button = Array.Find(_buttons, button => button.IdentifiersData.Compare(zone.ZoneIdentifier.SelectedIdentifiers))!;
            Assert.Equal(button._uiText.Text, zone.ZoneExerciseText.Text);
            Assert.Equal(button.ColorButtonValueType.Color, button._image.Color);
            Assert.Equal(zone.ZoneExerciseTransform.Position, zone.ZoneExerciseText.Transform.Position);
        }
    }

    [Fact]
    public void Only_the_picture_that_is_still_wanted_comes()
    {
        _provider.InitialProvider(Picture("barn"));
        _provider.Dispose();
        Play(",");
        Assert.Empty(_frame.Transform.Children);

        _provider.InitialProvider(Picture("barn"));
        _provider.InitialProvider(Picture("boat"));
        Play(",");
        Assert.Single(_frame.Transform.Children);

        _provider.Dispose();
        _provider.InitialProvider(Picture("barn"));
        _provider.DestroyComponentNow();
        Play(",");
        Assert.Empty(_frame.Transform.Children);
        Assert.Equal(["boat:"], _heard);
        Assert.Empty(_host.Errors);
    }

    [Theory]
    [InlineData("moon", "didn't load")]
    [InlineData("fog", "has no zones")]
    public void A_picture_that_cannot_be_painted_is_told_and_leaves_nothing(string key, string reason)
    {
        _provider.InitialProvider(Picture(key));
        Play(",");
        Assert.Empty(_frame.Transform.Children);
        Assert.Contains(_host.Errors, error => error.Contains(key) && error.Contains(reason));

        _provider.InitialProvider(Picture("boat"));
        Play(",");
        Assert.Equal([$"no {key}", "boat:"], _heard);
    }

    private static ColoringGameplayData Picture(string key) =>
        new() { _colorButtonValueTypes = SmallPicture.Paints(2), _coloringStrategy = PlayModes.Make(), MainPictureAsset = key };

    private static ColoringUIPaintButton AddButton() => new() { _uiText = new Label(), _image = new SpriteRenderer() };

    /// <summary>Chooses paints, taps zones, begins the queue, and switches it off and on.</summary>
    private void Play(string steps)
    {
        foreach (var step in steps.Split(' '))
        {
            if (step == ",")
                _host.Play(0.1f);
            else if (step == "again")
                _handler.Initialize();
            else if (step is "on" or "off")
                _handler.Enabled = step == "on";
            else if (char.IsDigit(step[^1]))
                Zone(step).Get<TaskActionInvoker>()!.DoAction();
            else
                Array.Find(_buttons, button => button.IdentifiersData.Compare(SmallPicture.NumberOf(step)))!.Select();
        }
    }

    private SceneObject Zone(string name) => _frame.Child(0).Child(name)!;
}
