using Playhouse.Gameplay;

namespace Playhouse.Books;

/// <summary>
/// A page, the menu, or the HUD over all pages. It holds the graph of actions by which its things answer each other. Its object is
/// active only while it is shown.
/// </summary>
public sealed partial class Scene : BaseBehaviour
{
    internal Type type;
    internal Filter filter;
    internal Transition transition;
    internal CameraComponent? sceneCamera;

    /// <summary>The game in a scene that opens over a page; null without one.</summary>
    internal BasePopup? popup;

    /// <summary>A scene over a page that fills the screen instead of a window.</summary>
    internal bool fullscreen;

    /// <summary>The outermost actions, in the order of their records.</summary>
    internal BaseAction[] actions = [];

    /// <summary>All actions, also those inside of others. Each comes before the ones that it holds.</summary>
    internal readonly List<BaseAction> allSceneActions = [];

    internal List<HUDPanel>? hudPanels;

    /// <summary>The languages in which it exists; null for all.</summary>
    internal HashSet<string>? locales;

    /// <summary>Whether it may be a page. Actions change that as the reader chooses a way through the book.</summary>
    internal bool isEnabled = true;

    /// <summary>The tag on all tweens and delays of its actions, by which they pause and end with the scene.</summary>
    internal string tweenSceneTag = "";

    internal bool paused;

    /// <summary>The timer that has just ended, for as long as what it leads to is called.</summary>
    internal TimerAction? endedTimer;

    private List<object?>? _laterNodes;

    /// <summary>Whether its text is being read aloud, or a tip is.</summary>
    public bool IsNarrated
    {
        get
        {
            for (var i = 0; i < allSceneActions.Count; i++)
                if (allSceneActions[i] is KaraokeAction { playing: true } or AudioAction { playing: true, tag: "narration" or "tips" })
                    return true;
            return false;
        }
    }

    /// <summary>Whether a child listens to its text: to the narrator or, alone, for as much time.</summary>
    public bool IsBeingRead => allSceneActions.Exists(static action => action is KaraokeAction { IsBeingRead: true });

    /// <summary>Holds back all actions, while a popup lies over the scene.</summary>
    public bool IsPaused
    {
        get => paused;
        set
        {
            if (paused == value)
                return;
            paused = value;
            foreach (var action in allSceneActions)
                if (value)
                    action.Pause();
                else
                    action.Unpause();
        }
    }

    internal bool CanBePage => type is not (Type.MainMenu or Type.HUD or Type.HUDPopup or Type.Popup);

    private string TweenTag => $"scene-{id}";

    /// <summary>The part of the mix that its sounds play in.</summary>
    internal MixGroup AudioGroup => type is Type.Popup or Type.HUDPopup ? player.popupAudioGroup : player.sceneAudioGroup;

    /// <summary>Tells its things how they are to be laid out.</summary>
    internal ScreenOrientationManager Orientations =>
        type is Type.Popup or Type.HUDPopup ? player.popupOrientationManager : player.screenOrientationManager;

    internal bool IsIn(string locale) => locales?.Contains(locale) != false;

    public override void Initialize()
    {
        tweenSceneTag = $"{TweenTag}-actions";
        type = TypeOf(data.Get("type", ""));
        filter = FilterOf(data.Get("filter", ""));
        transition = TransitionOf(data.Get("transition", ""));
        fullscreen = type == Type.Popup && data.Get("fullscreen", false);
        locales = data.GetArray<string>("locales")?.ToHashSet();
        if (player.postInitializeScenes)
        {
            _laterNodes = data["nodes"] as List<object?>;
            data.Remove("nodes");
        }
        base.Initialize();
        FindCamera();
        actions = ParseActions(data, null) ?? [];
        RegisterPages();
        RegisterPainting();
        RegisterPopupButtons();
        CreatePopup();
        var name = data.Get("name", "");
        SceneObject.Name = name == "" ? $"({type})" : $"{name} ({type})";
    }

    /// <summary>The actions of a record, with all that they hold. Null when it has no list of them.</summary>
    public BaseAction[]? ParseActions(Table record, BaseAction? outer)
    {
        if (record["actions"] is not List<object?> records)
            return null;
        var parsed = new List<BaseAction>(records.Count);
        foreach (var entry in records.OfType<Table>())
            if (ActionKinds.Make(entry.Get("type", "")) is not { } action)
                Log.Error($"Action not found: {JSON.JsonEncode(entry) ?? entry["type"]}");
            else if (Attempt($"\"{entry["type"]}\"", () => Read(action, entry, outer)) != null)
                parsed.Add(action);
        return [.. parsed];
    }

    /// <summary>Makes its nodes, if that was put off until the scene is first shown.</summary>
    public void InitChildren()
    {
        if (_laterNodes is not { } nodes)
            return;
        _laterNodes = null;
        children = CreateNodes(nodes);
        FindCamera();
        UpdateHierarchyOrder();
        PrepareActions();
    }

    /// <summary>Lets all actions find their target nodes.</summary>
    internal void PrepareActions()
    {
        foreach (var action in actions)
            action.Prepare();
    }

    /// <summary>Returns the scene to its records, ready to be shown.</summary>
    public void PreparePlaying()
    {
        Reset();
        if (CanBePage)
        {
            player.hud.popupButtons.ResetAll();
            player.hud.popupButtons.ShowOnlyThoseOf(this);
        }
        Node.UpdateChildrenVisibility(this);
        PreparePopup();
        player.renderOrderManager.UpdateAll();
        foreach (var addon in player.addons.ToArray())
            addon.SceneInitialize(this);
    }

    public void AwakeActions()
    {
        foreach (var action in actions)
            action.Awake();
    }

    public void StartPlaying()
    {
        foreach (var action in actions)
            action.AutoStart();
        popup?.StartPlaying();
    }

    /// <summary>Ends all that its actions do.</summary>
    public void StopPlaying()
    {
        ResetActions();
        popup?.StopPlaying();
        (type is Type.Popup or Type.HUDPopup ? player.popupHud : player.hud).hint.Alive()?.Hide();
        TweenUI.Stop([TweenTag, tweenSceneTag]);
    }

    public override void Reset()
    {
        base.Reset();
        popup?.Reset();
        ResetActions();
    }

    /// <summary>The panels of the HUD slide away, for all scenes but those without panels of their own.</summary>
    public void HideHUDPanels()
    {
        if (hudPanels == null || project.hudScene?.hudPanels is not { } panels)
            return;
        foreach (var panel in panels.ToArray())
            panel.Hide();
    }

    /// <summary>Numbers its nodes from back to front, as they lie in the tree. Copies lie right above what they come from.</summary>
    public void UpdateHierarchyOrder()
    {
        var number = 0;
        var copies = ChildrenEnumerator.Prepend(this).SelectMany(element => element.instantiatedChildren ?? []).ToLookup(copy => copy.id);
        foreach (var child in children)
            Number(child, 0, copies, ref number);
    }

    /// <summary>Updates the order of drawing after nodes were moved, added or removed.</summary>
    internal void UpdateOrder()
    {
        UpdateHierarchyOrder();
        player.renderOrderManager.UpdateHierarchy(this);
    }

    /// <summary>A text or a resource of its record, in the language of the book.</summary>
    internal string? GetLocale(string key) => data.GetLocalized(key, player.locale, takesEmpty: true);

    protected override void OnFrame()
    {
        // Actions may close the book.
        for (var i = 0; i < allSceneActions.Count; i++)
            allSceneActions[i].Update();
    }

    private void FindCamera() =>
        sceneCamera = ChildrenEnumerator.LastOrDefault(element => element.cameraComponent != null)?.cameraComponent;

    private BaseAction Read(BaseAction action, Table record, BaseAction? outer)
    {
        action.id = record.GetId();
        action.autoStart = record.Get("autostart", false);
        action.parent = outer;
        action.player = player;
        action.project = project;
        action.scene = this;
        action.Initialize(record);
        project.references[action.id] = action;
        allSceneActions.Add(action);
        action.actions = ParseActions(record, action) ?? [];
        return action;
    }

    private void ResetActions()
    {
        foreach (var action in actions)
            action.ResetAction();
        UpdateOrder();
    }

    private static void Number(BaseBehaviour element, int above, ILookup<int, BaseBehaviour>? copies, ref int next)
    {
        var own = next++;
        if (element.meshComponent is { } mesh)
        {
            mesh.hierarchyIndex = own;
            mesh.hieraryIndexParent = above;
        }
        foreach (var child in element.children)
            Number(child, own, copies, ref next);
        foreach (var copy in copies?[element.id] ?? [])
            Number(copy, above, null, ref next);
    }
}
