using Playhouse.Gameplay;
using Playhouse.Shell;
using Playhouse.Tests.Games;

namespace Playhouse.Tests.Shell.Books;

public sealed class BookWidgetTests : GameTests
{
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_loading_screen_is_shown_once_and_keeps_fingers_away(bool fades)
    {
        Open("Room A");
        var heard = 0;
        var canvas = Scenes.Active.Root.Add("Loading", new Canvas());
        canvas.Active = false;
        var screen = Scenes.Active.Root.Add(new LoadingScreen { canvas = canvas, canvasGroup = fades ? canvas.Add(new UiGroup()) : null });
        screen.Show(() => heard++);
        screen.Show(() => heard++);
        Running.Play(0.6f);
        Assert.Equal((2, true, false), (heard, canvas.Active, Pointers.Enabled));

        screen.Hide(0.2f, 0);
        screen.Hide(0.2f, 0);
        Running.Play(0.3f);
        Assert.Equal((false, true), (canvas.Active, Pointers.Enabled));
        screen.Show(null);
        Assert.True(canvas.Active);
    }

    [Theory]
    [InlineData(LoadingScreen.AnimationType.Rotate, 270, 1, 1)]
    [InlineData(LoadingScreen.AnimationType.Scale, 0, 0.875f, 0.625f)]
    [InlineData(LoadingScreen.AnimationType.Alpha, 0, 1, 0.625f)]
    public void Its_dots_dance(LoadingScreen.AnimationType type, float angle, float scale, float alpha)
    {
        Open("Room A");
        var canvas = Scenes.Active.Root.Add("Loading", new Canvas());
        Image[] dots = [canvas.Add("First").Add(new Image()), canvas.Add("Second").Add(new Image())];
        canvas.Add(new LoadingScreen { canvas = canvas, dots = dots, animationType = type, animationTime = 4 });
        // A quarter of a round.
        Running.Play(1);
        var first = dots[0];
        Assert.Equal((angle, scale, alpha), (first.Transform.Angle, first.Transform.Scale.X, first.Color.A), (a, b) =>
            MathF.Abs(Calc.AngleBetween(a.Item1, b.Item1)) < 3 && MathF.Abs(a.Item2 - b.Item2) < 0.03f
                && MathF.Abs(a.Item3 - b.Item3) < 0.03f);
    }

    [Fact]
    public void A_curtain_fades_in_over_its_neighbors_and_out_again()
    {
        Open("Room A");
        var heard = new List<string>();
        var group = new UiGroup();
        var loading = new Loading { canvasGroup = group };
        var curtain = Scenes.Active.Root.Add(new SceneObject("Curtain", group, loading) { Active = false });
        Scenes.Active.Root.Add("Neighbor");
        loading.Show(() => heard.Add("shown"));
        Assert.Equal((true, 0, curtain.Transform), (curtain.Active, group.Alpha, Scenes.Active.Root.Transform.Children[^1]));
        Running.Play(0.3f);
        loading.Show(() => heard.Add("again"));
        loading.Hide(() => heard.Add("hidden"));
        Running.Play(0.3f);
        Assert.Equal((false, 0), (curtain.Active, group.Alpha));
        Assert.Equal(["shown", "hidden"], heard);
    }

    [Theory]
    [InlineData("de", false)]
    [InlineData("en", true)]
    public void A_label_that_a_language_does_not_need_is_hidden(string language, bool isShown)
    {
        Open("Room A");
        Languages.Code = language;
        var label = Scenes.Active.Root.Add("Label", new FairyTailLabelSwitcherByLocale { _switchOffLocaleConditions = ["fr", "de"] });
        Running.Frame();
        Assert.Equal(isShown, label.Active);
    }

    [Fact]
    public void What_shows_a_language_follows_it()
    {
        Open("Room A");
        var root = Scenes.Active.Root;
        Sprite english = new(new Bitmap(1, 1)), german = new(new Bitmap(1, 1));
        var flag = root.Add("Flag").Add(new Image());
        root.Add(new LanguageFlag { img = flag, languages = [("en", english), ("de", german)] });
        var popup = root.Add("Languages").Add(new LanguagePopup { languages = [("en", root.Add("English")), ("de", root.Add("German"))] });
        var label = root.Add("Label").Add(new Label { FontSize = 10 });
        root.Add(new LocalizeLabelFont
        {
            text = label,
            defaultSize = 30,
            langTexts = [new("de", "OpenSans-SemiBold"), new("de", size: 99)],
        });
        Running.Play(0.1f);
        Assert.Equal((english, "English", 30), (flag.Sprite, Marked(), label.FontSize));

        popup.SelectLanguage("de");
        Assert.Equal((german, "German", "en"), (flag.Sprite, Marked(), Languages.Code));
        popup.SelectLanguage("fr");
        Assert.Equal((german, ""), (flag.Sprite, Marked()));
        Languages.Code = "de";
        Assert.Equal(("German", "OpenSans-SemiBold", 30), (Marked(), label.Font, label.FontSize));

        string Marked() => string.Join(' ', popup.languages.Where(language => language.img.Active).Select(language => language.img.Name));
    }
}
