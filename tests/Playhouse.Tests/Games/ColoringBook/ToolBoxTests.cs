using Director;
using Playhouse.Games.ColoringBook;
using static Playhouse.Games.ColoringBook.TypeOfTools;

namespace Playhouse.Tests.Games.ColoringBook;

public sealed class ToolBoxTests : IDisposable
{
    private const float Spacing = 120;

    private static readonly Vector2 _middle = (1852, 540);

    private readonly TestHost _host = new(new HostOptions { Seed = 1, WaitForContent = true });
    private readonly Driver _driver = new();
    private readonly LineConfig _line = new();

    public ToolBoxTests()
    {
        Scenes.Register("Tools", () => new ToolBoxScene(_line));
        Scenes.Load("Tools");
        _host.Play(3);
    }

    private static Snaping Strip => Scenes.Find<Snaping>()!;

    private static LayoutRect Content => Strip.Get<ScrollView>()!.Content!;

    private static IEnumerable<PaletteItem> Items => Content.SceneObject.GetAllBelow<PaletteItem>();

    private static IEnumerable<PaletteItem> Chosen => Items.Where(item => item.selected.Active);

    public void Dispose()
    {
        var errors = _host.Errors.ToList();
        _host.Dispose();
        Assert.Empty(errors);
    }

    [Fact]
    public void Each_tool_brings_its_own_strip_and_begins_in_a_color_of_its_own()
    {
        var colors = new HashSet<Color>();
        foreach (var type in Enum.GetValues<ToolTypes>().Except([ToolTypes.Default]))
        {
            Take(type);
            Assert.Equal(type, Assert.Single(Scenes.FindAll<Snaping>()).SceneObject.GetAll<TypeOfTools>().Single().toolTypes);
            AssertRests();
            if (type < ToolTypes.Stickers)
                Assert.True(colors.Add(_line.Color));
        }
    }

    [Fact]
    public void At_first_the_colors_roll_by_until_a_finger_takes_one()
    {
        var first = Chosen.Single();
        Scenes.Load("Tools");
        _host.Play(0.5f);
        var seen = new HashSet<int>();
        for (var frame = 0; frame < 60; frame++, _host.Frame())
            seen.Add(ItemAt(_middle).Id);
        Assert.InRange(seen.Count, 5, 15);
        Assert.Equal(first.Id, Chosen.Single().Id);

        var place = _middle + (0, 2 * Spacing);
        var taken = ItemAt(place);
        _driver.Tap(place);
        _host.Play(2);
        Assert.Equal(taken, Chosen.Single());
        AssertRests();
    }

    [Fact]
    public void They_roll_by_later_for_whoever_takes_another_tool_at_once()
    {
        Scenes.Load("Tools");
        _host.Play(0.05f);
        Take(ToolTypes.Pencil);
        _driver.Tap($"{ToolTypes.Brush}");
        _host.Play(0.5f);
        Assert.NotEqual(_middle.Y, Chosen.Single().Transform.Position.Y, 100f);

        _host.Play(3);
        AssertRests();
    }

    [Theory]
    [InlineData("tap below")]
    [InlineData("tap above, and again in mid-move")]
    [InlineData("slow drag")]
    [InlineData("short drag")]
    [InlineData("flick")]
    [InlineData("wild flick")]
    [InlineData("flick stopped by a press")]
    [InlineData("flick stopped by a tap on another item")]
    [InlineData("wheel")]
    [InlineData("wheel in mid-flick")]
    [InlineData("drag in mid-move")]
    [InlineData("second finger taps while the first drags")]
    [InlineData("another tool in mid-flick, and back")]
    [InlineData("another tool and back at once")]
    public void At_rest_the_item_in_the_middle_is_the_chosen_one_and_paints(string what)
    {
        foreach (var type in new[] { ToolTypes.Brush, ToolTypes.Patterns, ToolTypes.Stickers })
        {
            Take(type);
            for (var time = 0; time < 2; time++)
            {
                Do(what, type);
                _host.Play(4);
                AssertRests();
                Assert.Equal(_line.Brush, Tool(type).brush);
            }
        }
    }

    [Theory]
    [InlineData(0, 0, 1)]
    [InlineData(0, 0, 2)]
    [InlineData(0, 0, 4)]
    [InlineData(0, -20, 1)]
    [InlineData(-30, 35, 1)]
    [InlineData(-20, 0, 3)]
    public void A_tap_may_wobble_and_be_repeated(float wobbleX, float wobbleY, int taps)
    {
        foreach (var type in new[] { ToolTypes.Brush, ToolTypes.Patterns, ToolTypes.Stickers })
        {
            Take(type);
            var place = _middle + (0, 3 * Spacing);
            var tapped = ItemAt(place);
            for (var tap = 0; tap < taps; tap++)
            {
                _driver.Drag(place, place + (wobbleX, wobbleY), seconds: 0.1f);
                _host.Play(0.1f + 0.15f * tap);
            }
            _host.Play(2);
            Assert.Equal(tapped, Chosen.Single());
            AssertRests();
        }
    }

    [Fact]
    public void What_is_pulled_out_of_a_strip_is_chosen_and_a_sticker_comes_along()
    {
        foreach (var type in new[] { ToolTypes.Brush, ToolTypes.Patterns, ToolTypes.Stickers })
        {
            Take(type);
            var fingers = new List<PointerEvent>();
            Scenes.Find<SelectStickerOnClick>()?._pulledOut.Add(fingers.Add);
            foreach (var way in new Vector2[] { (-900, 100), (-300, -350), (-80, 0) })
            {
                var place = _middle + (0, 2 * Spacing);
                var pulled = ItemAt(place);
                _driver.Drag(place, place + way, seconds: 0.3f);
                _host.Play(2);
                Assert.Equal(pulled, Chosen.Single());
                Assert.Equal(type == ToolTypes.Stickers ? place.Y : _middle.Y, pulled.Transform.Position.Y, 0.1f);

                Take(ToolTypes.Pencil);
                Take(type);
                Assert.Equal(pulled, Chosen.Single());
                AssertRests();
            }
            Assert.Equal(type == ToolTypes.Stickers ? 3 : 0, fingers.Count);
        }
    }

    [Fact]
    public void A_tap_while_the_strips_change_never_gives_one_tool_the_color_of_another()
    {
        for (var frames = 0; frames < 30; frames++)
        {
            Take(ToolTypes.Brush);
            var color = _line.Color;
            _driver.Tap($"{ToolTypes.Pencil}");
            _host.Play(frames * HostClock.SteadyFrame);
            _driver.Tap(_middle + (0, 2 * Spacing));
            Assert.Equal(((BrushToolController)Tool(ToolTypes.Pencil)).paletteObjectparts[0].Color, _line.Color);
            _host.Play(1);
            AssertRests();

            Take(ToolTypes.Brush);
            Assert.Equal(color, _line.Color);
        }
    }

    [Theory]
    [InlineData(-1, 1)]
    [InlineData(-3, 3)]
    [InlineData(2, -2)]
    public void A_notch_of_the_wheel_is_an_item(float notches, int items)
    {
        var before = Chosen.Single().Id;
        for (var i = 0; i < Math.Abs(notches); i++)
            _driver.Wheel(_middle, MathF.Sign(notches));
        _host.Play(2);
        Assert.Equal((before + items + Items.Count()) % Items.Count(), Chosen.Single().Id);
        AssertRests();
    }

    [Fact]
    public void A_strip_is_full_however_it_is_thrown()
    {
        foreach (var type in new[] { ToolTypes.Patterns, ToolTypes.Stickers, ToolTypes.Brush })
        {
            Take(type);
            foreach (var way in new[] { 500f, -500, 900, 900, -900, -900 })
            {
                _driver.Drag(_middle - (0, way / 2), _middle + (0, way / 2), seconds: 0.05f);
                for (var frame = 0; frame < 30; frame++, _host.Frame())
                    AssertFull();
            }
            _host.Play(3);
        }
    }

    [Fact]
    public void A_tool_paints_in_what_it_wears_from_the_tap_on()
    {
        var color = _line.Color;
        Take(ToolTypes.Patterns);
        Assert.Equal((Color.White, Worn<PatternToolController>().paletteObjectparts.Sprite), (_line.Color, _line.Texture));
        _driver.Wheel(_middle, -1);
        Assert.Equal(_line.Texture, Worn<PatternToolController>().paletteObjectparts.Sprite);
        _host.Play(1);

        _driver.Tap($"{ToolTypes.Brush}");
        Assert.Equal((color, color), (_line.Color, Worn<BrushToolController>().paletteObjectparts[0].Color));
        Assert.IsType<PaintBrush>(_line.Brush);
        _driver.Tap($"{ToolTypes.Stickers}");
        Assert.Equal(("sticker-1", Color.White), (_line.Texture?.Name, _line.Color));
    }

    [Fact]
    public void The_chosen_tool_stands_out_and_spares_the_paper()
    {
        const float PaperEdge = 1640;
        foreach (var tool in Scenes.FindAll<PaletteTool>())
        {
            Take(tool.toolTypes);
            Assert.Equal(tool, Assert.Single(Scenes.FindAll<PaletteTool>(), other => other.isSelected && other.selectedObject.Active));
            var seen = tool.SceneObject.GetAllBelow<Renderer>().Where(part => part.IsRunning && part.Masking == Masking.None);
            var left = seen.Min(part => part.WorldBounds.Min.X);
            Assert.InRange(left, PaperEdge, PaperEdge + 20);
        }
    }

    [Theory]
    [InlineData(4, 0, "2 3 0 1")]
    [InlineData(8, 0, "2 3 4 5 6 7 0 1")]
    [InlineData(8, 5, "7 0 1 2 3 4 5 6")]
    [InlineData(1, 0, "0")]
    public void The_start_item_gets_the_seventh_place(int count, int start, string order)
    {
        var arrangement = new ArrangementObjects
        {
            childs = [.. Enumerable.Range(0, count).Select(id => new SceneObject($"{id}").Rect)],
            startItem = start,
            startPoint = 6,
            spacing = 1,
        };
        arrangement.OnArrangement();
        var fromTop = arrangement.childs.OrderByDescending(item => item.AnchoredPosition.Y);
        Assert.Equal(order, string.Join(' ', fromTop.Select(item => item.SceneObject.Name)));
        Assert.Equal(6, arrangement.childs.Max(item => item.AnchoredPosition.Y));
    }

    private static PaletteItem ItemAt(Vector2 place) => Items.MinBy(item => MathF.Abs(item.Transform.Position.Y - place.Y))!;

    private static PaletteTool Tool(ToolTypes type) => Scenes.FindAll<PaletteTool>().Single(tool => tool.toolTypes == type);

    private static T Worn<T>() where T : PaletteTool => Scenes.Find<T>()!;

    private void Take(ToolTypes type)
    {
        _driver.Tap($"{type}");
        _host.Play(1);
    }

    private void Do(string what, ToolTypes type)
    {
        switch (what)
        {
            case "tap below":
                _driver.Tap(_middle - (0, 3 * Spacing));
                break;
            case "tap above, and again in mid-move":
                _driver.Tap(_middle + (0, 4 * Spacing));
                _host.Play(0.1f);
                _driver.Tap(_middle + (0, 2 * Spacing));
                break;
            case "slow drag":
                _driver.Drag(_middle, _middle + (0, 300), seconds: 2);
                break;
            case "short drag":
                _driver.Drag(_middle, _middle - (0, 90), seconds: 0.5f);
                break;
            case "flick":
                Flick(400);
                break;
            case "wild flick":
                Flick(-5000);
                break;
            case "flick stopped by a press":
                Flick(1500);
                _driver.Press(_middle);
                _host.Play(0.5f);
                _driver.Release();
                break;
            case "flick stopped by a tap on another item":
                Flick(1500);
                _driver.Tap(_middle + (0, 2 * Spacing));
                break;
            case "wheel":
                _driver.Wheel(_middle, 1);
                break;
            case "wheel in mid-flick":
                Flick(-1500);
                _driver.Wheel(_middle, -2);
                break;
            case "drag in mid-move":
                _driver.Tap(_middle - (0, 4 * Spacing));
                _host.Play(0.1f);
                _driver.Drag(_middle, _middle - (0, 50), seconds: 0.5f);
                break;
            case "second finger taps while the first drags":
                _driver.Carry(_middle, _middle + (0, 200), seconds: 0.5f);
                _driver.Tap(_middle - (0, 3 * Spacing), finger: 1);
                _driver.Release();
                break;
            case "another tool in mid-flick, and back":
                Flick(3000);
                Take(ToolTypes.Pencil);
                Take(type);
                break;
            case "another tool and back at once":
                Flick(3000);
                _driver.Tap($"{ToolTypes.Pencil}");
                _driver.Tap($"{type}");
                break;
        }
    }

    /// <summary>Lets the strip glide for a moment.</summary>
    private void Flick(float way)
    {
        _driver.Drag(_middle, _middle + (0, way), seconds: 0.1f);
        _host.Play(0.15f);
    }

    private void AssertRests()
    {
        var chosen = Assert.Single(Chosen);
        Assert.Equal(_middle.Y, chosen.Transform.Position.Y, 0.1f);
        Assert.Equal(chosen switch
        {
            BrushColorToggleController color => (color.Color, _line.Texture),
            ChangeLineTextureOnClickController pattern => (Color.White, pattern.Texture),
            _ => (Color.White, ((ChangeStickerOnClick)chosen).Texture),
        }, (_line.Color, _line.Texture));
        AssertFull();
    }

    /// <summary>There is an item wherever one can be seen, and never two.</summary>
    private static void AssertFull()
    {
        var places = Items.Select(item => item.Transform.Position.Y).Order().ToList();
        Assert.InRange(places[0], float.NegativeInfinity, Spacing / 2);
        Assert.InRange(places[^1], Screen.Height - Spacing / 2, float.PositiveInfinity);
        Assert.All(places.Zip(places.Skip(1), (a, b) => b - a), step => Assert.Equal(Spacing, step, 0.1f));
    }

    private sealed class ToolBoxScene(LineConfig line) : SceneDefinition
    {
        protected override string Pack => ColoringBookGame.Pack;

        protected override void Build(SceneObject root)
        {
            var player = new SoundSource();
            var sound = root.Add("Sound", player).Add(new PaintingSoundOfDrag { soundOfPaint = player });
            ToolBox.AddTo(root.Add("Hud", new Canvas()), line, sound);
        }
    }
}
