using Playhouse.Games.ColoringBook;

namespace Playhouse.Tests.Games.ColoringBook;

public sealed class StudioTests : IDisposable
{
    private readonly TestHost _host = new();

    public void Dispose() => _host.Dispose();

    [Fact]
    public void The_tunes_follow_each_other_round_from_a_random_one()
    {
        SoundClip[] tunes = [Tune(2), Tune(3), Tune(4)];
        var source = _host.Root.Add(new SoundSource());
        _host.Root.Add(new RandomPlayingMusic { music = source, audioClips = tunes });
        _host.Play(0.1f);
        var first = Array.IndexOf(tunes, source.Clip);

        for (var next = first; next < first + 4; next++)
        {
            Assert.Equal(tunes[next % 3], source.Clip);
            Assert.True(source.IsPlaying);
            _host.Play(source.Clip!.Seconds);
        }
    }

    [Fact]
    public void A_tools_loop_ends_with_its_stroke_even_when_another_tool_was_taken_up()
    {
        var source = _host.Root.Add(new SoundSource());
        var sound = _host.Root.Add(new PaintingSoundOfDrag { soundOfPaint = source });
        var (brush, stick) = (Tune(9), Tune(1));
        new Sounding { paintingSoundOfDrag = sound, sound = brush, volume = 0.5f }.ChangeToMySound();
        sound.SoundPlay();
        _host.Play(0.4f);
        Assert.Equal((brush, 0.5f, true), (source.Clip, source.Volume, source.Loops));

        new Sounding { paintingSoundOfDrag = sound, sound = stick, isPlayOnTap = true }.ChangeToMySound();
        Assert.True(source.IsPlaying);
        sound.EndSoundOnDrag();
        _host.Play(0.4f);
        Assert.False(source.IsPlaying);

        sound.OnClick();
        Assert.Equal((stick, 1, false), (source.Clip, source.Volume, source.Loops));
    }

    [Theory]
    [InlineData(1.7f, 1.3f, 1)]
    [InlineData(1.8f, 1.7f, 2)]
    [InlineData(1.8f, 1.9f, 0)]
    public void The_first_layout_that_is_narrower_than_the_screen_counts(float first, float second, int chosen)
    {
        _host.Root.Add("Camera", new Camera());
        var hud = _host.Root.Add("Hud", new Canvas());
        var panel = hud.Add("Panel", LayoutRect.Fill()).Rect;
        var column = hud.Add("Column", LayoutRect.Fill(), new ColumnLayout()).Rect;
        var tool = hud.Add("Tool", LayoutRect.At(Alignment.Right), new SceneObject("Picture", LayoutRect.Fill()),
            new BrushToolController { toolTypes = TypeOfTools.ToolTypes.Spray });
        tool.Get<BrushToolController>()!.Enabled = false;

        hud.Add(new ResizingByAspectRation
        {
            toolsPanel = panel,
            paletteTools = column,
            palettes = [tool.Transform],
            _aspectData = new AspectData { _aspectParameters = [Layout(first, 1), Layout(second, 2)] },
        });

        Assert.Equal((chosen * 10, 0), panel.LowerOffset);
        Assert.Equal(chosen * 7, column.SceneObject.Get<ColumnLayout>()!.Spacing);
        Assert.Equal(chosen == 0 ? 1 : chosen * 0.3f, tool.Transform.Scale.X);
    }

    [Fact]
    public void A_split_screen_shows_half_as_much()
    {
        var camera = _host.Root.Add("Camera", new Camera(), new SplitScreenCameraAspectController()).Get<Camera>()!;

        _host.Frame();

        Assert.Equal(960 / 1080f, camera.Aspect);
    }

    [Fact]
    public void The_full_screen_button_leads_there_and_back()
    {
        var button = _host.Root.Add("Hud", new Canvas()).Add("FullScreen", new Button(), new FullScreenButtonController()).Get<Button>()!;
        _host.Frame();

        button.Click();
        Assert.True(ThisDevice.FullScreen);
        button.Click();
        Assert.False(ThisDevice.FullScreen);
    }

    private static AspectParameters Layout(float aspect, int number) => new()
    {
        _aspect = aspect,
        _toolsOffset = (number * 10, 0),
        _verticalLayoutGroupSpacing = number * 7,
        _paletteDefaultScale = (5, 5),
        _parametersList =
        [
            new() { _toolTypes = TypeOfTools.ToolTypes.Brush, _paletteLocalScale = (9, 9) },
            new() { _toolTypes = TypeOfTools.ToolTypes.Spray, _paletteLocalScale = (number * 0.3f, number * 0.3f) },
        ],
    };

    private static SoundClip Tune(int seconds) => SoundClip.FromSamples($"tune-{seconds}", new float[seconds * 1000], rate: 1000);
}
