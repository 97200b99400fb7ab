namespace Playhouse.Shell;

/// <summary>What all screens look like: a wooden panel with a title, over a pale veil that keeps fingers from the scene.</summary>
internal static class ScreenStyle
{
    /// <summary>The distance of the middles of two tabs.</summary>
    private const float TabDistance = 430;

    private static readonly Vector2 _tabSize = (420, 110);

    /// <summary>Makes the screen's object, switched off, and answers its panel, which is still to be filled.</summary>
    public static SceneObject Frame(this BaseScreen screen, string titleTerm, Vector2 size) =>
        screen.AddContent(size).AddPanel("Panel", titleTerm, size);

    /// <summary>Makes the screen's object, switched off, and answers its panel, which has no title.</summary>
    public static SceneObject Frame(this BaseScreen screen, Vector2 size) => screen.AddContent(size).AddPanel("Panel", size);

    /// <summary>The red button at a panel's corner, which closes the screen on top.</summary>
    public static Button AddClose(this SceneObject panel) => panel.AddCloseButton().Clicks().Closes();

    /// <summary>Lets a button sound like all others, and then do this.</summary>
    public static Button Clicks(this Button button, Action? action = null)
    {
        button.Clicked.Add(UIController.PlayClickSound);
        if (action != null)
            button.Clicked.Add(action);
        return button;
    }

    /// <summary>Lets a button close the screen on top, after all else that it does.</summary>
    public static Button Closes(this Button button)
    {
        button.SceneObject.Add(new CloseActiveScreen { _buttons = [button] });
        return button;
    }

    /// <summary>The head of one of two pages, on the panel's upper edge. It needs the pack "menu".</summary>
    /// <param name="index">0 for the left one, 1 for the right one.</param>
    public static TitleButton AddTab(this SceneObject panel, string term, int index)
    {
        var tab = panel.Add(term, LayoutRect.At(Alignment.Top, ((index - 0.5f) * TabDistance, 76), _tabSize), new Button());
        return tab.Add(new TitleButton
        {
            _activeLook = AddLook("tab-on", new Margins(48, 48, 30, 28)),
            _inactiveLook = AddLook("tab-off", new Margins(48, 48, 34, 28)),
        });

        SceneObject AddLook(string drawing, Margins textRoom)
        {
            var look = tab.Add(drawing, LayoutRect.Fill(), new Image { Sprite = Content.Art($"menu/{drawing}") });
            look.Add("Text", LayoutRect.Fill(textRoom),
                new Label { MaxFontSize = 40, Color = Panels.Ink }, new LocalizedLabel { Term = term });
            return look;
        }
    }

    private static SceneObject AddContent(this BaseScreen screen, Vector2 size)
    {
        screen._fadeScreen = new UiGroup();
        var veil = new SceneObject("Screen", LayoutRect.Fill(), screen._fadeScreen, Panels.Veil(), screen) { Active = false };
        var content = veil.Add("Content", LayoutRect.At(Alignment.Center, default, size));
        screen._content = content.Rect;
        return content;
    }
}
