namespace Playhouse.Shell;

/// <summary>A book in a place of its own, out in the world.</summary>
public abstract class SingleBook : BaseBook
{
    /// <summary>Brightens the mark of the download while a finger is on it.</summary>
    internal SpriteRenderer? downloadAdditive;

    protected override void OnStart()
    {
        SceneObject.GetAbove<AdditiveUI>()?.downloadAdditive = downloadAdditive;
        base.OnStart();
    }

    public override void OpenBook()
    {
        if (PopupManager.GetBakStackSize() > 0)
            return;
        NoteTap();
        OpenBookRun();
    }

    protected override void UpdateLabel()
    {
        if (bookData is { } book)
            ShowState(book);
    }

    protected override void PreLoad() => UpdateLabel();
}
