namespace Playhouse.Books;

/// <summary>
/// A picture over a page whose tiles have turned: it takes picture, sounds and sizes from the book, and lays them on the player's
/// board.
/// </summary>
public sealed class PipePopup : BasePopup
{
    internal Texture? image;
    internal SoundClip? victoryAudio;
    internal SoundClip? matchAudio;
    internal SoundClip? rotationAudio;

    /// <summary>Keeps the board below the things of its scene.</summary>
    internal RenderOrder? renderOrder5;

    internal override bool IsWon => Board.IsWon;

    internal override (Vector3 From, Vector3 To)? NextStep => Board.NextStep;

    internal override int Done => Board.pieces.Count(static piece => piece.valid);

    private Player Player => scene.player;

    private Pipe Board => Player.popupCanvas.pipe;

    public override void Initialize()
    {
        RegisterSound(scene.data["victory_audio"], clip => victoryAudio = clip);
        RegisterSound(scene.data["match_audio"], clip => matchAudio = clip);
        RegisterSound(scene.data["rotation_audio"], clip => rotationAudio = clip);
        Register<Texture>(scene.data["image"], texture => image = texture);
    }

    public override void PreparePlaying()
    {
        var data = scene.data;
        Board.victoryAudio = victoryAudio;
        Board.matchAudio = matchAudio;
        Board.rotationAudio = rotationAudio;
        Lay(() => Board.Create(
            image, data.GetInt("columns", 0), data.GetInt("rows", 0), data.GetInt("width", 0), data.GetInt("height", 0),
            data.GetArray<int>("empty_cells") ?? [], PopupComplete));
        Board.SceneObject.Active = true;
    }

    public override void StopPlaying() => Board.SceneObject.Active = false;

    protected override void OnEnable() =>
        Player.renderOrderManager.Register(renderOrder5 = new RenderOrder(POPUP_RENDER_ORDER - 1, Board.SetSortingOrder));

    protected override void OnDisable() => Player.renderOrderManager.UnRegister(renderOrder5);
}
