namespace Playhouse.Shell;

/// <summary>Builds the popup that greets parents on the first start, and asks for their consent.</summary>
public static class ReadyToPlayPopup
{
    /// <summary>A canvas of its own, over the scene and below the screens of <see cref="Overlays"/>. It needs the pack "shared".</summary>
    /// <param name="accepted">Called as the popup begins to leave; never when <see cref="ReadyToPlayScreen.IsAccepted"/> already.</param>
    public static SceneObject Make(Action accepted)
    {
        var screen = new ReadyToPlayScreen { _privacyPolicyScreen = new(), _termsOfUseDialog = new() };
        var (accept, terms, privacy) = screen.AskForConsent();
        screen._acceptButton = accept.Clicks();
        screen._termsOfUseButton = terms.Clicks();
        screen._privacyPolicyButton = privacy.Clicks();
        screen._accepted.Add(accepted);
        screen._privacyPolicyScreen.AsPage().AddCloseButton().Clicks(screen.ClosePage);
        screen._termsOfUseDialog.AsPage().AddCloseButton().Clicks(screen.ClosePage);

        var popup = screen.SceneObject;
        popup.Add(screen._privacyPolicyScreen.SceneObject);
        popup.Add(screen._termsOfUseDialog.SceneObject);
        // It decides for itself whether to stay.
        popup.Active = true;

        var canvas = new SceneObject("Ready to play", new Canvas { SortingLayer = "Popup", Order = -1 });
        canvas.Add(popup);
        return canvas;
    }
}
