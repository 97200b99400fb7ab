using Director;
using Playhouse.Painting;
using static Playhouse.Tests.Painting.PaintRig;

namespace Playhouse.Tests.Painting;

public sealed class FingerTests : IDisposable
{
    private const int Mouse = 0;

    private readonly PaintRig _rig = new();

    private MagicPaint Paint => _rig.Paint;

    public void Dispose() => _rig.Dispose();

    [Theory]
    [InlineData(Skin, 127, 127)]
    [InlineData(Mouse, 63, 31)]
    public void The_mouse_paints_while_it_rests_and_a_finger_only_as_it_lands(int finger, byte afterPress, byte afterRest)
    {
        Paint.UseBrush(Plain(new Color32(0, 0, 0, 125)), Black);
        _rig.Driver.Press(_rig.At(50, 50), finger);
        Assert.Equal(afterPress, _rig.Picture[50, 50].G);
        _rig.Driver.Frame();
        Assert.Equal(afterRest, _rig.Picture[50, 50].G);
    }

    [Theory]
    [InlineData(Skin)]
    [InlineData(Mouse)]
    public void No_line_joins_two_strokes_or_leads_around_the_outside(int finger)
    {
        Paint.UseBrush(Plain(Black));
        _rig.Draw(finger, (10, 10), (12, 10), (12, 150), (180, 150), (180, 10));
        _rig.Draw(finger, (90, 50));
        _rig.Draw(finger, (100, 150), (100, 90));
        Assert.Equal("10,10 12,10 180,10 90,50 100,90", _rig.Painted);
    }

    [Fact]
    public void Only_the_first_finger_paints()
    {
        Paint.UseBrush(Plain(Black));
        _rig.Driver.Press(_rig.At(10, 150), finger: 1);
        _rig.Driver.Press(_rig.At(20, 50), finger: 2);
        _rig.Driver.Move(_rig.At(30, 50), finger: 2);
        _rig.Driver.Release(finger: 1);
        _rig.Driver.Move(_rig.At(40, 50), finger: 2);
        Assert.Equal("", _rig.Painted);
    }

    [Theory]
    [InlineData("nothing", true)]
    [InlineData("a picture", true)]
    [InlineData("a button", false)]
    [InlineData("a screen", false)]
    [InlineData("a thing behind it", true)]
    [InlineData("what carries it", true)]
    [InlineData("a part of what carries it", true)]
    public void What_lies_over_the_picture_keeps_fingers_from_it(string what, bool paints)
    {
        Paint.UseBrush(Plain(Black));
        var root = _rig.Host.Root;
        var collider = new BoxCollider { Size = (9, 9) };
        if (what == "a picture")
            root.Add("Glass", collider, new SpriteRenderer { Sprite = Plain(Red, 200, 200) });
        else if (what == "a button")
            root.Add("Button", collider, new ClearByTexture());
        else if (what == "a screen")
            root.Add("Screen", new Canvas()).Add("Veil", LayoutRect.Fill(), new Image { Color = Color.Black });
        else if (what == "a thing behind it")
            root.Add("Wall", at: (0, 0, 1), collider, new ClearByTexture());
        else if (what == "what carries it")
            Paint.SceneObject.SetParent(root.Add("Car", collider, new ClearByTexture(),
                new SpriteRenderer { Sprite = Plain(Red), Order = 1 }));
        else if (what == "a part of what carries it")
        {
            var car = root.Add("Car", new ClearByTexture());
            car.Add("Roof", collider, new SpriteRenderer { Sprite = Plain(Red), Order = 1 });
            Paint.SceneObject.SetParent(car);
        }

        _rig.Driver.Press(_rig.At(50, 50));
        Assert.Equal(paints ? "50,50" : "", _rig.Painted);
    }

    [Fact]
    public void The_picture_may_hang_scaled_turned_and_mirrored_in_any_view()
    {
        _rig.Host.Root.Find("Camera")!.Destroy();
        var camera = _rig.Host.Root.Add("Deep", at: (1, 0, -12), new Camera { IsPerspective = true }).Get<Camera>()!;
        var car = _rig.Host.Root.Add("Car", at: (2, 1, 4));
        car.Transform.Scale = new Vector3(-1.7f, 2.1f, 1);
        car.Transform.Angle = 35;
        Paint.SceneObject.SetParent(car, Keep.Local);
        Paint.UseBrush(Plain(Black));
        _rig.Host.Frame();

        // The pixel (150, 20), seen from the picture's middle.
        _rig.Driver.Press(camera.ToScreen(Paint.Transform.ToWorld((0.505f, -0.295f))), Skin);
        Assert.Equal("150,20", _rig.Painted);
    }

    [Theory]
    [InlineData("lift")]
    [InlineData("pause")]
    [InlineData("switch off")]
    [InlineData("hide")]
    [InlineData("lose the finger")]
    public void Sound_and_particles_end_with_the_stroke(string how)
    {
        Paint.UsePencil(Red, 5, Sparks(), SoundClip.FromSamples("loop", new float[48000]));
        var sparks = Paint.SceneObject.GetBelow<ParticleEmitter>()!;
        _rig.Driver.Carry(_rig.At(20, 50), _rig.At(60, 50));
        Assert.True(_rig.Loop.IsPlaying);
        Assert.True(sparks.Count > 0);
        Assert.Equal(Red, (Color32)sparks.StartColor.From);

        if (how == "lift")
            _rig.Driver.Release();
        else if (how == "pause")
            Paint.Pause();
        else if (how == "switch off")
            Paint.Enabled = false;
        else if (how == "hide")
            Paint.SceneObject.Active = false;
        else
            _rig.Driver.Send(PointerInputKind.Cancel, _rig.At(60, 50));
        _rig.Host.Play(1.5f);
        Assert.False(_rig.Loop.IsPlaying);
        Assert.Equal(0, sparks.Count);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_stroke_goes_on_after_a_break_without_a_line_across_it(bool byPause)
    {
        Paint.UseBrush(Plain(Black), particles: Sparks());
        _rig.Driver.Press(_rig.At(20, 50), Skin);
        if (byPause)
            Paint.Pause();
        Paint.SceneObject.Active = byPause;
        _rig.Driver.Send(PointerInputKind.Move, _rig.At(60, 50), Skin);
        Assert.Equal(!byPause, Paint._CanPaint);
        Paint.Resume();
        Paint.SceneObject.Active = true;
        _rig.Driver.Frame();
        Assert.Equal(0, Paint.SceneObject.GetBelow<ParticleEmitter>()!.Count);
        _rig.Driver.Send(PointerInputKind.Move, _rig.At(100, 50), Skin);
        Assert.Equal("20,50 100,50", _rig.Painted);
    }

    [Theory]
    [InlineData(DrawMode.Pencil)]
    [InlineData(DrawMode.Spray)]
    [InlineData(DrawMode.Scatter)]
    [InlineData(DrawMode.ScatterPro)]
    [InlineData(DrawMode.Sand)]
    [InlineData(DrawMode.Rainbow)]
    public void Painting_makes_no_garbage_and_leaves_clear_what_is_clear(DrawMode mode)
    {
        _rig.Picture.Fill(default);
        Paint.UseSand(Plain(Black), 20, Red, Sparks());
        Paint.UseScatterPro([Plain(Black, 30, 20)], Red, 1, 1, Sparks());
        Paint._DrawMode = mode;
        var x = 0;
        _rig.Driver.Press(_rig.At(0, 50));
        for (var i = 0; i < 100; i++)
            Move();
        Assert.Equal(0, Garbage.Of(Move));
        Assert.All(_rig.Picture.Pixels.ToArray(), pixel => Assert.Equal(default, pixel));

        void Move() => _rig.Driver.Send(PointerInputKind.Move, _rig.At(x = (x + 70) % 200, 50));
    }

    private static Template Sparks() =>
        new("Sparks", () => new SceneObject("Sparks", new ParticleEmitter { Sprites = [Plain(White)], Rate = 300, Life = 0.5f }));
}
