namespace Playhouse.Shell;

/// <summary>Lets the book that opens in its scene speak the app's language, whatever its archive is called.</summary>
internal sealed class SpeaksAppLanguage : Component
{
    protected override void OnWake() => LocaleManager.instance.FollowApp();
}
