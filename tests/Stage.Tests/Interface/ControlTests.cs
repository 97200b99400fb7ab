namespace Stage.Tests;

public sealed class ControlTests : IDisposable
{
    private readonly TestHost _host = new();
    private readonly SceneObject _canvas;
    private readonly PointerEvent _pointer = new();

    public ControlTests() => _canvas = _host.Root.Add("Canvas", new Canvas());

    public void Dispose() => _host.Dispose();

    [Fact]
    public void A_button_answers_only_while_it_and_its_groups_are_open()
    {
        var clicks = 0;
        var panel = _canvas.Add("Panel", new InterfaceGroup());
        var button = panel.Add("Button", new Image(), new Button { Clicked = new SceneEvent(() => clicks++) }).Get<Button>()!;

        button.OnPointerClick(_pointer);
        button.Interactable = false;
        button.OnPointerClick(_pointer);
        button.Interactable = true;
        panel.Get<InterfaceGroup>()!.Interactable = false;
        button.OnPointerClick(_pointer);
        Assert.Equal(1, clicks);

        panel.Get<InterfaceGroup>()!.Enabled = false;
        button.Click();
        Assert.Equal(2, clicks);
    }

    [Fact]
    public void A_pressed_face_sinks_and_comes_back_to_wherever_it_has_moved()
    {
        var button = _canvas.Add("Button", new Button());
        var figure = button.Add("Figure");
        figure.Transform.Scale = new Vector3(100, 100, 1);
        var face = figure.Add("face", at: (0, 1)).Transform;

        button.Get<Button>()!.OnPointerDown(_pointer);
        Assert.Equal(0.94f, face.LocalPosition.Y, 0.0001f);
        face.LocalPosition += new Vector3(1, 0);
        button.Get<Button>()!.OnPointerExit(_pointer);
        Assert.Equal(new Vector3(1, 1), face.LocalPosition);

        button.Get<Button>()!.OnPointerEnter(_pointer);
        button.Active = false;
        Assert.Equal(new Vector3(1, 1), face.LocalPosition);
    }

    [Theory]
    [InlineData(SliderWay.ToRight, 860, 540, 0)]
    [InlineData(SliderWay.ToRight, 980, 540, 6)]
    [InlineData(SliderWay.ToLeft, 980, 540, 4)]
    [InlineData(SliderWay.Up, 960, 2000, 10)]
    public void A_slider_goes_where_the_finger_is(SliderWay way, float x, float y, float value)
    {
        var told = new List<float>();
        var slider = new Slider { Value = 5, Highest = 10, Way = way, Changed = new SceneEvent<float>(told.Add) };
        var track = _canvas.Add("Slider", slider, LayoutRect.At(Alignment.Center, size: (200, 200)));
        slider.Handle = track.Add("Handle", new LayoutRect()).Rect;
        Assert.Equal(5, slider.Value);

        _pointer.Position = (x, y);
        slider.OnPointerDown(_pointer);
        slider.OnDrag(_pointer);

        Assert.Equal(value, slider.Value, 0.0001f);
        Assert.Equal(value, Assert.Single(told), 0.0001f);
        var share = way is SliderWay.ToLeft ? 1 - value / 10 : value / 10;
        Assert.Equal(share, way is SliderWay.Up ? slider.Handle.LowerAnchor.Y : slider.Handle.LowerAnchor.X, 0.0001f);

        slider.SetQuietly(7);
        Assert.Single(told);
    }

    [Fact]
    public void A_filled_bar_shows_the_share_of_a_slider_without_being_stretched()
    {
        var picture = new Image { Fill = ImageFill.ToRight };
        var bar = _canvas.Add("Bar", picture).Rect;
        _canvas.Add("Slider", new Slider { Bar = bar, Highest = 4, Value = 1 });
        Assert.Equal((0.25f, 100), (picture.FillShare, bar.Size.X));
    }

    [Fact]
    public void Of_a_group_of_toggles_one_stays_on()
    {
        var told = new List<string>();
        var group = _canvas.Add("Group", new ToggleGroup());
        var toggles = new List<Toggle>();
        foreach (var name in (string[])["A", "B", "C"])
        {
            var toggle = new Toggle { Group = group.Get<ToggleGroup>(), Switched = new SceneEvent<bool>(on => told.Add($"{name} {on}")) };
            toggle.Mark = group.Add(name, toggle).Add("Mark");
            toggles.Add(toggle);
        }

        toggles[0].SetQuietly(true);
        toggles[1].OnPointerClick(_pointer);
        toggles[1].OnPointerClick(_pointer);

        Assert.Equal(["A False", "B True"], told);
        Assert.Same(toggles[1], group.Get<ToggleGroup>()!.Chosen);
        Assert.Equal([false, true, false], toggles.Select(t => t.Mark!.Active));
    }
}
