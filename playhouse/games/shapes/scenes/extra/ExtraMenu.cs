using Playhouse.Gameplay;

namespace Playhouse.Games.Shapes;

/// <summary>The form of the <see cref="ExtraGameMenuPopup"/>: the score on a pillow, and two shapes who rejoice at the end.</summary>
internal static class ExtraMenu
{
    private const string Rejoices = "happy";
    private const float GuestsY = 105;

    public static SceneObject Make()
    {
        var menu = new ExtraGameMenuPopup();
        var panel = GamePanel.Make(menu);
        menu._starsView = panel.AddStars();

        Animator[] guests = [AddGuest(panel, "star", "yellow", x: -400), AddGuest(panel, "heart", "red", x: 400)];
        var pillow = new FigureFrame { Figure = Content.Figure("score-pillow") };
        menu.mScoreText = panel.Add("Pillow", LayoutRect.At(Alignment.Center, (0, GuestsY), (460, 248)), pillow)
            .AddNumber("Score", at: default, size: (350, 140));

        menu._pauseChoices = AddChoices("Pause choices");
        menu._pauseChoices.AddMainChoice("Continue", "button-play", menu.Hide);
        menu._pauseChoices.AddChoice("Replay", "button-replay", menu.OnRestartButton);
        menu._endChoices = AddChoices("End choices");
        var again = menu._endChoices.AddMainChoice("Replay", "button-replay", menu.OnRestartButton);
        menu._hint = menu._endChoices.Add(new PressHint { _places = [again.Transform] });
        menu._closeButton = panel.AddClose(menu.Hide);

        var confetti = Bursts.Confetti();
        confetti.PlaysAtOnce = false;
        var sky = menu.SceneObject.Add("Confetti", LayoutRect.At(Alignment.Top, (0, 40), (1, 1)), confetti);
        sky.Transform.Scale = Vector3.One * Screen.PixelsPerUnit;
        menu._feast.Add(() =>
        {
            confetti.Play();
            foreach (var guest in guests)
                guest.Play(Rejoices);
        });
        return menu.SceneObject;

        SceneObject AddChoices(string name)
        {
            var row = panel.AddChoices(name);
            row.AddChoice("Home", "button-home", menu.OnHomeButton);
            return row;
        }
    }

    private static Animator AddGuest(SceneObject panel, string form, string color, float x)
    {
        var figure = ShapeFigure.Make(form, color);
        panel.Add(form, LayoutRect.At(Alignment.Center, (x, GuestsY), (240, 240)),
            new FigureFrame { Figure = figure, TakesPointers = false });
        return figure.Get<Animator>()!;
    }
}
