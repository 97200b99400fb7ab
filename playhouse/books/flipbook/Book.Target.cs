namespace Playhouse.Books.FlipBook;

// The page to which a finger turns. Until it gets there, only its pictures are loaded.
public sealed partial class Book
{
    internal Scene? loadedScene;

    /// <summary>The pictures of <see cref="loadedScene"/> are being loaded.</summary>
    internal bool loading;

    /// <summary>Pages that were turned to and back again. They keep their pictures until some page has turned.</summary>
    internal readonly HashSet<Scene> scenesToUnload = [];

    public void StartFlippingByHand()
    {
        flipping = true;
        targetBookProgress = ProgressOf(Array.IndexOf(player.project.pages, loadedScene));
        TurnByHand(0.0001f);
        cover.flippingPageGo.Active = cover.shadow.SceneObject.Active = cover.activateFlippingPages = false;
        if (scenesToUnload.Contains(loadedScene!))
        {
            ShowLoadedPages();
            return;
        }
        loading = true;
        player.assetsManager.LoadPages(loadedScene!, () =>
        {
            loading = false;
            // It may have landed meanwhile.
            if (cover.pagesProgress is > 0 and < 1)
                ShowLoadedPages();
        });
    }

    /// <summary>Ends the turn of a page that has fallen back.</summary>
    public void CancelFlippingByHand()
    {
        scenesToUnload.Add(loadedScene!);
        ShowPagesOf(player.CurrentScene!);
        processing = false;
    }

    public void CompleteFlippingByHand()
    {
        var scene = loadedScene!;
        scenesToUnload.Remove(scene);
        ForgetCancelled();
        ShowPagesOf(scene);
        currentBookProgress = targetBookProgress;
        if (player.ComesInOtherLanguage)
        {
            processing = false;
            player.SwitchToScene(scene);
            return;
        }
        player.sceneSwitch.ImmediateSwitch(player.CurrentScene, scene, Arrive, () => processing = false);

        void Arrive()
        {
            player.assetsManager.UnloadPages(scene);
            player.SetCurrentScene(scene);
        }
    }

    private void ShowLoadedPages()
    {
        var (old, coming) = (player.CurrentScene!, loadedScene!);
        ShowTurningPage(old.LeftPage!, old.RightPage!, coming.LeftPage!, coming.RightPage!);
    }

    private void ShowPagesOf(Scene scene)
    {
        SetLeftPage(scene.LeftPage!);
        SetRightPage(scene.RightPage!);
    }

    private void ForgetCancelled()
    {
        foreach (var scene in scenesToUnload)
            player.assetsManager.UnloadPages(scene);
        scenesToUnload.Clear();
    }
}
