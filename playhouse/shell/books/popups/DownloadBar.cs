namespace Playhouse.Shell;

/// <summary>On the bar of a <see cref="BaseBook"/> on its way: a tap brings it forward, shows more, and lets a parent pause it.</summary>
public sealed class DownloadBar : Component, IPointerClick
{
    public void OnPointerClick(PointerEvent pointer)
    {
        if (SceneObject.GetAbove<BaseBook>()?.bookData is not { } book)
            return;
        UIController.PlayClickSound();
        BooksDownloadManager.instance.Wish = book.ProjectID;
        GameWindow.instance?.Download.Show(book);
    }
}
