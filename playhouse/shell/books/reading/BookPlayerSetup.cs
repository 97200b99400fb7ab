namespace Playhouse.Shell;

/// <summary>
/// Lets the book in its scene speak the app's language, whatever its archive is called. Opened alone, the scene shows the first.
/// </summary>
internal sealed class BookPlayerSetup : Component
{
    protected override void OnWake()
    {
        LocaleManager.instance.FollowApp();
        GlobalSceneManager.Instance.SelfInitializeScreen = true;
    }

    protected override void OnStart() => PlayerManager.instance.ReadHere(ShippedBooks.PostForMole);

    /// <summary>Nothing is left to read in, also when the scene was only passed through on the way to another.</summary>
    protected override void OnDestroy() => PlayerManager.instance.Release();
}
