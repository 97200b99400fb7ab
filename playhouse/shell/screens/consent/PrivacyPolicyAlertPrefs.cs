namespace Playhouse.Shell;

/// <summary>What was answered to the <see cref="PrivacyPolicyAlertScreen"/>.</summary>
public static class PrivacyPolicyAlertPrefs
{
    private const string AcceptedKey = "privacy_Policy_Accepted";

    /// <summary>Saved at once.</summary>
    public static bool IsPolicyAccepted
    {
        get => Store.Get(AcceptedKey, false);
        set => Store.Save(AcceptedKey, value);
    }

    private static Prefs.Data Store => Prefs.Load("user-prefs-privacy-policy");
}
