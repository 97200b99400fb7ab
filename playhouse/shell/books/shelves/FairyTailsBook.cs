/*
 * Shows a book's title and cover and handles its tap. The store hands over the source of covers
 * with SetCoverData before it calls LoadData, which hides both groups until the image arrives and
 * CoverAnimate reveals them. A tap goes straight to OpenBookRun or, while the present image is
 * visible, first plays the unwrapping and opens the book when that ends.
 */
namespace Playhouse.Shell;

/// <summary>A book in the bookcase, with its cover. One that is new comes wrapped as a present, which the first tap opens.</summary>
public sealed class FairyTailsBook : BaseBook
{
    internal const float UnwrapSeconds = 1.2f;

    internal BookGlow bookGlow = null!;
    internal RawImage? coverImage;
    internal Label? titleText;
    internal UiGroup coverGroup = null!;
    internal UiGroup itemsGroup = null!;

    /// <summary>Opens the present while it is switched on.</summary>
    internal SceneObject presentAnimator = null!;
    internal SoundClip? freeSound;

    private CoversData? _coversData;

    protected override string EventName => bookData?.Title ?? "";

    private bool IsWrapped => bookGlow.presentImage is { SceneObject.ActiveInTree: true };

    public void SetCoverData(CoversData? coversData)
    {
        if (coversData == null)
            NDebug.LogError("[FairyTails, in class FairyTailsBook, method SetCoverData argument coversData is null]");
        else
            _coversData = coversData;
    }

    /// <summary>Brings the cover, unless it is there.</summary>
    public void LoadData()
    {
        // A cover is fetched only while _destroyed is true and the texture is empty; a cover that
        // arrives sets _destroyed to false.
        if (!_destroyed || coverImage is not { Texture: null } || bookData is not { } book)
            return;
        coverGroup.Alpha = itemsGroup.Alpha = 0;
        _coversData?.LoadImage(book.CoverPath, book.CoverSaveLocation, book.ImagesVersion, cover =>
        {
            // The image may be gone or already filled by the time the cover comes, so the
            // conditions are checked again.
            if (!_destroyed || coverImage.Alive() is not { Texture: null } image)
                return;
            image.Texture = cover;
            _destroyed = false;
            CoverAnimate();
        });
    }

    public void CoverAnimate()
    {
        coverGroup.Alpha = itemsGroup.Alpha = 1;
        coverGroup.SceneObject.Active = itemsGroup.SceneObject.Active = true;
    }

    public void EnableEventSystem(bool isEnable) => Pointers.Enabled = isEnable;

    public override void OpenBook()
    {
        NoteTap();
        if (!IsWrapped)
        {
            OpenBookRun();
            return;
        }
        freeSound?.PlayOnce();
        presentAnimator.Active = true;
        // Pointers stay off for the 1.2 seconds of unwrapping, so a second tap can't start another
        // delay; the callback must turn them on again.
        EnableEventSystem(false);
        Delay(() =>
        {
            presentAnimator.Active = false;
            bookGlow.presentImage!.SceneObject.Active = false;
            Get<NewContentLegacyItem>()?.OnEntered();
            EnableEventSystem(true);
            OpenBookRun();
        }, UnwrapSeconds);
    }

    protected override void UpdateLabel()
    {
        if (bookData is not { } book)
            return;
        titleText?.Text = book.Title;
        ShowState(book);
    }

    protected override void PreLoad() => UpdateLabel();

    protected override void Clear()
    {
        base.Clear();
        // LoadData fetches a cover again only if the texture is empty.
        coverImage.Alive()?.Texture = null;
        coverGroup.Alpha = itemsGroup.Alpha = 0;
        coverGroup.SceneObject.Active = false;
    }
}
