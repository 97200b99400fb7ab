using Playhouse.Services;
using Player = Playhouse.Books.Player;
using PlayerStoreBinding = Playhouse.Books.PlayerStoreBinding;

namespace Playhouse.Shell;

/// <summary>Shows the child's stickers on the first page of the penguin's book, and hands out new ones when the book says so.</summary>
public sealed class StickersController : Component
{
    /// <summary>The board has no room for more.</summary>
    private const int MaxStickers = 15;

    private const int FirstPage = 1;

    private static readonly PerRun<StickersController?> _instance = new();

    internal NewStickersContainer newStickersContainer = null!;
    internal StickersDropArea stickersDropArea = null!;

    /// <summary>Null unless the penguin's book is read.</summary>
    public static StickersController? Instance => _instance.Value.Alive();

    protected override void OnWake() => _instance.Value = this;

    protected override void OnEnable()
    {
        PlayerManager.instance.onStikcersSceneLoaded += NoteVisit;
        PlayerStoreBinding.instance?.onOpenScene += FollowPage;
    }

    protected override void OnStart()
    {
        stickersDropArea.GenerateGainedStickers();
        // The child may have turned the cover before the drawings came.
        SetActiveView(Player.instance?.GetCurrentPageIndex() == FirstPage);
    }

    protected override void OnDisable()
    {
        PlayerManager.instance.onStikcersSceneLoaded -= NoteVisit;
        PlayerStoreBinding.instance?.onOpenScene -= FollowPage;
    }

    public void SetActiveView(bool isShown)
    {
        newStickersContainer.SceneObject.Active = stickersDropArea.SceneObject.Active = isShown;
        HideStickersContainer(isStickerPasted: false);
    }

    /// <summary>
    /// The child has earned one, and may take it later: the book's counter is lowered only when one is chosen. On a full board the reward
    /// is a feast of all stickers.
    /// </summary>
    public void RewardWithNewStickers()
    {
        if (newStickersContainer.IsOffering)
        {
            newStickersContainer.Invite();
            return;
        }
        if (stickersDropArea.onBoardStickers.Count < MaxStickers)
        {
            newStickersContainer.GenerateRandomStickers(stickersDropArea.overLayingRenderOrder + StickersDropArea.LowestOverlay);
            return;
        }
        CountReward();
        stickersDropArea.Celebrate();
    }

    public void HideStickersContainer(bool isStickerPasted)
    {
        newStickersContainer.HideStickers();
        if (!isStickerPasted)
            return;
        CountReward();
        AppTrackQ7.Current?.SendEventOneParam(ConstantsAnalyticsQ7.GetStickerReward);
    }

    /// <summary>Lowers the book's counter.</summary>
    internal static void CountReward() => Player.instance?.CallMethod("DecrementSticker");

    private static void NoteVisit() => AppTrackQ7.Current?.SendEventOneParam(ConstantsAnalyticsQ7.TapOnStickerCollection);

    /// <summary>
    /// Shows or hides the board in the very frame in which a page takes the place of the last, so that it turns with its own page.
    /// </summary>
    private void FollowPage(string book, int page, int pages) => SetActiveView(page == FirstPage);
}
