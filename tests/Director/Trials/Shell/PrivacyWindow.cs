using Playhouse.Core;
using Stage;

namespace Director.Trials;

/// <summary>
/// The window that greets parents on the first start: what they accept, and the pages that tell about it without internet.
/// </summary>
internal static class PrivacyWindow
{
    /// <summary>It shows itself until somebody has accepted.</summary>
    public static SceneObject Make()
    {
        Languages.Load("shared/words");
        var window = new SceneObject("Privacy window", new Canvas { SortingLayer = "Popup" });
        var popup = window.Add("Popup", LayoutRect.Fill(), new UiGroup { Alpha = 0 }, Panels.Veil());
        var content = popup.AddPanel("Content", "privacy-title", (1240, 920));
        var terms = AddPage(popup, "Terms page", "privacy-terms", "privacy-terms-page");
        var policy = AddPage(popup, "Privacy page", "privacy-policy", "privacy-policy-page");
        var greeting = window.Add(new PrivacyPolicyWindow
        {
            _content = content.Rect,
            _fade = popup.Get<UiGroup>()!,
            _privacyPopup = popup,
            _termOfUseView = terms,
            _privacyPolicyView = policy,
        });

        content.Add("Shield", LayoutRect.At(Alignment.TopLeft, (135, -187)), new Image { Sprite = Content.Art("shield") });
        content.AddText("privacy-text", LayoutRect.At(Alignment.TopRight, (-120, -137), (720, 320)));
        content.AddMainButton("Accept", "privacy-accept", LayoutRect.At(Alignment.Bottom, (0, 264), (540, 144)))
            .Clicked.Add(greeting.ApplyPrivacyPolicy);
        content.AddButton("Terms", "privacy-terms", LayoutRect.At(Alignment.Bottom, (-165, 152), (300, 88)))
            .Clicked.Add(greeting.OpenTermOfUse);
        content.AddButton("Privacy", "privacy-policy", LayoutRect.At(Alignment.Bottom, (165, 152), (300, 88)))
            .Clicked.Add(greeting.OpenPrivacyOfPolicy);

        content.Transform.Scale = Vector3.Zero;
        popup.Active = false;
        return window;
    }

    private static SceneObject AddPage(SceneObject popup, string name, string title, string text)
    {
        var page = popup.AddPanel(name, title, (1400, 920));
        page.AddText(text, LayoutRect.Fill(new Margins(135, 135, 145, 150)));
        page.AddCloseButton().Clicked.Add(() => page.Active = false);
        page.Active = false;
        return page;
    }
}
