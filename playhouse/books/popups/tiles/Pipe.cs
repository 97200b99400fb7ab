/*
 * Cuts a picture into tiles, turns them at random and lets the player tap them upright. Create
 * lays all tiles upright; enabling the board starts a short look at the whole picture, then
 * Shuffle turns the tiles and at last lets taps through. Each Piece handles its own taps and calls
 * CheckCompletion when it lands upright. Disabling the board destroys the tiles and drops the
 * clips, so both must be given again before the next round.
 */
using Playhouse.Gameplay;

namespace Playhouse.Books;

/// <summary>The board of pictures whose tiles have turned. Whoever turns them all upright again has made the picture whole.</summary>
public sealed partial class Pipe : Component
{
    private const int MaxWidth = 1024;
    private const int MaxHeight = 768;

    private const float LookSeconds = 1.5f;
    private const float ShuffleSeconds = 0.75f;

    internal Player player = null!;
    internal LayoutRect board = null!;
    internal Canvas pipeCanvas = null!;

    internal SoundClip? victoryAudio;
    internal SoundClip? matchAudio;
    internal SoundClip? rotationAudio;

    /// <summary>Taps turn tiles.</summary>
    internal bool interactable;

    /// <summary>
    /// Doubles as the mark of a running game: CheckCompletion clears it on winning, and IsWon reads
    /// that.
    /// </summary>
    internal Action? onComplete;

    /// <summary>Whether every tile was turned upright.</summary>
    internal bool IsWon => pieces.Length > 0 && onComplete == null;

    /// <summary>Row by row from the lower left, until they are shuffled.</summary>
    internal Piece[] pieces = [];

    internal SoundSource? victoryAudioSource;

    /// <summary>Two tiles that don't stand upright, or the last one twice.</summary>
    internal (Vector3 From, Vector3 To)? NextStep
    {
        get
        {
            if (!interactable || NextTurned(0) is not (>= 0 and var first))
                return null;
            var second = NextTurned(first + 1);
            return (pieces[first].Transform.Position, pieces[second < 0 ? first : second].Transform.Position);
        }
    }

    /// <param name="fixedCells">Numbers of the tiles that never turn, from 1 at the lower left.</param>
    public void Create(Texture? image, int columns, int rows, int width, int height, int[] fixedCells, Action? whenDone)
    {
        onComplete = whenDone;
        interactable = false;
        // Emptied before the check, so that a Create that throws leaves no tiles and IsWon stays
        // false.
        pieces = [];
        if (!BasePopup.IsGrid(columns, rows) || width <= 0 || height <= 0)
            throw new FormatException($"a picture of {columns} x {rows} tiles and {width} x {height} units can't be laid out");
        // One side that is too long sets both: 1200 x 600 becomes 1024 x 768.
        if (width > MaxWidth || height > MaxHeight)
            (width, height) = (MaxWidth, MaxHeight);
        board.Size = (width, height);
        var size = new Vector2(width / columns, height / rows);
        pieces = new Piece[columns * rows];
        for (var i = 0; i < pieces.Length; i++)
        {
            var (column, row) = (i % columns, i / columns);
            var picture = new RawImage
            {
                Texture = image,
                Source = new Rect((float)column / columns, (float)row / rows, 1f / columns, 1f / rows),
            };
            pieces[i] = new Piece { pipe = this, picture = picture, isStatic = fixedCells.Contains(i + 1) };
            // The tile's middle, counted from the middle of the board: at 400 units and 4 columns,
            // column 0 lies at 100 * 0.5 - 200 = -150.
            var at = Vector2.Scale(size, (column + 0.5f, row + 0.5f)) - board.Size / 2;
            var tile = board.SceneObject.Add("Tile", LayoutRect.At(Alignment.Center, at, size), pieces[i]);
            tile.Add("Picture", LayoutRect.Fill(), picture);
            tile.SetLayerBelow(SceneObject.Layer);
        }
    }

    /// <summary>Ends the game once every tile is upright.</summary>
    public void CheckCompletion()
    {
        // Asks for the angle and not for the tile's valid flag, as a tile that drew no quarters is
        // upright without a tap.
        if (onComplete is not { } tell || !Array.TrueForAll(pieces, static piece => piece.IsValid()))
            return;
        // Cleared before the sound starts: the game counts as won from here, and a further call
        // returns above.
        onComplete = null;
        interactable = false;
        // Tiles that drew no quarters still have their gap; for those already joined this does
        // nothing.
        foreach (var piece in pieces)
            piece.Join();
        // The callback goes along with the sound. Without a source it is called right here, or
        // nobody would learn of the win.
        victoryAudioSource = player.audioManager.PlaySoundShot(victoryAudio, 1, tell);
        if (victoryAudioSource == null)
            tell();
    }

    public void SetSortingOrder(int order) => pipeCanvas.Order = order;

    protected override void OnEnable() => TweenUI.Delay(LookSeconds, Shuffle).Start(this);

    protected override void OnDisable()
    {
        // Otherwise a waiting Shuffle or the release of taps could still run after the round.
        TweenUI.Stop(this);
        player.audioManager.Cut(victoryAudioSource);
        foreach (var piece in pieces)
            piece.SceneObject.Destroy();
        (pieces, onComplete) = ([], null);
        victoryAudio = null;
        matchAudio = null;
        rotationAudio = null;
    }

    /// <summary>At least one tile turns.</summary>
    private void Shuffle()
    {
        // Changes only the order in the array, not the places on the board: tiles come loose here
        // and there, and hints follow that order.
        Chance.Shuffle(pieces);
        var loose = Array.FindAll(pieces, static piece => !piece.isStatic);
        var quarters = Array.ConvertAll(loose, static _ => Chance.Range(0, 4));
        // If all drew 0, the picture would be whole already. The length is checked first, as
        // TrueForAll holds for an empty array too, where quarters[0] would throw.
        if (loose.Length > 0 && Array.TrueForAll(quarters, static turns => turns == 0))
            quarters[0] = Chance.Range(1, 4);
        // Starts are spread over less than half a second: of 8 loose tiles the last waits 7 * 0.5
        // / 8 = 0.44 seconds.
        for (var i = 0; i < loose.Length; i++)
            loose[i].Loosen(quarters[i], delay: i * 0.5f / pieces.Length);
        // The longest delay, under 0.5, and a turn of 0.25 seconds fit into this wait, so taps
        // count only after the tiles have come to rest.
        TweenUI.Delay(ShuffleSeconds, () => interactable = true).Start(this);
    }

    /// <summary>-1 for none from there on.</summary>
    private int NextTurned(int from)
    {
        for (var i = from; i < pieces.Length; i++)
            if (!pieces[i].IsValid())
                return i;
        return -1;
    }

    private SoundSource? Play(SoundClip? clip) => player.audioManager.PlaySoundShot(clip, 1, null);
}
