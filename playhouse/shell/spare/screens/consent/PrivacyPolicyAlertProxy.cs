namespace Playhouse.Shell;

/// <summary>Asks for consent whenever its scene starts, until it was given once.</summary>
public sealed class PrivacyPolicyAlertProxy : Component
{
    internal ScreenInternalID _privacyPolicyAlertScreen = ScreenIds.PrivacyAlert;

    protected override void OnStart()
    {
        if (PrivacyPolicyAlertPrefs.IsPolicyAccepted)
            SceneObject.Active = false;
        else
            _privacyPolicyAlertScreen.Show();
    }
}
