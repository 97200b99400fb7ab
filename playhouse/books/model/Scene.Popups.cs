namespace Playhouse.Books;

// Scenes that open over pages, and the games in them.
public sealed partial class Scene : IRenderOrder
{
    private int _rendererSortingOrder = -1;

    /// <summary>A scene over a page lies above everything of that page.</summary>
    public int VirtualRenderOrder => type == Type.Popup ? BasePopup.POPUP_RENDER_ORDER * RenderOrder.Band : 0;

    public int SortingOrder { get; set; }

    public int RendererSortingOrder
    {
        get => _rendererSortingOrder;
        set
        {
            if (_rendererSortingOrder == value)
                return;
            _rendererSortingOrder = value;
            popup?.UpdateRenderOrder(value);
        }
    }

    /// <summary>The layer of its objects: pages, popups and HUDs each have a camera that sees only their own.</summary>
    internal int ObjectLayer => type switch
    {
        Type.HUD => Layers.HUD,
        Type.HUDPopup => Layers.HUDPopup,
        Type.Popup => Layers.Popup,
        _ => Layers.Default,
    };

    protected override void OnEnable()
    {
        if (type != Type.Popup)
            return;
        // The boards have served other scenes meanwhile.
        _rendererSortingOrder = -1;
        player.renderOrderManager.Register(this);
        player.renderOrderManager.UpdatePosition(this);
    }

    protected override void OnDisable()
    {
        defaultArTextureMaterials = null;
        if (type == Type.Popup)
            player.renderOrderManager.UnRegister(this);
    }

    /// <summary>The buttons by which its games can be opened again get their pictures with this scene.</summary>
    private void RegisterPopupButtons()
    {
        var records = project.data.GetTables("scenes").ToArray();
        foreach (var action in allSceneActions.OfType<PopupAction>())
            if (action.sceneId >= 0 && Array.Find(records, record => record.GetId() == action.sceneId) is { } record)
                player.assetsManager.Register<Texture>(
                    this, record.Get("popup-button", ""), texture => player.hud.popupButtons.SetTexture(action.sceneId, texture));
    }

    /// <summary>A damaged game leaves an empty board, which the child can close.</summary>
    private void PreparePopup()
    {
        if (popup is { } game)
            Attempt("game", () => { game.PreparePlaying(); return game; });
    }

    private void CreatePopup()
    {
        if (PopupKinds.Make(data.Get("popup", "")) is not { } game)
            return;
        game.scene = this;
        SceneObject.Add(game);
        popup = game;
        Attempt("game", () => { game.Initialize(); return game; });
    }
}
