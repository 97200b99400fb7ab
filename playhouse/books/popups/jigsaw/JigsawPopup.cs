/*
 * Runs a puzzle on the one board that the player's popup canvas holds, so pieces and progress live
 * there and not here. Initialize registers for the assets, and callbacks put them into fields;
 * PreparePlaying hands them to the board, lays the pieces and shows it; StopPlaying hides it.
 * While enabled, it also keeps the board's outer layers in their drawing bands.
 */
namespace Playhouse.Books;

/// <summary>A puzzle over a page: it takes picture, cut and sounds from the book, and lays the pieces out on the player's board.</summary>
public sealed class JigsawPopup : BasePopup
{
    // Between the scene's own things: the picture below them, the pieces above.
    private const int PictureBand = 5;
    private const int PieceBand = 10;

    private static readonly NameId _mainTexture = "_MainTex";
    private static readonly NameId _imageTexture = "_ImageTex";

    /// <summary>The name of the cut.</summary>
    internal string? jigsawType;

    /// <summary>Which pieces the cut has; null when it can't be read.</summary>
    internal Table? data;

    internal Texture? image;

    /// <summary>Textures with the outlines of the pieces.</summary>
    internal Texture?[] atlases = [];

    internal Material[] atlasMaterials = [];
    internal SoundClip? pickAudio;
    internal SoundClip? matchAudio;
    internal SoundClip? rotationAudio;
    internal RenderOrder? renderOrder5;
    internal RenderOrder? renderOrder10;

    internal override bool IsWon => Board.IsWon;

    internal override (Vector3 From, Vector3 To)? NextStep => Board.NextStep;

    internal override int Done => Board.pieces.Count(static piece => piece.placed);

    private Jigsaw Board => scene.player.popupCanvas.jigsaw;

    private string Folder => $"jigsaw/{jigsawType}";

    public override void Initialize()
    {
        // Comes first, since Folder builds the keys below from it.
        jigsawType = scene.data["jigsaw_type"] as string;
        RegisterSound(scene.data["pick_audio"], clip => pickAudio = clip);
        RegisterSound(scene.data["match_audio"], clip => matchAudio = clip);
        RegisterSound(scene.data["rotation_audio"], clip => rotationAudio = clip);
        Register<Table>($"{Folder}/data", table => data = table);
        Register<Texture>(scene.data["image"], texture => image = texture);
        // Limits what a damaged record can ask for: 250 gives 99 slots, -3 gives none.
        atlases = new Texture?[Math.Clamp(scene.data.GetInt("jigsaw_atlas_count", 0), 0, 99)];
        for (var i = 0; i < atlases.Length; i++)
        {
            // Each callback needs its own copy; the shared i would have run past the last slot
            // once the loop ends.
            var index = i;
            Register<Texture>($"{Folder}/{i}", texture => atlases[index] = texture);
        }
    }

    public override void PreparePlaying()
    {
        Board.pickAudio = pickAudio;
        Board.matchAudio = matchAudio;
        Board.rotationAudio = rotationAudio;
        var isLaid = Lay(() =>
        {
            atlasMaterials = MakeMaterials(data ?? throw new FormatException($"its cut \"{jigsawType}\" can't be read"));
            Board.Create(scene, image, data, atlasMaterials, PopupComplete);
        });
        // Laying may fail halfway, so pieces already added go too. An empty board never counts as
        // won.
        if (!isLaid)
            Board.Clear();
        Board.SceneObject.Active = true;
    }

    /// <summary>
    /// Switching the board off also makes it stop its tweens and drop its pieces and completion
    /// callback.
    /// </summary>
    public override void StopPlaying() => Board.SceneObject.Active = false;

    /// <summary>
    /// Moves only the middle layer; picture and pieces follow the bands registered in OnEnable.
    /// </summary>
    public override void UpdateRenderOrder(int sortingOrder) => Board.SetSortingOrder(sortingOrder);

    protected override void OnEnable()
    {
        var orders = scene.player.renderOrderManager;
        // The field keeps the same object that OnDisable must hand back.
        orders.Register(renderOrder5 = new RenderOrder(PictureBand, order => Board.imageCanvas.Order = order));
        orders.Register(renderOrder10 = new RenderOrder(PieceBand, order => Board.panelCanvas.Order = Board.boardCanvas.Order = order));
    }

    protected override void OnDisable()
    {
        scene.player.renderOrderManager.UnRegister(renderOrder5);
        scene.player.renderOrderManager.UnRegister(renderOrder10);
    }

    private Material[] MakeMaterials(Table data)
    {
        var count = data.GetInt("atlas_count", 0);
        // The cut may use fewer outlines than were registered, but not more: with 2 slots, 1 takes
        // the first and 3 throws. The range is checked before slicing.
        if (count < 0 || count > atlases.Length || image == null || Array.Exists(atlases[..count], static atlas => atlas == null))
            throw new FormatException("its picture or an outline is missing");
        // Keeps the order of the outlines, because each piece picks its material by index.
        return Array.ConvertAll(atlases[..count], atlas =>
        {
            var material = new Material(Board.shader);
            material.SetTexture(_mainTexture, atlas);
            material.SetTexture(_imageTexture, image);
            return material;
        });
    }
}
