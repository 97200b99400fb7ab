/*
 * Builds the popup in which parents accept the terms, and the two pages with the texts. Agreement
 * lays out its own panel and ties the buttons to the methods of AgreementPopup. The pages differ
 * only in their dialog and their terms, so both come from Page.
 */
namespace Playhouse.Games.Shapes;

/// <summary>What parents are asked to accept, and the pages that tell about it.</summary>
internal static class AgreementPopups
{
    /// <summary>The size of all three panels, so that a page covers the one from which it was opened, as it does the settings.</summary>
    private static readonly Vector2 _size = (1560, 900);

    public static SceneObject Agreement()
    {
        var agreement = new AgreementPopup();
        // Frame answers the panel to fill, so it precedes all else here.
        var panel = agreement.Frame("privacy-title", _size);
        panel.Add("Shield", LayoutRect.At(Alignment.TopLeft, (145, -160), (270, 296)),
            new Image { Sprite = Content.Art("shield"), PreservesAspect = true });
        panel.AddText("privacy-text", LayoutRect.At(Alignment.TopRight, (-135, -135), (900, 340)));
        // Two buttons 520 wide, with their middles 275 to either side, leave a gap of 30 between
        // them.
        panel.AddButton("Terms", "privacy-terms", LayoutRect.At(Alignment.Bottom, (-275, 272), (520, 124)))
            .Calls(agreement.OpenTermOfUse);
        panel.AddButton("Privacy", "privacy-policy", LayoutRect.At(Alignment.Bottom, (275, 272), (520, 124)))
            .Calls(agreement.OpenPrivacyOfPolicy);
        panel.AddMainButton("Accept", "privacy-accept", LayoutRect.At(Alignment.Bottom, (0, 112), (660, 136)))
            .Calls(agreement.OnAcceptButton);
        panel.AddClose(agreement.Hide);
        return agreement.SceneObject;
    }

    public static SceneObject PrivacyPolicy() => Page(new PrivacyPolicyDialog(), "privacy-policy", "privacy-policy-page");

    public static SceneObject TermsOfUse() => Page(new TermsOfUseDialog(), "privacy-terms", "privacy-terms-page");

    /// <summary>
    /// Does by hand what Frame does for the agreement: canvas, veil and panel are put together
    /// here, the veil before the panel so that it lies behind. The close button calls
    /// DeactivateSelf, where the agreement's calls Hide.
    /// </summary>
    private static SceneObject Page(Form dialog, string titleTerm, string textTerm)
    {
        dialog.mType = FormType.Dialog;
        var form = new SceneObject("Page", new Canvas(), dialog);
        form.Add("Veil", LayoutRect.Fill(), Panels.Veil());
        var panel = form.AddPanel("Panel", titleTerm, _size);
        panel.AddText(textTerm, LayoutRect.Fill(new Margins(125, 135, 125, 130)));
        panel.AddClose(dialog.DeactivateSelf);
        return form;
    }
}
