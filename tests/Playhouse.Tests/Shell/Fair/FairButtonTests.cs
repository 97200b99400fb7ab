using Director;
using Playhouse.Shell;
using UserPreferences = Playhouse.Shell.UserPreferences;

namespace Playhouse.Tests.Shell.Fair;

public sealed class FairButtonTests : IDisposable
{
    private readonly TestHost _host = new();
    private readonly Driver _driver = new();

    public void Dispose()
    {
        var errors = _host.Errors.ToList();
        _host.Dispose();
        Assert.Empty(errors);
    }

    [Fact]
    public void A_held_button_is_smaller_and_covered_and_clicks_once_it_is_let_go()
    {
        var heard = new List<string>();
        var cover = new UiGroup();
        var button = Add(new CustomButton
        {
            scale = true,
            pressed = cover,
            onPointerDown = new SceneEvent(() => heard.Add("down")),
            onPointerUp = new SceneEvent(() => heard.Add("up")),
            onClick = new SceneEvent(() => heard.Add("click")),
            clickSound = SoundClip.FromSamples("click", new float[Mixer.Rate]),
        }, new SceneObject("Cover", cover));
        _host.Frame();
        Assert.False(cover.SceneObject.Active);

        _driver.Press(Screen.All.Center);
        _host.Play(0.1f);
        Assert.Equal((0.9f, 1, true), (button.Transform.Scale.X, cover.Alpha, cover.SceneObject.Active));
        _driver.Release();
        Assert.False(cover.SceneObject.Active);
        _host.Play(0.2f);
        Assert.Equal(1, button.Transform.Scale.X);
        Assert.Equal(["down", "up", "click"], heard);
        Assert.NotNull(button.Get<SoundSource>());

        _driver.Press(Screen.All.Center);
        button.Active = false;
        button.Active = true;
        _host.Play(0.2f);
        Assert.Equal((1, false), (button.Transform.Scale.X, cover.SceneObject.Active));
    }

    [Fact]
    public void A_held_button_has_other_colors_and_another_picture()
    {
        Sprite usual = new(new Bitmap(1, 1)), held = new(new Bitmap(1, 1));
        var shared = _host.Root.Add(new CustomButtonColorTemplate { normal = Color.Parse("#ff0000"), pressed = Color.Parse("#0000ff") });
        var image = new Image { Sprite = usual };
        var label = new Label();
        Add(new CustomButtonColor
        {
            images =
            [
                new() { image = image, normalSprite = usual, pressedSprite = held },
                new() { text = label, templateColor = shared, colorPressed = Color.White },
            ],
        }, new SceneObject("Picture", image), new SceneObject("Text", label));
        _host.Frame();
        Assert.Equal((usual, Color.White, shared.normal), (image.Sprite, image.Color, label.Color));

        _driver.Press(Screen.All.Center);
        _host.Play(0.1f);
        Assert.Equal((held, new Color(0.5f, 0.5f, 0.5f), shared.pressed), (image.Sprite, image.Color, label.Color));
        _driver.Release();
        Assert.Equal((usual, Color.White, shared.normal), (image.Sprite, image.Color, label.Color));
    }

    [Fact]
    public void A_finger_points_from_one_step_to_the_next()
    {
        _host.Root.Add(new UserPreferences()).TutorialStepsComplete = 1;
        var finger = _host.Root.Add("Finger");
        finger.Active = false;
        _host.Root.Add(new TutorialStepPointer { finger = finger, prevStep = 2 });
        _host.Frame();
        Assert.Equal([false, true, false], new[] { 1, 2, 3 }.Select(step =>
        {
            UserPreferences.Instance.TutorialStepsComplete = step;
            return finger.Active;
        }));
    }

    private SceneObject Add(Component button, params SceneObject[] parts)
    {
        var made = new SceneObject("Button", LayoutRect.At(Alignment.Center, size: (200, 200)), new PointerArea(), button);
        foreach (var part in parts)
            made.Add(part);
        return _host.Root.Add("Canvas", new Canvas()).Add(made);
    }
}
