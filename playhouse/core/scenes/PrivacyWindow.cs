/*
 * Builds the popup from code and wires it to a PrivacyPolicyWindow component. Make creates the
 * panel and the two text pages first, since the component takes references to them, and the
 * buttons last, since they call the component's methods. AddPage, AddTitle, AddText and AddButton
 * share the layout work, and take terms for the localized labels instead of finished text. The
 * popup starts switched off and each page too, so something has to activate them before they are
 * seen.
 */
namespace Playhouse.Core;

/// <summary>The window that greets parents on the first start: what they accept, and the pages that tell about it without internet.</summary>
public static class PrivacyWindow
{
    private static readonly Color _ink = Color.Parse("#5b4048");

    /// <summary>For any scene with the "shared" pack. It shows itself until somebody has accepted.</summary>
    public static SceneObject Make()
    {
        // The labels below carry only terms, such as "privacy-title", so the word list is loaded
        // before any of them is made.
        Languages.Load("shared/words");
        var window = new SceneObject("Privacy window", new Canvas { SortingLayer = "Popup" });
        var popup = window.Add("Popup", LayoutRect.Fill(), new InterfaceGroup { Alpha = 0 }, new Image { Color = Color.Parse("#d3ebf7").WithAlpha(0.6f) });
        var content = popup.Add("Content", LayoutRect.At(Alignment.Center, (0, -30), (1240, 920)), new Image { Sprite = Content.Art("panel") });
        var terms = AddPage(popup, "Terms page", "privacy-terms", "privacy-terms-page");
        var policy = AddPage(popup, "Privacy page", "privacy-policy", "privacy-policy-page");
        // The component sits on the window and not on the popup, because the popup is switched off
        // below while the object that carries the component stays active.
        var greeting = window.Add(new PrivacyPolicyWindow
        {
            _content = content.Rect,
            _fade = popup.Get<InterfaceGroup>()!,
            _privacyPopup = popup,
            _termOfUseView = terms,
            _privacyPolicyView = policy,
        });

        AddTitle(content, "privacy-title");
        content.Add("Shield", LayoutRect.At(Alignment.TopLeft, (135, -187)), new Image { Sprite = Content.Art("shield") });
        AddText(content, "privacy-text", LayoutRect.At(Alignment.TopRight, (-120, -137), (720, 320)));
        AddButton(content, "Accept", LayoutRect.At(Alignment.Bottom, (0, 264), (540, 144)), "button-wide", "privacy-accept",
            new Label { Outline = 4, OutlineColor = Color.Parse("#5fa83c") }, greeting.ApplyPrivacyPolicy);
        AddButton(content, "Terms", LayoutRect.At(Alignment.Bottom, (-165, 152), (300, 88)), "button-wide-sand", "privacy-terms",
            new Label { Color = _ink }, greeting.OpenTermOfUse);
        AddButton(content, "Privacy", LayoutRect.At(Alignment.Bottom, (165, 152), (300, 88)), "button-wide-sand", "privacy-policy",
            new Label { Color = _ink }, greeting.OpenPrivacyOfPolicy);

        // Three things hide the panel at first: the popup is inactive, its group has alpha 0 and
        // the content has no size. Showing it means undoing all three, and the component holds a
        // reference for each.
        content.Transform.Scale = Vector3.Zero;
        popup.Active = false;
        return window;
    }

    private static SceneObject AddPage(SceneObject popup, string name, string title, string text)
    {
        // Same centre and height as the main panel but 1400 wide instead of 1240, so an open page
        // reaches 80 past it on both sides.
        var page = popup.Add(name, LayoutRect.At(Alignment.Center, (0, -30), (1400, 920)), new Image { Sprite = Content.Art("panel") });
        AddTitle(page, title);
        AddText(page, text, LayoutRect.Fill(new Margins(135, 135, 145, 150)));
        // Closing only switches this page off; the popup and the main panel stay as they were.
        page.Add("Close", LayoutRect.At(Alignment.TopRight, (40, 40), (150, 150)),
            new Button { Clicked = new SceneEvent(() => page.Active = false) },
            new FigureFrame { Figure = Content.Figure("button-close") });
        page.Active = false;
        return page;
    }

    private static void AddTitle(SceneObject panel, string term) =>
        panel.Add("Title", LayoutRect.At(Alignment.Top, (0, 60), (860, 150)), new Image { Sprite = Content.Art("panel-title") })
            .Add("Text", LayoutRect.Fill(new Margins(130, 130, 20, 46)), new Label { LargestSize = 50 }, new LocalizedLabel { Term = term });

    private static void AddText(SceneObject panel, string term, LayoutRect place) =>
        panel.Add("Text", place,
            new Label { Font = "OpenSans-SemiBold", LargestSize = 34, Wraps = true, Alignment = Alignment.Left, Color = _ink },
            new LocalizedLabel { Term = term });

    private static void AddButton(SceneObject panel, string name, LayoutRect place, string drawing, string term, Label text, Action clicked)
    {
        // The letters follow the button's height: 144 gives 60.48 and 88 gives 36.96. This writes
        // into the label passed in, so each button needs a label of its own.
        text.LargestSize = place.Size.Y * 0.42f;
        var parts = Content.FigureData(drawing);
        var button = panel.Add(name, place, new Button { Clicked = new SceneEvent(clicked) });
        // Base and face each leave out 9 at a different edge, so the two pictures lie offset and
        // not exactly on each other.
        button.Add("base", LayoutRect.Fill(new Margins(0, 0, 9, 0)), new Image { Sprite = parts.Picture("base") });
        button.Add("face", LayoutRect.Fill(new Margins(0, 0, 0, 9)), new Image { Sprite = parts.Picture("face") })
            .Add("Text", LayoutRect.Fill(new Margins(36, 36, 16, 16)), text, new LocalizedLabel { Term = term });
    }
}
