using Playhouse.Gameplay;

namespace Playhouse.Games.Shapes;

/// <summary>What slides up over each of the games, in a pause and at its end: a panel with three stars on top, and large buttons.</summary>
internal static class GamePanel
{
    private const float ChoiceSize = 190;
    private const float MainChoiceSize = 260;

    private static readonly Vector2 _size = (1180, 720);

    /// <summary>Dusk falls over the field, so that the panel and its stars shine.</summary>
    private static readonly Color _dusk = Color.Parse("#2a2760").WithAlpha(0.42f);

    /// <summary>Puts a popup on an object of its own, and answers its panel, which is still to be filled.</summary>
    public static SceneObject Make(PopupForm popup)
    {
        var content = popup.Frame(_size);
        popup._fadeScreen!.Get<Image>()!.Color = _dusk;
        return content.Add("Panel", LayoutRect.At(Alignment.Center, (0, -125), _size), new Image { Sprite = Content.Art("panel") });
    }

    /// <summary>A level or a score, as large as its place allows.</summary>
    public static Label AddNumber(this SceneObject picture, string name, Vector2 at, Vector2 size) =>
        picture.Add(name, LayoutRect.At(Alignment.Center, at, size))
            .Add(new Label { MaxFontSize = 130, Outline = 6, OutlineColor = Color.Parse("#7d5fc0") });

    /// <summary>They sleep on the panel's upper edge.</summary>
    public static StarsView AddStars(this SceneObject panel)
    {
        var stars = panel.Add("Stars", LayoutRect.At(Alignment.Top, (0, 0), (1, 1)));
        return stars.Add(new StarsView
        {
            _starAnimators =
            [
                AddStar(stars, "Left", (-305, 5), size: 330, angle: 14),
                AddStar(stars, "Middle", (0, 75), size: 430, angle: 0),
                AddStar(stars, "Right", (305, 5), size: 330, angle: -14),
            ],
            _starAudioClips = [Content.Sound("star-1"), Content.Sound("star-2"), Content.Sound("star-3")],
            _finalSound = Content.Sound("stars-fanfare"),
        });
    }

    /// <summary>A row for large buttons at the panel's lower edge. Those that are hidden leave no gap.</summary>
    public static SceneObject AddChoices(this SceneObject panel, string name) => panel.Add(name,
        LayoutRect.At(Alignment.Bottom, (0, 90), (900, MainChoiceSize)), new RowLayout { Spacing = 50, Alignment = Alignment.Center });

    public static Button AddChoice(this SceneObject choices, string name, string drawing, Action tapped) =>
        choices.AddChoice(name, drawing, ChoiceSize, tapped);

    /// <summary>The largest, which beats like a heart.</summary>
    public static Button AddMainChoice(this SceneObject choices, string name, string drawing, Action tapped)
    {
        var button = choices.AddChoice(name, drawing, MainChoiceSize, tapped);
        button.Get<FigureFrame>()!.Figure!.Add(new ClipPlayer { First = Movements.Pulse });
        return button;
    }

    private static Button AddChoice(this SceneObject choices, string name, string drawing, float size, Action tapped) =>
        choices.AddRoundButton(name, drawing, LayoutRect.At(Alignment.Center, default, (size, size))).Calls(tapped);

    private static Animator AddStar(SceneObject stars, string name, Vector2 at, float size, float angle)
    {
        var star = Content.Figure("award-star");
        var frame = stars.Add(name, LayoutRect.At(Alignment.Center, at, (size, size)),
            new FigureFrame { Figure = star, TakesPointers = false });
        frame.Transform.Angle = angle;
        star.Add(AwardStar.Sparks());
        return star.Add(new Animator(AwardStar.Machine));
    }
}
