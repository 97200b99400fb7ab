/*
 * A ShareSignal reaches Ask, which refuses a request still waiting, stores the new one and shows
 * the screen; OnShow then fills in the texts and loads the picture in the background. _request is
 * the one that still owes an answer, _shown the one on view. Save and Refuse both take _request
 * away before they go on, so that closing and saving can't both answer it. Background work
 * compares its request with _shown before it touches what is seen.
 */
namespace Playhouse.Shell;

/// <summary>
/// Shows the picture of a <see cref="ShareRequest"/>. Saved to the user's pictures it counts as shared, closed as not shared.
/// </summary>
public sealed class ShareScreen : BaseScreen
{
    private const string PicturesTarget = "Pictures";

    /// <summary>As large as the largest picture; it takes on the proportions of each.</summary>
    internal LayoutRect _frame = null!;
    internal RawImage _picture = null!;
    internal Label _text = null!;
    internal Label _link = null!;

    /// <summary>Goes once the picture is saved.</summary>
    internal SceneObject _saveButton = null!;

    internal ScreenInternalID _notSavedScreen = ScreenIds.PictureNotSaved;

    /// <summary>Null once its answer is settled.</summary>
    private ShareRequest? _request;

    /// <summary>The request that is seen, also after its answer, until the screen closes.</summary>
    private ShareRequest? _shown;
    /// <summary>
    /// The frame's size on waking, kept as the limit for pictures because SetPicture overwrites
    /// _frame.Size.
    /// </summary>
    private Vector2 _room;

    protected override void OnAwakened() => _room = _frame.Size;

    protected override void OnDisable()
    {
        // Loads and saves that end later no longer match, and leave the picture and text alone.
        _shown = null;
        SetPicture(null);
    }

    public override void OnInstantiatedScreen() => Signals.Get<ShareSignal>().AddListener(Ask);

    public override void OnDestroyScreenByScreenController() => Signals.Get<ShareSignal>().RemoveListener(Ask);

    protected override void OnShow()
    {
        if (_request is not { } request)
            return;
        _shown = request;
        _saveButton.Active = true;
        _text.Text = request.Text;
        _link.Text = request.Link;
        LoadPicture(request).Forget();
    }

    protected override void OnDismissed() => Refuse();

    /// <summary>The screen may close meanwhile.</summary>
    public void Save()
    {
        if (_request is not { } request)
            return;
        // Cleared before the copying starts, so a second press does nothing and closing the screen
        // meanwhile finds nothing to refuse.
        _request = null;
        SaveCopy(request).Forget();
    }

    private void Ask(ShareRequest request)
    {
        Refuse();
        _request = request;
        ScreenIds.Share.Show();
    }

    private void Refuse()
    {
        var request = _request;
        _request = null;
        request?.Answered?.Invoke(ShareResult.NotShared, "");
    }

    private async Task LoadPicture(ShareRequest request)
    {
        var picture = await SafeFile.InBackground(() => SafeFile.Read(request.Picture) is { } file ? PictureFile.Read(file) : null);
        if (!IsGone && request == _shown)
            SetPicture(picture);
    }

    private async Task SaveCopy(ShareRequest request)
    {
        var path = Path.Combine(Folders.Pictures, Path.GetFileName(request.Picture));
        var copy = await SafeFile.InBackground(() => SafeFile.Read(request.Picture) is { } file ? SafeFile.WriteNew(path, file) : null);
        if (IsGone)
            return;
        var isShown = request == _shown;
        if (copy == null)
        {
            // Only while this request is still on view; otherwise the screen on top could be a
            // different one, and would be closed instead.
            if (isShown)
                Signals.Get<HideActiveScreenSignal>().Dispatch();
            _notSavedScreen.Show();
        }
        else if (isShown)
        {
            TellThatItIsSaved();
        }
        request.Answered?.Invoke(copy == null ? ShareResult.NotShared : ShareResult.Shared, PicturesTarget);
    }

    private void TellThatItIsSaved()
    {
        _saveButton.Active = false;
        _text.Text = Languages.Text("share-saved");
    }

    private void SetPicture(Bitmap? picture)
    {
        _picture.Texture?.Dispose();
        _picture.Texture = picture;
        // The smaller ratio keeps both sides within _room. With a room of 800 by 600, a picture of
        // 1000 by 500 gets min(0.8, 1.2) = 0.8, and the frame becomes 800 by 400. Small pictures
        // are enlarged the same way.
        if (picture != null)
            _frame.Size = new Vector2(picture.Width, picture.Height) * MathF.Min(_room.X / picture.Width, _room.Y / picture.Height);
    }
}
