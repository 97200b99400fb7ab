namespace Playhouse.Shell;

/// <summary>What all screens look like: a wooden panel with a title, over a pale veil that keeps fingers from the scene.</summary>
internal static class ScreenLook
{
    /// <summary>Makes the screen's object, switched off, and answers its panel, which is still to be filled.</summary>
    public static SceneObject Frame(this BaseScreen screen, string titleTerm, Vector2 size) =>
        screen.AddContent(size).AddPanel("Panel", titleTerm, size);

    /// <summary>The same without a title.</summary>
    public static SceneObject Frame(this BaseScreen screen, Vector2 size) => screen.AddContent(size).AddPanel("Panel", size);

    /// <summary>The red button at a panel's corner, which closes the screen on top.</summary>
    public static Button AddClose(this SceneObject panel) => panel.AddCloseButton().Clicks().Closes();

    /// <summary>It sounds like all buttons, and then does this.</summary>
    public static Button Clicks(this Button button, Action? action = null)
    {
        button.Clicked.Add(UIController.PlayClickSound);
        if (action != null)
            button.Clicked.Add(action);
        return button;
    }

    /// <summary>After all else that it does, it closes the screen on top.</summary>
    public static Button Closes(this Button button)
    {
        button.SceneObject.Add(new CloseActiveScreen { _buttons = [button] });
        return button;
    }

    private static SceneObject AddContent(this BaseScreen screen, Vector2 size)
    {
        screen._fadeScreen = new InterfaceGroup();
        var veil = new SceneObject("Screen", LayoutRect.Fill(), screen._fadeScreen, Panels.Veil(), screen) { Active = false };
        var content = veil.Add("Content", LayoutRect.At(Alignment.Center, default, size));
        screen._content = content.Rect;
        return content;
    }
}
