namespace Playhouse.Books;

// Turning pages, and what opens over them.
public sealed partial class Player
{
    /// <summary>-1 when no page is shown, but a menu or nothing.</summary>
    public int GetCurrentPageIndex() => project == null ? -1 : Array.IndexOf(project.pages, CurrentScene);

    public Scene? GetCurrentScene() => CurrentScene;

    public Scene? GetCurrentPage() => GetCurrentPageIndex() < 0 ? null : CurrentScene;

    public bool IsFirstPage() => GetCurrentPageIndex() < 1;

    public bool IsLastPage() => project != null && GetCurrentPageIndex() >= project.pages.Length - 1;

    /// <summary>From a shut front cover it leads to the page below.</summary>
    public void NextPage() => SwitchToPage(GetCurrentPageIndex() + (flipBook?.cover.progress > 0 ? 0 : 1));

    /// <summary>From a shut back cover it leads to the page below.</summary>
    public void PreviousPage() => SwitchToPage(GetCurrentPageIndex() - (flipBook?.cover.progress < 0 ? 0 : 1));

    public void SwitchToPage(int index, Action? onComplete = null)
    {
        if (project != null && index >= 0 && index < project.pages.Length)
            SwitchToScene(project.pages[index], onComplete);
    }

    /// <summary>Gives the first page of this name, or null.</summary>
    public Scene? SwitchToPage(string name, Action? onComplete = null)
    {
        var page = project?.pages.FirstOrDefault(p => p.data.Get("name", "") == name);
        SwitchToScene(page, onComplete);
        return page;
    }

    /// <summary>From a book without a menu it leads out.</summary>
    public void SwitchToMainMenu(Action? onComplete = null)
    {
        if (project?.mainMenuScene is { } menu)
            SwitchToScene(menu, onComplete);
        else
            playerStoreBinding.SwitchBackToStore();
    }

    /// <summary>
    /// Does nothing, and calls nobody, while another change is on its way. The page that is shown comes anew only in another language, or
    /// when its book was shut.
    /// </summary>
    /// <param name="updatePages">Finds out anew which scenes are pages, once the old one is gone.</param>
    public void SwitchToScene(Scene? scene, Action? onComplete = null, bool updatePages = false)
    {
        if (project == null || scene == null || IsChanging)
            return;
        var anew = ComesInOtherLanguage ? Array.IndexOf(project.pages, scene) : -1;
        if (scene == CurrentScene && anew < 0 && flipBook?.IsShut != true)
            return;
        if (CurrentPopup != null)
        {
            HidePopup(() => SwitchToScene(scene, onComplete, updatePages));
            return;
        }
        if (anew >= 0)
        {
            _languageChange.Begin(ChangeLocaleAction.Locale!, scene, anew, onComplete);
            return;
        }
        var isBack = CurrentScene != null && Array.IndexOf(project.scenes, scene) < Array.IndexOf(project.scenes, CurrentScene);
        Change(CurrentScene, scene, isBack ? SceneSwitch.Direction.Backward : SceneSwitch.Direction.Forward, updatePages, onComplete);
    }

    /// <summary>The scene is there at once, however else it comes.</summary>
    internal void SwitchWithoutTurn(Scene scene, Action? onComplete = null, bool updatePages = false)
    {
        var usual = scene.transition;
        scene.transition = Scene.Transition.None;
        SwitchToScene(scene, onComplete, updatePages);
        scene.transition = usual;
    }

    /// <summary>Plays the scene again from its beginning, or what lies open over it.</summary>
    public void ResetScene()
    {
        if (!IsChanging && (CurrentPopup ?? CurrentScene) is { } scene)
            Change(scene, scene, SceneSwitch.Direction.Forward, updatePages: true);
    }

    /// <summary>Leaves nothing but the HUD.</summary>
    public void UnloadScene(Action onComplete)
    {
        if (project == null || IsChanging || CurrentScene == null)
            onComplete();
        else
            Change(CurrentScene, null, SceneSwitch.Direction.Backward, updatePages: false, onComplete);
    }

    public void SetCurrentScene(Scene? scene)
    {
        if (project == null)
            return;
        CurrentScene = scene;
        UpdateHudState();
        var page = GetCurrentPageIndex();
        playerStoreBinding.OpenScene(projectId!, page, project.pages.Length);
        if (page < 0 || state == null)
            return;
        state["current-page-index"] = page;
        if (state["read-pages"] is not List<object?> read)
            state["read-pages"] = read = [];
        if (!read.Contains(scene!.id))
            read.Add(scene.id);
    }

    /// <summary>Shows the HUD on pages alone, with the arrows that lead somewhere.</summary>
    public void UpdateHudState() => _pageButtons.Update();

    public Scene? GetCurrentPopup() => project == null ? null : CurrentPopup;

    /// <summary>Opens it over the page, which stands still meanwhile. What lay open there closes first.</summary>
    public void ShowPopup(Scene? popup) => _popups.Show(popup);

    /// <summary>The child closes it. Whoever has won already need not wait for the feast to end.</summary>
    public void HidePopup() => HidePopup(null, complete: CurrentPopup?.popup?.IsWon == true);

    /// <param name="complete">Its game was won.</param>
    public void HidePopup(Action? onComplete, bool complete = false) => _popups.Hide(onComplete, complete);

    private void Change(Scene? from, Scene? to, SceneSwitch.Direction direction, bool updatePages, Action? onComplete = null)
    {
        OnStartSceneChange?.Invoke();
        loading = true;
        _pageButtons.BeginTurn(from);
        sceneSwitch.Switch(from, to, direction, ShowNew, Finish);

        void ShowNew()
        {
            // What is played again over a page is no page.
            if (to?.type != Scene.Type.Popup)
                SetCurrentScene(to);
            if (updatePages)
                project.UpdatePages();
        }

        void Finish()
        {
            loading = false;
            _pageButtons.EndTurn();
            OnDoneSceneChange?.Invoke();
            onComplete?.Invoke();
        }
    }
}
