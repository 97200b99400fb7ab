/*
 * Builds the panel that asks for consent and two pages of text. AskForConsent lays out the panel
 * for whichever screen it is called on and hands the three buttons back, so that a caller such as
 * PrivacyAlert decides what they do. Both AsPage overloads go through Page and differ only in the
 * terms for title and text.
 */
namespace Playhouse.Shell;

/// <summary>What parents are asked to accept, and the pages that tell about it.</summary>
internal static class ConsentScreens
{
    public static SceneObject PrivacyAlert()
    {
        var screen = new PrivacyPolicyAlertScreen();
        var (accept, terms, privacy) = screen.AskForConsent();
        // Of the three buttons only this one gets Closes, so a look at the terms doesn't take the
        // question away.
        accept.Clicks(screen.AcceptPrivacy).Closes();
        terms.Clicks(screen.OpenTermOfUse);
        privacy.Clicks(screen.OpenPrivacyOfPolicy);
        return screen.SceneObject;
    }

    /// <summary>Makes the screen's object, switched off, and answers its buttons, which do nothing yet.</summary>
    public static (Button Accept, Button Terms, Button Privacy) AskForConsent(this BaseScreen screen)
    {
        screen._showType = ScreenShowType.Scale;
        var panel = screen.Frame("privacy-title", (1560, 880));
        AddWelcome(panel.Add("Welcome", LayoutRect.At(Alignment.Left, (120, -4)), new Image { Sprite = Content.Art("welcome") }));

        var words = panel.Add("Words", LayoutRect.Fill(new Margins(720, 130, 140, 140)));
        words.AddText("privacy-text", LayoutRect.At(Alignment.Top, default, (710, 320)));
        // The two lower buttons span -315 to -15 and 15 to 315, so with the gap they are as wide
        // as the 630 of the one above, which starts 20 over their top (108 - 88).
        return (
            words.AddMainButton("Accept", "privacy-accept", LayoutRect.At(Alignment.Bottom, (0, 108), (630, 136))),
            words.AddButton("Terms", "privacy-terms", LayoutRect.At(Alignment.Bottom, (-165, 0), (300, 88))),
            words.AddButton("Privacy", "privacy-policy", LayoutRect.At(Alignment.Bottom, (165, 0), (300, 88))));
    }

    /// <summary>Answers its panel, which has no close button yet.</summary>
    public static SceneObject AsPage(this PrivacyPolicyScreen screen) => Page(screen, "privacy-policy", "privacy-policy-page");

    /// <inheritdoc cref="AsPage(PrivacyPolicyScreen)"/>
    public static SceneObject AsPage(this TermsScreen screen) => Page(screen, "privacy-terms", "privacy-terms-page");

    private static void AddWelcome(SceneObject picture)
    {
        var raccoon = Content.Figure("raccoon");
        // The figure carries the animator and Greeter gets the same one, so what Greeter plays
        // moves this raccoon.
        var animator = raccoon.Add(new Animator(AnimatorMachine.Reactions("idle", "wave", "hop")));
        picture.Add("Raccoon", LayoutRect.At(Alignment.Bottom, (-66, 70), (352, 440)),
            new FigureFrame { Figure = raccoon }, new Greeter { _animator = animator, _sound = Content.Sound("hop") });
        picture.Add("Shield", LayoutRect.At(Alignment.Bottom, (140, 66), (176, 192)), new Image { Sprite = Content.Art("shield") });
    }

    private static SceneObject Page(BaseScreen screen, string titleTerm, string textTerm)
    {
        screen._isPage = true;
        var panel = screen.Frame(titleTerm, (1560, 880));
        panel.AddText(textTerm, LayoutRect.Fill(new Margins(135, 135, 135, 140)));
        return panel;
    }
}
