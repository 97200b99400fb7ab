using System.Runtime.InteropServices;
using Director;
using Director.Trials.Garage;
using Playhouse.Games.Garage;
using Playhouse.Painting;

namespace Playhouse.Tests.Games.Garage;

// Only one window at a time.
[Collection(nameof(MeadowTests))]
public sealed class GarageTrialTests : IDisposable
{
    private static readonly Place _hull = (820, 300);
    private static readonly Place _floor = (300, 700);

    private readonly Show _show = new("GarageTrial");

    public GarageTrialTests() => _show.Play(0.5f);

    private static Bitmap Painting => Scenes.Find<PaintedBoat>()!.MainTexture!;

    private static bool IsClean => Painting.Pixels.SequenceEqual(Scenes.Find<PaintedBoat>()!.FirstLoadTexture!.Pixels);

    public void Dispose()
    {
        _show.Dispose();
        Assert.Empty(_show.Errors);
    }

    [Fact]
    public void Whoever_chooses_a_color_after_the_sponge_paints_again()
    {
        _show.Tap("sponge");
        Scenes.FindAll<ColorPickElement>()[3].OnClick();
        _show.Drag(_hull, (1000, 290));
        Assert.False(IsClean);
    }

    [Fact]
    public void The_tapped_tool_and_color_alone_are_marked_and_the_tools_show_the_color()
    {
        _show.Tap("spray");
        _show.Tap("Color4");
        Assert.Equal(["spray"], Scenes.FindAll<PaintTool>().Where(static tool => tool.selection.Color.A > 0).Select(NameOf));
        var color = Assert.Single(Scenes.FindAll<ColorPickElement>(), static color => color.selection.Color.A > 0);
        Assert.Equal("Color4", NameOf(color));
        Assert.All(Scenes.Find<PaintElements>()!.objetcs, tool => Assert.Equal(color.colorPick.Color, tool.coloringObject.Color));

        static string NameOf(Component thing) => thing.SceneObject.Name;
    }

    [Fact]
    public void The_emblems_on_tools_stand_out_from_paint_of_every_color()
    {
        foreach (var color in Scenes.FindAll<ColorPickElement>())
        {
            color.OnClick();
            _show.Play(0.1f);
            using var picture = Look(new Rect(0, 0, Screen.Width, Screen.Height));
            AssertDiffer("roller", emblem: (-25, -99), paint: (-9, -99));
            AssertDiffer("spray", emblem: (2, -45), paint: (20, -45));

            void AssertDiffer(string tool, Vector2 emblem, Vector2 paint)
            {
                var hook = Camera.Main!.ToScreen(Scenes.Find(tool)!.Transform.Position);
                Color32 a = PixelAt(hook + emblem), b = PixelAt(hook + paint);
                Assert.True(Math.Abs(a.R - b.R) + Math.Abs(a.G - b.G) + Math.Abs(a.B - b.B) > 120, $"{tool}, {color.SceneObject.Name}");
            }

            Color32 PixelAt(Vector2 at) => picture[(int)at.X, (int)at.Y];
        }
    }

    [Fact]
    public void Each_tool_paints_in_its_own_way_until_the_sponge_has_rubbed_long_enough()
    {
        var pictures = new HashSet<int> { Hash() };
        foreach (var tool in Scenes.FindAll<Brush>())
        {
            _show.Tap(tool.SceneObject.Name);
            _show.Drag(_hull, (1000, 290));
            Assert.True(pictures.Add(Hash()), tool.SceneObject.Name);

            _show.Tap("sponge");
            Rub(0.2f);
            Rub(0.2f);
            Assert.False(IsClean);
            Rub(0.5f);
            Assert.True(IsClean);
        }
        Assert.Equal(Enum.GetValues<DrawMode>().Length, pictures.Count - 1);

        static int Hash()
        {
            var hash = new HashCode();
            hash.AddBytes(MemoryMarshal.AsBytes(Painting.Pixels));
            return hash.ToHashCode();
        }

        void Rub(float seconds)
        {
            _show.Press(_hull);
            _show.Play(seconds);
            Assert.NotEqual(0, Sponge.instance!.foamSponge.Particles.Length);
            _show.Release();
            _show.Play(0.7f);
        }
    }

    [Fact]
    public void A_sticker_keeps_its_place_and_size_as_it_becomes_paint()
    {
        var belowRim = new Rect(800, 250, 120, 80);
        GoToStickers();
        _show.Carry("cat", (860, 190), seconds: 0.5f);
        _show.Play(0.7f);
        using var held = Look(belowRim);
        _show.Release();
        Assert.Equal(1, DragableSticker.stickersStack);
        _show.Play(0.6f);
        Assert.Equal(0, DragableSticker.stickersStack);
        using var painted = Look(belowRim);

        Assert.False(IsClean);
        var difference = 0;
        for (var i = 0; i < held.Pixels.Length; i++)
            difference += Math.Abs(held.Pixels[i].G - painted.Pixels[i].G);
        Assert.InRange(difference / held.Pixels.Length, 0, 4);
    }

    [Theory]
    [InlineData("let go beside the vehicle")]
    [InlineData("the window loses the focus")]
    [InlineData("the garage moves on")]
    public void A_sticker_that_reaches_no_vehicle_falls(string why)
    {
        GoToStickers();
        _show.Carry("cat", why == "let go beside the vehicle" ? _floor : _hull);
        var sticker = Scenes.FindAll<DragableSticker>().Single(s => s.SceneObject.Parent!.Parent == null);
        _show.Play(0.5f);
        if (why == "the window loses the focus")
            Host.Current.Focus(false);
        if (why == "the garage moves on")
            GarageNavigation.instance!.GoPreviousDepartment();
        _show.Release();
        _show.Play(0.5f);
        Assert.True(sticker.IsGone);
        Assert.True(IsClean);
        Assert.Equal(0, DragableSticker.stickersStack);
        _show.Play(1.6f);
        Assert.Single(Scenes.FindAll<DragableSticker>(Search.All), s => s.type == "Animals");
    }

    [Fact]
    public void The_race_button_comes_with_the_last_department_and_goes_with_it()
    {
        var (navigation, race) = (GarageNavigation.instance!, GarageNavigation.instance!.raceButton.Transform);
        var below = race.Position.Y;
        Assert.True(below < 0);
        GoToStickers();
        Assert.Equal(navigation.rightArrow.Transform.Position.Y, race.Position.Y, 1f);
        Assert.False(navigation.rightArrow.Active);
        _show.Tap("Previous");
        navigation.GoPreviousDepartment();
        _show.Play(1.2f);
        Assert.Equal(below, race.Position.Y, 1f);
        Assert.True(navigation.rightArrow.Active);
        Assert.False(navigation.leftArrow.Active);
    }

    [Theory]
    [InlineData("a step")]
    [InlineData("a wash")]
    [InlineData("a drag")]
    [InlineData("a sticker that sticks")]
    public void Left_in_the_middle_of_anything_the_garage_leaves_nothing_on_the_vehicle(string moment)
    {
        var boat = Scenes.Find<PaintedBoat>()!.SceneObject;
        var (parts, components) = (boat.Transform.Children.Count - 1, boat.Components.Count - 1);
        boat.Parent!.MakePermanent();
        Content.Load("transition").BoundTo(boat);
        if (moment is "a drag" or "a sticker that sticks")
        {
            GoToStickers();
            _show.Carry("cat", _hull);
        }
        if (moment == "a sticker that sticks")
            _show.Release();
        if (moment == "a step")
            _show.Tap("Next");
        if (moment == "a wash")
        {
            _show.Tap("sponge");
            _show.Press(_hull);
            _show.Play(2.1f);
        }

        Scenes.Load("MeadowTrial");
        _show.PlayUntil(() => Scenes.Active.Name == "MeadowTrial");
        _show.Play(1);
        Assert.True(Pointers.Enabled);
        Assert.Equal(0, DragableSticker.stickersStack);
        Assert.Equal(parts, boat.Transform.Children.Count);
        Assert.Equal(components, boat.Components.Count);
    }

    private static Bitmap Look(Rect part)
    {
        using var picture = new Texture(Screen.Width, Screen.Height) { IsOpaque = true };
        Camera.Main!.DrawInto(picture);
        return Bitmap.Of(picture, part);
    }

    private void GoToStickers()
    {
        _show.Tap("Next");
        _show.PlayUntil(() => Pointers.Enabled);
        _show.Play(0.2f);
        // Whichever it is, it serves.
        Scenes.FindAll<DragableSticker>().Single(sticker => sticker.type == "Animals").SceneObject.Name = "cat";
    }
}
