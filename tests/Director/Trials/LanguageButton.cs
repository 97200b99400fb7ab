using Playhouse.Gameplay;
using Stage;

namespace Director.Trials;

/// <summary>Changes between English and German, and shows which of them the app speaks.</summary>
internal static class LanguageButton
{
    /// <param name="canvas">Or anything on one.</param>
    public static Button AddLanguageButton(this SceneObject canvas, Alignment corner, Vector2 offset)
    {
        Languages.Load("languages");
        var button = canvas.Add("Language", LayoutRect.At(corner, offset),
            new Image { Sprite = Content.Art("button-language") },
            new TouchReaction { _sound = Content.Sound("button") });
        button.Rect.Pivot = (0.5f, 0.5f);
        button.Add("Text", LayoutRect.At(Alignment.Center, (0, 7)),
            new Label { FontSize = 38, Color = Color.Parse("#2b7fb0") }, new LocalizedLabel { Term = "language-code" });
        return button.Add(new Button { Clicked = new SceneEvent(static () => Languages.Code = Languages.Code == "de" ? "en" : "de") });
    }
}
