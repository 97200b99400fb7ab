/*
 * Checks the buttons beside the picture: tools, colors and the two ways to clear. A test hangs its
 * own buttons into the rig's scene, runs a frame so that they are in place, taps them by name, and
 * then paints to see what the tap has changed.
 */
using Playhouse.Painting;
using static Playhouse.Tests.Painting.PaintRig;

namespace Playhouse.Tests.Painting;

public sealed class ToolButtonTests : IDisposable
{
    private readonly PaintRig _rig = new();

    public void Dispose() => _rig.Dispose();

    [Fact]
    public void Each_tool_chooses_its_mode_and_leans_alone()
    {
        var rack = _rig.Host.Root.Add("Rack", at: (0, -3));
        // Buttons half a unit wide stand one unit apart, so a tap by name can't hit a neighbor.
        foreach (var mode in Enum.GetValues<DrawMode>())
            rack.Add($"{mode}", at: ((int)mode - 4.5f, 0), new BoxCollider { Size = (0.5f, 0.5f) },
                new MPBrush { _DrawMode = mode, _Brush = Plain(Black) });
        rack.Add("Other sticker", at: (5.5f, 0), new BoxCollider { Size = (0.5f, 0.5f) },
            new MPBrush { _DrawMode = DrawMode.Paster, _Brush = Plain(Red) });
        _rig.Host.Frame();

        // This button shares its mode with the "Paster" one. It is tapped first, so it must
        // straighten again although another tool is chosen later.
        _rig.Driver.Tap("Other sticker");
        foreach (var mode in Enum.GetValues<DrawMode>().Reverse().Where(mode => mode != DrawMode.ScatterPro))
        {
            _rig.Driver.Tap($"{mode}");
            Assert.Equal(mode, _rig.Paint._DrawMode);
            // The chosen tool is the one turned by 30 degrees, and the list must hold its name and
            // no second one.
            Assert.Equal([$"{mode}"],
                rack.Transform.Children.Where(tool => MathF.Abs(tool.Angle - 30) < 0.01f).Select(tool => tool.SceneObject.Name));
            _rig.Paint.Clear();
            _rig.Touch(100, 50);
            Assert.NotEqual("", _rig.Painted);
        }
    }

    [Fact]
    public void The_chosen_color_hangs_lower_and_paints_after_a_sticker_too()
    {
        var row = _rig.Host.Root.Add("Row", at: (0, 3));
        foreach (var (name, x, color) in new[] { ("Red", -1, Red), ("Black", 1, Black) })
            row.Add(name, at: (x, 0), new BoxCollider { Size = (1, 1) }, new SpriteRenderer { Sprite = Plain(White), Color = color },
                new MPColor());
        _rig.Host.Frame();

        _rig.Driver.Tap("Red");
        _rig.Touch(20, 50);
        Assert.Equal(Red, _rig.Picture[20, 50]);
        _rig.Paint.UsePaster(Plain(White), autoPaster: true);
        _rig.Driver.Tap("Black");
        // The chosen color hangs 0.8 lower, and Red has gone back up to 0.
        Assert.Equal([(-1, 0, 0), (1, -0.8f, 0)], row.Transform.Children.Select(color => color.LocalPosition));
        // Black was tapped while a sticker was in use, and the pencil must still pick it up.
        _rig.Paint.UsePencil(5);
        _rig.Touch(50, 50);
        Assert.Equal(Black, _rig.Picture[50, 50]);
    }

    [Fact]
    public void Two_buttons_clear()
    {
        _rig.Host.Root.Add("Bucket", at: (-3, 0), new BoxCollider { Size = (1, 1) }, new ClearByClolor { _ClearColor = Red });
        _rig.Host.Root.Add("Sponge", at: (3, 0), new BoxCollider { Size = (1, 1) }, new ClearByTexture());
        _rig.Host.Frame();
        _rig.Driver.Tap("Bucket");
        Assert.All(_rig.Picture.Pixels.ToArray(), pixel => Assert.Equal(Red, pixel));
        _rig.Driver.Tap("Sponge");
        // Painted is empty again, so the sponge has also removed the red of the bucket.
        Assert.Equal("", _rig.Painted);
    }
}
