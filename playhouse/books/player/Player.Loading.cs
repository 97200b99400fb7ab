using Playhouse.Books.FlipBook;
using Playhouse.Gameplay;

namespace Playhouse.Books;

// Opening and closing books.
public sealed partial class Player
{
    private const float RetrySeconds = 1;

    /// <param name="id">What the host calls the book.</param>
    /// <param name="folder">Where its files lie; a web address too.</param>
    /// <param name="onComplete">Comes when the reader sees the first scene.</param>
    /// <param name="given">The <see cref="state"/> of an earlier reading, to go on from there. It is kept up to date from now on.</param>
    public void Load(string id, string folder, Action? onComplete, Action<RedactorPlayerError>? onFail, Table? given = null)
    {
        if (project != null || busy)
        {
            onFail?.Invoke(RedactorPlayerError.FailedToLoad);
            return;
        }
        projectId = id;
        path = folder;
        busy = true;
        Dictionary<string, bool>? tags = _languageChange.IsReopening ? new(audioManager.state) : null;
        readMyself &= _languageChange.IsReopening;
        Initialize();
        _orientationBefore = screenOrientationManager.Orientation;
        assetsManager.Initialize(
            folder,
            root => Open(root, tags, given, onComplete, onFail),
            () => Fail(RedactorPlayerError.FailedToLoad, onFail));
    }

    public void Unload(Action? onComplete = null)
    {
        if (busy)
        {
            Delay(() => Unload(onComplete), RetrySeconds);
            return;
        }
        if (project == null)
        {
            onComplete?.Invoke();
            return;
        }
        busy = true;
        StartCoroutine(WaitLoadingToFinish(() =>
        {
            _popups.Leave();
            CurrentScene?.StopPlaying();
            LetGo();
            onComplete?.Invoke();
        }));
    }

    /// <summary>Waits until no change of the scene is on its way.</summary>
    public IEnumerator<Wait> WaitLoadingToFinish(Action onComplete)
    {
        while (loading)
            yield return Wait.NextFrame;
        onComplete();
    }

    /// <summary>It sleeps until the scenes of the book are there.</summary>
    internal void AddFlipBook()
    {
        if (flipBookTemplate?.MakeAsleep() is not { } table)
            return;
        flipBook = table.Get<Book>();
        flipBook?.player = this;
        table.Active = false;
        table.SetParent(SceneObject, Keep.Local);
    }

    private void Open(Table root, Dictionary<string, bool>? tags, Table? given, Action? onComplete, Action<RedactorPlayerError>? onFail)
    {
        // Building the book lists its pages anew.
        var pages = given?.GetArray<int>("pages");
        if (Build(root, tags, given) is { } fault)
        {
            Fail(fault, onFail);
            return;
        }
        sceneSwitch.Initialize();
        assetsManager.Load(project, () => _pageButtons.Open(() => ShowFirstScene(root, given, pages, onComplete)));
    }

    /// <summary>Returns what is wrong with the book, or null.</summary>
    private RedactorPlayerError? Build(Table root, Dictionary<string, bool>? tags, Table? given)
    {
        try
        {
            if (root.GetInt("converter_version", 0) is not (0 or 1 or 2))
            {
                NDebug.LogError("Unsupported converter version");
                return RedactorPlayerError.UnsupportedVersion;
            }
            if (root.GetArray<string>("locales")?.Contains(locale) != true)
                locale = UsualLocale;
            builtTime = root.Get("built_at", default(DateTime));
            settings = null;
            data = new Table { ["uuid"] = root["uuid"] };
            base.Initialize();
            audioManager.Set("tips", false);
            // Whoever reads alone goes on doing so in the other language.
            foreach (var (tag, isOn) in tags ?? [])
                audioManager.Set(tag, isOn);
            state = given?.Get("uuid", "") == root.Get("uuid", "") ? given : new Table { ["uuid"] = root["uuid"] };
            project = CreateChild<Project>(root);
            hud.Initialize();
            if (project.pages.Length == 0)
                return RedactorPlayerError.InvalidProject;
            flipBook?.SceneObject.Active = true;
            return null;
        }
        catch (Exception error)
        {
            // Whatever is in the file, the next book must open.
            Log.Warn($"The book in {path} is damaged: {error.Message}");
            return RedactorPlayerError.InvalidProject;
        }
    }

    private void Fail(RedactorPlayerError error, Action<RedactorPlayerError>? onFail)
    {
        Log.Warn($"The book in {path} doesn't open: {error}");
        LetGo();
        onFail?.Invoke(error);
    }

    private void ShowFirstScene(Table root, Table? given, int[]? pages, Action? onComplete)
    {
        data = root;
        _isLoaded = true;
        busy = false;
        if (project.WaitsForSheet)
        {
            onComplete?.Invoke();
            return;
        }
        var page = state!.GetInt("current-page-index", -1);
        if (page >= 0 && pages != null)
        {
            foreach (var scene in project.scenes)
                scene.isEnabled = pages.Contains(scene.id);
            project.UpdatePages();
        }
        if (given?.Get("current-page-name", "") is { Length: > 0 } name)
            page = Array.FindIndex(project.pages, p => p.data.Get("name", "") == name);
        if (page >= 0 && page < project.pages.Length)
            BringFirst(project.pages[page], isUnseen: _languageChange.IsReopening, onComplete);
        else
            BringFirst(project.mainMenuScene ?? project.pages[0], isUnseen: false, onComplete);
    }

    private void BringFirst(Scene scene, bool isUnseen, Action? onComplete)
    {
        // Nobody would see a page turn below the white. A book on the table has to open, though.
        if (isUnseen || (opensUnseen && flipBook == null))
            SwitchWithoutTurn(scene, onComplete);
        else
            SwitchToScene(scene, onComplete);
    }

    /// <summary>Forgets the book, also one that was built only in part.</summary>
    private void LetGo()
    {
        busy = true;
        screenOrientationManager.Orientation = _orientationBefore;
        StopTweens();
        foreach (var child in Transform.Children.ToArray())
            if (child.SceneObject.Get<Project>() != null)
            {
                child.SceneObject.Active = false;
                child.SceneObject.Destroy();
            }
        RemoveFlipBook();
        renderOrderManager.RemoveAll();
        materialPool.RemoveAll();
        audioManager.RemoveAll();
        audioManager.RemoveEvents();
        assetsManager.UnloadAll();
        project = null!;
        data = [];
        CurrentScene = null;
        hud.Unload();
        TweenUI.Stop(popupCanvas.fade);
        popupCanvas.Close();
        UnloadSettings();
        _isLoaded = false;
        projectId = null;
        ChangeLocaleAction.Locale = null;
        addons.Clear();
        state = null;
        assetsManager.MemoryCleanup();
        busy = false;
    }

    private void RemoveFlipBook()
    {
        flipBook?.SceneObject.Active = false;
        flipBook?.SceneObject.Destroy();
        flipBook = null;
    }

    /// <summary>Stops the tweens of the book. Those of the interface around it go on.</summary>
    private void StopTweens()
    {
        TweenUI.Stop(["hud-panel"]);
        TweenUI.Iterate(null, tween =>
        {
            if (IsOfBook(tween.target))
                tween.Stop();
        });
    }

    private bool IsOfBook(object? target) => target switch
    {
        BaseAction action => action.player == this,
        Component component => component.SceneObject.GetAbove<Project>() != null,
        SceneObject thing => thing.GetAbove<Project>() != null,
        _ => false,
    };
}
