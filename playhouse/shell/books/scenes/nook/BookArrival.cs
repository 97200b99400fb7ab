using Playhouse.Gameplay;

namespace Playhouse.Shell;

/// <summary>Lets the book beside it hop among stars when it has been fetched.</summary>
internal sealed class BookArrival : Component
{
    /// <summary>The child that hops.</summary>
    internal LayoutRect _held = null!;

    /// <summary>Burst whenever they are switched on.</summary>
    internal SceneObject _stars = null!;
    internal SoundClip _sound = null!;

    /// <summary>Seconds for which it hops.</summary>
    public const float Seconds = 0.9f;

    /// <summary>The height of a hop in pixels.</summary>
    private const float Height = 45;

    protected override void OnEnable() => ListenUntilDisabled(BooksDownloadManager.OnBookDownloadedBook, Welcome);

    private void Welcome(BookData book)
    {
        if (book.ProjectID != Get<BaseBook>()!.bookData?.ProjectID)
            return;
        _sound.PlayOnce();
        _stars.Active = true;
        _held.JumpAnchoredTo(_held.AnchoredPosition, Height, count: 2, Seconds);
    }
}
