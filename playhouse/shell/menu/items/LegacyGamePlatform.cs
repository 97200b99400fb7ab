using Playhouse.Services;

namespace Playhouse.Shell;

/// <summary>
/// An island that opens a picture book at once: the first on the shelf of its attraction. One that isn't here is fetched.
/// </summary>
public sealed class LegacyGamePlatform : BaseMenuGamePlatform
{
    internal Attraction attraction = null!;

    /// <summary>The packs of its island say nothing of the book, which shows by itself where it is.</summary>
    public override void UpdateItemState() { }

    public override void OnClick()
    {
        UIController.PlayClickSound();
        if (attraction.Store is not { ProductsList: [var book, ..] })
            return;
        if (book.IsReadable)
        {
            contentPlatform.OnClick(Open, goNextScene: true);
            return;
        }
        contentPlatform.OnClick(null, goNextScene: false);
        attraction.OnClick();
    }

    protected override void OnStateChanged(string key, GameState state) { }

    private void Open()
    {
        attraction.OnClick();
        // It went while the camera dived in.
        if (PlayerManager.instance.CurrentPlayingBookData == null)
            GlobalSceneManager.Instance.LoadScene(GlobalSceneManager.Menu);
    }
}
