namespace Playhouse.Games.Shapes;

/// <summary>What all popups look like: a wooden panel with a title, over a pale veil that keeps fingers from the scene.</summary>
internal static class PopupStyle
{
    /// <summary>Puts a popup on an object of its own, and answers its panel, which is still to be filled.</summary>
    public static SceneObject Frame(this PopupForm popup, string titleTerm, Vector2 size) =>
        popup.Frame(size).AddPanel("Panel", titleTerm, size);

    /// <summary>Without a panel: answers the place of what slides in.</summary>
    public static SceneObject Frame(this PopupForm popup, Vector2 size)
    {
        var form = new SceneObject("Popup", new Canvas(), popup);
        popup.mType = FormType.Dialog;
        popup._appearSound = Content.Sound("swish");
        popup._disappearSound = Content.Sound("swish-down");
        popup._fadeScreen = form.Add("Veil", LayoutRect.Fill(), Panels.Veil()).Add(new UiGroup());
        var content = form.Add("Content", LayoutRect.At(Alignment.Center, popup._hidePosition, size));
        popup._content = content.Rect;
        return content;
    }

    /// <summary>The red button at a panel's corner.</summary>
    public static Button AddClose(this SceneObject panel, Action close) => panel.AddCloseButton().Calls(close);

    /// <summary>It clicks, and then does this.</summary>
    public static Button Calls(this Button button, Action action)
    {
        button.Clicked.Add(Click);
        button.Clicked.Add(action);
        return button;
    }

    /// <summary>Plays a button's click, which is also heard while the game is left and takes its own players along.</summary>
    public static void Click() => Content.Sound("button").PlayOnce(group: ShapesMixer.Voice);
}
