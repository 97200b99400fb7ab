namespace Playhouse.Shell;

/// <summary>The heads of tabs, which stand on the upper edge of a panel in place of its title.</summary>
internal static class TabHead
{
    private static readonly Vector2 _size = (420, 110);

    /// <summary>The button does nothing yet.</summary>
    /// <param name="panel">Or what fills it.</param>
    /// <param name="term">Of its text.</param>
    /// <param name="x">From the middle of the edge.</param>
    public static TitleButton AddTabHead(this SceneObject panel, string term, float x)
    {
        var tab = panel.Add(term, LayoutRect.At(Alignment.Top, (x, 76), _size), new Button());
        return tab.Add(new TitleButton
        {
            _activeLook = AddLook("tab-on", new Margins(48, 48, 30, 28)),
            _inactiveLook = AddLook("tab-off", new Margins(48, 48, 42, 36)),
        });

        SceneObject AddLook(string drawing, Margins textRoom)
        {
            var look = tab.Add(drawing, LayoutRect.Fill(), new Image { Sprite = Content.Art($"menu/{drawing}") });
            look.Add("Text", LayoutRect.Fill(textRoom), new Label { LargestSize = 40, Color = Panels.Ink }, new LocalizedLabel { Term = term });
            return look;
        }
    }
}
