/*
 * Pairs the form name of each shared popup with the method that builds it, so a popup can be asked
 * for by name and made only then. The array is built anew at each read of All.
 */
namespace Playhouse.Games.Shapes;

internal static class PopupTemplates
{
    /// <summary>The popups that no single game owns, by their form names.</summary>
    public static Template[] All =>
    [
        new(ParentalGatePopup.TypeName, GatePopup.Make),
        new(SettingsPopup.TypeName, SettingsPopups.Settings),
        new(LanguagesPopup.TypeName, SettingsPopups.MakeLanguages),
        new(AgreementPopup.TypeName, AgreementPopups.Agreement),
        new(PrivacyPolicyDialog.TypeName, AgreementPopups.PrivacyPolicy),
        new(TermsOfUseDialog.TypeName, AgreementPopups.TermsOfUse),
        new(ExitPopup.TypeName, AlertPopups.Exit),
        new(ConnectionAlertPopup.TypeName, AlertPopups.ConnectionAlert),
        new(RatingPopup.TypeName, RatingPopups.Make),
    ];
}
