namespace Playhouse.Books;

/// <summary>A maze over a page: its pieces are things of the scene, and its picture and map come to the player's board.</summary>
public sealed class MazePopup : BasePopup
{
    internal Texture? image;

    /// <summary>Keeps the picture below the pieces.</summary>
    private RenderOrder? _order;

    /// <summary>Marks where the hero's way turns first.</summary>
    private Node? _corner;

    internal override bool IsWon => Board.won;

    internal override (Vector3 From, Vector3 To)? NextStep => Board.NextStep is var (from, _, to) ? (from, to) : null;

    private Maze Board => scene.player.popupCanvas.maze;

    public override void Initialize() => Register<Texture>(scene.data["image"], texture => image = texture);

    public override void PreparePlaying()
    {
        var data = scene.data;
        Lay(() => Board.Create(
            scene, image, data.GetInt("columns", 0), data.GetInt("rows", 0), data.GetTable("map"),
            data.Get("joystick", false), PopupComplete));
        Board.SceneObject.Active = true;
    }

    public override void StartPlaying()
    {
        base.StartPlaying();
        _corner = scene.project.Find<Node>(scene.data.GetInt("next_corner", -1));
    }

    public override void StopPlaying() => Board.SceneObject.Active = false;

    protected override void OnEnable() =>
        scene.player.renderOrderManager.Register(_order = new RenderOrder(POPUP_RENDER_ORDER - 1, order => Board.canvas.Order = order));

    protected override void OnLateFrame()
    {
        base.OnLateFrame();
        if (_corner == null)
            return;
        _corner.Visible = Board.NextStep != null;
        if (Board.NextStep is var (_, corner, _))
            _corner.Transform.Position = corner;
    }

    protected override void OnDisable() => scene.player.renderOrderManager.UnRegister(_order);
}
