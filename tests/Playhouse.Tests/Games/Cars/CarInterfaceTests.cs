/*
 * Tries single components of the cars' panels and props, each in a bare host without the game's
 * scenes. Each test builds the few objects that its component needs, lets time pass through the
 * host, and reads the result from the transform, button or label.
 */
using Playhouse.Gameplay;
using Playhouse.Games.Cars;
using Playhouse.Games.Vehicles;

namespace Playhouse.Tests.Games.Cars;

/// <summary>Small helpers of the cars' panels and props.</summary>
public sealed class CarInterfaceTests : IDisposable
{
    /// <summary>
    /// xUnit makes a new instance of the class for each test, so no test sees the objects of
    /// another.
    /// </summary>
    private readonly TestHost _host = new();

    public void Dispose() => _host.Dispose();

    [Fact]
    public void A_button_swells_until_it_is_told_to_rest()
    {
        var place = LayoutRect.At(Alignment.Center, size: (200, 100));
        var button = _host.Root.Add("Canvas", new Canvas()).Add("Button", place, new ButtonAnimation());
        var (rect, pulse) = (button.Get<LayoutRect>()!, button.Get<ButtonAnimation>()!);
        _host.Frame();

        pulse.ScaleAnimation();
        _host.Play(0.7f);
        // The button grows to half as much again, from 200 to nearly 300 wide at 0.7 s, and is
        // almost back at its height of 100 at 2.8 s.
        Assert.InRange(rect.Size.X, 295, 300);
        _host.Play(2.1f);
        Assert.InRange(rect.Size.Y, 100, 105);
        _host.Play(0.5f);
        pulse.StopAnimation();
        _host.Play(0.4f);

        // Stopped in the middle of a swell, it must come back to exactly its first size within 0.4
        // s.
        Assert.Equal((200, 100), rect.Size);
    }

    [Fact]
    public void An_airship_floats_around_its_place()
    {
        var ship = _host.Root.Add("Airship", at: (3, 7), new ArshipMove());
        _host.Play(5);
        // Its place is at height 7. After 5 s it is nearly one unit higher, and after 20 s nearly
        // back.
        Assert.InRange(ship.Transform.Position.Y, 7.9f, 8);
        _host.Play(15);
        Assert.InRange(ship.Transform.Position.Y, 7, 7.1f);
    }

    [Fact]
    public void A_panel_that_is_shown_again_can_be_used_again()
    {
        var panel = _host.Root.Add("Canvas", new Canvas()).Add("Panel");
        var button = panel.Add("Yes", new Image(), new Button { Interactable = false }, new Label { TakesPointers = false });
        panel.Active = false;
        // Added while the panel is off, so that switching the panel on is what makes the button
        // and label usable again.
        panel.Add(new ResetInteractable { buttons = [button.Get<Button>()!], texts = [button.Get<Label>()!] });

        panel.Active = true;

        Assert.True(button.Get<Button>()!.Interactable && button.Get<Label>()!.TakesPointers);
    }

    /// <summary>
    /// Arabic has a size of its own, 70, while English is not in the list and gets the default of
    /// 40. The label's first size of 20 must go in both cases.
    /// </summary>
    [Theory]
    [InlineData("en", 40)]
    [InlineData("ar", 70)]
    public void A_label_takes_the_size_of_its_language(string code, float size)
    {
        Languages.Add("en", "rate_question_rate_app = Do you like it?");
        Languages.Add("ar", "rate_question_rate_app = ");
        var label = new Label { FontSize = 20, Text = "?" };
        _host.Root.Add("Sign", label,
            new LocalizeLabelFont { defaultSize = 40, langTexts = [new("ar", size: 70)] }, new SwitchTextAppStore());
        Languages.Code = code;
        _host.Frame();

        Assert.Equal((size, code == "en" ? "Do you like it?" : "?"), (label.FontSize, label.Text));
    }
}
