using Playhouse.Gameplay;

namespace Playhouse.Tests.Gameplay;

public sealed class LayoutHelperTests : IDisposable
{
    private readonly TestHost _host = new();
    private readonly SceneObject _hud;

    public LayoutHelperTests() => _hud = _host.Root.Add("Hud", new Canvas());

    public void Dispose() => _host.Dispose();

    [Fact]
    public void Pictures_and_texts_are_dark_while_their_button_is_held()
    {
        var (image, text) = (new Image(), new Label());
        var colors = new ButtonColor
        {
            coloredItems = [new ColoredItem { image = image }, new ColoredItem { text = text, normalColor = Color.Black }],
        };

        colors.HighLightColor();
        Assert.Equal((new Color32(150, 150, 150), new Color32(150, 150, 150)), ((Color32)image.Color, (Color32)text.Color));
        colors.RestoreColor();
        Assert.Equal((Color.White, Color.Black), (image.Color, text.Color));

        var button = _hud.Add("Button", colors);
        colors.HighLightColor();
        button.Active = false;
        Assert.Equal((Color.White, Color.Black), (image.Color, text.Color));
    }

    [Fact]
    public void A_canvas_gets_the_main_camera_once_there_is_one()
    {
        var canvas = new Canvas();
        var setter = new CameraSetterToCanvas();
        _host.Root.Add("Sign", canvas, setter);
        setter.SetMainCamera();
        Assert.Null(canvas.Camera);
        Assert.Contains(_host.Entries, entry => entry.Text == "Can't find camera component in CameraSetterToCanvas");

        var camera = new Camera();
        _host.Root.Add("Camera", camera);
        setter.SetMainCamera();
        Assert.Same(camera, canvas.Camera);
    }

    [Fact]
    public void Panels_are_fitted_at_the_start_and_whenever_the_safe_area_changes()
    {
        var panel = _hud.Add("Panel", new LayoutRect { LowerOffset = (10, 10), UpperOffset = (-10, -10) }).Rect;
        var resizer = _hud.Add(new UISafeAreaResizer { panels = [panel] });
        _host.Frame();
        Assert.Equal((1900, 1060), panel.Size);

        panel.LowerAnchor = (0.5f, 0);
        _host.Frame();
        Assert.Equal((0.5f, 0), panel.LowerAnchor);

        resizer.Fit(new Rect(132, 63, 2076, 1017), new Rect(0, 0, 2340, 1080));
        Assert.True(Vector2.Distance((0.0564f, 0.0583f), panel.LowerAnchor) < 0.0001f);
        Assert.True(Vector2.Distance((0.9436f, 1), panel.UpperAnchor) < 0.0001f);
    }

    [Theory]
    [InlineData("listed")]
    [InlineData("none")]
    [InlineData("first missing")]
    public void Saved_rectangles_come_back_with_their_layouts_arranged(string given)
    {
        var gone = _hud.Add("Gone", new LayoutRect()).Rect;
        var row = _hud.Add("Row", LayoutRect.Fill(new Margins(10, 20, 30, 40)), new RowLayout { Alignment = Alignment.Center }).Rect;
        var item = row.SceneObject.Add("Item", new LayoutRect()).Rect;
        var saver = _hud.Add(new RectsPositionSaver
        {
            rectTransforms = given switch
            {
                "listed" => [gone, row],
                "none" => null,
                _ => [null],
            }
        });
        _host.Frame();
        var before = (row.LowerOffset, row.UpperOffset, row.Position, item.Position);
        saver.SaveProperties();

        row.Pivot = (0, 1);
        row.LowerAnchor = (0.2f, 0.2f);
        row.UpperAnchor = (0.3f, 0.3f);
        row.Size = (300, 300);
        row.LocalPosition = (5, 6, 7);
        gone.SceneObject.Destroy();
        _host.Frame();
        saver.RevertRects();

        Assert.Equal(before, (row.LowerOffset, row.UpperOffset, row.Position, item.Position));
    }

    [Fact]
    public void Only_the_objects_of_one_platform_are_shown()
    {
        SceneObject[] things = [.. "abc".Select(name => _host.Root.Add(name.ToString()))];
        var chooser = _hud.Add(new PlatformDependentObjects
        {
            targetPlatforms =
            [
                new() { buildPlatform = BuildPlatform.Ios, dependentObjects = [things[0]] },
                new() { buildPlatform = BuildPlatform.Android, dependentObjects = [things[1]] },
                new() { buildPlatform = BuildPlatform.Android, dependentObjects = [things[2]] },
            ],
        });
        Assert.Equal(OperatingSystem.IsMacOS() ? "a" : "b", Shown());

        chooser.DisableAll();
        chooser.targetPlatforms = chooser.targetPlatforms[1..];
        chooser.InitializePlatformObjects(BuildPlatform.Ios);
        Assert.Equal("", Shown());

        things[0].Active = true;
        _hud.Add(new UtilsPlatformDependentObjects { _iosObjects = [things[0], things[1]], _androidObjects = [things[1], things[2]] });
        Assert.Equal("bc", Shown());

        string Shown() => string.Concat(things.Where(thing => thing.Active).Select(thing => thing.Name));
    }

    [Fact]
    public void Events_reach_the_parameters_of_an_animator()
    {
        var animator = _host.Root.Add("Bear").Add(new Animator(new AnimatorMachine
        {
            Parameters = [Parameter.Bool("Awake"), Parameter.Int("Count"), Parameter.Float("Speed"), Parameter.Trigger("Hop")],
            States = ["idle", "hop"],
            FromAny = [new("hop", "Hop")],
        }));
        var mediator = _hud.Add(new AnimatorEventsMediator
        {
            _animator = animator,
            _integerParameterName = "Count",
            _floatParameterName = "Speed",
        });

        mediator.SetBool("Awake");
        mediator.SetBool("Awake");
        mediator.SetInteger(2);
        mediator.SetFloat(3);
        mediator.SetTrigger("Hop");
        _host.Play(0.3f);

        Assert.Equal((true, 2, 3f, true),
            (animator.GetBool("Awake"), animator.GetInt("Count"), animator.GetFloat("Speed"), animator.IsIn("hop")));
    }
}
