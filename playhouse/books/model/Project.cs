namespace Playhouse.Books;

/// <summary>The whole book, as it was read from its folder.</summary>
public sealed partial class Project : BaseBehaviour
{
    internal string uuid = "";

    /// <summary>All scenes, in the order of the book.</summary>
    internal Scene[] scenes = [];

    /// <summary>The scenes that are pages now: the reader's language, reading mode and way through the book choose them.</summary>
    internal Scene[] pages = [];

    internal Scene? mainMenuScene;
    internal Scene? hudScene;
    internal Scene? hudPopupScene;

    /// <summary>The action that opened the scene over the page.</summary>
    internal PopupAction? currentPopupAction;

    /// <summary>Nodes, scenes and actions by their ids.</summary>
    internal readonly Table references = [];

    internal ProjectType type;

    internal bool IsAugmentedReality { get; private set; }

    /// <summary>An augmented book without a painting of its own shows nothing until its printed sheet is found.</summary>
    internal bool WaitsForSheet => IsAugmentedReality && !player.arDefaultPainting;

    public bool Is2D => type == ProjectType.TwoD;

    public bool Is3D => type == ProjectType.ThreeD;

    /// <summary>The element or action with an id; null when it is of another type.</summary>
    internal T? Find<T>(int id) where T : class => references[id] as T;

    public override void Initialize()
    {
        project = this;
        uuid = data.Get("uuid", "");
        type = data.Get("type", "") == "3d" ? ProjectType.ThreeD : ProjectType.TwoD;
        IsAugmentedReality = data.Get("augmented", false);
        // Before the scenes, whose cameras ask for it.
        if (Is3D && !IsAugmentedReality)
            player.AddFlipBook();
        CreateScenes();
        UpdatePages();
        RegisterSettings();
        if (player.postInitializeScenes)
            return;
        foreach (var scene in scenes)
            scene.PrepareActions();
    }

    /// <summary>Finds out anew which scenes are pages, as after another read mode was chosen.</summary>
    public void UpdatePages()
    {
        pages = Array.FindAll(scenes, scene => scene.isEnabled && scene.IsIn(player.locale) && scene.CanBePage && Passes(scene.filter));
        // While it is being built, nobody can show them.
        if (player.project == this)
            player.flipBook?.UpdatePages();
        foreach (var panel in SceneObject.GetAllBelow<PagesPanelComponent>(Search.All))
            panel.updateRequired = true;
        player.UpdateHudState();
        player.state?["pages"] = pages.Select(page => (object?)page.id).ToList();
    }

    private void CreateScenes()
    {
        var made = new List<Scene>();
        foreach (var record in data.GetTables("scenes"))
            if (Attempt("scene", () => CreateChild<Scene>(record)) is { } scene)
                made.Add(scene);
        children = scenes = [.. made];
        foreach (var scene in scenes)
        {
            if (scene.IsIn(player.locale))
                Remember(scene);
            scene.UpdateHierarchyOrder();
        }
    }

    private void Remember(Scene scene)
    {
        switch (scene.type)
        {
            case Scene.Type.HUD: hudScene = scene; break;
            case Scene.Type.HUDPopup: hudPopupScene = scene; break;
            case Scene.Type.MainMenu: mainMenuScene = scene; break;
        }
    }

    private bool Passes(Scene.Filter filter) => filter switch
    {
        Scene.Filter.ReadToMe => !player.readMyself,
        Scene.Filter.ReadMySelf => player.readMyself,
        Scene.Filter.RateBefore => player.playerStoreBinding.Alive() is { } host && !host.IsRated,
        Scene.Filter.RateAfter => player.playerStoreBinding.Alive()?.IsRated == true,
        _ => true,
    };
}
