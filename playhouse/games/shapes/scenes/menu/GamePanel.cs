using Playhouse.Gameplay;

namespace Playhouse.Games.Shapes;

/// <summary>What slides up over each of the games, in a pause and at its end: a panel with three stars on top and large buttons below.</summary>
internal static class GamePanel
{
    private const float Size = 190;
    private const float MainSize = 260;

    /// <summary>Of the buttons' middles, above the panel's lower edge.</summary>
    private const float ButtonHeight = 40;

    /// <summary>Puts a popup on an object of its own, and answers its panel, which is still to be filled.</summary>
    public static SceneObject Make(PopupForm popup, Vector2 size) =>
        popup.Frame(size).Add("Panel", LayoutRect.At(Alignment.Center, (0, -125), size), new Image { Sprite = Content.Art("panel") });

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

    /// <summary>A large one on the panel's lower edge.</summary>
    public static Button AddChoice(this SceneObject panel, string name, string drawing, float x, Action tapped) =>
        panel.AddChoice(name, drawing, x, Size, tapped);

    /// <summary>The largest, which beats like a heart.</summary>
    public static Button AddMainChoice(this SceneObject panel, string name, string drawing, float x, Action tapped)
    {
        var button = panel.AddChoice(name, drawing, x, MainSize, tapped);
        button.Get<FigureFrame>()!.Figure!.Add(new ClipPlayer { First = Movements.Pulse.Name });
        return button;
    }

    private static Button AddChoice(this SceneObject panel, string name, string drawing, float x, float size, Action tapped) =>
        panel.AddRoundButton(name, drawing, LayoutRect.At(Alignment.Bottom, (x, ButtonHeight - size / 2), (size, size))).Calls(tapped);

    private static Animator AddStar(SceneObject stars, string name, Vector2 at, float size, float angle)
    {
        var star = Content.Figure("award-star");
        var frame = stars.Add(name, LayoutRect.At(Alignment.Center, at, (size, size)), new FigureFrame { Figure = star, TakesPointers = false });
        frame.Transform.Angle = angle;
        star.Add(AwardStar.Sparks());
        return star.Add(new Animator(AwardStar.Machine));
    }
}
