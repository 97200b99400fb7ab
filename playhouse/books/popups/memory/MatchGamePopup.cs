/*
 * Gathers the clips, textures and kinds of cards that a page names, and hands them to the player's
 * MatchGame, which runs the game itself. Initialize has to come first, since PreparePlaying passes
 * on the fields that its callbacks fill. The board drops cards, clips and textures when it is
 * disabled, so PreparePlaying sets them anew for each round. Whether the game is won and what to
 * do next is read from the board.
 */
namespace Playhouse.Books;

/// <summary>A memory game over a page: it takes cards, sounds and rules from the book, and lays them on the player's board.</summary>
public sealed partial class MatchGamePopup : BasePopup
{
    /// <summary>
    /// Under both rules the game also ends once all cards lie open, so One can be won even if no
    /// winning kind was dealt.
    /// </summary>
    public enum WinCondition
    {
        /// <summary>Every card lies face up.</summary>
        All,

        /// <summary>A pair is found that wins.</summary>
        One,
    }

    internal SoundClip? victoryAudio;
    internal SoundClip? matchAudio;
    internal SoundClip? rotationAudio;
    internal Texture? backgroundTexture;
    internal Texture? backside;
    /// <summary>
    /// One entry for each kind, not for each card. Order counts: a board of 2 x 2 has room for two
    /// pairs and gets only the first two kinds.
    /// </summary>
    internal readonly List<Card> cards = [];

    internal override bool IsWon => Board.won;

    internal override (Vector3 From, Vector3 To)? NextStep => Board.NextStep;

    /// <summary>Two that differ lie open for a moment too.</summary>
    internal override int Done => Board is { interactable: true, openCard: null } ? Board.cards.Count(static card => card.frontSide) : 0;

    private MatchGame Board => scene.player.popupCanvas.matchGame;

    public override void Initialize()
    {
        RegisterSound(scene.data["victory_audio"], clip => victoryAudio = clip);
        RegisterSound(scene.data["match_audio"], clip => matchAudio = clip);
        RegisterSound(scene.data["rotation_audio"], clip => rotationAudio = clip);
        Register<Texture>(scene.data["image"], texture => backgroundTexture = texture);
        Register<Texture>(scene.data["card_backside"], texture => backside = texture);
        foreach (var record in scene.data.GetTables("cards"))
            cards.Add(Read(record));
        // When no kind is marked, any pair wins, so that One ends with the first pair found.
        if (!cards.Exists(static card => card.winning))
            cards.ForEach(static card => card.winning = true);
    }

    public override void PreparePlaying()
    {
        var data = scene.data;
        Board.columns = data.GetInt("columns", 1);
        Board.rows = data.GetInt("rows", 1);
        Board.padding = data.GetInt("padding", 1);
        (Board.cardWidth, Board.cardHeight) = (data.GetFloat("card_width", 0), data.GetFloat("card_height", 0));
        Board.winCondition = data.Get("win_condition", "all") switch
        {
            "all" => WinCondition.All,
            "one" => WinCondition.One,
            _ => Board.winCondition,
        };
        Board.victoryAudio = victoryAudio;
        Board.matchAudio = matchAudio;
        Board.rotationAudio = rotationAudio;
        (Board.backgroundTexture, Board.backside) = (backgroundTexture, backside);
        Lay(() => Board.Create(cards, PopupComplete));
        // Enabling the board turns up the cards it finds and covers them after 2 seconds, so the
        // deal comes before.
        Board.SceneObject.Active = true;
    }

    public override void StopPlaying() => Board.SceneObject.Active = false;

    public override void UpdateRenderOrder(int sortingOrder) => Board.SetSortingOrder(sortingOrder);

    /// <summary>
    /// The callbacks write into the very card that is returned, so the list must keep this object
    /// and not a copy.
    /// </summary>
    private Card Read(Table record)
    {
        var card = new Card { winning = record.Get("winning", false) };
        RegisterSound(record["match_audio"], clip => card.matchAudio = clip);
        RegisterSound(record["audio1"], clip => card.audio1 = clip);
        RegisterSound(record["audio2"], clip => card.audio2 = clip);
        Register<Texture>(record["image"], texture => card.image = texture);
        return card;
    }
}
