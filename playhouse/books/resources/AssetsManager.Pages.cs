namespace Playhouse.Books;

// Pictures of pages by themselves, for a page to which a finger only begins to turn: what is shown plays on.
public sealed partial class AssetsManager
{
    internal void LoadPages(Scene scene, Action onComplete) => LoadResources(KeysOf(scene), onComplete, static (_, tag) => tag == PageTag);

    internal void UnloadPages(Scene scene) => Unload(KeysOf(scene).Where(key => resources[key].tag == PageTag));
}
