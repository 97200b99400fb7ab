namespace Playhouse.Shell;

/// <summary>On the bar of a <see cref="BaseBook"/> that is on its way: a tap shows more, and lets a parent pause it.</summary>
public sealed class DownloadBar : Component, IPointerClick
{
    public void OnPointerClick(PointerEvent pointer)
    {
        if (SceneObject.GetAbove<BaseBook>()?.bookData is not { } book)
            return;
        UIController.PlayClickSound();
        GameWindow.instance?.Download.Show(book);
    }
}
