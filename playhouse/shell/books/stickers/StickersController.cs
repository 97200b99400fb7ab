using Playhouse.Services;
using Player = Playhouse.Books.Player;
using PlayerStoreBinding = Playhouse.Books.PlayerStoreBinding;

namespace Playhouse.Shell;

/// <summary>Shows the child's stickers on the first page of the penguin's book, and hands out new ones when the book says so.</summary>
public sealed class StickersController : Component
{
    /// <summary>What a book calls the way by which it lowers its counter of rewards.</summary>
    internal const string DecrementSticker = "DecrementSticker";

    /// <summary>The board has no room for more.</summary>
    private const int MostStickers = 15;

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
        SetActiveView(false);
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

    /// <summary>The child has earned one. Whoever hasn't chosen yet is asked again, and keeps this reward for later.</summary>
    public void RewardWithNewStickers()
    {
        if (newStickersContainer.IsOffering)
        {
            newStickersContainer.Invite();
            return;
        }
        if (stickersDropArea.onBoardStickers.Count < MostStickers)
            newStickersContainer.GenerateRandomStickers(stickersDropArea.overLayingRenderOrder + StickersDropArea.LowestOverlay);
        Player.instance?.CallMethod(DecrementSticker);
    }

    public void HideStickersContainer(bool isStickerPasted)
    {
        if (isStickerPasted)
            AppTrackQ7.Current?.SendEventOneParam(ConstantsAnalyticsQ7.GetStickerReward);
        newStickersContainer.HideStickers();
    }

    private static void NoteVisit() => AppTrackQ7.Current?.SendEventOneParam(ConstantsAnalyticsQ7.TapOnStickerCollection);

    /// <summary>In the very frame in which the next page takes the place of the last, so that the board turns with its own.</summary>
    private void FollowPage(string book, int page, int pages) => SetActiveView(page == FirstPage);
}
