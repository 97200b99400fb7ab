namespace Playhouse.Tests.Core;

public sealed class FeedbackComponentTests : IDisposable
{
    private readonly TestHost _host = new();

    public void Dispose() => _host.Dispose();

    [Fact]
    public void A_button_is_tinted_while_it_is_pressed_and_plain_after_it_was_hidden()
    {
        var image = new Image();
        var (plain, pressed) = (Color.White, Color.Parse("#ffd34e"));
        var button = _host.Root.Add("Hud", new Canvas())
            .Add("Button", image, new ButtonPressTint { _images = [image], _toColor = pressed });
        var tint = button.Get<ButtonPressTint>()!;
        var finger = new PointerEvent((0, 0));

        tint.OnPointerDown(finger);
        _host.Play(0.6f);
        Assert.Equal(pressed, image.Color);
        tint.OnPointerUp(finger);
        _host.Play(0.6f);
        Assert.Equal(plain, image.Color);

        tint.OnPointerDown(finger);
        _host.Play(0.3f);
        button.Active = false;
        _host.Play(0.3f);
        Assert.Equal(plain, image.Color);
    }

    [Fact]
    public void A_dark_cloud_comes_and_goes_and_leaves_its_rain_where_it_is()
    {
        var rain = new ParticleEmitter();
        var picture = new SpriteRenderer { Color = Color.White.WithAlpha(0) };
        var cloud = _host.Root.Add("Cloud", at: (2, 3), picture, new FadeInOnEnable { _particles = [rain] });
        cloud.Add("Rain", at: (1, 0), rain);
        var dark = cloud.Get<FadeInOnEnable>()!;

        dark.EnableDarkCloud();
        _host.Play(2.1f);
        Assert.Equal(0.55f, picture.Color.A, 0.001f);
        cloud.Transform.Position = (9, 9);
        Assert.Equal((3, 3), rain.Transform.Position);
        dark.EnableDarkCloud();
        dark.DisableDarkCloud();
        _host.Play(2.1f);
        Assert.Equal(0, picture.Color.A);
    }

    [Fact]
    public void Taps_go_round_through_the_triggers_beginning_with_the_second()
    {
        string[] names = ["A", "B", "C"];
        var buddy = _host.Root.Add("Buddy",
            new Animator(new AnimatorMachine { Parameters = [.. names.Select(Parameter.Trigger)], States = ["idle"] }),
            new InteractiveObject { _states = names });
        var animator = buddy.Get<InteractiveObject>()!.GetAnimator()!;
        var order = "";
        for (var i = 0; i < 4; i++)
        {
            buddy.Get<InteractiveObject>()!.OnPointerDown(new PointerEvent((0, 0)));
            foreach (var name in names.Where(n => animator.GetBool(n)))
            {
                order += name;
                animator.Reset(name);
            }
        }
        Assert.Equal("BCAB", order);
    }

    [Fact]
    public void A_state_sets_and_forgets_what_it_is_told_to()
    {
        var animator = _host.Root.Add(new Animator(new AnimatorMachine
        {
            Parameters = [Parameter.Trigger("Tap"), Parameter.Bool("IsTired")],
            States =
            [
                "idle",
                new("jump") { Behaviours = [new AnimatorResetTrigger { parameter = "Tap" },
                    new AnimatorSetBool { parameter = "IsTired", value = true }] },
            ],
        }));
        animator.Set("Tap");
        animator.Play("jump");
        _host.Frame();
        Assert.Equal((false, true), (animator.GetBool("Tap"), animator.GetBool("IsTired")));
    }
}
