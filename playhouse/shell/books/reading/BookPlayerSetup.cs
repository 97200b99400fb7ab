namespace Playhouse.Shell;

/// <summary>Opens the first book when its scene is opened alone.</summary>
internal sealed class BookPlayerSetup : Component
{
    protected override void OnWake() => GlobalSceneManager.Instance.SelfInitializeScreen = true;

    protected override void OnStart() => PlayerManager.instance.ReadHere(ShippedBooks.PostForMole);

    /// <summary>Nothing is left to read in, also when the scene was only passed through on the way to another.</summary>
    protected override void OnDestroy() => PlayerManager.instance.Release();
}
