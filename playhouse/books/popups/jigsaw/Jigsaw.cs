using Playhouse.Gameplay;

namespace Playhouse.Books;

/// <summary>
/// The board of puzzles: a picture to be put together, and pieces that wait in a row below it or lie around it. Pieces belong to one
/// opening of the board.
/// </summary>
public sealed partial class Jigsaw : Component
{
    /// <summary>The picture, which is always as large.</summary>
    internal static readonly Vector2 Size = new(1024, 768);

    /// <summary>How high the row of waiting pieces is, and how wide it may be.</summary>
    internal const float PanelHeight = 220;

    internal const float PanelWidth = 1694;

    private const float PanelSeconds = 0.25f;

    internal Player player = null!;

    /// <summary>The shader of the pieces.</summary>
    internal Shader shader = null!;

    /// <summary>Where pieces are put together, and carried.</summary>
    internal LayoutRect board = null!;

    /// <summary>The whole picture, which shines through as a guide.</summary>
    internal RawImage image = null!;

    internal LayoutRect panelContent = null!;
    internal CustomScrollRect panelScrollRect = null!;
    internal AnimatedHorizontalLayoutGroup panelHorizontalLayout = null!;

    /// <summary>The layer that is drawn among the nodes of the scene.</summary>
    internal Canvas jigsawCanvas = null!;

    internal Canvas imageCanvas = null!;
    internal Canvas panelCanvas = null!;
    internal Canvas boardCanvas = null!;
    internal Shader defaultImageShader = null!;
    internal Shader whiteImageShader = null!;

    internal Piece[] pieces = [];
    internal SoundClip? pickAudio;
    internal SoundClip? matchAudio;
    internal SoundClip? rotationAudio;

    /// <summary>Loose pieces lie around the picture, instead of in the row below it.</summary>
    internal bool placeAround;

    internal Action? onComplete;

    /// <summary>The row is as wide as its pieces need.</summary>
    internal bool sizeUpdated;

    /// <summary>
    /// From a loose piece that is seen to where it belongs. It is held above its middle, so that a hand on the lowest ones stays in the
    /// window.
    /// </summary>
    internal (Vector3 From, Vector3 To)? NextStep
    {
        get
        {
            if (NextPiece is not { } piece)
                return null;
            var (middle, hold) = (piece.Transform.Position, piece.Rect.ToWorld((0, piece.Rect.Size.Y / 4, 0)));
            return (hold, board.ToWorld((piece.x, piece.y, 0)) + hold - middle);
        }
    }

    /// <summary>
    /// The one that lies on top on the board, where others may cover it. Out of the row comes the one with the shortest way aside: a finger
    /// that goes sideways pulls the row.
    /// </summary>
    private Piece? NextPiece
    {
        get
        {
            Piece? loose = null, waiting = null;
            foreach (var piece in pieces)
            {
                if (piece.placed)
                    continue;
                if (!piece.OnPanel)
                    loose = loose == null || piece.Rect.Index > loose.Rect.Index ? piece : loose;
                else if (IsInView(piece) && (waiting == null || WayAside(piece) < WayAside(waiting)))
                    waiting = piece;
            }
            return loose ?? waiting;
        }
    }

    internal bool IsWon => pieces.Length > 0 && Array.TrueForAll(pieces, static piece => piece.placed);

    /// <summary>Calls <see cref="onComplete"/> once every piece is in its place.</summary>
    public void CheckCompletion()
    {
        if (!IsWon)
            return;
        var tell = onComplete;
        onComplete = null;
        tell?.Invoke();
    }

    public void SetSortingOrder(int sortingOrder) => jigsawCanvas.Order = sortingOrder;

    protected override void OnEnable()
    {
        panelScrollRect.SceneObject.Rect.Size = panelScrollRect.SceneObject.Rect.Size.WithX(PanelWidth);
        panelContent.ExtraSize = (0, PanelHeight);
        panelScrollRect.HorizontalShare = 0;
        sizeUpdated = false;
        TweenUI.Delay(PanelSeconds, () => sizeUpdated = true).Start(this);
    }

    protected override void OnLateFrame()
    {
        if (sizeUpdated || panelContent.ExtraSize.X >= -100)
            return;
        var view = panelScrollRect.SceneObject.Rect;
        view.Size = view.Size.WithX(view.Size.X + panelContent.ExtraSize.X);
        sizeUpdated = true;
    }

    protected override void OnDisable()
    {
        TweenUI.Stop(this);
        Clear();
    }

    private float WayAside(Piece piece) => MathF.Abs(board.ToLocal(piece.Transform.Position).X - piece.x);

    /// <summary>Whether a piece shows as a whole in the row.</summary>
    private bool IsInView(Piece piece)
    {
        var view = panelScrollRect.SceneObject.Rect;
        return MathF.Abs(view.ToLocal(piece.Transform.Position).X) <= (view.Size.X - piece.Rect.Size.X) / 2;
    }

    /// <summary>Takes all pieces away.</summary>
    internal void Clear()
    {
        onComplete = null;
        pieces = [];
        image.Texture = null;
        foreach (var place in (LayoutRect[])[board, panelContent])
            foreach (var piece in place.Children.ToArray())
                piece.SceneObject.Destroy();
    }
}
